using SkiaSharp;

namespace Mewbay.Art;

/// A thing in a paw, and how far it reaches from there.
sealed record Tool(float Left, float Top, float Right, float Bottom, Action<Pen> Draw)
{
    /// Long tools pass behind the paw, the rest is shown off.
    public bool Behind { get; init; }

    public SKRect Reach => new(Left, Top, Right, Bottom);
}

/// What paws hold. The paw's middle is 0,0; everybody's broom is the same picture.
static class Tools
{
    static readonly Dictionary<string, Tool> all = new()
    {
        ["broom"] = new(-16, -62, 30, 50, p =>
        {
            p.Form(Shape.Ribbon(2, -58, 3.6f, 6, 30, 3.6f), Pal.Teak, 2, width: 2.8f);
            p.Form(
                "-4,20 16,18 26,44 -12,46",
                Pal.Honey,
                5,
                q =>
                {
                    for (int i = 0; i < 4; i++)
                        q.Line(Pal.Walnut.A(.6f), 2, i * 7 - 3, 28, i * 9 - 8, 50);
                },
                3
            );
            p.Box(-5, 18, 22, 7, 3, Pal.Persimmon, 0, width: 2.6f);
        }) { Behind = true },
        ["duck"] = new(-24, -32, 32, 16, p =>
        {
            p.Form(Shape.Union("-20,-8 -6,-6 8,-12 14,0 4,10 -14,9".Path(), Shape.Oval(8, -16, 11, 10.5f)), Pal.Honey, 4, width: 3);
            p.Form("17,-17 27,-15 19,-11", Pal.Persimmon, 0, width: 2.6f);
            p.Dot(11, -18, 2.2f, Pal.Plum);
        }),
    };

    static readonly Dictionary<string, Limb> limbs = all.ToDictionary(t => t.Key, t => Art.Limb.Of("tool/" + t.Key, t.Value.Reach, t.Value.Behind));

    public static Limb? Limb(string name) => limbs.TryGetValue(name, out var limb) ? limb : null;

    public static IEnumerable<(string Name, SKRect Reach, Action<Pen> Draw)> Pictures =>
        all.Select(t => ("tool/" + t.Key, t.Value.Reach, t.Value.Draw));
}
