using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// Guests who sail, also while nobody plays.
public class BoatTests
{
    Resort resort = new Resort().Open();

    static FishingManager Dock => FishingManager.instance;
    static Berth Berth => Dock.Berths[0];
    static double Fares => Dock.Room.Drops.Below<DropItem>().Sum(item => item.Drop.Value);

    public BoatTests()
    {
        Money.Honor.Get(RoomPlan.Dock.Opening!.Honor);
        Dock.Room.TryOpen();
        Building.Jetty.Rows[0].Take(1);
        Berth.Boats[0].Take(1);
        resort.World.Play(1);
    }

    void Until(Func<bool> end, string what)
    {
        for (int i = 0; i < 900 && !end(); i++)
            resort.World.Play(1);
        Assert.True(end(), what + " never came");
    }

    [Fact]
    public void A_guest_sails_and_pays_once_although_the_game_is_closed_meanwhile()
    {
        for (int i = 0; i < 5; i++)
            Dock.Invite_Guest();
        Until(() => Berth.Away, "a passenger");
        var passenger = Berth.Passenger;
        Assert.InRange(Berth.Left, 250, 300 - 3 * Berth.Ability);

        resort.World.Close();
        resort = new Resort(resort.Files, now: resort.Clock.Now.AddMinutes(2)).Open();
        Assert.Equal((true, passenger.index), (Berth.Away, Berth.Passenger.index));
        Assert.InRange(Berth.Left, 100, 180);

        Until(() => !Berth.Away, "the boat");
        Assert.Equal(Berth.Fare, Fares);
        Assert.Contains(Pooling_Guest.instance.List_Guest_Fishing, guest => guest.On && guest.data_Guest.index == passenger.index);
        // Next he would have to be somebody new.
        resort.World.Play(20);
        Assert.Equal(Berth.Fare, Fares);
    }

    [Fact]
    public void Whoever_knows_a_fish_well_enough_is_paid_for_reading_about_it_once()
    {
        var fish = Json_Fishing_Fishes.instance.Rows[0];
        fish.Fishing_Fish_Count = 1;
        fish.Fishing_Fish_Lv = 3;
        Assert.False(fish.Notice);
        fish.Fishing_Fish_Lv = 4;
        var note = Assert.Single(fish.Notes, note => note.Waits);
        double before = Money.Crystal.Owned;
        note.Open();
        Assert.False(fish.Notice || fish.Notes[0].Waits);
        // The money is underway although nobody has closed the reward yet.
        resort.World.Pause(true);
        Assert.Equal(before + 30, Money.Crystal.Owned);
    }
}
