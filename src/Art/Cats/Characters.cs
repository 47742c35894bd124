using SkiaSharp;

namespace Mewbay.Art;

/// <summary>The families that show characters.</summary>
static class Characters
{
    /// <summary>What isn't drawn for one look alone.</summary>
    static readonly Dictionary<string, (SKRect Reach, Action<Pen> Draw)> shared = new(
        Tools.Pictures.ToDictionary(t => t.Name, t => (t.Reach, t.Draw))
    )
    {
        ["shadow"] = (Stage.Shadow, p => Ink.Shadow(p.Canvas, 0, 0, 46, 10)),
        ["snorkel"] = (Stage.Snorkel, Swimwear.Snorkel),
    };

    /// <summary>Heads and portraits of guests in other clothes can be asked for as well, but sheets and checks would show everybody many
    /// times.</summary>
    static readonly string[] names = [.. Cast.Everybody.Where(m => m.Name == m.Body || m.Name.StartsWith("business/")).Select(m => m.Name)];

    static readonly Dictionary<string, (Look Look, Part Part)> own = Own().ToDictionary(p => p.Name, p => (p.Look, p.Part));

    public static readonly Family Part = new("part", [.. own.Keys, .. shared.Keys], DrawPart);

    /// <summary>The face for buttons, lists and bubbles; also "/happy", "/tired" and "/sleep".</summary>
    public static readonly Family Head = new("head", [.. names, .. names.SelectMany(n => Moods(n, Mood.Happy, Mood.Tired, Mood.Sleep))], DrawHead);

    /// <summary>Head and chest for dialogues, in finer lines. Who runs the resort also shows the moods of a conversation.</summary>
    public static readonly Family Portrait = new(
        "portrait",
        [
            .. names,
            .. Business.All.Keys.SelectMany(n => Moods(n, Mood.Happy, Mood.Sad, Mood.Surprised, Mood.Angry, Mood.Wink)),
            .. Specials.All.Keys.SelectMany(n => Moods($"special/{n:00}", Mood.Happy, Mood.Sad)),
        ],
        DrawPortrait
    );

    /// <summary>The whole character for cards and books.</summary>
    public static readonly Family Figure = new("figure", Figures.Looks, DrawFigure);

    public static IReadOnlyList<Family> Families => [Part, Head, Portrait, Figure];

    static IEnumerable<string> Moods(string name, params Mood[] moods) => moods.Select(m => $"{name}/{m.Name}");

    /// <summary>"guest/07/happy" is the look "guest/07" in a happy mood.</summary>
    static (Doll? Doll, Mood Mood) Read(string name)
    {
        int slash = name.LastIndexOf('/');
        return Figures.Doll(name) is { } calm ? (calm, Mood.Calm)
            : Mood.All.FirstOrDefault(m => m.Name == name[(slash + 1)..]) is { } mood ? (Figures.Doll(name[..slash]), mood)
            : default;
    }

    static void DrawHead(SKCanvas c, string name, float w, float h)
    {
        if (Read(name) is not ({ } doll, var mood))
            return;
        var reach = new SKRect(-66, -66, 66, 46);
        foreach (var part in new[] { Parts.Head, Parts.Hair, Parts.Specs, Parts.Hat })
            if (doll[part] is { } limb)
                reach.Union(SKRect.Create(limb.Corner.X, limb.Corner.Y, limb.Size.X, limb.Size.Y));
        Fit(c, reach, w, h);
        Art.Head.Whole(new(c), doll.Look, mood);
    }

    static void DrawPortrait(SKCanvas c, string name, float w, float h)
    {
        if (Read(name) is not ({ } doll, var mood))
            return;
        bool greets = mood == Mood.Happy || mood == Mood.Wink;
        var parts = Posed(
            doll,
            new Pose
            {
                Mood = mood,
                Nod = greets ? -5 : 3,
                ArmR = greets ? 122 : 21,
                PressR = greets ? .5f : 0,
                ArmsUp = greets,
                Tool = "",
            }
        );
        // It would end where the picture does.
        parts.RemoveAll(part => part.Sprite.EndsWith("/tail"));
        float neck = -doll.Look.Build.NeckY * doll.Look.Build.Size;
        var piece = Around(parts, new(-92, neck - 84, 92, neck + 60));
        piece.Bottom = neck + 60;
        Fit(c, piece, w, h);
        Ink.K = .66f;
        try
        {
            Draw(c, parts);
        }
        finally
        {
            Ink.K = 1;
        }
    }

    static void DrawFigure(SKCanvas c, string name, float w, float h)
    {
        if (Figures.Doll(name) is not { } doll)
            return;
        var parts = Posed(doll, new Pose());
        Fit(c, Around(parts, new(-90, -206, 90, 14)), w, h);
        Draw(c, parts);
    }

    /// <summary>Fits a piece of a drawing into the box.</summary>
    static void Fit(SKCanvas c, SKRect piece, float w, float h)
    {
        Family.Fit(c, w, h, piece.Width, piece.Height);
        c.Translate(-piece.Left, -piece.Top);
    }

    /// <summary>The usual frame, or more where a hat or a neck needs it.</summary>
    static SKRect Around(List<FigurePart> parts, SKRect usual)
    {
        foreach (var part in parts)
            usual.Union(Matrix(part).MapRect(new(0, 0, part.Size.X, part.Size.Y)));
        return usual;
    }

    static SKMatrix Matrix(FigurePart part)
    {
        var at = part.At;
        return new(at.M11, at.M21, at.M31, at.M12, at.M22, at.M32, 0, 0, 1);
    }

    static List<FigurePart> Posed(Doll doll, in Pose pose)
    {
        var parts = new List<FigurePart>();
        new Stage(doll, parts).Stand(pose);
        return parts;
    }

    /// <summary>Draws a moment of a movement in full detail, for pictures with characters in them.</summary>
    public static void Draw(SKCanvas c, string look, string clip, float seconds)
    {
        if (clip == "Swim")
            Stances.Ripple(new(c));
        var parts = new List<FigurePart>();
        Figures.Pose(look, clip, seconds, parts);
        Draw(c, parts);
    }

    static void Draw(SKCanvas c, List<FigurePart> parts)
    {
        foreach (var part in parts)
        {
            c.Save();
            c.Concat(Matrix(part));
            DrawPart(c, part.Sprite["part/".Length..], part.Size.X, part.Size.Y);
            c.Restore();
        }
    }

    static IEnumerable<(string Name, Look Look, Part Part)> Own() =>
        from member in Cast.Everybody
        from part in Parts.Of(member.Look)
        where part.Worn || member.Name == member.Body
        select ($"{member.Name}/{part.Name}", member.Look, part);

    static void DrawPart(SKCanvas c, string name, float w, float h)
    {
        if (own.TryGetValue(name, out var limb))
            Draw(limb.Part.Reach(limb.Look), p => limb.Part.Draw(p, limb.Look));
        else if (shared.TryGetValue(name, out var thing))
            Draw(thing.Reach, thing.Draw);

        void Draw(SKRect reach, Action<Pen> draw)
        {
            c.Scale(w / reach.Width, h / reach.Height);
            c.Translate(-reach.Left, -reach.Top);
            draw(new Pen(c));
        }
    }
}
