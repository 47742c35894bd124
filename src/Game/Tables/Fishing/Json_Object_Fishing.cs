namespace Mewbay.Game;

/// <summary>A piece of furniture of the dock. Chairs and bait boxes raise the price of a catch, the others bring guests sooner.</summary>
[Prefix("Fishing_", "add_ability=Ability_Add", "event=Event")]
public sealed class Data_FishingObject : Data_Object
{
    /// <summary>Seconds by which the next guest comes sooner.</summary>
    public int Ability_Entry;

    public override (string, string)? Bonus => Ability_Entry > 0 ? ("Icon_Time", $"-{Ability_Entry}s") : ("Icon_Starfish", $"+{add_ability}");
    public override Price? Price => new(Money.Starfish, buy);
}

/// <summary>The furniture of the fishing dock.</summary>
public sealed class Json_Object_Fishing()
    : Json_Object<Json_Object_Fishing, Data_FishingObject>(63, "Object_Fishing", "Cloud_Object_Fishing", 50100, categories)
{
    const string categories =
        "Fishing_Chair_01 Fishing_Chair_02 Fishing_Chair_03 Fishing_Chair_04 Fishing_Bait_01 Fishing_Bait_02 Fishing_Bait_03 "
        + "Fishing_Bait_04 Fishing_Tree Fishing_Deco Fishing_Table Fishing_Garden Fishing_Campfire";

    /// <summary>Starfish that all the player owns adds to a catch.</summary>
    public double Get_Add_Price() => Rows.Where(piece => piece is { get: 1, add_ability: > 0 }).Sum(piece => piece.add_ability);

    /// <summary>Seconds by which guests come sooner.</summary>
    public double Get_Add_Invite_Time() => Rows.Where(piece => piece is { get: 1, Ability_Entry: > 0 }).Sum(piece => piece.Ability_Entry);
}
