using System.Numerics;
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;

namespace Mewbay.Players;

/// <summary>Where somebody taps who wants a thing that he sees: anywhere on it, as long as nothing lies over that spot.
/// He knows pictures only, no boxes, so what is seen and can't be touched will hold him up.</summary>
public sealed class Eyes(World world, Chance chance)
{
    /// <summary>What is larger is light, air or ground.</summary>
    const float Largest = 700;

    /// <summary>One looks through the frame of a lesson's light.</summary>
    const string Frame = "ui/spot";

    /// <summary>Pictures are round more often than not: their corners are empty.</summary>
    const float Sure = .4f;

    readonly record struct Patch(Vector2 Size, Matrix3x2 At, Area Window)
    {
        public bool Covers(Vector2 p) =>
            Window.Has(p) && Matrix3x2.Invert(At, out var back) && new Area(0, 0, Size.X, Size.Y).Has(Vector2.Transform(p, back));

        public Vector2 Point(Chance chance)
        {
            var (sin, cos) = MathF.SinCos(chance.Range(0, MathF.Tau));
            return Vector2.Transform(Size * (new Vector2(.5f) + new Vector2(cos, sin) * Sure * MathF.Sqrt(chance.Range(0f, 1))), At);
        }
    }

    /// <summary>None when nothing of it is to be seen.</summary>
    public Vector2? Spot(Node thing)
    {
        var all = Look();
        float alpha = thing.Alpha;
        thing.Alpha = 0;
        var others = Look();
        thing.Alpha = alpha;
        int count = all.Count - others.Count,
            first = all.Zip(others).TakeWhile(p => p.First == p.Second).Count();
        for (int i = 0; i < 60 && count > 0; i++)
        {
            var patch = all[first + chance.Range(0, count)];
            var at = patch.Point(chance);
            if (patch.Window.Has(at) && !all.Skip(first + count).Any(p => p.Covers(at)))
                return at;
        }
        return null;
    }

    List<Patch> Look()
    {
        var list = new DrawList();
        world.Draw(list);
        var patches = new List<Patch>();
        var parts = new List<FigurePart>();
        foreach (var item in list.Items)
            if (item.Kind == DrawKind.Sprite && item is { Blend: Blend.Normal, Size.X: < Largest, Name: not Frame } && !item.Name.StartsWith("fx/"))
            {
                // Around a piece of the interface there is only room for its shadow.
                var rim = new Vector2(item.Name.StartsWith("ui/") ? Skin.Bleed : 0);
                patches.Add(new(item.Size - 2 * rim, Matrix3x2.CreateTranslation(rim) * item.At, item.Window));
            }
            else if (item.Kind == DrawKind.Figure)
            {
                parts.Clear();
                Figures.Pose(item.Name, item.Clip, item.Time, parts);
                foreach (var part in parts.Where(p => p.Sprite != "part/shadow"))
                    patches.Add(new(part.Size, part.At * item.At, item.Window));
            }
        return patches;
    }
}
