using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A piece of furniture in a little window.</summary>
public static class FurniturePicture
{
    /// <summary>Whom a kind of furniture is for, what he does there, and how far above its foot.</summary>
    static readonly Dictionary<string, (string Look, string Clip, float Top)> users = new()
    {
        ["mat"] = ("guest/00", "Lie", 112),
        ["cushion"] = ("massage/00", "Rest", 62),
        ["chair"] = ("guest/00", "Sit", 66),
        ["sunbed"] = ("guest/00", "Lie", 64),
        ["fishchair"] = ("guest/00", "Sit", 62),
    };

    /// <summary>Walls and floors.</summary>
    public static bool Covers(string family) => family.EndsWith("wallpaper") || family.EndsWith("floor");

    /// <summary>Most pieces stand in it as large as they fit. Walls and floors make a corner of their room, and of a runner one sees a
    /// piece.</summary>
    public static Node Make(Data_Object piece, Vector2 window)
    {
        string family = piece.Family;
        if (Covers(family))
            return Corner(piece, family, window);
        return family == "rug" ? Cut(window, Scaled(piece.Picture, .6f * window.X / Boxes.Of(family).Width)) : Fit(piece.Picture, .92f * window);
    }

    /// <summary>As large as a picture fits.</summary>
    public static Sprite Fit(string picture, Vector2 window)
    {
        string family = picture.Split('/')[0];
        if (!Boxes.Has(family))
            return new Sprite(picture, Math.Min(window.X, window.Y));
        var box = Boxes.Of(family);
        return Scaled(picture, Math.Min(window.X / box.Width, window.Y / box.Height));
    }

    /// <summary>On a stage of its own: in use, or framed when it has no end.</summary>
    public static Node Show(Data_Object piece)
    {
        string family = piece.Family;
        if (family == "sunitem")
            return BesideBed(piece);
        var window = new Vector2(412, 312);
        var picture = Make(piece, window);
        if (picture.Clips)
            return new Skin("card", window.X + 20, window.Y + 20) { Kids = [new Skin("stage-warm", window.X, window.Y), picture] };
        Use(picture, family);
        return picture;
    }

    /// <summary>Lets somebody lie or sit on a picture of a piece, if it is made for that.</summary>
    public static void Use(Node picture, string family)
    {
        if (!users.TryGetValue(family, out var user))
            return;
        var box = Boxes.Of(family);
        picture.Add(
            new Figure(user.Look)
            {
                Clip = user.Clip,
                Scale = new(picture.Size.X / box.Width),
                Anchor = new(.5f, (box.Foot - user.Top) / box.Height),
            }
        );
    }

    /// <summary>In the park it is there only while somebody lies on the sunbed, so here somebody does.</summary>
    static Node BesideBed(Data_Object piece)
    {
        var bed = Show(RoomPlan.Waterpark.Kind("Waterpark_Chair").Chosen);
        bed.Add(Scaled(piece.Picture, 1.05f)).At(bed.Size.X + 24, bed.Size.Y - 42);
        bed.Scale = new(.84f);
        return new Node { Size = new(412, 312), Kids = [bed.At(178, 156)] };
    }

    /// <summary>Where the wall meets the floor, with what the player has chosen for the other.</summary>
    static Node Corner(Data_Object piece, string family, Vector2 window)
    {
        var room = RoomPlan.All.First(plan => plan.Places.Any(place => place.Family == family));
        var other = room.Kinds.FirstOrDefault(kind => kind.Family != family && Covers(kind.Family));
        float edge =
            other == null ? 0
            : family.EndsWith("floor") ? .3f
            : .82f;
        var corner = Cut(window);
        foreach (string picture in new[] { piece.Picture, other?.Chosen.Picture }.OfType<string>())
        {
            var surface = corner.Add(Scaled(picture, window.X / 720));
            (surface.Anchor, surface.Pivot) = (new(.5f, edge), new(.5f, picture.Contains("floor") || other == null ? 0 : 1));
        }
        return corner;
    }

    static Node Cut(Vector2 window, params Node[] kids) =>
        new()
        {
            Size = window,
            Clips = true,
            Kids = kids,
        };

    static Sprite Scaled(string picture, float k)
    {
        var box = Boxes.Of(picture.Split('/')[0]);
        return new Sprite(picture, MathF.Round(box.Width * k), MathF.Round(box.Height * k));
    }
}
