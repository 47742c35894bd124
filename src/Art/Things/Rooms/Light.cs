/*
 * Paints light and tint that a caller then blends with a room. Glow chooses by name between window
 * light, the spill of a door and a round glow. Air fills the picture with the tint of an hour,
 * darkens it towards the corners and, for nights with lamps, has Pool brighten it around them. The
 * table of nights gives both the names of those airs and the places of their lamps.
 */
using Mewbay.Game;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Light as pictures of its own, laid over a room: "glow" is added to what lies below, "air" is multiplied with it.</summary>
static class Light
{
    public static readonly Family Glows = new("glow", ["lamp", "soft", "door", "moon", .. Bay.Hours.Select(hour => "window-" + hour)], Glow);

    /// <summary>What lights a room at night.</summary>
    static readonly Dictionary<string, Lamp[]> nights = new(RoomPlan.All.Select(room => KeyValuePair.Create("night-" + room.Word, room.Lamps)))
    {
        // Set after the rooms' own entries. Airs reads the keys while the class is being
        // initialised, so this table has to stay above it.
        ["night-site"] = BuildingSite.Lamps,
    };

    /// <summary>The air of an hour, and that of each room's night with its lamps.</summary>
    public static readonly Family Airs = new("air", [.. Bay.Hours, .. nights.Keys], Air);

    static void Glow(SKCanvas c, string name, float w, float h)
    {
        switch (name)
        {
            // Any name that starts with w lands here; the part after the hyphen is the hour.
            case ['w', ..]:
                Window(c, name.Split('-')[1], w, h);
                break;
            case "door":
                // The spill widens from 40 per cent of the width at the top to 84 at the foot, and
                // fades out on the way.
                using (var spill = Ink.Grad(0, 0, 0, h, Pal.Hex("#FFE0A0").A(.5f), Pal.Hex("#FFE0A0").A(0)))
                {
                    using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, w * .05f);
                    spill.MaskFilter = blur;
                    c.DrawPath(Shape.Poly(w * .3f, 0, w * .7f, 0, w * .92f, h, w * .08f, h), spill);
                }
                break;
            default:
                var color = Pal.Hex(
                    name switch
                    {
                        "moon" => "#7F92F0",
                        "soft" => "#FFE9C4",
                        _ => "#FF9A48",
                    }
                );
                const float strength = .32f;
                // Stretches a circle of radius 1 to fill the box, so the glow is an ellipse when w
                // and h differ.
                c.Scale(w / 2, h / 2);
                using (var glow = Ink.Glow(1, 1, 1, color.A(strength), color.A(strength * .32f), color.A(0)))
                    c.DrawRect(0, 0, 2, 2, glow);
                break;
        }
    }

    /// <summary>What falls through a window onto the floor, pane by pane. It comes from the east in the morning and is longest when the sun is
    /// low.</summary>
    static void Window(SKCanvas c, string hour, float w, float h)
    {
        // The third value is how far the light leans by its foot, as a share of w and negative to
        // the left; the fourth is how much of h it covers. The last arm takes any hour not named
        // above.
        var (color, strength, aside, length) = hour switch
        {
            "morning" => ("#FFCE86", .34f, -.34f, .94f),
            "evening" => ("#FF9E58", .36f, .34f, .94f),
            "night" => ("#7F92F0", .3f, -.16f, .8f),
            _ => ("#FFD68C", .25f, .1f, .72f),
        };
        var light = Pal.Hex(color);
        using var sun = Ink.Grad(0, 0, 0, h * length, light.A(strength), light.A(strength * .25f));
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, w * .008f);
        sun.MaskFilter = blur;
        // Takes x from -1 to 1 across and y from 0 to 1 down. Half the width grows from .15 to .28
        // of w, so the light fans out. In the morning its centre moves from .5 w to .16 w.
        float X(float x, float y) => w * (.5f + aside * y + x * (.15f + .13f * y));
        // Two columns by three rows; the gaps between the numbers are the shadows of the window
        // bars.
        foreach (var (left, right) in new[] { (-1f, -.06f), (.06f, 1f) })
        foreach (var (top, bottom) in new[] { (.03f, .3f), (.34f, .62f), (.66f, .97f) })
        {
            float y = top * length * h,
                foot = bottom * length * h;
            c.DrawPath(Shape.Poly(X(left, top), y, X(right, top), y, X(right, bottom), foot, X(left, bottom), foot), sun);
        }
    }

    static void Air(SKCanvas c, string name, float w, float h)
    {
        // The arm for night-site has to stay first: its name also begins with night, so the plain
        // night arm would take it.
        var (top, bottom, corner) = name.Split('-')[0] switch
        {
            // Its sky is dark already.
            _ when name == "night-site" => ("#C2BCEA", "#A899CC", "#BDB2DC"),
            "morning" => ("#FFF6EC", "#FFFDF6", "#D9C4DC"),
            "evening" => ("#FBDCCC", "#FFF1DE", "#D2B6CE"),
            "night" => ("#7F7CC8", "#A48FCB", "#9C8CC6"),
            _ => ("#FFFCF8", "#EEE3EC", "#DACBE0"),
        };
        using (var air = Ink.Grad(0, 0, 0, h, Pal.Hex(top), Pal.Hex(bottom)))
            c.DrawRect(0, 0, w, h, air);
        // From here on the units are those of a room 1920 high, which the lamps use too. The extra
        // stretch below makes 1080 units span w; it is 1 for a picture of 9 to 16.
        c.Scale(h / 1920);
        float wide = w / h * 1920 / 1080;
        c.Save();
        c.Scale(wide, 1);
        // Multiplying by white changes nothing, so the middle keeps its tint. The radius nearly
        // reaches the bottom corners, about 1272 away; the top ones, at 939, get less of the
        // corner colour.
        using var corners = Ink.Glow(540, 768, 1267, SKColors.White, SKColors.White, Pal.Hex(corner));
        corners.BlendMode = SKBlendMode.Multiply;
        c.DrawRect(0, 0, 1080, 1920, corners);
        c.Restore();
        // Runs after the restore so that the pools stay round, and after the corners so that those
        // do not darken them. Names without lamps, such as morning, get an empty list.
        foreach (var lamp in nights.GetValueOrDefault(name, []))
            Pool(c, lamp);
    }

    /// <summary>Gives back to things the colours that the night takes from them.</summary>
    static void Pool(SKCanvas c, Lamp lamp)
    {
        var (color, reach) = lamp.Shine switch
        {
            Shine.Lantern => ("#FFE0B0", 480),
            Shine.Water => ("#C8F4F4", 340),
            _ => ("#FFE6C0", 380),
        };
        var light = Pal.Hex(color);
        // Lies over the tint as a pale colour, so the later multiplying takes little away here. At
        // the centre, 90 per cent of it lifts a red of 127 to about 242.
        using var glow = Ink.Glow(lamp.X, lamp.Y, reach, light.A(.9f), light.A(.55f), light.A(0));
        c.DrawCircle(lamp.X, lamp.Y, reach, glow);
    }
}
