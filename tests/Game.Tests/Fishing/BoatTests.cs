/*
 * Follows guests on their boat trips and checks that each fare is paid once, whether the game
 * runs, is closed or is cut off. The constructor opens the dock and takes a jetty floor and the
 * first berth's boat, which the trips need. Time passes in three ways: by playing ticks, by
 * CatchUp in one leap, or by a new resort with a later clock. Further tests cover the jetty's
 * screens, the notes about fish and the sharing of seats.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>Guests who sail, also while nobody plays.</summary>
public class BoatTests
{
    Resort resort = new Resort().Open();

    static FishingManager Dock => FishingManager.instance;
    static Berth Berth => Dock.Berths[0];
    /// <summary>
    /// Adds up only what still lies in the dock's room as drops, not what is already in the purse.
    /// </summary>
    static double Fares => Dock.Room.Drops.Below<DropItem>().Sum(item => item.Drop.Value);

    public BoatTests()
    {
        Money.Honor.Get(RoomPlan.Dock.Opening!.Honor);
        Dock.Room.TryOpen();
        Building.Jetty.Rows[0].Take(1);
        Berth.Boats[0].Take(1);
        resort.World.Play(1);
    }

    [Fact]
    public void A_guest_sails_and_pays_once_although_the_game_is_closed_meanwhile()
    {
        for (int i = 0; i < 5; i++)
            Dock.Invite_Guest();
        resort.Until(() => Berth.Away);
        var passenger = Berth.Passenger;
        // A trip lasts at most 300 seconds, less three for each point of the berth's Ability.
        Assert.InRange(Berth.Left, 250, 300 - 3 * Berth.Ability);

        resort.World.Close();
        resort = new Resort(resort.Files, now: resort.Clock.Now.AddMinutes(2)).Open();
        Assert.Equal((true, passenger.index), (Berth.Away, Berth.Passenger.index));
        // The two minutes away count as sailing time: with 280 seconds left before, about 160 are
        // left now.
        Assert.InRange(Berth.Left, 100, 180);

        resort.Until(() => !Berth.Away);
        Assert.Equal(Berth.Fare, Fares);
        // Compared by index, because the passenger was remembered from the resort before the
        // restart.
        Assert.Contains(Pooling_Guest.instance.List_Guest_Fishing, guest => guest.On && guest.data_Guest.index == passenger.index);
        // Next he would have to be somebody new.
        resort.World.Play(20);
        // The fare is checked again after a while, to catch a second payment that comes late.
        Assert.Equal(Berth.Fare, Fares);
    }

    /// <summary>Whenever that happens: each trip that began is paid once, by whoever sat in the boat.</summary>
    [Fact]
    public void Killed_while_boats_sail_no_passenger_and_no_fare_is_lost_or_paid_twice()
    {
        // The fixed seed makes each run draw the same numbers.
        var luck = new Random(5);
        Dock.Berths[1].Boats[0].Take(1);
        int began = 0;
        for (int kill = 0; kill < 10; kill++)
        {
            // Minutes of sailing pass in a moment, and some boats are on their way home when the lights go out.
            for (int turn = luck.Next(1, 6); turn > 0; turn--)
            {
                // Only berths with a boat that is at home may cast off, so that began counts real
                // departures.
                foreach (var berth in Dock.Berths.Where(berth => berth is { InUse: not null, Away: false }))
                {
                    berth.Cast_Off(luck.GetItems(Json_Guest.instance.Rows.ToArray(), 1)[0]);
                    began++;
                }
                // Leaps up to 299 seconds at once, then plays up to 1,499 single ticks, so the cut
                // comes at varied points of a trip.
                Clocks.instance.CatchUp(luck.Next(300));
                for (int ticks = luck.Next(1500); ticks > 0; ticks--)
                    resort.World.Tick();
            }
            // The files are taken before the floor is cleared. The expected sum is read from the
            // old resort after clearing, and the new one has to reach it from those files alone.
            var found = resort.PowerCut();
            ItemManager.instance.ClearFloor();
            string expected = Trips;
            resort = new Resort(found, kill, resort.Clock.Now.AddMinutes(luck.Next(4))).Open();
            Assert.Equal(expected, Trips);
        }
        // Trips still under way haven't been paid yet. The range makes sure that enough boats came
        // back for the sum to mean something.
        int returned = began - Dock.Berths.Count(berth => berth.Away);
        Assert.InRange(returned, 10, 100);
        Assert.Equal(returned * Berth.Fare, Money.Starfish.Owned);
    }

    /// <summary>
    /// Sums up what must survive a restart: the purse, then for each berth whether it is away and
    /// with whom. A berth at home gives 0 in place of a passenger.
    /// </summary>
    static string Trips =>
        string.Join(' ', [Money.Starfish.Owned, .. Dock.Berths.Select(berth => (berth.Away, berth.Away ? berth.Passenger.index : 0))]);

    /// <summary>The jetty has been there for a while when its first boat comes, and another one takes its place on the way.</summary>
    [Fact]
    public void A_boat_bought_later_sails_as_well_and_cabins_hide_who_sits_in_them()
    {
        var berth = Dock.Berths[2];
        resort.World.Play(5);
        berth.Boats[0].Take(1);
        resort.World.Play(1);
        berth.Cast_Off(Json_Guest.instance.Rows[2]);
        resort.World.Play(2);
        var passenger = Assert.Single(Dock.List_Boats[2].Below<Figure>());
        Assert.True(passenger.Showing);
        Building.Jetty.Rows[1].Take(1);
        // Changes the boat in the middle of the trip. The same passenger stays aboard but is no
        // longer drawn.
        berth.Boats[2].Take(1);
        Assert.False(passenger.Showing);
        // As long as the longest trip; the ticks after it bring the boat home and remove the
        // figure.
        Clocks.instance.CatchUp(300);
        resort.Until(() => !berth.Away);
        Assert.Empty(Dock.List_Boats[2].Below<Figure>());
    }

    [Fact]
    public void All_boats_sail_at_once_where_they_can_be_seen_and_none_meets_another()
    {
        foreach (var berth in Dock.Berths)
        {
            berth.Boats[0].Take(1);
            berth.Cast_Off(Json_Guest.instance.Rows[2]);
        }
        for (int seconds = 0; seconds < 200; seconds++)
        {
            resort.World.Play(1);
            var places = Dock.List_Boats.ConvertAll(boat => boat.Position);
            Assert.All(places, place => Assert.InRange(place.X, 3200, Dock.Room.Size.X - 150));
            // Each boat is compared with the next in the list. As Y grows by more than 160 from
            // one to the next, boats further apart in the list are clear of each other too.
            Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second.Y - pair.First.Y > 160));
        }
    }

    [Fact]
    public void A_tap_on_the_jetty_leads_to_its_next_floor()
    {
        // With the lessons marked as done, none of them steps in when the jetty is tapped.
        Json_Tutorial_New.instance.Rows.ForEach(line => line.Tutorial_Get = 1);
        ScreenControl.instance.Jump(RoomNumber.Dock);
        // The room is wider than the screen, so the pier has to be brought into view before it can
        // be tapped.
        ScreenControl.instance.LookAt(Dock.Pier.X, 0);
        resort.World.Play(1);
        resort.World.Screens.HideAll();
        resort.World.Input.Tap(Dock.Room.Back.Below<Sprite>().Single(sprite => sprite.Picture.StartsWith("jetty/")).Middle);
        resort.World.Play(2);
        Assert.Single(resort.World.Screens.Visible.Single().Below<FloorPage>());
    }

    [Fact]
    public void Without_a_jetty_there_are_no_boats_to_be_had()
    {
        // Takes back the floor that the constructor gave.
        Building.Jetty.Rows[0].Upgrade = 0;
        var dock = UIManager.Open<UI_Popup_Fishing_Dock>();
        dock.Shop_Select_Menu(UI_Popup_Fishing_Dock.Jetty);
        resort.World.Play(2);
        resort.World.Input.Tap(dock.Tab(UI_Popup_Fishing_Dock.Boats).Middle);
        resort.World.Play(.2);
        Assert.Equal(Texts.Get("Popup_Fishery_Message_10"), resort.Toast);
        resort.World.Play(2);
        // The refused tap must leave the jetty's page open, with no berths shown.
        Assert.Empty(dock.Below<BerthCard>());
        Assert.Single(dock.Below<FloorPage>());
    }

    [Fact]
    public void Whoever_knows_a_fish_well_enough_is_paid_for_reading_about_it_once()
    {
        var fish = Json_Fishing_Fishes.instance.Rows[0];
        fish.Fishing_Fish_Count = 1;
        fish.Fishing_Fish_Lv = 3;
        Assert.False(fish.Notice);
        // Level 3 isn't enough for a note; level 4 makes exactly one wait.
        fish.Fishing_Fish_Lv = 4;
        var note = Assert.Single(fish.Notes, note => note.Waits);
        double before = Money.Crystal.Owned;
        note.Open();
        Assert.False(fish.Notice || fish.Notes[0].Waits);
        // The money is underway although nobody has closed the reward yet.
        resort.World.Pause(true);
        Assert.Equal(before + 30, Money.Crystal.Owned);
    }

    [Fact]
    public void At_the_dock_a_chair_and_a_boat_have_one_guest_at_a_time()
    {
        Json_Object_Fishing.instance["Fishing_Chair_01"][0].get = 1;
        Dock.Room.Equip("Fishing_Chair_01", 0);
        // Calls a guest every second for ten minutes, to keep chairs and boats in demand.
        for (int second = 0; second < 600; second++)
        {
            Dock.Invite_Guest();
            resort.World.Play(1);
            var here = Pooling_Guest.instance.List_Guest_Fishing.Where(guest => guest.On).ToList();
            // A passenger at sea counts along with the guests heading for the boat, so nobody may
            // claim it until it is back.
            foreach (var boat in Dock.List_Boats)
                Assert.InRange(here.Count(guest => guest.Cur_Boarding_Boat == boat) + (boat.Berth.Away ? 1 : 0), 0, 1);
            foreach (var chair in Dock.List_Fishing_Chair)
                Assert.InRange(here.Count(guest => guest.Current_FishingZone == chair), 0, 1);
        }
    }
}
