/*
 * Keeps one wig's card in the stand's list up to date. The constructor builds the card and draws
 * its foot through Refresh, which the list's Tick then calls again while the popup is visible.
 * Refresh replaces the foot only when the wig's state has changed.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A wig in the stand's list. It keeps up with the needles while one looks at it, and its button opens its page, whatever a tap on the card
/// does.</summary>
sealed class WigCard
{
    public readonly ItemCard Card;
    readonly Data_Wig wig;
    readonly Action page;
    readonly Label left = Line(Type.Number, "", 220, 60);
    (int, int, int, int, int, bool)? shown;

    public WigCard(Data_Wig wig, Action tap, Action page)
    {
        (this.wig, this.page) = (wig, page);
        Card = new(new Words(Type.Name, wig.Hair_Wig_name), new Sprite(wig.Picture, 160), wig.Known ? "warm" : "cool", tap) { Name = wig.Hair_Wig_name };
        Refresh();
    }

    public void Refresh()
    {
        // Written before the comparison, because the remaining time isn't in the snapshot and
        // would otherwise stand still.
        if (wig.Crafting)
            left.Text = Time(wig.Hair_Wig_Craft_Time);
        var now = (wig.Hair_Wig_Open, wig.Hair_Wig_Get, wig.Hair_Wig_Lv, wig.Hair_Wig_Value, wig.Hair_Wig_Exp, wig.Crafting);
        // The snapshot starts as null, so the constructor's call gets past this and draws the
        // first foot.
        if (now == shown)
            return;
        shown = now;
        if (wig.Known)
            Card.Foot(wig.Crafting ? new Skin("ticket", 244, 64) { Kids = [left] } : Stock());
        else if (wig.Hair_Wig_Open == 0)
            Card.Lock($"{Texts.Icon("Icon_Honor")} {wig.Hair_Wig_Need_Honor}");
        else if (wig.Hair_Wig_type != 0)
            Card.Foot(Button("Popup_Skill_Event", page, Tone.Honey, 244));
        else
            Card.Sell(wig.Lesson, page);
    }

    /// <summary>
    /// A ripe wig shows the upgrade button instead of its stock and gauge.
    /// </summary>
    Node Stock() =>
        wig.Ripe
            ? Button("Skill_Button_Upgrade", page, Tone.Use, 244)
            : Row(
                Line(Type.Number, $"{Texts.Icon("icon/wig")} {wig.Hair_Wig_Value}", 116, 50),
                new Gauge(108, "lagoon") { Share = (float)wig.Hair_Wig_Exp / wig.MaxExp }
            );
}
