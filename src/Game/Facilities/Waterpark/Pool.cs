using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The pool and what lives on its water: the net of light, a wave now and then, rings around whoever swims, and a toy that bobs.</summary>
public sealed class Pool : Node, ILivingPart
{
    /// <summary>Where one climbs out, and the tiles before it.</summary>
    public static readonly Vector2 Ladder = new(545, 1290),
        Bank = new(545, 1392);
    const int Tries = 40;

    /// <summary>So far from the rim there is room to swim: above and below the middle, and at the sides.</summary>
    const float Highest = -80,
        Lowest = 138,
        Margin = 92,
        Stone = 42;

    /// <summary>Between these corners one can swim from anywhere to anywhere.</summary>
    Vector2 from,
        to;

    /// <summary>The light on its ground is drawn at so many moments, and passes from one to the next.</summary>
    public const int Moments = 3;
    const float MomentSeconds = 1.3f,
        WaveEvery = 16,
        WaveSeconds = 6,
        Crest = 400;

    readonly Room room;
    readonly Sprite toy;
    readonly Vector2 toyPlace;
    readonly Sprite[] net = new Sprite[Moments],
        rings = new Sprite[WaterparkManager.MostGuests];
    readonly Sprite wave = new("fx/crest", Crest) { Alpha = 0 },
        rim;
    string basin = "";
    float waveY;

    public Pool(Room room)
    {
        this.room = room;
        var piece = room.Furniture["pool"];
        (Size, Pivot) = (piece.Size, piece.Pivot);
        piece.Add(this).At(Size.X * Pivot.X, Size.Y * Pivot.Y);
        for (int i = 0; i < Moments; i++)
            net[i] = Add(new Sprite("", Size.X, Size.Y));
        Add(
            new Emitter
            {
                Pictures = ["fx/sparkle"],
                Rate = 4,
                Large = 26,
                LargeSpread = 10,
                Life = .9f,
                Size = new(500, 240),
            }
        );
        Add(wave);
        for (int i = 0; i < rings.Length; i++)
            rings[i] = Add(new Sprite("fx/swimmer", 226));
        rim = Add(new Sprite("", Size.X, Size.Y) { Order = 1 });
        toy = room.Furniture["toy"];
        toyPlace = toy.Position;
        (piece.Solid, piece.Touch) = (true, new Touch(piece, Tap));
        After(WaveEvery, Wave);
    }

    /// <summary>Fills another basin: "pool/tide".</summary>
    public string Dress(string picture)
    {
        basin = picture.Split('/')[1];
        var shores = Enumerable.Range(0, 12).Select(i => ParkLines.Basins[basin].Across(Highest + i * (Lowest - Highest) / 11)!.Value).ToList();
        from = Center + new Vector2(shores.Max(shore => shore.Left) + Margin, Highest);
        to = Center + new Vector2(shores.Min(shore => shore.Right) - Margin, Lowest);
        rim.Picture = "rim/" + basin;
        for (int i = 0; i < Moments; i++)
            net[i].Picture = $"ripples/{basin}-{i}";
        return Fitting.Like(picture, "basin");
    }

    IEnumerable<Guest_BehaviourTree> Swimmers => room.Floor.Children.OfType<Guest_BehaviourTree>().Where(guest => guest.Afloat);

    /// <summary>A place in the water that nobody else has in mind, and a way there that crosses nobody's.</summary>
    public Vector2 Roomiest(Guest_BehaviourTree swimmer) => Roomiest(swimmer, from, to);

    /// <summary>The same, between two corners.</summary>
    public Vector2 Roomiest(Guest_BehaviourTree swimmer, Vector2 near, Vector2 far)
    {
        (near, far) = (Vector2.Clamp(near, from, to), Vector2.Clamp(far, from, to));
        var others = room
            .Floor.Children.OfType<Guest_BehaviourTree>()
            .Where(other => other != swimmer && (other.Afloat || other.Park is { Swims: true }))
            .SelectMany(other => new[] { other.Position, other.Park!.Stroke })
            .Append(toyPlace)
            .ToList();
        var places = Enumerable.Range(0, Tries).Select(_ => new Vector2(World.Chance.Range(near.X, far.X), World.Chance.Range(near.Y, far.Y)));
        return places.MaxBy(place => others.Min(other => MathF.Min(Vector2.Distance(place, other), Vector2.Distance((place + swimmer.Position) / 2, other))));
    }

    /// <summary>Stone doesn't splash.</summary>
    void Tap()
    {
        var at = room.Floor.FromScreen(World.Input.At);
        var place = at - Center;
        if (ParkLines.Basins[basin].Across(place.Y) is { } water && place.X > water.Left + Stone && place.X < water.Right - Stone)
            Splash(at);
    }

    /// <summary>Something falls into the water or comes out of it.</summary>
    public void Splash(Vector2 at)
    {
        Sfx.Waterpark_Pool_01.Play(room);
        var ring = Add(new Sprite("fx/ripple", 230) { Position = at - Center, Scale = new(.3f) });
        ring.ScaleTo(1.1f, 1, Ease.OutCubic);
        ring.FadeTo(0, 1).Then(ring.Destroy);
        var splash = room.Floor.Add(new Sprite("fx/splash", 190) { Pivot = new(.5f, .84f), Scale = new(.4f) }).At(at.X, at.Y + 1);
        splash.ScaleTo(1.1f, .35f, Ease.OutCubic);
        splash.FadeTo(0, .35f).After(.2f).Then(splash.Destroy);
    }

    /// <summary>A wave runs through the pool, and lifts whoever it meets.</summary>
    void Wave()
    {
        After(WaveEvery, Wave);
        if (basin == "")
            return;
        Sfx.Waterpark_Wave.Play(room);
        var outline = ParkLines.Basins[basin];
        float top = outline.Points.Min(p => p.Y) + 30,
            bottom = outline.Points.Max(p => p.Y) - 30;
        waveY = top;
        this.Over(WaveSeconds, t =>
        {
            float before = waveY;
            waveY = top + (bottom - top) * t;
            var (left, right) = outline.Across(waveY) ?? default;
            wave.Position = new((left + right) / 2, waveY);
            wave.Scale = new((right - left) * .94f / Crest, 1);
            wave.Alpha = MathF.Min(1, 5 * t * (1 - t)) * .8f;
            foreach (var swimmer in Swimmers.Where(s => s.Y - Center.Y > before && s.Y - Center.Y <= waveY))
                swimmer.Punch(.07f, .9f);
        });
    }

    /// <summary>In the room.</summary>
    Vector2 Center => Parent!.Position;

    protected override void Pose()
    {
        float t = (float)World.Time,
            moment = t / MomentSeconds % Moments;
        for (int i = 0; i < Moments; i++)
        {
            float away = MathF.Abs(moment - i);
            net[i].Alpha = MathF.Max(0, 1 - MathF.Min(away, Moments - away));
        }
        (toy.Position, toy.Turn) = (toyPlace + new Vector2(0, 4 * MathF.Sin(t * 1.7f)), 2.4f * MathF.Sin(t * 1.1f));
        int count = 0;
        foreach (var swimmer in Swimmers.Take(rings.Length))
        {
            var ring = rings[count++];
            (ring.On, ring.Position, ring.Scale) = (true, swimmer.Position - Center + new Vector2(0, 6), new(1 + .03f * MathF.Sin(t * 2 + count)));
        }
        for (; count < rings.Length; count++)
            rings[count].On = false;
    }
}
