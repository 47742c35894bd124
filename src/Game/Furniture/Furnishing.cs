using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>What stands on a place that somebody uses, and shows by itself which piece was chosen.</summary>
public interface IFurnished
{
    /// <summary>A piece was chosen, or the first one bought: from then on the place can be used.</summary>
    void Equip();
    bool isEnable { get; }

    /// <summary>Tells what can be bought here.</summary>
    Node Offer { get; }
}

/// <summary>The pieces of a room, and which of them the player has chosen.</summary>
public sealed class Furnishing
{
    /// <summary>How much is to be seen of a piece that could stand in its place.</summary>
    public const float Vacant = .3f;

    readonly RoomPlan plan;
    readonly List<(Place Place, Sprite Sprite)> pieces = [];
    readonly Dictionary<string, IFurnished> used = [];
    readonly Pond? pond;

    /// <summary>The cloth in the guests' door.</summary>
    public readonly Noren? Noren;

    /// <summary>Lies on the slide again, before whoever has climbed it.</summary>
    readonly Sprite? roof;
    string hour = "noon";

    public Furnishing(Room room)
    {
        plan = room.Plan;
        foreach (var place in plan.Places.Where(p => !p.Used))
        {
            var box = Boxes.Of(place.Family);
            // The word of a family alone is no picture: what is chosen of it comes with Furnish.
            var piece = new Sprite(place.Family.Contains('/') ? place.Family : "", box.Width, box.Height) { Pivot = box.Pivot, Scale = new(place.Mirrored ? -1 : 1, 1) };
            var layer = plan.Flat.Contains(place) ? room.Back : room.Floor;
            if (place.Far > 0)
                layer = layer.Add(new Distance(place.Far).At(0, 0));
            layer.Add<Node>(place.Family is "prop/lantern" or "prop/bush" or "prop/palm" or "display" ? new Breeze(piece) : piece).At(place.X, place.Y);
            pieces.Add((place, piece));
            if (place.Family == "pond")
                pond = new Pond(piece);
            if (place.Family == "door")
                Noren = piece.Add(new Noren(box));
            if (place.Family == "slide")
                roof = piece.Add(new Sprite("", box.Width, box.Height) { Order = 1 });
            Answers.Give(piece, place.Family);
        }
    }

    /// <summary>The first piece of a family.</summary>
    public Sprite this[string family] => pieces.Find(p => p.Place.Family == family).Sprite;

    /// <summary>Somebody uses this place, and puts the chosen piece there himself.</summary>
    public void Use(string key, IFurnished by) => used[key] = by;

    /// <summary>What is to be seen of the sky.</summary>
    public string Hour
    {
        set
        {
            hour = value;
            foreach (var (_, view) in pieces.Where(p => p.Place.Sky && p.Sprite.Picture != ""))
                view.Picture = View(view.Picture);
        }
    }

    string View(string picture) => picture.Split('-')[0] + (hour == "noon" ? "" : "-" + hour);

    /// <summary>Shows everything that was chosen. Where nothing was bought yet, the room has a gap.</summary>
    public void Furnish()
    {
        foreach (string key in plan.Places.Select(p => p.Key).Where(k => k != "").Distinct())
            Show(key);
    }

    /// <summary>Shows what is chosen of a kind, in all its places.</summary>
    public void Show(string key, bool puff = false)
    {
        if (used.TryGetValue(key, out var place))
        {
            place.Equip();
            ShowOffer();
        }
        var chosen = plan.Furniture()[key].FirstOrDefault(p => p.set == 1);
        foreach (var (at, piece) in pieces.Where(p => p.Place.Key == key))
        {
            piece.On = chosen != null;
            if (chosen == null)
                continue;
            Dress(piece, at, chosen.Picture);
            if (puff && !at.Family.EndsWith("wallpaper") && !at.Family.EndsWith("floor"))
                Effects.Cloud(piece);
        }
    }

    /// <summary>One sign at the next place is enough, when there is Honor enough for it; the others can wait.</summary>
    public void ShowOffer()
    {
        var next = used.FirstOrDefault(place => !place.Value.isEnable);
        foreach (var (key, place) in used)
            place.Offer.On = key == next.Key && plan.Furniture()[key].First().Reached;
    }

    void Dress(Sprite piece, Place place, string picture)
    {
        string family = place.Family;
        piece.Picture = family switch
        {
            _ when place.Sky => View(picture),
            // Its fish are alive, so the picture is of the water only.
            "pond" => Like(picture, "water"),
            "pool" => Like(picture, "basin"),
            _ => picture,
        };
        if (family == "pond")
            pond!.Stock(picture);
        if (family == "pool")
            piece.Below<Pool>().FirstOrDefault()?.Fill(picture);
        if (family == "slide")
            roof!.Picture = Like(picture, "roof");
        if (family == "wallpaper" && Noren != null)
            (this["door"].Picture, Noren.Picture) = (Like(picture, "gateway"), Like(picture, "noren"));
        piece.Below<Campfire>().FirstOrDefault()?.Show();
        Steam.Over(piece);
    }

    /// <summary>The same piece as a picture of another family.</summary>
    static string Like(string picture, string family) => family + "/" + picture.Split('/')[1];
}
