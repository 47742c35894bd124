using SkiaSharp;

namespace Mewbay.Art;

/// Light as pictures of its own, laid over a room: "glow" is added to what lies below, "air" is multiplied with it.
static class Light
{
    public static readonly Family Glows = new("glow", ["lamp", "soft", "window", "door", "moon"], Glow);

    public static readonly Family Airs = new("air", Bay.Hours, Air);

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

    static void Air(SKCanvas c, string hour, float w, float h)
    {
        var (top, bottom, corner) = hour switch
        {
            "morning" => ("#FFF6EC", "#FFFDF6", "#D9C4DC"),
            "evening" => ("#FBDCCC", "#FFF1DE", "#D2B6CE"),
            "night" => ("#9492CE", "#C9BCE2", "#8A80B8"),
            _ => ("#FFFFFF", "#FFFFFF", "#E4D8E8"),
        };
        using (var air = Ink.Grad(0, 0, 0, h, Pal.Hex(top), Pal.Hex(bottom)))
            c.DrawRect(0, 0, w, h, air);
        using var corners = Ink.Glow(w / 2, h * .4f, h * .66f, SKColors.White, SKColors.White, Pal.Hex(corner));
        corners.BlendMode = SKBlendMode.Multiply;
        c.DrawRect(0, 0, w, h, corners);
    }
}
