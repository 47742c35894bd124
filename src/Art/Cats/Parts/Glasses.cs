namespace Mewbay.Art;

/// What sits before the eyes.
static class Glasses
{
    public static readonly Prop Round = new(-50, -18, 50, 28, (p, k) =>
    {
        float w = k.Build.HeadWidth;
        foreach (int side in new[] { -1, 1 })
        {
            p.Flat(Shape.Oval(side * 25 * w + 2, 5, 16.5f, 16.5f), Pal.White.A(.22f));
            p.Ring(side * 25 * w + 2, 5, 16.5f, Pal.Hex("#7A4A32"), 3.4f);
        }
        p.Line(Pal.Hex("#7A4A32"), 3.2f, 2 - 9 * w, 3, 2, 0, 2 + 9 * w, 3);
    });
}
