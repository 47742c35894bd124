using SkiaSharp;

namespace Mewbay.Art;

/// <summary>A piece of clothing: what it draws on the torso and what belongs to the limbs.</summary>
sealed record Wear(Action<Tailor>? Sew = null)
{
    /// <summary>What lies around the neck, over the arms.</summary>
    public Action<Tailor>? Collar { get; init; }

    /// <summary>Stays on in the water.</summary>
    public bool Swims { get; init; }

    /// <summary>Has a tube around the waist.</summary>
    public bool Tube { get; init; }

    /// <summary>How far sleeves and trousers reach, as a part of the limb; 0 is none.</summary>
    public float Sleeve { get; init; }
    public float Trousers { get; init; }

    /// <summary>How much wider than the hips it stands.</summary>
    public float Spread { get; init; } = 1;

    /// <summary>Sleeves in the accent colour belong to a shirt below.</summary>
    public bool Shirt { get; init; }

    /// <summary>The fabric's pattern, drawn on torso and sleeves.</summary>
    public Action<Pen, Look>? Print { get; init; }

    public SKColor SleeveColour(Look k) => Shirt ? k.B : k.A;
}

/// <summary>A torso to be dressed. `X` is where its middle line has turned to.</summary>
readonly record struct Tailor(Pen Pen, Look Look, SKPath Torso, float X)
{
    public SKColor A => Look.A;
    public SKColor B => Look.B;

    /// <summary>The part of the torso between two heights: -100 is the neck, -50 the waist, -15 the seat.</summary>
    public SKPath Cut(float top, float bottom) => Cut(Shape.Round(-120, top, 240, bottom - top, 1));

    public SKPath Cut(SKPath pattern) => Shape.And(Torso, pattern);

    public void Put(SKPath cut, SKColor cloth, float depth = 5)
    {
        var look = Look;
        Pen.Form(cut, cloth, depth, q => look.Wear?.Print?.Invoke(q, look), 3.5f);
    }

    /// <summary>An outline that follows the turn of the body.</summary>
    public SKPath Turned(string outline) => outline.Path().At(X, 0);

    public void Button(float y, SKColor colour, float off = 0) => Pen.Dot(X + off, y, 3.2f, colour);

    public void Seam(SKColor cloth, float top, float bottom) => Pen.Line(Pal.Line(cloth), 2.4f, X, top, X + .5f, (top + bottom) / 2, X, bottom);
}
