namespace Mewbay.Game;

/// <summary>A place at the jetty with the boats that belong there, and the trip of the one that is out. What is saved is the truth; the boat on
/// the water shows it.</summary>
public sealed class Berth
{
    /// <summary>Seconds that a trip takes, and how much sooner it ends for each point of the boats here.</summary>
    const int Longest = 300,
        Sooner = 3;

    public readonly int Number;
    public readonly SavedTimer Timer;

    public Berth(int number) => (Number, Timer) = (number, new SavedTimer(() => ref State.Boat_Status_Remain_Time, Table.Save) { Moment = 5 });

    static Json_Fishing_Boat_Status Table => Json_Fishing_Boat_Status.instance;
    Data_Boat_Status State => Table.Rows[Number];

    public string Title => State.Boat_Status_Name;

    public IReadOnlyList<Data_Boat> Boats => Json_Fishing_Boat.instance.GetDataList_Boat(Number);

    /// <summary>The boat that sails; none before the first was bought.</summary>
    public Data_Boat? InUse => Boats.FirstOrDefault(boat => boat is { Owned: true, Chosen: true });

    /// <summary>All boats of the berth make its trips shorter and its fares higher.</summary>
    public int Ability => Boats.Where(boat => boat.Owned).Sum(boat => boat.Fishing_Boat_Add_Ability);

    /// <summary>The boat is out with somebody, or on its way home.</summary>
    public bool Away => State.Boat_Status_State == 1;

    /// <summary>Seconds until it turns home.</summary>
    public double Left => Timer.Left;

    /// <summary>Who sits in it. Somebody of whom nothing is known any more is the first who ever came.</summary>
    public Data_Guest Passenger => Json_Guest.instance.Rows.Find(guest => guest.index == State.Boat_Status_Guest) ?? Json_Guest.instance.Rows[0];

    /// <summary>What the passenger leaves for it, in starfish. Jetty and shop make the place a good one.</summary>
    public int Fare => FishingManager.instance.Pays((Ability * Building.Jetty.Level + 5 * Building.Shop.Level) * Building.Jetty.Level);

    public void Cast_Off(Data_Guest passenger)
    {
        (State.Boat_Status_State, State.Boat_Status_Guest) = (1, passenger.index);
        Timer.Begin(Math.Max(1, Longest - Sooner * Ability));
    }

    /// <summary>The boat lies here again.</summary>
    public void Moor()
    {
        (State.Boat_Status_State, State.Boat_Status_Guest, State.Boat_Status_Remain_Time) = (0, 0, 0);
        Table.Save();
        Deeds.Count(Deed.BoatReturned);
    }
}
