/*
 * Maps the names of the dock's scenery to the methods that draw it. Pieces in the first table also
 * get the hour and have a name for each one, those in the second look the same all day. The
 * family's callback splits the name, fits the canvas to the piece's box and calls the method.
 */
using Mewbay.Game;

namespace Mewbay.Art;

/// <summary>The ground of the dock and what lies behind it, drawn in the places of the room. What the sky colours has a form for each hour:
/// "coast/sea-night".</summary>
static class Coast
{
    static readonly Dictionary<string, Action<Pen, string>> open = new()
    {
        ["sky"] = Offing.Sky,
        ["shore"] = Offing.Shore,
        ["sea"] = Offing.Sea,
        ["glitter"] = Offing.Glitter,
    };
    static readonly Dictionary<string, Action<Pen>> land = new()
    {
        ["swells"] = p => Offing.Waves(p, odd: false),
        ["crests"] = p => Offing.Waves(p, odd: true),
        ["beach"] = Strand.Beach,
        ["surf"] = Strand.Surf,
        ["quay"] = Quay.Boards,
        ["ramp"] = Quay.Ramp,
        ["head"] = Quay.Head,
        ["lamp"] = Quay.Lamp,
        ["islet"] = Skerries.Islet,
        ["rocks"] = Skerries.Rocks,
        ["buoy"] = Skerries.Buoy,
        ["gull"] = Skerries.Gull,
        ["moon"] = Offing.Moon,
    };

    public static readonly Family Family = new(
        "coast",
        [.. open.Keys.SelectMany(piece => Bay.Hours.Select(hour => hour == "noon" ? piece : $"{piece}-{hour}")), .. land.Keys],
        (c, name, w, h) =>
        {
            // Noon has no ending: "sea" gives sea and noon, "sea-night" gives sea and night. So a
            // piece's own name can't contain a hyphen.
            string piece = name.Split('-')[0],
                hour = name.Contains('-') ? name.Split('-')[1] : "noon";
            if (!Boxes.Has("coast/" + piece))
                return;
            var box = Boxes.Of("coast/" + piece);
            Art.Family.Fit(c, w, h, box.Width, box.Height);
            // Moves the origin to the middle of the foot line, so such a piece is drawn upwards
            // from 0, 0.
            if (box.Foot > 0 && land.ContainsKey(piece)) // it stands somewhere
                c.Translate(box.Width / 2, box.Foot);
            if (open.TryGetValue(piece, out var draw))
                draw(new(c), hour);
            else
                land[piece](new(c));
        }
    );
}
