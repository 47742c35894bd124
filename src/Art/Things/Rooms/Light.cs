using Mewbay.Game;
using SkiaSharp;

namespace Mewbay.Art;

/// <summary>Light as pictures of its own, laid over a room: "glow" is added to what lies below, "air" is multiplied with it.</summary>
static class Light
{
    public static readonly Family Glows = new("glow", ["lamp", "soft", "window", "door", "moon"], Glow);

    /// <summary>What lights a room at night.</summary>
    static readonly Dictionary<string, Lamp[]> nights = new(RoomPlan.All.Select(room => KeyValuePair.Create("night-" + room.Word, room.Lamps)))
    {
        ["night-site"] = BuildingSite.Lamps,
    };

    /// <summary>The air of an hour, and that of each room's night with its lamps.</summary>
    public static readonly Family Airs = new("air", [.. Bay.Hours, .. nights.Keys], Air);

    static void Glow(SKCanvas c, string name, float w, float h)
    {
        switch (name)
        {
            case "window": // two panes of sun on the boards
                using (var sun = Ink.Grad(0, 0, 0, h, Pal.Hex("#FFE9B4").A(.26f), Pal.Hex("#FFF4CE").A(0)))
                {
                    using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, w * .025f);
                    sun.MaskFilter = blur;
                    c.DrawPath(Shape.Poly(w * .06f, 0, w * .27f, 0, w * .50f, h, w * .06f, h), sun);
                    c.DrawPath(Shape.Poly(w * .33f, 0, w * .54f, 0, w * .95f, h, w * .58f, h), sun);
                }
                break;
            case "door":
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
                c.Scale(w / 2, h / 2);
                using (var glow = Ink.Glow(1, 1, 1, color.A(strength), color.A(strength * .32f), color.A(0)))
                    c.DrawRect(0, 0, 2, 2, glow);
                break;
        }
    }

    static void Air(SKCanvas c, string name, float w, float h)
    {
        var (top, bottom, corner) = name.Split('-')[0] switch
        {
            // Its sky is dark already.
            _ when name == "night-site" => ("#C2BCEA", "#A899CC", "#BDB2DC"),
            "morning" => ("#FFF6EC", "#FFFDF6", "#D9C4DC"),
            "evening" => ("#FBDCCC", "#FFF1DE", "#D2B6CE"),
            "night" => ("#7F7CC8", "#A48FCB", "#9C8CC6"),
            _ => ("#FFFFFF", "#FFFFFF", "#E4D8E8"),
        };
        using (var air = Ink.Grad(0, 0, 0, h, Pal.Hex(top), Pal.Hex(bottom)))
            c.DrawRect(0, 0, w, h, air);
        c.Scale(h / 1920);
        float wide = w / h * 1920 / 1080;
        c.Save();
        c.Scale(wide, 1);
        using var corners = Ink.Glow(540, 768, 1267, SKColors.White, SKColors.White, Pal.Hex(corner));
        corners.BlendMode = SKBlendMode.Multiply;
        c.DrawRect(0, 0, 1080, 1920, corners);
        c.Restore();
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
        using var glow = Ink.Glow(lamp.X, lamp.Y, reach, light.A(.9f), light.A(.55f), light.A(0));
        c.DrawCircle(lamp.X, lamp.Y, reach, glow);
    }
}
