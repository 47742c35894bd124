/*
 * Builds the family of reception counters and paints them. Each Counter row pairs a theme with a
 * body, and Furniture.Family receives the rows along with Draw. Draw paints the body first,
 * handing the surface detail to Front or Weave, then adds the parts that lie over it: foot strip,
 * hem, top slab, emblem, card and bell. The body decides which of the optional parts appear.
 */
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The reception: its top lies 150 above the floor, and whoever works there stands behind it.</summary>
static class Counters
{
    enum Body
    {
        Panels,
        Planks,
        Bow,
        Basket,
        Tiers,
        Pillars,
    }

    sealed record Counter(Theme Theme, Body Body);

    public static readonly Family Family = Furniture.Family<Counter>(
        "counter",
        [
            new(Theme.Grove, Body.Panels),
            new(Theme.Linen, Body.Basket),
            new(Theme.Tide, Body.Bow),
            new(Theme.Tea, Body.Planks),
            new(Theme.Summer, Body.Basket),
            new(Theme.Mushroom, Body.Bow),
            new(Theme.Halloween, Body.Planks),
            new(Theme.Snow, Body.Pillars),
            new(Theme.Christmas, Body.Panels),
            new(Theme.Starlight, Body.Bow),
            new(Theme.Wonderland, Body.Pillars),
            new(Theme.Cake, Body.Tiers),
            new(Theme.Royal, Body.Pillars),
            new(Theme.Coconut, Body.Basket),
            new(Theme.Witch, Body.Pillars),
            new(Theme.Bunny, Body.Tiers),
        ],
        counter => counter.Theme,
        Draw
    );

    static void Draw(Pen p, Counter counter)
    {
        // The record's deconstruction follows the order of its parameters, theme and then body.
        var (t, body) = counter;
        Ink.Shadow(p.Canvas, 6, -3, 186, 20, .32f);
        switch (body)
        {
            case Body.Bow:
                p.Form("M-152,-140 L152,-140 C184,-100 184,-40 160,-2 L-160,-2 C-184,-40 -184,-100 -152,-140 Z", t.Frame, 9, q =>
                {
                    foreach (int x in new[] { -112, -56, 56, 112 })
                        q.Line(t.Dark.A(.35f), 4, x * .9f, -140, x * 1.16f, -70, x, 0);
                });
                break;
            case Body.Basket:
                p.Form("M-172,-140 L172,-140 L144,-2 L-144,-2 Z".Soft(12), t.Frame, 8, q => Weave(q, t));
                break;
            case Body.Tiers:
                p.Box(-172, -74, 344, 72, 16, t.Frame, 8, q => q.Area(-180, -40, 360, 9, t.Cloth));
                p.Form(t.Hem.Cloth(-170, -82, 340, 16, 12, 11).Soft(4), t.Soft, 4);
                p.Box(-150, -140, 300, 62, 14, t.Frame.Light(.2f), 7);
                break;
            // Panels, Planks and Pillars share this plain box, and Front tells them apart. A new
            // Body without a case of its own also lands here, with a bare front.
            default:
                p.Box(-160, -140, 320, 138, 14, t.Frame, 8, q => Front(q, t, body));
                break;
        }
        if (body == Body.Pillars)
            foreach (int x in new[] { -156, 156 })
                Legs.Draw(p, t, x, 0, 30, 138, left: x < 0);
        // Basket and Tiers go without the foot strip, so their own lower edges stay visible.
        if (body is not (Body.Tiers or Body.Basket))
            p.Box(-168, -16, 336, 18, 8, t.Dark, 3);
        p.Form(t.Hem.Cloth(-158, -140, 316, 26, 16, 7).Soft(4), t.Cloth, 5);
        // Painted after the hem, so the slab, reaching down to -134, hides the hem's upper edge at
        // -140.
        p.Box(-176, -162, 352, 28, 12, t.Soft, 6);
        // A backing disc, centred like the emblem at -62. The two must move together.
        if (body is Body.Tiers or Body.Pillars)
            p.Oval(0, -62, 46, 44, t.Soft, 6);
        Emblems.Draw(p, t.Emblem, 0, -62, 1.2f);
        // a card and a bell
        p.Box(
            -124,
            -190,
            50,
            28,
            5,
            Pal.Cream,
            4,
            q =>
            {
                q.Line(Pal.Oat, 3, -116, -180, -82, -180);
                q.Line(Pal.Oat, 3, -116, -171, -92, -171);
            },
            3
        );
        p.Form("M90,-162 C90,-196 134,-196 134,-162 Z".Soft(5), Pal.Honey, 5, null, 3);
        p.Oval(112, -191, 5, 4, Pal.Honey, 1, null, 2.6f);
    }

    static void Front(Pen p, Theme t, Body body)
    {
        switch (body)
        {
            case Body.Panels:
            case Body.Pillars:
                // Panels 66 wide at a pitch of 76 start at -148, -72, 4 and 80, which leaves gaps
                // of 10 between them.
                for (int i = 0; i < 4; i++)
                    p.Flat(Shape.Round(-148 + i * 76, -98, 66, 84, 12), t.Frame.Light(.2f));
                break;
            case Body.Planks:
                for (int i = 0; i < 8; i++)
                    p.Area(-160 + i * 40, -140, 3, 138, t.Dark.A(.5f));
                break;
        }
    }

    static void Weave(Pen p, Theme t)
    {
        // Odd rows shift by 14, half the pitch of 28, since y % 2 * 14 takes the remainder first.
        // Tone alternates with x + y, so neighbours in a row differ. The grid runs past the
        // basket's right edge at 172, to 184 on even rows and 198 on odd ones.
        for (int y = 0; y < 7; y++)
        for (int x = 0; x < 13; x++)
            p.Flat(Shape.Round(-178 + x * 28 + y % 2 * 14, -140 + y * 20, 26, 17, 7), t.Frame.Light((x + y) % 2 == 0 ? .26f : .12f));
    }
}
