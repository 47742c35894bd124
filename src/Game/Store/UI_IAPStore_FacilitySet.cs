using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A set of furniture on its shelf: a view of the player's room with the set in it, and what is still missing.</summary>
public sealed class UI_IAPStore_FacilitySet : Button
{
    const float Tall = 424,
        View = 400;
    readonly FurnitureSet set;
    readonly Action left;

    /// <summary>`left` comes when the player has looked at it.</summary>
    public UI_IAPStore_FacilitySet(FurnitureSet set, Action left, float width = 884)
    {
        (this.set, this.left, Size, Tap) = (set, left, new(width, Tall), Preview_Facility);
        var suite = set.Suite;
        float beside = width - View - 12;
        int owned = suite.Pieces.Count(piece => piece.Owned);
        Add(new Skin("card") { Grow = new(1) });
        Add(Window()).At(12 + View / 2, Tall / 2);
        Add(
                Stack.Column(
                    26,
                    new Label(Type.Heading, set.Title) { Size = new(beside - 52, 110) },
                    Row(new Gauge(200, "lagoon") { Share = (float)owned / suite.Pieces.Count }, Line(Type.Number, $"{owned}/{suite.Pieces.Count}")),
                    suite.Owned
                        ? new Words(Type.Name.In(Ink.Leaf), "Store_Set_Owned") { Size = new(beside - 92, 70) }
                        : Buy(suite.Price, Preview_Facility, 320)
                )
            )
            .At(12 + View + beside / 2, Tall / 2);
    }

    /// <summary>From the ceiling down, or as low as something of the set stands.</summary>
    Node Window()
    {
        const float K = View / 1080,
            Height = Tall - 24;
        float lowest = set.Pieces.Max(piece => set.Room.Standing.FirstOrDefault(place => place.Family == piece.Family)?.Y ?? 0);
        var picture = new RoomPicture(set.Room, set.Pieces) { Scale = new(K), Pivot = default }.At(0, Math.Min(0, Height - (lowest + 70) * K));
        return new Node { Size = new(View, Height), Clips = true, Kids = [picture] };
    }

    void Preview_Facility()
    {
        Click();
        var preview = UIManager.Open<UI_IAPStore_Preview_Facility>();
        preview.Init(set.Room, set.Number);
        preview.Closed += _ => left();
    }
}
