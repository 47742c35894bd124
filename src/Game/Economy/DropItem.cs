using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Something that was left for the player. `Group` is the number of the table, chair or cushion where it was left:
/// a tap takes all of a kind that lie there. `Look` is the apple's colour: 0 red, 1 golden, 2 bitten.</summary>
public readonly record struct Drop(Money Kind, double Value, int Group, int Look = 0)
{
    /// <summary>Left at no place of its own. Such drops wait for a tap; a finger that only passes over them leaves them there.</summary>
    public const int Emperor = -2,
        Gift = -3,
        OfflineSaleWig = -4;

    public bool IsGift => Group <= Emperor;

    public string Icon =>
        Look switch
        {
            1 => "apple-gold",
            2 => "apple-half",
            _ => Kind.Loose,
        };
}

/// <summary>A drop that lies on the floor, from its first hop until it is collected.</summary>
public sealed class DropItem : Node
{
    readonly Sprite picture;
    readonly Action<DropItem> collect;

    public Drop Drop { get; private set; }

    /// <summary>Where it lies, or will.</summary>
    public Vector2 Place { get; private set; }

    public DropItem(Drop drop, Action<DropItem> collect)
    {
        (Drop, this.collect) = (drop, collect);
        (Size, Solid, Keeps, Reach, Anchor) = (new(56), true, true, 14, default);
        Add(new Sprite("fx/shadow", 56) { Position = new(0, 24) });
        picture = Add(new Sprite("icon/" + drop.Icon, 56));
    }

    /// <summary>What lay beside it lies here as well.</summary>
    public void TakeIn(Drop other) => Drop = Drop with { Value = Drop.Value + other.Value };

    /// <summary>It hops down to its place, bounces once and comes to rest.</summary>
    public void Land(Vector2 from, Vector2 to)
    {
        var rolls = new Vector2(to.X >= from.X ? 12 : -12, 6);
        (Position, Place) = (from, to);
        // Who shakes more out of somebody doesn't mean what is still falling.
        Deaf = Drop.IsGift;
        this.MoveTo(to - rolls, .6f)
            .Then(() =>
            {
                Deaf = false;
                this.MoveTo(to, .3f);
            });
        picture
            .JumpTo(default, 90, 1, .6f)
            .Then(() =>
            {
                Squash();
                picture.JumpTo(default, 28, 1, .3f).Then(Squash);
            });
    }

    void Squash()
    {
        picture.Scale = new(1.16f, .84f);
        picture.ScaleTo(1, .22f, Ease.OutBack);
    }

    /// <summary>The light catches it.</summary>
    public void Glint()
    {
        var glint = picture.Add(new Sprite("fx/sparkle", 34) { Position = new(20, -20), Scale = default });
        glint.TurnTo(90, .7f);
        glint.ScaleTo(1, .35f, Ease.OutQuad).Then(() => glint.ScaleTo(0, .35f, Ease.InQuad).Then(glint.Destroy));
    }

    protected override void Pressed(Vector2 screen) => collect(this);
}
