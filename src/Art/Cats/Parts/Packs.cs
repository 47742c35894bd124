namespace Mewbay.Art;

/// What is carried on the back and looks out behind the body. 0,0 lies between the shoulders.
static class Packs
{
    public static readonly Prop Rucksack = new(-64, -34, 64, 50, (p, k) =>
    {
        float w = 48 * k.Build.Shoulder;
        p.Box(-w, -24, w * 2, 66, 22, Pal.Moss, 7);
        p.Form(Shape.Ribbon(-w - 4, -22, 10, w + 4, -22, 10), Pal.Honey, 4, q =>
        {
            foreach (int side in new[] { -1, 1 })
                q.Area(side * (w - 12) - 4, -40, 8, 40, Pal.Walnut);
        });
    });
}
