using Mewbay.Engine;

namespace Mewbay.Game;

/// The pieces of a room that are exchanged for others of their kind.
public sealed class Furnishing
{
    /// How much is to be seen of a piece that could stand in its place.
    public const float Vacant = .3f;

    /// The table's categories, and the kinds of pictures that show them.
    public static readonly IReadOnlyDictionary<string, string> Massage = new Dictionary<string, string>
    {
        ["Massage_Counter"] = "counter",
        ["Massage_Window"] = "window",
        ["Massage_Frame"] = "frame",
        ["Massage_Rug"] = "rug",
        ["Massage_Pond"] = "pond",
        ["Massage_Prop"] = "display",
        ["Massage_Wallpaper"] = "wallpaper",
        ["Massage_Floor"] = "floor",
    };

    public static readonly IReadOnlyDictionary<string, string> Rest = new Dictionary<string, string>
    {
        ["Restroom_Bookcase"] = "bookcase",
        ["Restroom_Snackbar"] = "snackbar",
        ["Restroom_Rug"] = "restrug",
        ["Restroom_FaceRug"] = "facerug",
        ["Restroom_Wallpaper"] = "restwallpaper",
        ["Restroom_Floor"] = "restfloor",
    };

    /// What hangs or lies flat; everything else stands on the floor and hides what is behind it.
    static readonly HashSet<string> flat =
    [
        "wallpaper",
        "floor",
        "window",
        "frame",
        "door",
        "rug",
        "restwallpaper",
        "restfloor",
        "restrug",
        "facerug",
        "prop/lantern",
        "prop/porthole",
    ];

    readonly Dictionary<string, Sprite> pieces = [];
    readonly Pond? pond;

    /// The cloth in the guests' door.
    public readonly Noren? Noren;
    string hour = "noon";

    public Furnishing(Room room, IEnumerable<Place> plan)
    {
        foreach (var place in plan.Where(p => p.Family is not ("mat" or "cushion")))
        {
            var box = Boxes.Of(place.Family);
            var piece = new Sprite(place.Family, box.Width, box.Height) { Pivot = new(.5f, box.Foot / box.Height) };
            var layer = flat.Contains(place.Family) ? room.Back : room.Floor;
            layer.Add<Node>(place.Family is "prop/lantern" or "prop/bush" or "display" ? new Breeze(piece) : piece).At(place.X, place.Y);
            pieces[place.Family] = piece;
            if (place.Family == "pond")
                pond = new Pond(piece);
            if (place.Family == "door")
                Noren = piece.Add(new Noren(box));
            if (!place.Family.Contains('/'))
                Show(place.Family, 0);
            Answers.Give(piece, place.Family);
        }
    }

    public Sprite this[string family] => pieces[family];

    /// What the windows look out on.
    public string Hour
    {
        set
        {
            hour = value;
            foreach (string family in new[] { "window", "prop/porthole" })
                if (pieces.TryGetValue(family, out var window))
                    window.Picture = View(window.Picture);
        }
    }

    string View(string window) => window.Split('-')[0] + (hour == "noon" ? "" : "-" + hour);

    /// Shows what is chosen of each kind. Where nothing was bought yet, the room has a gap.
    public void Furnish(IReadOnlyDictionary<string, string> kinds, Func<string, int> chosen)
    {
        foreach (var (key, family) in kinds)
        {
            int row = chosen(key);
            pieces[family].On = row >= 0;
            if (row >= 0)
                Show(family, row);
        }
    }

    /// `row` is the piece's place in its category.
    public void Show(string family, int row, bool puff = false)
    {
        var piece = pieces[family];
        (piece.On, piece.Picture) = (true, $"{family}/{row + 1:00}");
        if (family == "window")
            piece.Picture = View(piece.Picture);
        if (family is "wallpaper" or "door" && Noren != null)
            (pieces["door"].Picture, Noren.Picture) = ($"gateway/{row + 1:00}", $"noren/{row + 1:00}");
        if (family == "pond")
        {
            // Its fish are alive, so the picture is of the water only.
            piece.Picture = $"water/{row + 1:00}";
            pond!.Stock(row);
        }
        Steam.Over(piece);
        if (puff && !family.EndsWith("wallpaper") && !family.EndsWith("floor"))
            Effects.Cloud(piece);
    }
}
