using System.Numerics;

namespace Mewbay.Game;

/// <summary>The size of a kind of picture in room pixels. `Foot` is how far below its top a thing stands on the floor, or the middle of one that
/// hangs or lies.</summary>
public readonly record struct PictureBox(float Width, float Height, float Foot)
{
    /// <summary>What stands at its place stands there with its foot.</summary>
    public Vector2 Pivot => new(.5f, Foot / Height);
}

/// <summary>How much room every kind of furniture takes. All pieces of a kind share the box, so that one can take another's place.</summary>
public static class Boxes
{
    static readonly Dictionary<string, PictureBox> all = new()
    {
        // Massage room. A guest lies 112 above the foot of a mat.
        ["mat"] = new(470, 270, 240),
        ["counter"] = new(400, 240, 216),
        ["window"] = new(320, 320, 160),
        ["frame"] = new(220, 190, 95),
        ["rug"] = new(208, 1200, 600),
        ["pond"] = new(460, 320, 200),
        ["water"] = new(460, 320, 200),
        ["display"] = new(220, 300, 280),
        ["door"] = new(280, 330, 312),
        ["gateway"] = new(280, 330, 312),
        ["noren"] = new(280, 330, 312),
        ["wallpaper"] = new(1080, 500, 500),
        ["floor"] = new(1080, 1420, 0),

        // Rest area. A sleeper lies 62 above the foot of a cushion.
        ["cushion"] = new(350, 250, 228),
        ["bookcase"] = new(280, 360, 344),
        ["snackbar"] = new(360, 370, 350),
        ["restrug"] = new(620, 300, 150),
        ["facerug"] = new(370, 290, 134),
        ["restwallpaper"] = new(1080, 500, 500),
        ["restfloor"] = new(1080, 1420, 0),

        // Waterpark. A guest lies 64 above the foot of a sunbed; toys float on their middle.
        ["sunbed"] = new(380, 220, 204),
        ["parasol"] = new(360, 400, 384),
        ["pooltable"] = new(190, 180, 166),
        ["sunitem"] = new(130, 140, 126),
        ["pool"] = new(860, 506, 244),
        ["basin"] = new(860, 506, 244),
        ["ripples"] = new(860, 506, 244),
        ["rim"] = new(860, 506, 244),
        ["slide"] = new(460, 560, 540),
        ["roof"] = new(460, 560, 540),
        ["diving"] = new(280, 250, 236),
        ["fountain"] = new(290, 280, 262),
        ["toy"] = new(260, 230, 202),
        ["poolprop"] = new(220, 350, 334),
        ["parkwallpaper"] = new(1080, 1920, 0),

        ["prop/palm"] = new(330, 410, 392),
        ["prop/bulbs"] = new(430, 110, 0),
        ["prop/clothstall"] = new(330, 330, 314),
        ["prop/shower"] = new(150, 300, 284),

        // Fishing dock.
        ["fishchair"] = new(180, 210, 194),
        ["baitbox"] = new(190, 160, 146),
        ["rod"] = new(220, 260, 250),
        ["tree"] = new(320, 420, 402),
        ["line"] = new(360, 240, 224),
        ["fishtable"] = new(260, 200, 186),
        ["garden"] = new(300, 170, 154),
        ["campfire"] = new(220, 220, 200),
        ["hearth"] = new(220, 220, 200),
        ["tackle"] = new(480, 560, 540),
        ["jetty"] = new(520, 990, 112),
        ["boat"] = new(420, 400, 340),
        ["baitstand"] = new(310, 350, 332),
        ["board"] = new(240, 300, 286),
        ["prop/sign-shop"] = new(300, 300, 286),
        ["prop/sign-jetty"] = new(300, 300, 286),
        ["coast/sky"] = new(4060, 600, 0),
        ["coast/shore"] = new(4360, 160, 160),
        ["coast/sea"] = new(3700, 1320, 0),
        ["coast/swells"] = new(1080, 1320, 0),
        ["coast/crests"] = new(1080, 1320, 0),
        ["coast/glitter"] = new(420, 300, 0),
        ["coast/beach"] = new(1330, 1380, 0),
        ["coast/surf"] = new(1330, 1380, 0),
        ["coast/quay"] = new(764, 672, 0),
        ["coast/ramp"] = new(154, 672, 0),
        ["coast/head"] = new(540, 672, 0),
        ["coast/lamp"] = new(180, 390, 376),
        ["coast/islet"] = new(480, 280, 250),
        ["coast/rocks"] = new(260, 130, 104),
        ["coast/buoy"] = new(150, 170, 142),
        ["coast/gull"] = new(160, 100, 90),
        ["coast/moon"] = new(150, 150, 75),

        // Things that can't be exchanged. A lantern hangs from its top.
        ["prop/lantern"] = new(110, 250, 0),
        ["prop/bush"] = new(130, 180, 166),
        ["prop/porthole"] = new(200, 200, 100),
        ["prop/sign-skill"] = new(150, 190, 176),
        ["prop/sign-staff"] = new(150, 190, 176),
        ["prop/sign-table"] = new(150, 190, 176),
        ["prop/sign-cushion"] = new(150, 190, 176),
        ["prop/sign-fishchair"] = new(150, 190, 176),
        ["prop/sign-chair"] = new(150, 190, 176),
        ["prop/sign-wig"] = new(150, 190, 176),
        ["prop/bust"] = new(60, 74, 68),
        ["prop/works"] = new(380, 260, 236),
        ["prop/desk"] = new(250, 230, 212),
        ["prop/basket"] = new(250, 100, 44),
        ["prop/screen"] = new(230, 190, 176),
        ["prop/stool"] = new(130, 80, 66),
        ["prop/styles"] = new(480, 140, 70),
        ["prop/rails"] = new(1080, 30, 18),
        ["prop/garland"] = new(1080, 150, 0),
        ["poster"] = new(600, 800, 400),
        ["friend"] = new(600, 800, 400),

        // Hair salon. A guest sits 66 above the foot of a chair; lamps hang from their top.
        ["stand"] = new(360, 350, 330),
        ["chair"] = new(210, 270, 252),
        ["mirror"] = new(250, 350, 334),
        ["hairprop"] = new(240, 290, 274),
        ["hairlamp"] = new(190, 220, 6),
        ["perm"] = new(200, 280, 264),
        ["train"] = new(490, 240, 226),
        ["emptytrain"] = new(490, 240, 226),
        ["hairwallpaper"] = new(1080, 500, 500),
        ["hairfloor"] = new(1080, 1420, 0),
    };

    public static bool Has(string family) => all.ContainsKey(family);

    public static PictureBox Of(string family) => all[family];
}
