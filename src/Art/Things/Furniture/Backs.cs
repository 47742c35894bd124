/*
 * Builds the headboards and other backs, each as one closed outline with a decoration on it. Draw
 * asks Outline for the shape, paints it in the theme's frame colour, has Ornament decorate it, and
 * then measures the outline to tell the caller where the middle of its top edge lies. Ray makes
 * the fan-like outlines, and Weave lays the straw pattern, which other code can use as well. A new
 * kind of back needs an outline in the switch; without a case in Ornament it gets the repeated
 * inner line.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>What stands behind a sleeper: 280 wide, on y = -30.</summary>
enum Back
{
    /// <summary>
    /// Has no outline, so Draw paints nothing and returns 0.
    /// </summary>
    None,
    Rim,
    Ears,
    Fan,
    Petals,
    Dome,
    Basket,
    Wave,
    Leaf,
    Heart,
    Moon,
    Cloud,
    Sleigh,
    Castle,
}

static class Backs
{
    /// <summary>Says where its crest is, for an ornament.</summary>
    public static float Draw(Pen p, Theme t, Back back)
    {
        if (Outline(back) is not { } outline)
            return 0;
        p.Form(outline, t.Frame, 8, q => Ornament(q, t, back));
        // The highest point may lie off the middle: Ears peaks near x = -128 and 128, while its
        // edge at x = 0 is at about -128. The search therefore starts at the top of the bounds and
        // moves down the axis in steps of 1 until the next point is inside. An outline must cover
        // some point on x = 0 below its top, or this loop does not end.
        float crest = outline.TightBounds.Top;
        while (!outline.Contains(0, crest + 1))
            crest++;
        return crest;
    }

    static SKPath? Outline(Back back) =>
        back switch
        {
            Back.Rim => "M-146,-30 C-156,-100 -90,-112 0,-112 C90,-112 156,-100 146,-30 Z".Path(),
            Back.Ears => "M-142,-30 L-142,-96 L-128,-172 L-66,-128 L66,-128 L128,-172 L142,-96 L142,-30 Z".Soft(26),
            Back.Fan => Ray(9, 120, 16),
            Back.Petals => Ray(5, 104, 34),
            Back.Dome => "M-140,-30 C-140,-200 140,-200 140,-30 Z".Path(),
            Back.Basket => "M-150,-60 C-140,-106 140,-106 150,-60 Z".Path(),
            Back.Wave =>
                "M-146,-30 C-150,-80 -120,-150 -60,-150 C-22,-150 -10,-120 -30,-110 C10,-88 40,-140 84,-130 C114,-122 110,-96 96,-94 C130,-90 148,-70 146,-30 Z".Path(),
            Back.Leaf => "M-140,-30 C-170,-110 -90,-160 -10,-166 C80,-172 130,-150 156,-176 C170,-110 150,-60 140,-30 Z".Path(),
            Back.Heart => "M0,-20 C-90,-40 -160,-90 -132,-140 C-106,-180 -30,-170 0,-128 C30,-170 106,-180 132,-140 C160,-90 90,-40 0,-20 Z".Path(),
            Back.Moon => "M-144,-30 C-170,-120 -110,-200 -30,-200 C-86,-150 -70,-96 10,-96 C60,-96 90,-116 106,-140 C150,-110 150,-60 140,-30 Z".Soft(
                10
            ),
            Back.Cloud => Shape.Union(
                Shape.Round(-146, -110, 292, 90, 44),
                Shape.Oval(-62, -116, 52, 46),
                Shape.Oval(18, -134, 60, 52),
                Shape.Oval(92, -104, 42, 36)
            ),
            Back.Sleigh =>
                "M-146,-20 L-146,-150 C-146,-176 -112,-176 -112,-150 C-110,-110 -60,-112 0,-112 C70,-112 110,-110 128,-140 C140,-160 160,-140 152,-110 L140,-20 Z".Soft(
                    8
                ),
            Back.Castle =>
                "M-146,-20 L-146,-140 L-118,-162 L-90,-140 L-90,-116 L-40,-116 L0,-176 L40,-116 L90,-116 L90,-140 L118,-162 L146,-140 L146,-20 Z".Soft(
                    7
                ),
            _ => null,
        };

    /// <summary>Rounded rays that open like a fan.</summary>
    static SKPath Ray(int count, float length, float half)
    {
        // The oval at the base joins the rays into one shape around their common pivot (0, -30).
        var fan = Shape.Oval(0, -40, 60, 40);
        for (int i = 0; i < count; i++)
        {
            // Spreads the rays evenly around the vertical. Nine rays stand 16.7 degrees apart,
            // from -66.7 to 66.7; five stand 30 apart, from -60 to 60.
            float turn = (i - (count - 1) / 2f) * 150 / count;
            fan = Shape.Union(
                fan,
                Shape.Poly(0, 0, -half, -length, half, -length).At(0, -30, 1, turn),
                Shape.Oval(0, -length, half, half * .8f).At(0, -30, 1, turn)
            );
        }
        return fan;
    }

    static void Ornament(Pen p, Theme t, Back back)
    {
        SKColor line = t.Frame.Light(.35f);
        switch (back)
        {
            case Back.Fan:
                // One line for each of the nine rays. The ends drop by 24 per step from the
                // middle, from (0, -190) to (136, -94), which follows the curve of the fan.
                for (int i = -4; i <= 4; i++)
                    p.Line(line, 4, 0, -30, i * 34, -190 + Math.Abs(i) * 24);
                break;
            case Back.Dome:
                foreach (int y in new[] { -64, -98, -132 })
                    p.Edge(Shape.Svg("M-150,0 C-60,-14 60,-14 150,0").At(0, y), line, 4);
                break;
            case Back.Leaf:
                p.Line(line, 5, -140, -40, 0, -96, 150, -168);
                // The side veins start further up as x grows, because the midrib climbs to the
                // right: from y = -74 at x = -80 to -119.5 at x = 50.
                foreach (int x in new[] { -80, -20, 50 })
                    p.Line(line, 4, x, -74 - (x + 80) * .35f, x + 6, -120 - (x + 80) * .2f);
                break;
            case Back.Basket:
                Weave(p, t.Frame.Dark(.1f));
                break;
            // These shapes stay plain; without this case they would fall into the default and get
            // an inner line.
            case Back.Cloud or Back.Heart or Back.Ears:
                break;
            // Repeats the outline 12 lower as an inner line. The outline cannot be null here,
            // since Draw has already returned for a back without one.
            default:
                p.Canvas.Save();
                p.Canvas.Translate(0, 12);
                p.Edge(Outline(back)!, line, 5);
                p.Canvas.Restore();
                break;
        }
    }

    /// <summary>
    /// Lays strips 26 by 12 at steps of 28 and 14, which leaves gaps of 2, and shifts odd rows by
    /// half a step. The field has a fixed extent, x from -160 to 188 and y from -112 to 12,
    /// whatever shape it decorates. Two light tones alternate along and across the rows to suggest
    /// over and under.
    /// </summary>
    public static void Weave(Pen p, SKColor straw)
    {
        for (int row = 0; row < 9; row++)
        for (int i = 0; i < 12; i++)
            p.Flat(Shape.Round(-160 + i * 28 + row % 2 * 14, -112 + row * 14, 26, 12, 6), straw.Light((i + row) % 2 == 0 ? .3f : .12f));
    }
}
