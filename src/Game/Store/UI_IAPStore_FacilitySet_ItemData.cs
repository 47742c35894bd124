/*
 * Draws one piece as a button whose tap opens a look at it through PresentCard. The constructor
 * builds the layers and then calls SetupData, which reads the state of the piece. Nothing here
 * follows the piece by itself, so Purchased has to be called once it is bought.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A piece of a furniture set: in how many places it is missing, or that it is the player's.</summary>
public sealed class UI_IAPStore_FacilitySet_ItemData : Button
{
    const float Tall = 148,
        Margin = 20;
    readonly Piece piece;
    readonly Label count = new(Type.Number.In(Ink.Leaf).At(30), "") { Grow = new(1) };
    readonly Skin missing = new("pill", 76, 44) { Anchor = new(1), Position = new(-40, -22) };
    readonly Sprite owned = new("icon/check", 62)
    {
        Tint = Ink.Leaf,
        Anchor = new(1),
        Position = new(-28, -26),
    };

    public UI_IAPStore_FacilitySet_ItemData(Piece piece, float width)
    {
        (this.piece, Size, Tap) = (piece, new(width, Tall), () => PresentCard.Look(piece));
        Add(new Skin("stage-warm") { Grow = new(1), Kids = [piece.Picture(Size - new Vector2(Margin))] });
        Add(missing).Add(count);
        Add(owned);
        if (piece.Special)
            Add(Kit.Star).Scale = new(.7f);
        SetupData();
    }

    void SetupData()
    {
        (owned.On, count.Text) = (piece.Owned, piece.Count);
        // A piece without a count text gets no pill, which would otherwise stand there empty.
        missing.On = count.Text != "";
    }

    /// <summary>It has just come.</summary>
    public void Purchased()
    {
        // The state is read first, so that the check mark is on when it gets its punch.
        SetupData();
        owned.Punch(.4f, .4f);
    }
}
