using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>How pieces of the rooms answer a tap that do more than rock.</summary>
public static class Answers
{
    /// <summary>The rug takes a breath and jumps.</summary>
    public static Tween Boing(Sprite rug)
    {
        var place = rug.Position;
        Effects.Rise(rug, "fx/note", 3);
        return rug.JumpTo(place, 46, 2, .6f).Then(() => rug.Punch(.08f, .3f));
    }

    /// <summary>The perm machine warms up for nobody in particular.</summary>
    public static Tween Hum(Sprite machine)
    {
        Effects.Rise(machine, "fx/puff", 5);
        return machine.ShakeTurn(5, 1.5f, 12).Then(() => machine.Turn = 0);
    }

    /// <summary>A mirror shows its best side.</summary>
    public static Tween Gleam(Sprite mirror)
    {
        Effects.Rise(mirror, "fx/glint", 4);
        return mirror.Punch(.05f, .4f);
    }

    /// <summary>The fountain shows what it can do, as often as somebody asks.</summary>
    public static Tween? Gush(Sprite fountain)
    {
        Deeds.Count(Deed.FountainTapped);
        var jet = fountain
            .Add(
                new Emitter
                {
                    Pictures = ["fx/drop"],
                    Rate = 34,
                    Large = 24,
                    LargeSpread = 8,
                    Life = 1.1f,
                    Size = new(16, 4),
                    Speed = new(0, -430),
                    SpeedSpread = new(110, 60),
                    Pull = new(0, 820),
                }
            )
            .At(fountain.Size.X / 2, 36);
        jet.After(1.2, () => jet.Rate = 0);
        jet.After(2.4, jet.Destroy);
        fountain.Punch(.05f, 1.3f);
        return null;
    }

    /// <summary>Now and then a coconut lets go, and rolls away.</summary>
    public static Tween Rustle(Sprite palm)
    {
        const int Coconuts = 5;
        var rustle = palm.ShakeTurn(4, .8f, 3).Then(() => palm.Turn = 0);
        if (!palm.World.Chance.Percent(Coconuts))
            return rustle;
        var nut = palm.Add(new Sprite("icon/coconut", 54)).At(palm.Size.X / 2 + 14, 110);
        float ground = palm.Pivot.Y * palm.Size.Y - 22;
        nut.TurnTo(540, 1.9f);
        nut.FadeTo(0, .4f).After(1.6f);
        return nut.MoveTo(new(nut.X + 6, ground), .5f, Ease.InQuad)
            .Then(() =>
            {
                Sfx.Waterpark_Palmtree_02.Play();
                nut.JumpTo(new(nut.X + 120, ground + 8), 46, 2, 1.3f).Then(nut.Destroy);
            });
    }

    /// <summary>A cup flies up from the counter and comes back.</summary>
    public static Tween TossCup(Sprite bar)
    {
        var cup = bar.Add(new Sprite("icon/soda", 66) { Position = new(0, -2) });
        cup.TurnTo(360, .7f);
        return cup.JumpTo(cup.Position, 150, 1, .7f).Then(cup.Destroy);
    }
}
