/*
 * Paints two complete screens of 1080 x 1920 with fixed texts and numbers: a furniture shop in a
 * popup, and a dialogue that points at a button. Both start with the room and its controls, darken
 * them, and then build up their own layers. The order of the calls is the stacking order, so
 * moving one changes what covers what. Positions are mostly offsets from a few local anchors, such
 * as the panel's corner, and each Save needs its Restore before the next part is placed.
 */
using SkiaSharp;

namespace Mewbay.Art;

static class Screens
{
    static void Dim(SKCanvas c, float a = .62f)
    {
        using var f = Ink.Fill(Pal.Hex("#2A1B3F").A(a));
        c.DrawRect(0, 0, 1080, 1920, f);
    }

    /// <summary>
    /// The state picks the strip at the bottom of a card; Locked also greys the whole card.
    /// </summary>
    enum Item
    {
        Buy,
        Dear,
        Owned,
        Equipped,
        Locked,
    }

    /// <summary>
    /// Draws one shop card with its corner at x, y, from the shadow up to the tag. `price` is shown
    /// for Buy, Dear and Locked and ignored for the other states.
    /// </summary>
    static void Card(SKCanvas c, float x, float y, Theme t, string name, Item st, string price, bool sel = false, string? tag = null)
    {
        const float w = 280,
            h = 336;
        var r = new SKRect(x, y, x + w, y + h);
        bool off = st == Item.Locked;
        using (var s = Ink.Blur(Pal.Plum.A(.22f), 6))
            c.DrawRoundRect(x, y + 8, w, h, 30, 30, s);
        // A stroke lies half inside its outline, and the fill below covers that half. Of the 14
        // units for a selected card 7 stay visible, and the second stroke of 7 covers the inner
        // 3.5 of them.
        using (var s = Ink.Stroke(sel ? Pal.Deep : Pal.Hex("#B08A68"), sel ? 14 : 6))
            c.DrawRoundRect(r, 30, 30, s);
        if (sel)
        {
            using var s = Ink.Stroke(Pal.Hex("#6FD3C8"), 7);
            c.DrawRoundRect(r, 30, 30, s);
        }
        using (var f = Ink.Fill(off ? Pal.Hex("#E3D6D2") : Pal.White))
            c.DrawRoundRect(r, 30, 30, f);
        var win = new SKRect(x + 12, y + 12, x + w - 12, y + 196);
        using (
            var f = Ink.Grad(
                0,
                y,
                0,
                y + 196,
                off ? Pal.Hex("#CFC2C6") : Pal.Mix(t.Frame, Pal.White, .62f),
                off ? Pal.Hex("#DDD0CF") : Pal.Mix(t.Glow, Pal.White, .35f)
            )
        )
            c.DrawRoundRect(win, 22, 22, f);
        c.Save();
        c.ClipRoundRect(new SKRoundRect(win, 22), SKClipOperation.Intersect, true);
        // The floor band reaches down to y + 210, but the clip ends it at the window's edge, y +
        // 196.
        using (var f = Ink.Fill((off ? Pal.Hex("#BCAEB4") : t.Frame).A(.20f)))
            c.DrawRect(x, y + 150, w, 60, f);
        // The table is drawn around its own origin, which is set 18 above the window's lower edge.
        // The scale comes after the shift, so the shift is in card units.
        c.Translate(x + w / 2 + 5, y + 178);
        c.Scale(.60f);
        if (off)
        {
            // SrcIn keeps the alpha of what was drawn and replaces its colour, which turns the
            // table into a flat silhouette. The layer makes this happen once for the whole table;
            // the Restore inside this branch closes the layer only, the one after it ends clip and
            // scale.
            using var lay = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Pal.Hex("#8F7C8C"), SKBlendMode.SrcIn) };
            c.SaveLayer(lay);
            Furniture.Table(c, t);
            c.Restore();
        }
        else
            Furniture.Table(c, t);
        c.Restore();
        Txt.Draw(c, name, x + w / 2, y + 222, 29, off ? Pal.Hex("#8F7C8C") : Pal.Plum, Face.Title);
        // The strip keeps 18 units from the card's edges: 336 - 250 - 68 = 18 below a button, and
        // w - 36 leaves 18 on both sides.
        float by = y + 250,
            bw = w - 36;
        switch (st)
        {
            case Item.Buy:
                Ui.Button(c, x + 18, by, bw, 68, Pal.Hex("#7DBB58"), price, "apple", 34);
                break;
            case Item.Dear:
                Ui.Button(c, x + 18, by, bw, 68, Pal.Hex("#CDBFC0"), price, "crystal", 34, Pal.Hex("#C23B3B"));
                break;
            case Item.Owned:
                Ui.Button(c, x + 18, by, bw, 68, Pal.Lagoon, "Place it", null, 33);
                break;
            case Item.Equipped:
                using (var f = Ink.Fill(Pal.Hex("#FBE3A6")))
                    c.DrawRoundRect(x + 18, by, bw, 64, 30, 30, f);
                // The stitching runs 5 units inside the plate on all four sides, so it has to move
                // along when the plate's size changes.
                Ui.Stitch(c, new SKRect(x + 23, by + 5, x + 13 + bw, by + 59), 26, Pal.Hex("#D69A3C"), 3);
                Icons.Draw(c, "check", x + 62, by + 32, 44);
                Txt.Draw(c, "In the room", x + 90, by + 32, 28, Pal.Hex("#8A5A22"), Face.Title, -1);
                break;
            case Item.Locked:
                // The lock sits in the middle of the window: (12 + 196) / 2 = 104.
                Icons.Draw(c, "lock", x + w / 2, y + 104, 76);
                Icons.Draw(c, "honor", x + 72, by + 33, 52);
                Txt.Draw(c, price, x + 104, by + 34, 31, Pal.Hex("#7A6474"), Face.Title, -1);
                break;
        }
        if (tag != null)
            Ui.Badge(c, x + w - 26, y + 8, tag, 20);
    }

    public static void Popup(SKCanvas c)
    {
        Room.World(c);
        Room.Hud(c);
        Dim(c);
        var tide = Theme.All[1];
        // tabs stand behind the panel's top edge
        float px = 40,
            py = 336,
            pw = 1000,
            ph = 1480;
        // Each tab brings its own scale, so that furniture of different sizes fits the same space.
        // The shift follows the scale and is therefore shrunk with it: 84 at .25 moves the table
        // by 21, before the tab's own 1.22.
        var tabs = new (string, Action<SKCanvas>)[] { ("Tables", q =>
            {
                q.Scale(.25f);
                q.Translate(0, 84);
                Furniture.Table(q, Theme.All[0]);
            }), ("Counter", q =>
            {
                q.Scale(.27f);
                q.Translate(0, 82);
                Furniture.Counter(q, Theme.All[0]);
            }), ("Lamps", q =>
            {
                q.Scale(.31f);
                q.Translate(0, 132);
                Furniture.Lamp(q, Theme.All[2], false);
            }), ("Plants", q =>
            {
                q.Scale(.56f);
                q.Translate(0, 68);
                Furniture.Plant(q, 0, Pal.Persimmon);
            }), ("Pond", q =>
            {
                q.Scale(.22f);
                q.Translate(-4, 14);
                Furniture.Pond(q);
            }) };
        for (int i = 0; i < 5; i++)
        {
            // The first tab is the open one and stands 18 higher than the others. All reach 60
            // below the panel's top edge, where the panel, drawn after them, hides their lower
            // ends.
            bool on = i == 0;
            // Tabs are 164 wide in steps of 178, so 14 stay between them; the last ends at 978,
            // inside the panel's right edge at 1040.
            float x = px + 62 + i * 178,
                y = py - (on ? 170 : 152);
            var r = new SKRect(x, y, x + 164, py + 60);
            using (var s = Ink.Stroke(Pal.Plum, 10))
                c.DrawRoundRect(r, 32, 32, s);
            using (var f = Ink.Grad(0, y, 0, py, on ? Pal.Cream : Pal.Hex("#CDB6A8"), on ? Pal.Hex("#F4DDB8") : Pal.Hex("#B3978C")))
                c.DrawRoundRect(r, 32, 32, f);
            c.Save();
            c.Translate(x + 82, y + 74);
            c.Scale(1.22f);
            tabs[i].Item2(c);
            c.Restore();
        }
        Ui.Panel(c, px, py, pw, ph, 56);
        // Marks the third tab, index 2: 146 is near the right end of its 164, and 144 is 8 below
        // the top of a closed tab. It comes after the panel and the tabs, so neither covers it.
        Ui.Badge(c, px + 62 + 2 * 178 + 146, py - 144, "!", 20);
        // stage with the selected item
        var stage = new SKRect(px + 44, py + 92, px + pw - 44, py + 478);
        using (var s = Ink.Stroke(Pal.Plum, 7))
            c.DrawRoundRect(stage, 34, 34, s);
        c.Save();
        c.ClipRoundRect(new SKRoundRect(stage, 34), SKClipOperation.Intersect, true);
        using (var f = Ink.Grad(0, stage.Top, 0, stage.Bottom, Pal.Hex("#8FCFD0"), Pal.Hex("#D9F1E6")))
            c.DrawRect(stage, f);
        // The floor starts 116 above the stage's bottom and runs 4 past it, where the clip cuts
        // it. The light strip drawn next overlaps its upper edge by 2, so no seam shows.
        using (var f = Ink.Grad(0, stage.Bottom - 120, 0, stage.Bottom, Pal.Hex("#E3BE8F"), Pal.Hex("#F3D8B0")))
            c.DrawRect(stage.Left, stage.Bottom - 116, stage.Width, 120, f);
        using (var f = Ink.Fill(Pal.Hex("#F8EBD2")))
            c.DrawRect(stage.Left, stage.Bottom - 128, stage.Width, 14, f);
        using (var g = Ink.Glow(300, stage.Top + 190, 330, Pal.White.A(.75f), Pal.White.A(0)))
            c.DrawRect(stage, g);
        c.Save();
        c.Translate(316, stage.Bottom - 34);
        c.Scale(1.08f);
        Furniture.Table(c, tide);
        c.Restore();
        // The cat comes after the table, so it lies on top. Its place is in screen units, as the
        // table's scale has been restored: 118 above the table's origin. `with` makes a copy, so
        // the guest in the cast keeps its hat.
        CatRig.Draw(c, Cast.Guests[9] with { Hat = Hat.None }, new Pose(Stance.Lie), 284, stage.Bottom - 34 - 118, 1.26f);
        c.Restore();
        float ix = 566;
        Txt.Draw(c, "Tide Pool table", ix, stage.Top + 52, 42, Pal.Plum, Face.Title, -1);
        // Counts the wrapped lines; it goes up inside the call, which sets them 35 apart.
        int li = 0;
        foreach (var l in Txt.Wrap("Cool linen, coral legs. Guests dream of waves.", 390, Face.Body, 27))
            Txt.Draw(c, l, ix, stage.Top + 100 + li++ * 35, 27, Pal.Hex("#4F5F70"), Face.Body, -1);
        // The last value is the column: 182 wide in steps of 196, which leaves 14 between the two.
        foreach (var (ic, tx, i) in new[] { ("honor", "+60", 0), ("apple", "+12%", 1) })
        {
            float bx = ix + i * 196;
            using (var f = Ink.Fill(Pal.Cream))
                c.DrawRoundRect(bx, stage.Top + 184, 182, 58, 29, 29, f);
            Icons.Draw(c, ic, bx + 36, stage.Top + 212, 54);
            Txt.Draw(c, tx, bx + 72, stage.Top + 213, 33, Pal.Hex("#4E8A3E"), Face.Title, -1);
        }
        Txt.Draw(c, "Tide Pool set", ix, stage.Top + 276, 27, Pal.Plum, Face.Title, -1);
        Txt.Draw(c, "3 / 6", ix + 378, stage.Top + 276, 27, Pal.Plum, Face.Title, 1);
        // The .5 is the 3 / 6 written above it; the two are set separately and must be changed
        // together.
        Ui.Bar(c, ix + 4, stage.Top + 302, 370, 24, .5f, Pal.Hex("#F2837B"));
        // grid, clipped; the third row peeks in, so that it reads as scrollable
        c.Save();
        // The clip ends at 1776 while the third row starts at 1582, so only the upper 194 of its
        // 336 units show. Names and prices lie below that, which is why those cards can leave them
        // empty.
        c.ClipRoundRect(new SKRoundRect(new SKRect(px + 30, py + 500, px + pw - 30, py + ph - 40), 30), SKClipOperation.Intersect, true);
        var T = Theme.All;
        float gx = px + 44,
            gy = py + 522;
        // A step is a card and its spacing: 280 + 16 across, 336 + 26 down.
        float X(int i) => gx + i * 296;
        float Y(int j) => gy + j * 362;
        Card(c, X(0), Y(0), T[0], "Teak Grove", Item.Equipped, "");
        Card(c, X(1), Y(0), T[1], "Tide Pool", Item.Buy, "12.5K", true);
        Card(c, X(2), Y(0), T[2], "Starlight", Item.Dear, "240", false, "New");
        Card(c, X(0), Y(1), T[3], "Jungle", Item.Owned, "");
        Card(c, X(1), Y(1), T[4], "Halloween", Item.Buy, "38K");
        Card(c, X(2), Y(1), T[5], "Christmas", Item.Locked, "2,000");
        Card(c, X(0), Y(2), T[2], "", Item.Locked, "");
        Card(c, X(1), Y(2), T[0], "", Item.Locked, "");
        Card(c, X(2), Y(2), T[3], "", Item.Locked, "");
        // Fades the cut row into the panel's colour. It must come before the Restore, since the
        // rectangle runs 10 past the clip's lower edge.
        using (var g = Ink.Grad(0, py + ph - 150, 0, py + ph - 40, Pal.Linen.A(0), Pal.Linen))
            c.DrawRect(px, py + ph - 150, pw, 120, g);
        c.Restore();
        // The scroll bar's track, with its handle drawn over it. It stands at 978, right of the
        // last column, which ends at 956.
        using (var f = Ink.Fill(Pal.Oat.A(.4f)))
            c.DrawRoundRect(px + pw - 62, py + 522, 12, 860, 6, 6, f);
        using (var f = Ink.Fill(Pal.Lagoon))
            c.DrawRoundRect(px + pw - 62, py + 522, 12, 420, 6, 6, f);
        Ui.Ribbon(c, 540, py - 26, 560, "Massage tables");
        Ui.Close(c, px + pw - 34, py + 14);
        // wallet stays readable above the dim
        Ui.Counter(c, 366, 40, 220, "apple", "48.6K");
        Ui.Counter(c, 626, 40, 176, "catnip", "312");
        Ui.Counter(c, 846, 40, 206, "crystal", "85", true);
    }

    public static void Dialogue(SKCanvas c)
    {
        Room.World(c);
        Room.Hud(c);
        float hx = 110,
            hy = 1812,
            hr = 90;
        // spotlight: the dim layer minus a soft hole, then a dashed ring
        var hb = new SKPathBuilder();
        // The dark layer reaches 60 beyond the screen on every side, so the blur softens only the
        // edge of the hole and not the screen's border.
        hb.AddRect(new SKRect(-60, -60, 1140, 1980));
        hb.AddRoundRect(new SKRect(hx - hr, hy - hr, hx + hr, hy + hr), 62, 62);
        var hole = hb.Detach();
        // With EvenOdd a point inside both outlines counts as outside, which leaves the inner
        // rectangle open.
        hole.FillType = SKPathFillType.EvenOdd;
        using (var f = Ink.Blur(Pal.Hex("#2A1B3F").A(.68f), 7))
            c.DrawPath(hole, f);
        using (var s = Ink.Stroke(Pal.Butter, 7))
        {
            // 26 drawn and 17 left out; around a circle of radius 102 that makes about 15 dashes.
            s.PathEffect = SKPathEffect.CreateDash([26, 17], 0);
            c.DrawCircle(hx, hy, hr + 12, s);
        }
        using (var s = Ink.Stroke(Pal.Butter.A(.35f), 5))
            c.DrawRoundRect(hx - hr - 28, hy - hr - 28, hr * 2 + 56, hr * 2 + 56, 86, 86, s);
        // portrait: same rig, three times the size, lighter line
        using (var g = Ink.Glow(330, 1010, 430, Pal.Hex("#FFE2A0").A(.50f), Pal.Hex("#FFE2A0").A(0)))
            c.DrawCircle(330, 1010, 430, g);
        var p = new Pose
        {
            Turn = .22f,
            Joy = true,
            Nod = 4,
            ArmL = 12,
            ArmR = -10,
            NoShadow = true,
        };
        // This value is static and outlives the call, so it is set only for the cat and put back
        // to 1 right after. Whatever is drawn later must not find .66 here.
        Ink.K = .66f;
        c.Save();
        // The portrait is cut at 1290, which is 46 below the top of the box; the box is drawn
        // later and hides the cut.
        c.ClipRect(new SKRect(0, 0, 1080, 1290));
        CatRig.Draw(c, Cast.Staff[2] with { Tool = "", Wave = 132 }, p, 330, 1412, 3.2f);
        c.Restore();
        Ink.K = 1;
        // the pointer is a paw that reaches out from behind the box
        c.Save();
        // The origin is the paw, just beside the upper right corner of the hole. Turned by -140
        // degrees, the arm's far end at (0, 230) comes to about (356, 1532), inside the box, which
        // ends at 1574 and covers it.
        c.Translate(208, 1708);
        c.RotateDegrees(-140);
        var arm = Shape.Union(Shape.Ribbon(0, 230, 30, 0, 120, 27, 0, 10, 25), Shape.Oval(0, 0, 34, 31));
        Ink.Form(c, arm, Cast.Staff[2].Base, 5, 8, q =>
        {
            using var f = Ink.Fill(Pal.Cream);
            q.DrawRect(-60, -60, 120, 84, f);
            for (int i = 0; i < 3; i++)
                Ink.Line(q, Cast.Staff[2].Mark, 11, -40, 58 + i * 34, 0, 66 + i * 34, 40, 58 + i * 34);
        });
        c.RotateDegrees(180);
        Icons.Paw(c, 0, 0, 1.35f, Pal.Hex("#F2A3A0"));
        c.Restore();
        // box
        float x = 40,
            y = 1244,
            w = 1000,
            h = 330;
        Ui.Panel(c, x, y, w, h, 50);
        // The plate is as wide as its text plus 84. The text and the size of 40 must match those
        // given to the button.
        float tw = Txt.Width("Clove", Face.Title, 40) + 84;
        Ui.Button(c, x + 52, y - 40, tw, 74, Pal.Ember, "Clove", null, 40);
        Txt.Draw(c, "The guests love a pretty room!", x + 62, y + 98, 40, Pal.Plum, Face.Body, -1);
        Txt.Draw(c, "Tap ", x + 62, y + 154, 40, Pal.Plum, Face.Body, -1);
        // The line is drawn in three pieces because its middle word has another colour. `o` adds
        // up the widths so far, so face and size must be the same in Width and Draw, or gaps
        // appear.
        float o = Txt.Width("Tap ", Face.Body, 40);
        Txt.Draw(c, "Furnish", x + 62 + o, y + 154, 40, Pal.Hex("#D5522F"), Face.Body, -1);
        o += Txt.Width("Furnish", Face.Body, 40);
        Txt.Draw(c, " and choose your first", x + 62 + o, y + 154, 40, Pal.Plum, Face.Body, -1);
        Txt.Draw(c, "massage table. I will hold the door.", x + 62, y + 210, 40, Pal.Plum, Face.Body, -1);
        // Five steps with the third as the current one: it is larger, and the dots up to it are
        // coloured.
        for (int i = 0; i < 5; i++)
            Ink.Dot(c, x + 76 + i * 28, y + 272, i == 2 ? 9 : 6.5f, i <= 2 ? Pal.Lagoon : Pal.Flax);
        // A small triangle pointing down in the lower right corner of the box.
        Ink.Form(c, Shape.Poly(x + w - 104, y + 256, x + w - 64, y + 256, x + w - 84, y + 284).Soft(7), Pal.Lagoon, 4, 3);
        Ui.Button(c, x + w - 210, y - 36, 160, 66, Pal.Hex("#B9A6D6"), "Skip", null, 34);
    }
}
