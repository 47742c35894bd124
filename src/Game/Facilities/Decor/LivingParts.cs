using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Moves by itself on a piece of furniture, and follows when the player chooses another.</summary>
public interface ILivingPart
{
    /// <summary>Belongs to the piece with this picture from now on. Answers the picture of that piece without its living part.</summary>
    string Dress(string picture);
}

/// <summary>What lives on the pieces of the rooms or answers a tap, by their families.</summary>
public static class LivingParts
{
    static readonly Dictionary<string, Func<Sprite, Node>> all = new()
    {
        ["door"] = piece => new Noren(piece),
        ["pond"] = piece => new Pond(piece),
        ["slide"] = piece => new SlideRoof(piece),
        ["campfire"] = piece => new Campfire(piece),

        ["facerug"] = Does(Sfx.Special_Hotdog, Answers.Boing),
        ["snackbar"] = Does(Sfx.Halloween_2022_Minigame_Shuffle, Answers.TossCup),
        ["perm"] = Does(Sfx.Hair_Perm_Speed, Answers.Hum),
        ["mirror"] = Does(Sfx.Summerfesta_Pop, Answers.Gleam),
        ["fountain"] = Does(Sfx.Waterpark_Fountain, Answers.Gush),
        ["prop/palm"] = Does(Sfx.Waterpark_Palmtree_01, Answers.Rustle),

        ["prop/lantern"] = Rocks(Sfx.Open_Massageskill),
        ["prop/bush"] = Rocks(Sfx.Waterpark_Palmtree_01),
        ["display"] = Rocks(Sfx.Waterpark_Palmtree_01),
        ["frame"] = Rocks(Sfx.UI_Close),
        ["bookcase"] = Rocks(Sfx.Anniversary_Card_Flip),
        ["hairlamp"] = Rocks(Sfx.Open_Massageskill),
        ["hairprop"] = Rocks(Sfx.UI_Close),
        ["poolprop"] = Rocks(Sfx.Waterpark_Palmtree_01),
        ["parasol"] = Rocks(Sfx.Waterpark_Parasol_01),
        ["tree"] = Rocks(Sfx.Waterpark_Palmtree_01),
        ["line"] = Rocks(Sfx.Anniversary_Card_Flip),
        ["toy"] = Rocks(Sfx.Summerfesta_Pop),
    };

    static Func<Sprite, Node> Rocks(Sfx sound) => piece => new Object_Shake(piece, sound);

    static Func<Sprite, Node> Does(Sfx sound, Func<Sprite, Tween?> answer) =>
        piece => new Object_ActionWithSound(piece, sound, () => answer(piece));

    public static void MoveInto(Sprite piece, string family)
    {
        if (all.TryGetValue(family, out var part))
            piece.Add(part(piece));
    }
}
