/*
 * Shows one bonus of a costume set with the progress towards it, and hands it over on a tap. Tick
 * reads the set and the bonus afresh, so the tile follows a purchase or a claim without being
 * told.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What there is for having so many of the set.</summary>
public sealed class UI_IAPStore_Costume_BonusItem : Button, ITicks
{
    readonly CostumeSet set;
    readonly Bonus bonus;
    readonly Skin back = new("inset") { Grow = new(1) };
    readonly Label count = Line(Type.Name, "", 150, 40);
    readonly Gauge gauge = new(150, "honey", 22);
    readonly Badge ready = new();
    readonly Sprite taken = new("icon/check", 84) { Tint = Ink.Leaf };
    readonly Node picture;

    public UI_IAPStore_Costume_BonusItem(CostumeSet set, Bonus bonus)
    {
        (this.set, this.bonus) = (set, bonus);
        (Size, Tap) = (new(288, 130), GetBonus);
        Add(back);
        // The picture of a sum is smaller and sits higher, which leaves room for the amount below
        // it.
        picture = Add(bonus.Gift.Picture(new(bonus.Gift is Sum ? 76 : 118))).At(66, bonus.Gift is Sum ? 50 : 62);
        if (bonus.Gift is Sum sum)
            Add(Line(Type.Number.At(29), $"{sum.Amount}", 100, 36)).At(66, 104);
        Add(count).At(200, 44);
        Add(gauge).At(200, 86);
        Add(taken).At(200, 64);
        Add(ready);
        Tick();
    }

    public void Tick()
    {
        // Capped at what is needed: 7 owned of 5 needed reads 5 / 5, and the gauge stops at full.
        int have = Math.Min(set.Owned, bonus.Needs);
        count.Text = $"{have} / {bonus.Needs}";
        (taken.On, count.On, gauge.On) = (bonus.Taken, !bonus.Taken, !bonus.Taken);
        gauge.Share = (float)have / bonus.Needs;
        ready.On = set.Ready(bonus);
        picture.Alpha = bonus.Taken ? .45f : 1;
    }

    void GetBonus()
    {
        Click();
        // When nothing is handed over, the tap explains instead: other presents can be looked at,
        // even once taken, while a sum tells what it needs until it is taken.
        if (set.Claim(bonus) is { } gift)
            UIManager.Open<UI_Store_Confirm>().Show_GetItems(gift);
        else if (bonus.Gift is not Sum)
            PresentCard.Look(bonus.Gift);
        else if (!bonus.Taken)
            Tell("Costume_Bonus", bonus.Needs, bonus.Gift.Name);
    }
}
