/*
 * Builds each poster from data and a scene: an entry pairs sky and ray colours with the method
 * that paints its picture. Print lays down the card, the sky and the rays, runs the scene inside a
 * clipped window and rims that window; the logo goes on last. Scenes work in poster coordinates, 0
 * to 600 across and 0 to 800 down, and paint from back to front, so the order of their calls
 * decides what hides what. Cat and Piece are their shared helpers.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>Travel posters of the resort, 600 x 800, without a word but its name.</summary>
static partial class Posters
{
    const float Whole = 724;

    /// <summary>
    /// Colours are hex without the hash, which Print adds. Sky needs two, split by one space, top
    /// then bottom; with only one, sky[1] would throw.
    /// </summary>
    sealed record Poster(string Sky, string Rays, Action<Pen> Scene);

    public static readonly Family Family = Furniture.Numbered<Poster>(
        "poster",
        [
            new("F9C27A F7906A", "FFE3A4", Massage),
            new("F6BFCB D98AB0", "FFE4E8", Salon),
            new("A8E4EA 3FA9C0", "E2F8F4", Waterpark),
            new("8F8CCB F2A58C", "FFD9A8", Dock),
        ],
        (p, poster) =>
        {
            Print(p, poster, Whole);
            // Print has moved the canvas and doesn't move it back, so 96, 56 counts from the
            // poster's top left corner. The logo must therefore follow it.
            p.Put(96, 56, .425f, q => Logo.Draw(q.Canvas));
        }
    );

    /// <summary>Below a picture that isn't as high as the whole poster, there is room for words.</summary>
    static void Print(Pen p, Poster poster, float height)
    {
        p.Canvas.Translate(-300, -400);
        SKColor[] sky = [.. poster.Sky.Split(' ').Select(x => Hex("#" + x))];
        p.Box(8, 8, 584, 784, 18, Cream, 5);
        using var window = Shape.Round(38, 38, 524, height, 14);
        p.Canvas.Save();
        p.Canvas.ClipPath(window, SKClipOperation.Intersect, true);
        // The gradient spans the full 724 whatever the height, so a lower window cuts the sky off
        // instead of squeezing it.
        using (var air = Ink.Grad(0, 38, 0, 762, sky[0], sky[1]))
            p.Canvas.DrawRect(38, 38, 524, 724, air);
        // Sixteen wedges at 22.5 degrees close the circle around 300, 500. At 900 long they
        // outreach the window's farthest corner, about 531 away.
        for (int i = 0; i < 16; i++)
            p.Flat(Shape.Poly(0, 0, -70, -900, 70, -900).At(300, 500, 1, i * 22.5f), Hex("#" + poster.Rays).A(.42f));
        poster.Scene(p);
        p.Canvas.Restore();
        // Drawn after Restore, or the clip would take the outer half of the line.
        p.Edge(window, Pal.Line(sky[1]), 5);
    }

    static void Cat(Pen p, string look, string clip, float x, float y, float size) =>
        p.Put(x, y, size, q => Characters.Draw(q.Canvas, look, clip, .4f));

    /// <summary>
    /// The box is found by the part before the slash, "mat" for "mat/tide". Half the scaled width
    /// and the scaled foot are taken off, so that x, y is the middle of the foot and not a corner.
    /// </summary>
    static void Piece(Pen p, string name, float x, float y, float size)
    {
        var box = Game.Boxes.Of(name.Split('/')[0]);
        p.Put(x - box.Width / 2 * size, y - box.Foot * size, size, q => Sprites.Draw(q.Canvas, name, box.Width, box.Height));
    }

    static void Massage(Pen p)
    {
        p.Area(0, 590, 600, 220, Hex("#E9B98A"));
        p.Area(0, 590, 600, 8, Hex("#FFF1D2"));
        Cat(p, "massage/00", "Work", 356, 566, 1.42f);
        Piece(p, "mat/tide", 300, 716, 1.14f);
        Cat(p, "guest/00", "Lie", 300, 587, 1.16f);
        // Same look, spot and size as the Work cat above, so the paws join its body yet lie over
        // the guest drawn in between. Move both together.
        Cat(p, "massage/00", "WorkPaws", 356, 566, 1.42f);
        foreach (var (x, y, size, turn) in new[] { (106f, 420f, 60f, -14f), (166f, 350f, 42f, 12f), (500f, 420f, 50f, 16f) })
            Icons.Draw(p.Canvas, "heart", x, y, size, turn);
    }

    static void Salon(Pen p)
    {
        p.Area(0, 610, 600, 200, Hex("#F9DDE0"));
        p.Area(0, 610, 600, 8, White);
        Icons.Draw(p.Canvas, "mirror", 440, 440, 260);
        Cat(p, "guest/04", "Sit", 210, 690, 1.75f);
        Icons.Draw(p.Canvas, "wig", 470, 660, 170);
        Icons.Draw(p.Canvas, "scissors", 390, 300, 110, 20);
        foreach (var (x, y, size) in new[] { (90f, 330f, 60f), (520f, 300f, 44f) })
            Icons.Draw(p.Canvas, "sparkles", x, y, size);
    }

    static void Waterpark(Pen p)
    {
        p.Form("M-20,640 C120,560 460,550 640,620 L640,700 L-20,700 Z", Hex("#F6D9A2"), 0, null, 0);
        Resort.Palm(p, 500, 620, 1.5f, 7);
        Resort.Palm(p, 66, 640, 1.25f, -10);
        using (var water = Ink.Grad(0, 590, 0, 800, Hex("#8FE3E6"), Hex("#2F9AB8")))
            p.Canvas.DrawPath(
                "M-20,640 C30,600 60,600 110,632 C160,660 200,596 250,620 C300,646 330,646 370,622 C420,594 460,650 510,632 C550,614 580,604 640,640 L640,820 L-20,820 Z".Path(),
                water
            );
        Cat(p, "guest/10", "Swim", 230, 690, 1.75f);
        Cat(p, "guest/05", "Swim", 452, 730, 1.3f);
        foreach (var (x, y, size) in new[] { (90f, 380f, 60f), (150f, 440f, 34f), (340f, 330f, 44f) })
            p.Put(x - size / 2, y - size / 2, 1, q => Sprites.Draw(q.Canvas, "fx/bubble", size, size));
    }

    static void Dock(Pen p)
    {
        p.Dot(300, 540, 120, Hex("#FFE9B4"));
        using (var water = Ink.Grad(0, 540, 0, 800, Hex("#F2B08C"), Hex("#4F6FA8")))
            p.Canvas.DrawRect(0, 546, 600, 260, water);
        // Remainders vary the glints without chance: the left end steps from 210 to 235 and starts
        // again, the right end stays between 344 and 380.
        for (int i = 0; i < 9; i++)
            p.Line(Hex("#FFF1C8").A(.8f), 5, 300 - 90 + i * 5 % 30, 562 + i * 14, 300, 565 + i * 14, 380 - i * 9 % 40, 562 + i * 14);
        Icons.Draw(p.Canvas, "boat", 508, 512, 96);
        p.Form("M-10,700 L420,660 L440,700 L440,810 L-10,810 Z", Hex("#A8694A"), 8, q =>
        {
            for (int i = 0; i < 7; i++)
                q.Line(Hex("#7A4A3C"), 4, i * 66, 680, i * 70, 820);
        });
        // The cord ends at 420, 380, where the line starts, and the fish hangs just below the
        // line's end at 436, 620; shift one and the others must follow.
        p.Cord(Teak, 7, 250, 620, 330, 470, 420, 380);
        p.Line(Plum, 3, 420, 380, 440, 500, 436, 620);
        Icons.Draw(p.Canvas, "fish", 436, 650, 84, -60);
        Cat(p, "guest/13", "Sit", 190, 724, 1.6f);
    }
}
