using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A way into the water. Shells are left with the number `id`.</summary>
public sealed class Plunge(int id, Func<Guest_BehaviourTree, IEnumerator> goes) : Aim
{
    public static readonly Plunge Left = new(1, guest => Hop(guest, -1)) { Place = new(960, 1150) },
        Right = new(2, guest => Hop(guest, 1)) { Place = new(130, 1096) },
        Down = new(3, Bomb) { Place = new(620, 880) },
        Dive = new(4, Somersault) { Place = new(1018, 1060), Needs = "Waterpark_Diving" },
        Slide = new(5, Whizz) { Place = new(104, 984), Needs = "Waterpark_Slide" };

    public int Id => id;

    /// <summary>The kind of furniture that it takes; whoever owns more of it gets more shells.</summary>
    public string? Needs { get; init; }

    public bool Stands => Needs == null || Json_Object_Waterpark.instance.Stands(Needs);

    /// <summary>From where he stands until he is in the water.</summary>
    public IEnumerator Enter(Guest_BehaviourTree guest) => goes(guest);

    static Chance Chance => World.Current.Chance;

    static Furnishing Pieces => WaterparkManager.instance.Room.Furniture;

    /// <summary>A jump that ends in the water, where nobody is: between so many steps away, and so high.</summary>
    static Tween Jump(Guest_BehaviourTree guest, Vector2 near, Vector2 far, float height, float seconds)
    {
        guest.Park!.Stroke = WaterparkManager.instance.Pool.Roomiest(guest, guest.Position + Room.Step * near, guest.Position + Room.Step * far);
        return guest.JumpTo(guest.Park.Stroke, Room.Step * height, 1, seconds);
    }

    static IEnumerator Hop(Guest_BehaviourTree guest, int way)
    {
        guest.Clip = "Cheer";
        yield return Wait.Seconds(Chance.Range(.3f, .7f));
        yield return Jump(guest, new(way * 1.3f, -.5f), new(way * 2.6f, .8f), 1, .5f);
    }

    /// <summary>With all four paws in the air.</summary>
    static IEnumerator Bomb(Guest_BehaviourTree guest)
    {
        guest.Clip = "Cheer";
        yield return Wait.Seconds(Chance.Range(.3f, .7f));
        guest.Clip = "Ride";
        yield return Jump(guest, new(-1, 1), new(1.3f, 1.7f), .6f, .5f);
    }

    /// <summary>Up the ladder, along the board, and with three and a half turns into the water, head first.</summary>
    static IEnumerator Somersault(Guest_BehaviourTree guest)
    {
        const float Board = 148,
            Tip = 172;
        yield return Climb(guest, Pieces["diving"], Board);
        guest.Clip = "Walk";
        yield return guest.MoveAtSpeed(guest.Position - new Vector2(Tip, 0), Room.Step);
        guest.Clip = "Cheer";
        yield return Wait.Seconds(Chance.Range(.5f, .9f));
        float seconds = Chance.Range(1.2f, 1.5f);
        guest.Clip = "Dive";
        // About his belly.
        (guest.Pivot, guest.Y) = (new(.5f), guest.Y - guest.Size.Y / 2);
        guest.TurnTo(1260, seconds);
        yield return Jump(guest, new(-2.2f, 1.2f), new(-1.1f, 2.3f), Chance.Range(1.5f, 2f), seconds);
    }

    /// <summary>Up the ladder, a last look from below the roof, and down the chute.</summary>
    static IEnumerator Whizz(Guest_BehaviourTree guest)
    {
        const float Eaves = 256;
        var slide = Pieces["slide"];
        guest.MoveInto(WaterparkManager.instance.Steps);
        yield return Climb(guest, slide, Eaves);
        var chute = ParkLines.Chutes[slide.Picture.Split('/')[1]];
        guest.Clip = "Wave";
        yield return Wait.Seconds(Chance.Range(.6f, 1f));
        guest.Clip = "Ride";
        bool hidden = chute == ParkLines.Tube;
        if (hidden)
            guest.ScaleTo(.3f, .3f, Ease.InQuad);
        yield return guest.MoveTo(chute.Points[0], .3f);
        // In a tube nobody is seen until he shoots out of it. But it wobbles.
        if (hidden)
        {
            guest.Alpha = 0;
            slide.ShakeTurn(1.4f, 1.3f, 7);
        }
        var way = new Curve(chute.Points);
        slide.Run(Slide_Waterfall(slide, way));
        yield return guest.Over(
            1.3f,
            t =>
            {
                var (at, next) = (way.At(t), way.At(t + .03f));
                guest.Position = at;
                guest.Turn = .7f * MathF.Atan2(next.Y - at.Y, next.X - at.X) * 180 / MathF.PI;
            },
            Ease.InQuad
        );
        guest.Alpha = 1;
        guest.ScaleTo(1, .2f);
        guest.TurnTo(0, .3f);
        guest.MoveInto(guest.Here.Floor);
        yield return Jump(guest, new(.4f, .3f), new(2, 1.6f), .3f, .45f);
    }

    /// <summary>Water runs down with him.</summary>
    static IEnumerator Slide_Waterfall(Sprite slide, Curve way)
    {
        const float Every = .06f,
            Seconds = 2.5f;
        for (float t = 0; t < Seconds; t += Every)
        {
            float aside = Chance.Range(-15f, 15f);
            var drop = slide.Add(new Sprite("fx/bubble", Chance.Range(14f, 26f)) { Anchor = slide.Pivot });
            drop.Over(.9f, run => drop.Position = way.At(run) + new Vector2(aside, -aside * .4f), Ease.InQuad).Then(drop.Destroy);
            yield return Wait.Seconds(Every);
        }
    }

    static IEnumerator Climb(Guest_BehaviourTree guest, Sprite thing, float height)
    {
        guest.StandsAt = thing.Y + 1;
        guest.Clip = "Climb";
        yield return guest.MoveAtSpeed(guest.Position - new Vector2(0, height), 1.2f * Room.Step);
    }
}
