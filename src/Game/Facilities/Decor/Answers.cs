using Mewbay.Engine;

namespace Mewbay.Game;

/// Which pieces of the rooms answer a tap, and how.
public static class Answers
{
    /// What rocks, and the sound that goes with it.
    static readonly Dictionary<string, int> rocking = new()
    {
        ["prop/lantern"] = 17,
        ["prop/bush"] = 23,
        ["display"] = 23,
        ["frame"] = 39,
    };

    public static void Give(Sprite piece, string family)
    {
        if (rocking.TryGetValue(family, out int sound))
            piece.Add(new Object_Shake(sound));
        else if (family == "facerug")
            piece.Add(new Object_ActionWithSound(15, () => Boing(piece)));
        else if (family == "snackbar")
            piece.Add(new Object_ActionWithSound(59, () => TossCup(piece)));
    }

    /// The rug takes a breath and jumps.
    static Tween Boing(Sprite rug)
    {
        var place = rug.Position;
        Effects.Rise(rug, "fx/note", 3);
        return rug.JumpTo(place, 46, 2, .6f).Then(() => rug.Punch(.08f, .3f));
    }

    /// A cup flies up from the counter and comes back.
    static Tween TossCup(Sprite bar)
    {
        var cup = bar.Add(new Sprite("icon/soda", 66) { Position = new(0, -2) });
        cup.TurnTo(360, .7f);
        return cup.JumpTo(cup.Position, 150, 1, .7f).Then(cup.Destroy);
    }
}
