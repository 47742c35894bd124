/*
 * Turns one line of words into one photograph. The place comes first and paints the background;
 * the other words are sorted into icons and things, which are drawn in that order, so characters
 * and furniture stand in front of the icons. By water or at night a deck goes in between, unless
 * somebody swims. Frame clips the picture and rims it, and Piece, Place and Frame are open to
 * other code as well. Names, split marks and the order of the lines are the whole format, and
 * nothing reports a misspelt word.
 */
using SkiaSharp;
using static Mewbay.Art.Pal;

namespace Mewbay.Art;

/// <summary>The photographs of the reports, 600 x 440: a place, who was there, and what it was about.</summary>
static class Snapshots
{
    /// <summary>
    /// Height at which feet and furniture stand. It lies on the deck, which begins at 348, and
    /// below the edge of every floor at 300 or 310.
    /// </summary>
    const float Ground = 392;

    /// <summary>A place, then names of characters ("Mei:Sweep" in a movement), of furniture ("counter/linen") and of icons.</summary>
    static readonly string[] all =
    [
        "hall Pang:Wave bell flower", // 0
        "hall Aily Mei:Wave steam",
        "rest Miso:Rest sleep",
        "rest Pepper:Rest Nimbus:Rest sleep",
        "hall Pang:Cheer calendar paw",
        "hall Glacier:Sad snowflake",
        "hall Mei:Sweep sparkles",
        "rest Pang:Rest Aily:Rest sleep music",
        "hall Madame_Plume:Angry angry",
        "hall Domino:Lie seaweed",
        "salon Dahlia:Cheer scissors wig", // 10
        "hall Pang:Wave book paw",
        "hall Waffles:Cheer apple apple",
        "hall Static:Sad clock",
        "hall Pang:Cheer Luna:Wave Meshi:Cheer camera",
        "hall Mei:Cheer bone map",
        "salon Velvet:Cheer mirror",
        "salon chair/lemon bubbles",
        "hall massage/04:Cheer massage/08:Wave star star",
        "dock Luna:Call Apricot promote",
        "salon Paprika:Sit steam wig", // 20
        "hall Do:Cheer Re:Cheer Mi:Cheer music",
        "night Space_Rabbit:Wave star moon",
        "hall Pang:Rest bell question",
        "rest Tempo:Cheer Cricket_Jones:Sit music drumming",
        "night Domino:Wave Dahlia:Wave music heart",
        "dock stand/tide wig wave",
        "hall massage/11:Wave hair/11:Wave heart",
        "salon hair/00:Cut Rusty:Sit scissors",
        "hall mat/grove star",
        "night Emperor:Walk crown", // 30
        "pool Glacier:Swim Puddle:Swim snowflake",
        "salon Aily:Cheer wig heart",
        "snow Edelweiss:Cheer star",
        "night Rico Sardine Midnight magnifier bone",
        "dock massage/02:Wave heart",
        "salon Pang:Cheer mirror scissors",
        "hall Biscotti:Sad bone wrapper",
        "rest Meshi:Sit fish hand",
        "hall Pang:Cheer apple apple apple apple",
        "night Inkwell:Wave Professor_Sable:Wave heart candle", // 40
        "hall massage/03:Cheer massage/07:Cheer catnip catnip",
        "hall Meshi:Wave Mei:Wave heart",
        "dock Luna:Call promote trophy",
        "hall massage/05:Work pencil star",
        "rest massage/01:Rest massage/09:Rest warning sleep",
        "salon Big_Bjorn:Cheer wig",
        "night Pang:Sit moon sleep",
        "salon hair/15:Wave hair/16:Wave scissors",
        "hall Pang:Cheer apple-gold apple",
        "night massage/10:Walk bone moon", // 50
        "dock Humanbird:Cheer music trophy",
        "dock Humanbird:Sad music question",
        "hall Giraffe:Walk lantern",
        "dock Hotdog:Walk wave",
        "snow Polar_Bear Hotdog:Sad exclaim",
        "snow Polar_Bear:Cheer Pip hearts",
        "salon hair/03:Cut scissors book",
        "salon hair/05:Cut wig question",
        "salon hair/07:Cheer scissors trophy",
        "hall Apricot:Cheer apple-gold sparkles", // 60
        "salon hair/09:Cheer orange",
        "salon Nimbus:Sad cloud wave",
        "salon Saffron:Cheer sun sparkles",
        "pool Wei:Cheer waterpark tube",
        "pool Pip:Swim toy star",
        "salon Velvet:Cheer sun mirror",
        "night Inkwell:Swim moon",
        "pool Sandy:Sit soda sun",
        "pool Drizzle:Wave bubbles steam",
        "pool Duchess_Fern:Sit cake", // 70
        "pool Professor_Sable:Lie book sun",
        "pool Mango:Cheer wave trophy",
        "pool Apricot tube sun",
        "dock Compass:Wave inbox lavender",
        "snow Icicle:Sad socks question",
        "dock Old_Anchor:Wave lantern boat",
        "night Pumpkin dice pumpkin",
        "night Boo:Wave dice exclaim",
        "night Hex:Sit candle pumpkin",
        "night Jack:Cheer dice pumpkin wrapper", // 80
        "hall Pip:Lie toy",
        "hall Waffles:Sad paper apple",
        "snow Reindeer:Wave bell tree",
        "hall pond/cascade wave",
        "snow Icicle:Cheer Tinsel:Cheer snowflake",
        "dock Drizzle:Wave cloud sun",
        "salon Aily:Wave wig wig heart",
        "salon train/express sun gift",
        "hall Clementine:Wave leaf flower",
        "hall window/blossom flower", // 90
        "dock Albatross:Sad coconut",
        "hall Professor_Sable Marbella frame/linen star",
        "dock Snowpea:Wave leaf wave",
        "night Countess_Marzipan:Cheer Maestro_Umber:Wave star camera",
        "salon Aily:Cheer Meshi:Cheer wig trophy",
        "night Lotus:Wave Pearl:Wave moon lotus",
        "night Comet:Wave star sparkles",
        "salon Aily:Sit wig wig wig",
        "rest massage/06:Rest coconut",
        "dock Grandpa_Oak:Sit camera waterpark", // 100
        "hall massage/12:Sad massage/13:Sad cloud",
        "dock Pang:Cheer tree coconut",
        "dock Pang:Cheer coconut giftbox star",
        "hall Crow:Wave crystal wrapper",
        "hall Pang:Cheer Mei:Cheer cake",
        "dock Grandpa_Oak:Wave Duchess_Fern sun",
        "night Mei:Sad Pang:Cheer wave boost",
        "hall Grandpa_Oak Old_Anchor Quill fish",
        "hall Pang:Wave camera heart",
        "dock Harold:Wave rod boat", // 110
        "dock Vin:Wave shop star",
        "dock Harold:Sit fish clock",
        "snow Muffler:Wave gift fish",
        "dock Captain_Tuna:Wave boat fish",
        "night Pang:Cheer Luna:Cheer cake candle",
    ];

    /// <summary>
    /// Finds the name that Characters.Draw gets by the name used in the lines, with underscores for
    /// spaces because a space parts the words. Only members whose Name equals their Body count, and
    /// the first wins when two share a look's name.
    /// </summary>
    static readonly Dictionary<string, string> cast = Cast
        .Everybody.Where(m => m.Name == m.Body)
        .GroupBy(m => m.Look.Name.Replace(' ', '_'))
        .ToDictionary(g => g.Key, g => g.First().Name);

    /// <summary>
    /// A report's name is its place in the list with three digits, "007" for the eighth line.
    /// Adding a line anywhere but at the end renumbers those after it. The length is read at once,
    /// so the list has to be declared above.
    /// </summary>
    public static readonly Family Family = new("report", [.. Enumerable.Range(0, all.Length).Select(n => n.ToString("000"))], (c, name, w, h) =>
        {
            Art.Family.Fit(c, w, h, 600, 440);
            // A name that is no number or lies outside the list draws nothing.
            if (int.TryParse(name, out int n) && n >= 0 && n < all.Length)
                Frame(new(c), p => Draw(p, all[n].Split(' ')));
        });

    /// <summary>A photograph has round corners and a fine line around it.</summary>
    public static void Frame(Pen p, Action<Pen> draw)
    {
        using var photo = Shape.Round(0, 0, 600, 440, 16);
        p.Canvas.Save();
        p.Canvas.ClipPath(photo, SKClipOperation.Intersect, true);
        draw(p);
        p.Canvas.Restore();
        // Outside the clip, so the line keeps its full width, half of it beyond the photo's edge.
        p.Edge(photo, Plum, 5);
    }

    static void Draw(Pen p, string[] words)
    {
        Place(p, words[0]);
        // Icons are numbered apart from the things, so it doesn't matter how the two are mixed in
        // a line. Two spaces in a row would make an empty word, which counts as an icon.
        var (icons, things) = (words[1..].Where(IsIcon).ToArray(), words[1..].Where(w => !IsIcon(w)).ToArray());
        // The three places form one pattern, and the test for swimmers holds for all of them. One
        // swimmer takes the deck away for everybody: "pool Mango:Cheer wave trophy" has boards,
        // "pool Pip:Swim toy star" has none.
        if (words[0] is "pool" or "dock" or "night" && !things.Any(thing => thing.EndsWith(":Swim")))
            Deck(p, words[0]);
        for (int i = 0; i < icons.Length; i++)
            Icon(p, icons[i], i);
        // Things are centred on 300, at most 190 apart: two stand at 205 and 395, while three get
        // 420 / 3 = 140 and stand at 160, 300 and 440.
        float step = MathF.Min(190, 420f / Math.Max(1, things.Length)),
            left = 300 - step * (things.Length - 1) / 2;
        for (int i = 0; i < things.Length; i++)
            Thing(p, things[i], left + i * step, things.Length == 1 ? 1.5f : 1.3f);
    }

    /// <summary>
    /// Whatever has no slash and isn't in the cast is taken for an icon, so a misspelt character
    /// ends up there. Case matters: "Pumpkin" and "pumpkin" are different words.
    /// </summary>
    static bool IsIcon(string word) => !word.Contains('/') && !cast.ContainsKey(word.Split(':')[0]);

    /// <summary>In the air to both sides, or large in the middle when there is nobody.</summary>
    static void Icon(Pen p, string icon, int number)
    {
        (float x, float y, float size) = number switch
        {
            0 => (500f, 96f, 128f),
            1 => (98f, 104f, 108f),
            2 => (300f, 62f, 84f),
            _ => (190f, 50f, 70f),
        };
        // Place and size hang on the number alone, and the tilt alternates. From the fourth icon
        // on they share one spot, so a fifth would cover the fourth.
        Icons.Draw(p.Canvas, icon, x, y, size, number % 2 == 0 ? 8 : -10);
    }

    static void Thing(Pen p, string word, float x, float size)
    {
        // Exactly one colon splits off the movement; without it the word is the name and the clip
        // is Idle.
        var (name, clip) = word.Split(':') is [var a, var b] ? (a, b) : (word, "Idle");
        string family = name.Split('/')[0];
        // A slash means furniture, except for "massage/04" or "hair/11", which are looks of
        // characters and go on below.
        if (family is not ("massage" or "hair") && name.Contains('/'))
        {
            // Frames and windows hang with their foot at 200, on the wall, and the rest stand on
            // the ground. The size passed in is not used here; furniture is .9 whether alone or
            // not.
            Piece(p, name, x, family == "frame" || family == "window" ? 200 : Ground, .9f);
            return;
        }
        // Looks such as "massage/04" aren't in the cast and pass through unchanged.
        string look = cast.GetValueOrDefault(name, name);
        float y = Ground;
        // Whoever lies is raised by 112 onto a mat of size 1, and drops to size 1 as well, because
        // that height fits only this size.
        if (clip == "Lie")
        {
            Piece(p, "mat/linen", x, Ground, 1);
            (y, size) = (Ground - 112, 1);
        }
        else if (clip == "Rest")
        {
            // Shrink first, since the cushion and the height both use the new size: alone, 1.5
            // becomes 1.2 and y is 392 - 62 * 1.2 = 317.6.
            size *= .8f;
            Piece(p, "cushion/linen", x, Ground, size);
            y = Ground - 62 * size;
        }
        p.Put(x, y, size, q => Characters.Draw(q.Canvas, look, clip, .35f));
    }

    public static void Piece(Pen p, string name, float x, float y, float size)
    {
        // The box gives the width and the foot for the kind before the slash; taking them off,
        // scaled, puts the middle of the foot at x, y.
        var box = Game.Boxes.Of(name.Split('/')[0]);
        p.Put(x - box.Width / 2 * size, y - box.Foot * size, size, q => Sprites.Draw(q.Canvas, name, box.Width, box.Height));
    }

    /// <summary>Walls and floor, or sky and ground.</summary>
    public static void Place(Pen p, string place)
    {
        switch (place)
        {
            case "hall":
                Room(p, "B9E0CF A3D2C2", "F1D3A4 E2B988");
                break;
            case "rest":
                Room(p, "C9C2E6 B3ABDA", "D9B28E C59A78");
                break;
            case "salon":
                Room(p, "F8CFD2 F0B6BF", "FBE9DC EFCDB8");
                break;
            case "pool":
                Open(p, "A8E4EA E2F8F4", "7FD9DF 3FA9C0");
                break;
            case "dock":
                Open(p, "F9D79A FBEBD3", "7FC4D0 3F8AA8");
                break;
            case "snow":
                Open(p, "A9C4E6 E4EEF8", "F7FAFD CFDDEE");
                break;
            // "night" comes here, and so does any unknown place.
            default:
                Open(p, "3B3154 6A5A92", "5A4A7E 3B3154");
                // Multiplying and taking the remainder scatters the stars the same way each time:
                // number 4 sits at 92, 138 with radius 3. All stay above 250, in the sky that Open
                // has just painted.
                for (int i = 0; i < 22; i++)
                    p.Dot(i * 173 % 600, i * 97 % 250, 2 + i % 3, Butter.A(.8f));
                break;
        }
    }

    /// <summary>By the water everybody stands on boards, except those who swim.</summary>
    static void Deck(Pen p, string place) =>
        p.Box(-12, 348, 624, 120, 4, Hex(place switch { "pool" => "#F6DDB6", "dock" => "#DDAA78", _ => "#84658C" }), 6, q =>
        {
            // The lower ends lean away from 300, by about 22 to the left at x = 40 and 24 to the
            // right at 586, so the boards seem to run towards us.
            for (int x = 40; x < 640; x += 78)
                q.Line(Plum.A(.22f), 4, x, 352, x + (x - 300) / 12f, 440);
        });

    static void Room(Pen p, string wall, string floor)
    {
        Slope(p, 0, 310, wall);
        for (int i = 0; i < 7; i++)
            p.Area(i * 92 + 10, 0, 34, 300, White.A(.13f));
        Slope(p, 310, 440, floor);
        // Last, as it hides the seam at 310 and the ends of the wall's stripes at 300.
        p.Area(0, 296, 600, 18, Cream);
    }

    /// <summary>
    /// Sky and ground meet at 300. The marks fall into three rows, 34 apart, and are the same for
    /// water, snow and night.
    /// </summary>
    static void Open(Pen p, string sky, string ground)
    {
        Slope(p, 0, 300, sky);
        Slope(p, 300, 440, ground);
        for (int i = 0; i < 6; i++)
            p.Line(White.A(.5f), 4, i * 110 + 10, 326 + i % 3 * 34, i * 110 + 34, 320 + i % 3 * 34, i * 110 + 58, 326 + i % 3 * 34);
    }

    /// <summary>
    /// Needs two colours without the hash, split by a space, top then bottom; further ones are
    /// ignored.
    /// </summary>
    static void Slope(Pen p, float top, float bottom, string colors)
    {
        SKColor[] c = [.. colors.Split(' ').Select(x => Hex("#" + x))];
        using var paint = Ink.Grad(0, top, 0, bottom, c[0], c[1]);
        p.Canvas.DrawRect(0, top, 600, bottom - top, paint);
    }
}
