using SkiaSharp;

namespace Mewbay.Art;

/// The head about the neck: skull, ears and hair are one outline, so that they share light and shade.
static class Head
{
    public static SKPath Outline(Look k, float turn)
    {
        var head = k.Kind.Skull(k);
        if (k.Ear != Ear.None)
            head = Shape.Union(head, k.Ear.Shell(k, -1), k.Ear.Shell(k, 1));
        return k.Hair is { } hair ? Shape.Union(head, hair.Front.Path().At(turn * 8, 0)) : head;
    }

    /// With face, glasses and hat, as buttons and portraits show it.
    public static void Whole(Pen p, Look k, Mood mood, float turn = .18f)
    {
        Draw(p, k, turn);
        Face.Draw(p, k, mood, turn);
        k.Specs?.Draw(p, k);
        k.Hat?.Draw(p, k);
    }

    public static void Draw(Pen p, Look k, float turn)
    {
        p.Form(Outline(k, turn), k.Base, 8, q => k.Coat.Head(q, k, turn * 10));
        if (k.Ear.Inner != "")
            foreach (int side in new[] { -1, 1 })
                p.Flat(k.Ear.Hollow(k, side), Pal.Mix(Pal.Blush, k.Base, Pal.Lum(k.Base) < .4f ? .45f : .1f));
        if (k.Ear.More is { } more)
            p.Both(q => more(q, k));
        if (k.Hair is { Lines: not "" } lined)
            p.Edge(lined.Lines.Curve().At(turn * 8, 0), Pal.Line(k.Base).A(.85f), 2.6f);
    }
}
