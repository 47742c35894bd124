/*
 * Composes a furnished room from separate sprites. Family looks a name up in the table and fits
 * the canvas; Furnish then walks through the room's plan and sets each piece with Put, adds light,
 * and lays the air of the hour over it all.
 */
using Mewbay.Game;
using SkiaSharp;

namespace Mewbay.Art;

/// Whole rooms in one picture: what a poster, a page of the album or a closed door shows.
static class Rooms
{
    /// <summary>
    /// Has to stand above Family, whose initialiser reads the keys.
    /// </summary>
    static readonly Dictionary<string, Action<SKCanvas>> all = new()
    {
        ["massage"] = c => Furnish(c, RoomPlan.Massage, "01", "noon"),
        ["restroom"] = c => Furnish(c, RoomPlan.Rest, "01", "evening"),
        ["hair"] = c => Furnish(c, RoomPlan.Hair, "01", "noon"),
        ["waterpark"] = c => Furnish(c, RoomPlan.Waterpark, "01", "noon"),
        ["fishing"] = c => Furnish(c, RoomPlan.Dock, "01", "noon"),
    };

    public static readonly Family Family = new("room", [.. all.Keys], (c, name, w, h) =>
    {
        if (!all.TryGetValue(name, out var draw))
            return;
        // Written as Art.Family because Family alone means the field here.
        Art.Family.Fit(c, w, h, 1080, 1920);
        draw(c);
    });

    /// Puts the piece of that number on every place.
    public static void Furnish(SKCanvas c, RoomPlan plan, string number, string hour)
    {
        // The plan's order is the painting order, so later places cover earlier ones. A family
        // with a slash already names one piece and ignores the number.
        foreach (var place in plan.Places)
        {
            var box = Boxes.Of(place.Family);
            string piece = place.Family.Contains('/') ? place.Family : place.Family + "/" + number;
            Put(c, piece, place.X - box.Width / 2, place.Y - box.Foot, box.Width, box.Height);
            if (place.Family == "prop/lantern")
                Put(c, "glow/lamp", place.X - 180, place.Y - 26, 360, 360, SKBlendMode.Plus);
            if (place.Family == "rug")
                Put(c, "glow/window", 400, 500, 520, 620, SKBlendMode.Plus);
        }
        // Has to come last, as it tints whatever is already there.
        Put(c, "air/" + hour, 0, 0, 1080, 1920, SKBlendMode.Multiply);
    }

    static void Put(SKCanvas c, string name, float x, float y, float w, float h, SKBlendMode blend = SKBlendMode.SrcOver)
    {
        c.Save();
        c.Translate(x, y);
        using var layer = new SKPaint { BlendMode = blend };
        int before = c.SaveCount;
        // With another blend mode the sprite is first painted into a layer, which is blended as a
        // whole when it is popped.
        if (blend != SKBlendMode.SrcOver)
            c.SaveLayer(new SKRect(0, 0, w, h), layer);
        Sprites.Draw(c, name, w, h);
        // Pops the layer and any state the sprite left saved; the outer Save stays for the last
        // Restore.
        c.RestoreToCount(before);
        c.Restore();
    }
}
