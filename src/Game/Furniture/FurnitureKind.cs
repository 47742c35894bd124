namespace Mewbay.Game;

/// <summary>A kind of furniture as the menus show it: its key in the table, the pictures that show it, and the key of its name.</summary>
public sealed record FurnitureKind(RoomPlan Room, string Key, string Family, string Name)
{
    public IReadOnlyList<Data_Object> Pieces => Room.Furniture()[Key];

    /// <summary>What stands in the room; the first piece while nothing does.</summary>
    public Data_Object Chosen => Pieces.FirstOrDefault(p => p.set == 1) ?? Pieces[0];

    /// <summary>The kinds for places that are alike, this one among them: a model is to be had for each, at the same place in its list.</summary>
    public FurnitureKind[] Alike => [.. Room.Kinds.Where(kind => kind.Stem == Stem)];

    /// <summary>The key without the number of the place.</summary>
    public string Stem => Key.TrimEnd("0123456789".ToCharArray());

    /// <summary>Why nothing of it can be had yet; none when it can.</summary>
    public string? Refusal => Key == "Hair_SaleStand" && !Data_Hair_SaleStand.Stands ? "Popup_Salestand_Message_03" : null;

    public bool Earns => Room.Places.Any(p => p.Key == Key && p.Earns);

    /// <summary>What a piece of it brings. What goes into the till comes each minute.</summary>
    public (string Icon, string Text)? Gain(Data_Object piece) =>
        piece.Bonus is var (icon, gain) ? (icon, gain + (Earns && piece.Apples > 0 ? "/m" : "")) : null;
}

public sealed partial record RoomPlan
{
    /// <summary>What can be bought for the room, place by place. Places that are alike stand beside each other, whenever they came.</summary>
    public FurnitureKind[] Kinds =>
        [
            .. Furniture()
                .Keys.Select((key, i) => new FurnitureKind(this, key, Places.First(p => p.Key == key).Family, $"Facility_{Trade}_{i + 1:00}"))
                .GroupBy(kind => kind.Stem)
                .SelectMany(alike => alike),
        ];

    public FurnitureKind Kind(string key) => Kinds.First(k => k.Key == key);
}
