/*
 * Shows one present on a card: a lively view on a stage, then where it comes from, its description
 * and its facts. Layout only arranges the fields, and Show fills them. Look opens a card just for
 * viewing, while Sell calls Show first and then puts either a price button or a mark of ownership
 * in the foot. Show adds nodes without clearing earlier ones, so a card takes one present.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Tells about anything that can be had: how it looks in use, and what it does.</summary>
[Popup("UI-Popup_IAPStore_Facility_Info")]
public sealed class PresentCard : Popup
{
    readonly Label title = Line(Type.Title, " ");
    readonly Skin stage = new("stage", 760, 420) { Clips = true };
    readonly Words where = new(Type.Name.In(Ink.Slate), "") { Size = new(740, 44) },
        about = Say("");
    readonly Stack facts = Stack.Grid(2, 16),
        foot = Column();

    protected override Node Layout() => Panel(title, 900, stage, where, about, facts, foot);

    /// <summary>A closer look, from a button.</summary>
    public static void Look(Present present)
    {
        Click();
        UIManager.Open<PresentCard>().Show(present);
    }

    public void Show(Present present)
    {
        title.Text = present.Model;
        where.Set(present.Where);
        where.On = present.Where != "";
        about.Set(present.About);
        stage.Add(Rays());
        stage.Add(present.Show(new(680, 380))).Punch(.08f, .5f);
        if (present.Special)
            stage.Add(Star);
        foreach (var (key, value) in present.Facts)
            facts.Add(Fact(key, value, 372));
    }

    /// <summary>With its price in points of the palm.</summary>
    public void Sell(Data_GachaList row)
    {
        Show(row.Present);
        if (row.Owned)
            foot.Add(Taken);
        else
            foot.Add(Buy(row.Price, () => Buy_Item(row), 320));
    }

    void Buy_Item(Data_GachaList row)
    {
        // When the exchange is refused the card stays open with its button. The popup opened below
        // only displays the present and gives nothing.
        if (!Palm.Exchange(row))
            return;
        Sfx.Get_Dictionary.Play();
        Hide();
        UIManager.Open<UI_Popup_GetItem>().Show_GetItems(row.Present);
    }
}
