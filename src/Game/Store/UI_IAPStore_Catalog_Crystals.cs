using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Crystals aren't sold: there is a gift every day, some for a look at an ad, and a word on where else they lie.</summary>
public sealed class UI_IAPStore_Catalog_Crystals : Stack
{
    const float Wide = 900;

    public UI_IAPStore_Catalog_Crystals()
    {
        (Columns, Gap) = (1, new(32));
        Add(Counter());
        Add(Kit.Row(Json_Store_Money.instance.List_Data_Store_Crystal.Take(2).Select(row => new UI_Store_Item(row.Offer))));
        Add(
            Inset(
                Wide,
                Heading("Store_Crystals_Where"),
                Kit.Row(Where("bone", "Store_Crystals_Trash"), Where("trophy", "Quest_Tab_Achievement"), Where("calendar", "Menu_Attendance"))
            )
        );
    }

    /// <summary>The shopkeeper has laid out what glitters.</summary>
    static Skin Counter()
    {
        var words = new Words(Type.Message.Left(), "Store_Crystals_Message") { Size = new(420, 170) };
        return new("stage", Wide, 330)
        {
            Clips = true,
            Kids =
            [
                new Sprite("portrait/business/luna", 400).At(200, 206),
                .. new[] { (372f, 256f, 100f), (452, 280, 70), (62, 286, 62) }.Select(c => Icon("crystal", c.Item3).At(c.Item1, c.Item2)),
                words.At(660, 116),
            ],
        };
    }

    static Stack Where(string icon, string name) => Stack.Column(4, Icon(icon, 92), new Words(Type.Name, name) { Size = new(256, 64) });
}
