using SkiaSharp;

namespace Mewbay.Art;

/// Where tired staff sleep: a thick pad, 62 above the floor, and what stands behind the sleeper's back.
static class Cushions
{
    /// Backs are 280 wide and stand on y = -30; their ornament is drawn inside.
    enum Back
    {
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

    sealed record Cushion(Theme Theme, Back Back, bool Square = false);

    public static readonly Family Family = Furniture.Family<Cushion>(
        "cushion",
        [
            new(Theme.Grove, Back.None),
            new(Theme.Linen, Back.None, Square: true),
            new(Theme.Lemon, Back.Rim),
            new(Theme.Tide, Back.Fan),
            new(Theme.Tea, Back.Rim, Square: true),
            new(Theme.Blossom, Back.Petals),
            new(Theme.Picnic, Back.Basket),
            new(Theme.Honey, Back.Dome),
            new(Theme.Mushroom, Back.Ears),
            new(Theme.Summer, Back.Wave),
            new(Theme.Jungle, Back.Leaf),
            new(Theme.Halloween, Back.Ears),
            new(Theme.Ghost, Back.Cloud),
            new(Theme.Witch, Back.Moon),
            new(Theme.Christmas, Back.Sleigh),
            new(Theme.Snow, Back.Dome),
            new(Theme.Toys, Back.Ears, Square: true),
            new(Theme.Frog, Back.Leaf),
            new(Theme.Starlight, Back.Moon),
            new(Theme.DeepSea, Back.Wave),
            new(Theme.Wonderland, Back.Heart),
            new(Theme.Royal, Back.Castle, Square: true),
            new(Theme.Coconut, Back.Basket),
            new(Theme.Flamingo, Back.Petals),
            new(Theme.Rainbow, Back.Cloud),
        ],
        cushion => cushion.Theme,
        Draw
    );

    static void Draw(Pen p, Cushion cushion)
    {
        var (t, back, square) = cushion;
        Ink.Shadow(p.Canvas, 5, -2, 158, 18, .3f);
        if (back == Back.Sleigh)
            p.Cord("M-150,-10 L130,-10 C164,-10 164,-50 140,-50", t.Glow, 6);
        if (Outline(back) is { } outline)
        {
            p.Form(outline, t.Frame, 8, q => Ornament(q, t, back));
            float crest = outline.TightBounds.Top;
            while (!outline.Contains(0, crest + 1))
                crest++;
            Emblems.Draw(p, t.Emblem, 0, crest - 2, 1.05f);
        }
        if (back == Back.Basket)
            p.Form("M-150,-66 L150,-66 C150,-30 140,0 120,0 L-120,0 C-140,0 -150,-30 -150,-66 Z".Soft(8), t.Frame, 8, q => Weave(q, t.Frame));
        else
            p.Form(t.Hem.Cloth(-146, -46, 292, 26, 14, 9).Soft(5), t.Cloth, 5);
        if (square)
            p.Form(
                "M-140,-76 C-60,-68 60,-68 140,-76 C152,-76 152,-66 148,-56 C146,-44 146,-36 150,-24 C150,-16 146,-14 138,-16 C60,-24 -60,-24 -138,-16 C-146,-14 -150,-16 -150,-24 C-146,-36 -146,-44 -148,-56 C-152,-66 -152,-76 -140,-76 Z",
                t.Soft,
                8,
                q => Prints.Draw(q, t, new(-150, -76, 150, -14))
            );
        else
            p.Form(
                "M-120,-74 C-60,-84 60,-84 120,-74 C158,-68 158,-30 126,-24 C60,-14 -60,-14 -126,-24 C-158,-30 -158,-68 -120,-74 Z",
                t.Soft,
                9,
                q => Prints.Draw(q, t, new(-150, -78, 150, -14))
            );
        if (back == Back.None)
            Emblems.Draw(p, t.Emblem, 0, -34, .8f);
        if (square)
            p.Both(q => q.Form("M142,-20 L158,-22 L154,0 L142,-4 Z".Soft(3), t.Cloth, 3));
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

    /// Rounded rays that open like a fan.
    static SKPath Ray(int count, float length, float half)
    {
        var fan = Shape.Oval(0, -40, 60, 40);
        for (int i = 0; i < count; i++)
        {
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
                for (int i = -4; i <= 4; i++)
                    p.Line(line, 4, 0, -30, i * 34, -190 + Math.Abs(i) * 24);
                break;
            case Back.Dome:
                foreach (int y in new[] { -64, -98, -132 })
                    p.Edge(Shape.Svg("M-150,0 C-60,-14 60,-14 150,0").At(0, y), line, 4);
                break;
            case Back.Leaf:
                p.Line(line, 5, -140, -40, 0, -96, 150, -168);
                foreach (int x in new[] { -80, -20, 50 })
                    p.Line(line, 4, x, -74 - (x + 80) * .35f, x + 6, -120 - (x + 80) * .2f);
                break;
            case Back.Basket:
                Weave(p, t.Frame.Dark(.1f));
                break;
            case Back.Cloud or Back.Heart or Back.Ears:
                break;
            default:
                p.Canvas.Save();
                p.Canvas.Translate(0, 12);
                p.Edge(Outline(back)!, line, 5);
                p.Canvas.Restore();
                break;
        }
    }

    static void Weave(Pen p, SKColor straw)
    {
        for (int row = 0; row < 9; row++)
        for (int i = 0; i < 12; i++)
            p.Flat(Shape.Round(-160 + i * 28 + row % 2 * 14, -112 + row * 14, 26, 12, 6), straw.Light((i + row) % 2 == 0 ? .3f : .12f));
    }
}
