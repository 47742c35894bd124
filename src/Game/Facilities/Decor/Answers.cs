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
    };

    public static void Give(Sprite piece, string family)
    {
        if (rocking.TryGetValue(family, out var sound))
            piece.Add(new Object_Shake(piece, sound));
        else if (family == "facerug")
            piece.Add(new Object_ActionWithSound(piece, Sfx.Special_Hotdog, () => Boing(piece)));
        else if (family == "snackbar")
            piece.Add(new Object_ActionWithSound(piece, Sfx.Halloween_2022_Minigame_Shuffle, () => TossCup(piece)));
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
