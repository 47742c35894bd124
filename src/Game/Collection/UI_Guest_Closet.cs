using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Everything that a guest can wear. What is switched on takes turns when he comes.</summary>
[Popup("UI-Popup_Guest_Closet")]
public sealed class UI_Guest_Closet : Popup
{
    readonly Model model = new(370);
    readonly Node list = new();
    readonly List<(ItemCard Card, int Number)> cards = [];
    Data_Guest guest = null!;

    protected override Node Layout() =>
        Panel("Business_Closet", 1024, new Skin("stage", 900, 430) { Clips = true, Kids = [Rays(), model] }, list, Say("Water_Tutorial_Message_01"));

    public void GetClosetData(Data_Guest guest)
    {
        this.guest = guest;
        var outfits = Wardrobe.Of(guest);
        foreach (var (number, outfit) in outfits.Index())
        {
            var card = new ItemCard(new Words(Type.Name, outfit.Name), new Sprite("figure/" + outfit.Look, 180), "cool", () => Change_Equip(number)) { Name = outfit.Name };
            card.Mark(Texts.Get("Badge_New")).On = outfit.New;
            cards.Add((card, number));
        }
        list.Size = list.Add(new ListView(912, 760, Stack.Grid(Math.Min(3, cards.Count), 16, cards.Select(c => (Node)c.Card)))).Fit();
        Refresh();
        Show(outfits.Find(outfit => outfit.New) ?? outfits.Find(outfit => outfit.Worn) ?? outfits[0]);
        Wardrobe.Look(guest);
    }

    void Refresh()
    {
        var outfits = Wardrobe.Of(guest);
        foreach (var (card, number) in cards)
            if (outfits[number] is { Owned: true, Worn: var worn })
                card.Foot(new Toggle(worn, _ => Change_Equip(number)));
            else
                card.Lock(Texts.Get(outfits[number].Kind == Wardrobe.Costume ? "Palm_Title" : "Clothes_Title"));
    }

    /// <summary>He tries on what is switched on.</summary>
    void Show(Outfit outfit)
    {
        model.Show(outfit.Look);
        model.Clip = "Wave";
        model.Restart();
    }

    void Change_Equip(int number)
    {
        Click();
        var outfits = Wardrobe.Of(guest);
        var outfit = outfits[number];
        if (outfit is { Owned: false, Costume: { } costume })
            Elsewhere.Palm.Go(Json_Gacha_List.instance.Of(costume));
        else if (!outfit.Owned)
            Tell("Popup_Clothes_Message_00");
        else if (outfit.Worn && outfits.Count(o => o.Worn) == 1)
            Tell("Popup_Clothes_Message_01");
        else
        {
            outfit.Switch();
            if (!outfit.Worn)
            {
                Show(outfit);
                Effects.Rise(model, "fx/sparkle", 5);
            }
        }
        Refresh();
    }
}
