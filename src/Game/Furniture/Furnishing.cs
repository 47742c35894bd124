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
    readonly List<Fitting> pieces = [];
    readonly Dictionary<string, IFurnished> used = [];

    public Furnishing(Room room)
    {
        plan = room.Plan;
        foreach (var place in plan.Places.Where(p => !p.Used))
        {
            var layer = plan.Flat.Contains(place) ? room.Back : room.Floor;
            if (place.Far > 0)
                layer = layer.Add(new Distance(place.Far).At(0, 0));
            pieces.Add(new Fitting(place));
            pieces[^1].StandIn(layer);
        }
    }

    /// <summary>The first piece of a family.</summary>
    public Sprite this[string family] => pieces.Find(p => p.Place.Family == family)!;

    /// <summary>Somebody uses this place, and puts the chosen piece there himself.</summary>
    public void Use(string key, IFurnished by) => used[key] = by;

    /// <summary>What is to be seen of the sky.</summary>
    public string Hour
    {
        set => pieces.ForEach(piece => piece.Hour = value);
    }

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
        foreach (var piece in pieces.Where(p => p.Place.Key == key))
        {
            piece.On = chosen != null;
            if (chosen == null)
                continue;
            piece.Dress(chosen.Picture);
            if (puff && !FurniturePicture.Covers(chosen.Family))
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
}
