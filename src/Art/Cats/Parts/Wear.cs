using SkiaSharp;

namespace Mewbay.Art;

/// A piece of clothing: what it draws on the torso and what belongs to the limbs.
sealed record Wear(Action<Tailor>? Sew = null)
{
    /// What lies around the neck, over the arms.
    public Action<Tailor>? Collar { get; init; }

    /// Stays on in the water.
    public bool Swims { get; init; }

    /// Has a tube around the waist.
    public bool Tube { get; init; }

    /// How far sleeves and trousers reach, as a part of the limb; 0 is none.
    public float Sleeve { get; init; }
    public float Trousers { get; init; }

    /// How much wider than the hips it stands.
    public float Spread { get; init; } = 1;

    /// Sleeves in the accent colour belong to a shirt below.
    public bool Shirt { get; init; }

    /// The fabric's pattern, drawn on torso and sleeves.
    public Action<Pen, Look>? Print { get; init; }

    public SKColor SleeveColour(Look k) => Shirt ? k.B : k.A;
}

/// A torso to be dressed. `X` is where its middle line has turned to.
readonly record struct Tailor(Pen Pen, Look Look, SKPath Torso, float X)
{
    public SKColor A => Look.A;
    public SKColor B => Look.B;

    /// The part of the torso between two heights: -100 is the neck, -50 the waist, -15 the seat.
    public SKPath Cut(float top, float bottom) => Cut(Shape.Round(-120, top, 240, bottom - top, 1));

    public SKPath Cut(SKPath pattern) => Shape.And(Torso, pattern);

    public void Put(SKPath cut, SKColor cloth, float depth = 5, float width = 3.5f)
    {
        var look = Look;
        Pen.Form(cut, cloth, depth, q => look.Wear?.Print?.Invoke(q, look), width);
    }

    /// An outline that follows the turn of the body.
    public SKPath Turned(string outline) => outline.Path().At(X, 0);

    public void Button(float y, SKColor colour, float off = 0) => Pen.Dot(X + off, y, 3.2f, colour);

    public void Seam(SKColor cloth, float top, float bottom) => Pen.Line(Pal.Line(cloth), 2.4f, X, top, X + .5f, (top + bottom) / 2, X, bottom);
}
