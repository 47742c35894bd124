/*
 * Draws the stage of the boss fight and moves the boat, rod, line and light on it. The constructor
 * stacks the layers, and Tick derives the boat's pull from the fish's Rage and place, which the
 * owner of the fight sets through Fish. Flee, Hook and Leap are the steps of the story, in that
 * order. The visibility of the line is also the state: while it is on, boat and rod answer to the
 * fish, and otherwise they only bob.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The bay from the side: a nutshell with Harold above, and below him all that is too large for it.</summary>
public sealed class OpenSea : Node, ITicks
{
    /// <summary>How far down the waves are.</summary>
    public const float Surface = 400;

    /// <summary>The sea reaches over the edges, for it shakes.</summary>
    const float Wide = 1120,
        High = 1560;

    /// <summary>
    /// Places within the shoal, and the size of each fish.
    /// </summary>
    static readonly (float X, float Y, float Size)[] fry =
        [(0, 0, 84), (70, -70, 66), (110, 50, 74), (190, -20, 90), (240, -110, 60), (260, 90, 70), (330, 20, 64)];

    public readonly BigFish Fish = new();
    readonly Node boat = new();
    readonly Figure angler = new("business/harold") { Clip = "Fish", Anchor = default, Position = new(0, -46) };
    readonly Sprite rod = new("cane/01-bowed", 420) { Anchor = default },
        line = Cane.Line(5);
    readonly Node shoal = new();
    readonly Sprite[] rays = [Light(), Light()];
    readonly Spray splash = new(2.4f);

    /// <summary>Bubbles end at the surface.</summary>
    readonly Node air = new() { Size = new(Wide, High), Clips = true };
    readonly Emitter breath = Bubbles(new(120, 60), 0);

    public OpenSea()
    {
        Size = World.Design;
        // The same sky as over the dock.
        var dock = FishingManager.instance.Room.Furniture;
        foreach (var (piece, x, y) in new[] { ("coast/sky", 500f, Surface - 300), ("coast/shore", 560, Surface - 70) })
            Add(new Sprite(dock[piece].Picture, dock[piece].Size.X, dock[piece].Size.Y)).At(x, y);
        var deep = Add(new Node { Grow = new(1), Tint = GameManager.instance.isNight ? Rgba.Hex("#A6A4DC") : Rgba.White });
        // The centre lies at 400 - 24 + 780 = 1156, so the water's top edge is at 376, a little
        // above the surface line. Around 540 the width of 1120 leaves 20 spare on either side of a
        // 1080 span, more than the 16 that Splash shakes.
        deep.Add(Across("deep/water", High)).At(540, Surface - 24 + High / 2);
        foreach (var light in rays)
            deep.Add(light).At(540, Surface - 24 + High / 2);
        deep.Add(Across("deep/wrecks", 900)).At(540, 1230);
        foreach (var (x, y, count, size) in new[] { (70f, 1660f, 6, .8f), (1000f, 1640f, 5, .9f), (890f, 1650f, 4, .7f) })
            deep.Add(new Kelp(count, size) { Tint = Rgba.Hex("#7FA6C8") }).At(x, y);
        deep.Add(shoal).At(1200, 1000);
        deep.Add(Fish);
        // Half its height below 420, so its clipped top edge cuts the bubbles off 20 under the
        // surface line.
        deep.Add(air).At(540, Surface + 20 + High / 2);
        air.Add(Bubbles(new(1000, 40), 2)).At(560, 1100);
        air.Add(breath);
        deep.Add(Across("deep/ground", 520)).At(540, 1680);
        foreach (var (x, count, size) in new[] { (-6f, 6, 1.25f), (1090f, 7, 1.15f), (130f, 2, 1f) })
            deep.Add(new Kelp(count, size)).At(x, 1950);
        Add(line).On = false;
        Board();
        Add(boat).At(300, Surface + 16);
        Add(splash);
    }

    static Sprite Across(string picture, float height) => new(picture, Wide, height);

    static Sprite Light() => new("deep/rays", Wide, High) { Blend = Blend.Add };

    /// <summary>
    /// With a rate of 0 nothing rises by itself; breath is such an emitter and waits for Gasp to
    /// call Burst.
    /// </summary>
    static Emitter Bubbles(Vector2 size, float rate) =>
        new()
        {
            Anchor = default,
            Pictures = ["fx/bubble"],
            Size = size,
            Rate = rate,
            Large = 30,
            LargeSpread = 16,
            Life = 3.4f,
            Speed = new(0, -190),
            SpeedSpread = new(26, 60),
        };

    void Board()
    {
        var shell = Boxes.Of("boat");
        boat.Add(angler);
        angler.Add(rod).At(angler.Size.X / 2 + Cane.Paws.X, angler.Size.Y + Cane.Paws.Y);
        // A second figure with the same look and place, added after the rod, so that the paws
        // close over it. The hull comes last and covers both.
        boat.Add(new Figure(angler.Look) { Clip = "FishPaws", Anchor = default, Position = angler.Position });
        boat.Add(new Sprite("boat/01", shell.Width, shell.Height) { Anchor = default, Pivot = shell.Pivot });
    }

    /// <summary>Who is small makes way before he comes.</summary>
    public void Flee()
    {
        foreach (var (x, y, size) in fry)
            shoal.Add(new Sprite("fx/fish", size) { Anchor = default, Position = new(x, y), Tint = Rgba.Hex("#BDEBF0C0") });
        // The shoal is destroyed once it is out, so this can be called only once.
        shoal.MoveTo(new(-500, 900), 1.5f, Ease.InSine).Then(shoal.Destroy);
    }

    /// <summary>He has taken the hook: from now on boat and rod follow him.</summary>
    public void Hook() => (line.On, angler.Clip) = (true, "Pull");

    /// <summary>He blows out what air he has.</summary>
    public void Gasp(int bubbles)
    {
        // The breath lives inside air, so the lip has to come from the screen into air's own
        // coordinates.
        breath.Position = air.FromScreen(Fish.Lip);
        breath.Burst(bubbles);
    }

    /// <summary>Out of the water, over the boat, and in again on its other side.</summary>
    public Tween Leap()
    {
        const float Flight = 1.6f;
        (line.On, angler.Clip, Fish.Rage) = (false, "Cheer", 1);
        // The fight may have left him mirrored to face right, but the leap goes left.
        Fish.Scale = Vector2.One;
        Splash(Fish.X);
        // As he heads left, 50 degrees point his nose up out of the water and -55 point it down
        // again at the end.
        Fish.Turn = 50;
        Fish.TurnTo(-55, Flight);
        return Fish.ArcTo(new(30, Surface + 330), new(0, -400), Flight)
            .Then(() =>
            {
                Splash(90);
                Fish.MoveTo(new(-600, Surface + 700), 1.2f);
            });
    }

    void Splash(float x)
    {
        Sfx.Waterpark_Wave.Play();
        splash.At(new(x, Surface), 70);
        this.Shake(16, .5f);
    }

    public void Tick()
    {
        float t = (float)World.Time;
        // The phase of 3 per ray lets one brighten as the other dims, between .14 and .74. The
        // factor i - .5 is -.5 or .5, so they drift up to 30 in opposite directions.
        for (int i = 0; i < rays.Length; i++)
            (rays[i].Alpha, rays[i].X) = (.44f + .3f * MathF.Sin(t * .7f + 3 * i), 540 + (i - .5f) * 60 * MathF.Sin(t * .3f));
        // A nutshell goes where he goes.
        float pull = line.On ? Fish.Rage : 0;
        // Closes 3% of the gap each tick. With the line on and the fish at 880 the boat makes for
        // 300 + .3 * 340 = 402; with it off, for 300 again.
        boat.X += (300 + (line.On ? .3f * (Fish.X - 540) : 0) - boat.X) * .03f;
        boat.Y = Surface + 16 + 7 * MathF.Sin(t * 1.9f) + 10 * pull;
        boat.Turn = 3 * MathF.Sin(t * 1.4f) + pull * (9 + 3 * MathF.Sin(t * 23));
        rod.Turn = 8 * pull + 3 * pull * MathF.Sin(t * 31);
        // Comes after the boat and rod have moved, or the line would hang a tick behind the tip.
        // The tip goes through the screen because the rod is nested in angler and boat, while the
        // line belongs to the sea itself.
        line.Span(FromScreen(rod.ToScreen(rod.Size / 2 + Cane.Bowed.Points[^1])), FromScreen(Fish.Lip));
    }
}
