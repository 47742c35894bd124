using Mewbay.Engine;

namespace Mewbay.Game;

/// Which pieces of the rooms answer a tap, and how.
public static class Answers
{
    /// What rocks, and the sound that goes with it.
    static readonly Dictionary<string, Sfx> rocking = new()
    {
        ["prop/lantern"] = Sfx.Open_Massageskill,
        ["prop/bush"] = Sfx.Waterpark_Palmtree_01,
        ["display"] = Sfx.Waterpark_Palmtree_01,
        ["frame"] = Sfx.UI_Close,
        ["hairlamp"] = Sfx.Open_Massageskill,
        ["hairprop"] = Sfx.UI_Close,
    };

    public static void Give(Sprite piece, string family)
    {
        if (rocking.TryGetValue(family, out var sound))
            piece.Add(new Object_Shake(piece, sound));
        else if (family == "facerug")
            piece.Add(new Object_ActionWithSound(piece, Sfx.Special_Hotdog, () => Boing(piece)));
        else if (family == "snackbar")
            piece.Add(new Object_ActionWithSound(piece, Sfx.Halloween_2022_Minigame_Shuffle, () => TossCup(piece)));
        else if (family == "perm")
            piece.Add(new Object_ActionWithSound(piece, Sfx.Hair_Perm_Speed, () => Hum(piece)));
        else if (family == "mirror")
            piece.Add(new Object_ActionWithSound(piece, Sfx.Summerfesta_Pop, () => Gleam(piece)));
    }

    /// The rug takes a breath and jumps.
    static Tween Boing(Sprite rug)
    {
        var place = rug.Position;
        Effects.Rise(rug, "fx/note", 3);
        return rug.JumpTo(place, 46, 2, .6f).Then(() => rug.Punch(.08f, .3f));
    }

    /// The perm machine warms up for nobody in particular.
    static Tween Hum(Sprite machine)
    {
        Effects.Rise(machine, "fx/puff", 5);
        return machine.ShakeTurn(5, 1.5f, 12).Then(() => machine.Turn = 0);
    }

    /// A mirror shows its best side.
    static Tween Gleam(Sprite mirror)
    {
        Effects.Rise(mirror, "fx/glint", 4);
        return mirror.Punch(.05f, .4f);
    }

    /// A cup flies up from the counter and comes back.
    static Tween TossCup(Sprite bar)
    {
        var cup = bar.Add(new Sprite("icon/soda", 66) { Position = new(0, -2) });
        cup.TurnTo(360, .7f);
        return cup.JumpTo(cup.Position, 150, 1, .7f).Then(cup.Destroy);
    }
}
