/*
 * Shows one thing of a suite as a button, with either a count or a check in the corner of its
 * picture. The constructor builds both marks and Refresh picks between them from the state of the
 * thing. Nothing here polls, so whoever changes what is owned has to call Refresh or Own.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>One thing of a suite: how often it is missing, or that it is the player's.</summary>
public sealed class SuiteTile : Button
{
    readonly Present thing;
    readonly Label count = new(Type.Number.In(Ink.Leaf).At(30), "") { Grow = new(1) };
    readonly Skin pill = new("pill", 76, 44);
    readonly Sprite owned = Kit.Icon("check", 62);

    public SuiteTile(Present thing, float width, Action tap)
    {
        (this.thing, Size, Tap) = (thing, new(width, 148), tap);
        Add(new Skin("stage-warm") { Grow = new(1), Clips = true, Kids = [thing.Picture(Size - new System.Numerics.Vector2(20))] });
        (pill.Anchor, pill.Position) = (new(1, 1), new(-40, -22));
        (owned.Anchor, owned.Position) = (new(1, 1), new(-28, -26));
        Add(pill).Add(count);
        Add(owned);
        Refresh();
    }

    public void Refresh()
    {
        owned.On = thing.Owned;
        // Only a Piece has a count; any other present gets an empty text, which hides the pill as
        // well.
        count.Text = (thing as Piece)?.Count ?? "";
        pill.On = count.Text != "";
    }

    /// <summary>It has just become his.</summary>
    public void Own()
    {
        Refresh();
        owned.Punch(.4f, .4f);
    }
}
