/*
 * Paints the surfaces that hold other content: panels, cards, wells, tabs, labels, the tablet and
 * the towels. They draw only the surface, so content goes on afterwards. Well is the base of both
 * Stage and Themed, and Weave gives its threads to Panel and to the album's cover. Where a method
 * clips, it does so between Save and Restore, so that the clip does not reach what the caller
 * draws next. Towel and TowelBar hand their stripes to Ink.Form as a callback.
 */
using SkiaSharp;

namespace Mewbay.Art;

// Linen: everything that holds other things.
static partial class Skins
{
    /// <summary>A hemmed linen panel: flax border, woven field, a dashed stitch inside.</summary>
    static void Panel(SKCanvas c, SKRect r, float radius, float border)
    {
        Shadow(c, r, radius, 12, .40f, 9);
        Line(c, r, radius, Pal.Plum, 10);
        Slope(c, r, radius, Pal.Hex("#F4DDB8"), Pal.Hex("#E3BF90"));
        Line(c, In(r, 5), radius - 5, Pal.White.A(.65f), 4);
        // The extra 4 at the bottom makes the lower border thicker than the others.
        var field = new SKRect(r.Left + border, r.Top + border, r.Right - border, r.Bottom - border - 4);
        // Each inner radius loses the distance it lies further in, which keeps the corners
        // parallel. With radius 48 and border 20 they go 48, 43, 28, 16; the radius should exceed
        // the border by more than 12.
        float round = radius - border;
        // The same field 3 higher in a darker tone. The real field then covers all but a thin line
        // at the top, which makes it look sunken.
        Flat(c, R(field.Left, field.Top - 3, field.Width, field.Height), round, Pal.Oat);
        Slope(c, field, round, Pal.Cream, Pal.Linen);
        Weave(c, field, round);
        Dashes(c, In(field, 12), round - 12, Pal.Oat.A(.75f), 3.5f);
    }

    static void Weave(SKCanvas c, SKRect r, float radius)
    {
        // The threads run straight across the whole rectangle, so the clip is what keeps them out
        // of the round corners.
        c.Save();
        using var clip = new SKRoundRect(r, radius);
        c.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        using var thread = Ink.Stroke(Pal.Oat.A(.09f), 2);
        for (float y = r.Top; y < r.Bottom; y += 7)
            c.DrawLine(r.Left, y, r.Right, y, thread);
        for (float x = r.Left; x < r.Right; x += 7)
            c.DrawLine(x, r.Top, x, r.Bottom, thread);
        c.Restore();
    }

    /// <summary>A towel laid over a panel's edge, its ends folded behind, two woven stripes at each.</summary>
    static void Towel(SKCanvas c, SKRect r, SKColor color)
    {
        float x = r.MidX,
            y = r.Top + 6,
            w = r.Width - 88,
            h = r.Height - 18;
        // The folded ends are mirrored by `m` and come before the cloth, which hides the 34 by
        // which they reach under it. The towel is 88 narrower than the rectangle, so an end
        // reaching 44 beyond it stops at the rectangle's side.
        foreach (int m in new[] { -1, 1 })
        {
            float near = x + m * (w / 2 - 34),
                far = x + m * (w / 2 + 44),
                top = y + h * .25f,
                bottom = y + h * 1.1f;
            Ink.Form(
                c,
                Shape.Poly(near, top, far, top, x + m * (w / 2 + 20), (top + bottom) / 2, far, bottom, near, bottom).Soft(8),
                color.Dark(.28f),
                5,
                6
            );
        }
        float l = x - w / 2,
            q = x + w / 2;
        // This local hides the static colour of the same name within the method. The outline goes
        // clockwise from the top left; its upper middle rises to the rectangle's top and its lower
        // middle is drawn up, so the cloth looks soft.
        var cloth = Shape.Blob(l, y + 8, x, y - 6, q, y + 8, q + 6, y + h / 2, q, y + h + 4, x, y + h - 10, l, y + h + 4, l - 6, y + h / 2);
        using (var soft = Ink.Blur(Pal.Plum.A(.3f), 6))
        {
            c.Save();
            c.Translate(0, 9);
            c.DrawPath(cloth, soft);
            c.Restore();
        }
        Ink.Form(c, cloth, color, 5, 8, inside =>
        {
            using var stripe = Ink.Fill(Pal.Cream.A(.9f));
            foreach (int m in new[] { -1, 1 })
            {
                // The offsets of 5 and 2.5 centre the stripes 32 and 50 in from each side. They
                // run past the cloth above and below so that no gap shows at its curved edges.
                inside.DrawRect(x + m * (w / 2 - 32) - 5, y - 20, 10, h + 60, stripe);
                inside.DrawRect(x + m * (w / 2 - 50) - 2.5f, y - 20, 5, h + 60, stripe);
            }
        });
    }

    static void Card(SKCanvas c, SKRect r, SKColor fill, SKColor line, SKColor? glow = null)
    {
        float radius = MathF.Min(30, r.Height / 2.4f);
        Shadow(c, r, radius, 8, .22f, 6);
        // With a glow the line is 14 wide, so that its colour still shows on both sides of the 7
        // wide glow laid over it. Without one, 6 is enough.
        Line(c, r, radius, line, glow == null ? 6 : 14);
        if (glow is { } g)
            Line(c, r, radius, g, 7);
        Flat(c, r, radius, fill);
    }

    /// <summary>A flat hollow for lists and notes on a panel.</summary>
    static void Inset(SKCanvas c, SKRect r)
    {
        Flat(c, r, 28, Pal.Hex("#F1DCB9"));
        // Moved in by half its width, so the line ends at the hollow's edge instead of spreading
        // past it.
        Line(c, In(r, 1.5f), 27, Pal.Oat.A(.8f), 3);
    }

    /// <summary>The little theatre in which the chosen thing is shown: wall, skirting, floor and a soft light.</summary>
    static void Stage(SKCanvas c, SKRect r)
    {
        Line(c, r, 34, Pal.Plum, 7);
        // The floor takes a third of the height, 99 of 300, and stops growing at 128.
        Well(c, r, 34, Pal.Hex("#8FCFD0"), Pal.Hex("#D9F1E6"), MathF.Min(128, r.Height * .33f));
    }

    static void Well(SKCanvas c, SKRect r, float radius, SKColor top, SKColor bottom, float floor)
    {
        c.Save();
        using var clip = new SKRoundRect(r, radius);
        c.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        Slope(c, r, 0, top, bottom);
        // A floor of 0 gives a bare wall without skirting or light, as Themed asks for.
        if (floor > 0)
        {
            Slope(c, R(r.Left, r.Bottom - floor, r.Width, floor + 4), 0, Pal.Hex("#E3BE8F"), Pal.Hex("#F3D8B0"));
            // The skirting is 14 high but starts only 12 above the floor, so it overlaps the floor
            // by 2 and no gap opens between them. The light comes after both and falls on wall and
            // floor alike.
            Flat(c, R(r.Left, r.Bottom - floor - 12, r.Width, 14), 0, Pal.Hex("#F8EBD2"));
            using var light = Ink.Glow(r.Left + r.Width * .3f, r.MidY, r.Height * .8f, Pal.White.A(.7f), Pal.White.A(0));
            c.DrawRect(r, light);
        }
        c.Restore();
    }

    /// <summary>A well that is papered in the theme's print.</summary>
    static void Themed(SKCanvas c, SKRect r, Theme theme)
    {
        Well(c, r, 22, Pal.Mix(theme.Cloth, theme.Soft, .45f), theme.Soft, 0);
        // Well has already taken off its own clip, so the print needs one again. Both must use the
        // radius 22, or the pattern and its ground would part at the corners.
        c.Save();
        using var clip = new SKRoundRect(r, 22);
        c.ClipRoundRect(clip, SKClipOperation.Intersect, true);
        Prints.Draw(new(c, 3), theme, r, .35f, 1.3f);
        c.Restore();
    }

    static void Tab(SKCanvas c, SKRect r, SKColor top, SKColor bottom)
    {
        Line(c, r, 32, Pal.Plum, 10);
        Slope(c, r, 32, top, bottom);
    }

    /// <summary>The honey-coloured tag of what is in use.</summary>
    static void Ticket(SKCanvas c, SKRect r)
    {
        float radius = r.Height * .46f;
        Flat(c, r, radius, Pal.Hex("#FBE3A6"));
        // The radius shrinks with the inset: a tag 40 high has 18.4 outside and 13.4 for the
        // stitch.
        Dashes(c, In(r, 5), radius - 5, Pal.Hex("#D69A3C"), 3);
    }

    /// <summary>A laundry label for an amount.</summary>
    static void Counter(SKCanvas c, SKRect r)
    {
        Shadow(c, r, r.Height / 2, 6, .35f, 5);
        Line(c, r, r.Height / 2, Pal.Plum, 8);
        Slope(c, r, r.Height / 2, Pal.Cream, Pal.Hex("#F8E3C2"));
        Dashes(c, In(r, 6), r.Height / 2 - 6, Pal.Oat.A(.55f), 2.4f);
    }

    /// <summary>The tablet on which messages come in: a rubber frame with ears, and a screen.</summary>
    static void Tablet(SKCanvas c, SKRect r)
    {
        Shadow(c, r, 70, 14, .42f, 10);
        Line(c, r, 70, Pal.Plum, 10);
        Slope(c, r, 70, Pal.Hex("#F6A98B"), Pal.Persimmon);
        Line(c, In(r, 8), 62, Pal.White.A(.4f), 4);
        // Leaves a frame of 40 at the sides and 60 above and below. The dot at 30 sits in the
        // middle of the upper band.
        var glass = new SKRect(r.Left + 40, r.Top + 60, r.Right - 40, r.Bottom - 60);
        Line(c, glass, 26, Pal.Plum, 9);
        Slope(c, glass, 26, Pal.Hex("#D9F1E6"), Pal.Cream);
        Ink.Dot(c, r.MidX, r.Top + 30, 8, Pal.Plum);
    }

    static void Pill(SKCanvas c, SKRect r) => Flat(c, r, r.Height / 2, Pal.Cream);

    static void Field(SKCanvas c, SKRect r)
    {
        Line(c, r, 24, Pal.Plum, 7);
        Slope(c, r, 24, Pal.Hex("#F3E6D2"), Pal.White);
    }

    static void Toast(SKCanvas c, SKRect r)
    {
        // Up to a height of 88 the ends are fully round; beyond that the corners stay at 44.
        float radius = MathF.Min(r.Height / 2, 44);
        Shadow(c, r, radius, 8, .3f, 7);
        Flat(c, r, radius, Pal.Night);
        Line(c, In(r, 7), radius - 7, Pal.Butter.A(.55f), 3);
    }

    /// <summary>The towel that hangs over the lower edge of the screen.</summary>
    static void TowelBar(SKCanvas c, SKRect r)
    {
        float w = r.Width,
            step = w / 7,
            top = r.Top + 26;
        var b = new SKPathBuilder();
        b.MoveTo(r.Left, top);
        // Seven equal arches side by side. A quadratic curve climbs only half way to its control
        // point, so each peaks 15 above `top`, which is 11 below the rectangle's upper edge.
        for (int i = 0; i < 7; i++)
            b.QuadTo(r.Left + (i + .5f) * step, top - 30, r.Left + (i + 1) * step, top);
        // The sides run 40 below the rectangle, so that the lower outline falls outside it and the
        // towel seems to hang on.
        b.LineTo(r.Right, r.Bottom + 40);
        b.LineTo(r.Left, r.Bottom + 40);
        b.Close();
        Ink.Form(c, b.Detach(), Pal.Cream, 4, 4, inside =>
        {
            using var wide = Ink.Fill(Pal.Lagoon);
            using var fine = Ink.Fill(Pal.Deep);
            inside.DrawRect(r.Left, top + 34, w, 9, wide);
            inside.DrawRect(r.Left, top + 50, w, 4, fine);
        });
    }
}
