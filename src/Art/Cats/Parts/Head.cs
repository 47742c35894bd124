using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The head about the neck: skull, ears and hair are one outline, so that they share light and shade.</summary>
static class Head
{
    public static SKPath Outline(Look k, float turn)
    {
        var head = k.Kind.Skull(k);
        if (k.Ear != Ear.None)
            head = Shape.Union(head, k.Ear.Shell(k, -1), k.Ear.Shell(k, 1));
        return k.Hair is { Dyed: false } hair ? Shape.Union(head, hair.Front.Path().At(turn * 8, 0)) : head;
    }

    /// <summary>With face, glasses and hat, as buttons and portraits show it.</summary>
    public static void Whole(Pen p, Look k, Mood mood, float turn = .18f)
    {
        if (k.Hair is { Behind: not "" } hair)
            hair.Back(p, k);
        Draw(p, k, turn);
        Face.Draw(p, k, mood, turn);
        k.Specs?.Put(p, k);
        k.Hat?.Put(p, k);
    }

    public static void Draw(Pen p, Look k, float turn)
    {
        p.Form(Outline(k, turn), k.Base, 8, q => k.Coat.Head(q, k, turn * 10));
        if (k.Ear.Inner != "")
            foreach (int side in new[] { -1, 1 })
                p.Flat(Hollow(k, side), Pal.Mix(Pal.Blush, k.Base, Pal.Lum(k.Base) < .4f ? .45f : .1f));
        if (k.Ear.More is { } more)
            p.Both(q => more(q, k));
        k.Hair?.Draw(p, k, turn * 8);
    }

    /// <summary>Where hair lies over the root of an ear, nothing of its hollow shows below.</summary>
    static SKPath Hollow(Look k, int side)
    {
        var hollow = k.Ear.Hollow(k, side);
        bool covered = k.Hair is { Dyed: true } hair && !Shape.And(hollow, hair.Front.Path()).IsEmpty;
        return covered ? Shape.Cut(hollow, k.Kind.Skull(k)) : hollow;
    }
}
