using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Lies over a room like a sheet until it is opened at the sign.</summary>
public sealed class BuildingSite : Node, ITicks
{
    /// <summary>The builders leave their lights on, at the sign and over their work.</summary>
    public static readonly Lamp[] Lamps = [new(540, 1560, Shine.Lamp), new(420, 1000, Shine.Lamp), new(800, 1060, Shine.Lamp)];

    public readonly Node Sign;
    readonly string place;
    readonly Sprite picture = new("", World.Design.X, World.Design.Y),
        padlock = new("icon/lock", 84);
    readonly int honor;

    public BuildingSite(RoomPlan plan, Action open)
    {
        (place, honor) = (plan.Word.ToLowerInvariant(), plan.Opening!.Honor);
        (Size, Solid) = (new(plan.Screens * World.Design.X, World.Design.Y), true);
        this.At(Size.X / 2, Size.Y / 2);
        Add(picture).At(World.Design.X / 2, World.Design.Y / 2);
        Sign = Add(new Node { Size = new(380, 400), Solid = true }).At(540, 1590);
        Sign.Add(padlock).At(276, 112);
        Sign.Add(new Label(Type.Number, $"{Texts.Icon("Icon_Honor")} {honor}")).At(274, 190);
        Sign.Touch = new Touch(
            Sign,
            () =>
            {
                Kit.Click();
                open();
            }
        );
    }

    /// <summary>With Honor enough the lock springs open, and swings until somebody taps.</summary>
    public void Tick()
    {
        string now = Money.Honor.Owned >= honor ? "icon/unlocked" : "icon/lock";
        if (now == padlock.Picture)
            return;
        padlock.Picture = now;
        padlock.ScaleTo(1.15f, .5f, Ease.InOutSine).Loop(-1, back: true);
    }

    /// <summary>The sky over it.</summary>
    public string Hour
    {
        set => picture.Picture = $"site/{place}-{value}";
    }

    /// <summary>The sheet is pulled off, and the room stands there.</summary>
    public void Lift()
    {
        Deaf = true;
        Effects.Rise(this, "fx/sparkle", 12);
        this.MoveTo(Position - new Vector2(0, Size.Y), .9f, Ease.InBack).Then(Destroy);
    }
}
