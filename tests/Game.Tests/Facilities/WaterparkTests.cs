/*
 * Lets guests loose in an open waterpark and watches them for minutes of played time: how many
 * there are, where they swim, walk and land, and what shells they leave. The constructor opens the
 * park and sends everybody away, Buy furnishes it, and guests then come by Spawn_Guest or, if a
 * certain one is needed, by Come. Guests act by chance, so tests sample the state step by step and
 * keep maxima or sets of what was seen. Several check both that a limit is kept and that it is
 * reached.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class WaterparkTests
{
    readonly Resort resort = new();

    static WaterparkManager Park => WaterparkManager.instance;

    /// <summary>
    /// FindAll makes a new list, so guests may leave while somebody goes through it.
    /// </summary>
    static List<Guest_BehaviourTree> Here => Pooling_Guest.instance.List_Guest.FindAll(g => g.On);

    /// <summary>A resort with nothing but an open park. The salon beside it is still a building site.</summary>
    public WaterparkTests()
    {
        resort.Open(bare: true);
        Money.Honor.Get(500);
        Park.Room.TryOpen();
        Json_Report.instance.Rows.ForEach(report => report.Report_Get = 1);
        // Those who came with the opening would upset the counts of the tests.
        Here.ForEach(guest => guest.Exit_Guest());
    }

    static void Buy(params string[] keys)
    {
        // Takes the first model of each key. Furnish follows because the rows are changed
        // directly.
        foreach (var piece in keys.Select(key => Json_Object_Waterpark.instance[key][0]))
            (piece.get, piece.set) = (1, 1);
        Park.Room.Furniture.Furnish();
    }

    void Play(double seconds)
    {
        // Goes second by second and puts windows away after each, so none stays open for longer
        // than that.
        for (double t = 0; t < seconds; t++)
        {
            resort.World.Play(1);
            resort.World.Screens.HideAll();
        }
    }

    static Guest_BehaviourTree Come(int id)
    {
        var guest = Pooling_Guest.instance.GetPooled_Guest();
        // Brings a certain guest by his number, where Spawn_Guest leaves the choice to the game.
        guest.Invite_Guest(0, Json_Guest.instance.GetData_Guest(id));
        return guest;
    }

    [Fact]
    public void The_park_takes_ten_guests_five_swimmers_and_one_who_lies_in_the_sun_and_gets_every_place_back()
    {
        Buy("Waterpark_Chair", "Waterpark_Slide", "Waterpark_Diving");
        var (guests, swimmers, sunbathers) = (0, 0, 0);
        for (int second = 0; second < 900; second++)
        {
            // Comes before the pick below: at second 0 both are due, and there has to be somebody
            // to pick from.
            if (second % 4 == 0)
                GameManager.instance.Spawn_Guest(0);
            // Now and then somebody is gone from one moment to the next, wherever he is.
            if (second % 50 == 0)
                World.Current.Chance.Pick(Here).Exit_Guest();
            Play(1);
            // Whoever swims has let go of the slide, the board or whatever else he used.
            Assert.DoesNotContain(Here, guest => guest is { Afloat: true, Park.Uses: not null });
            guests = Math.Max(guests, Park.guest_count);
            swimmers = Math.Max(swimmers, Park.pool_count);
            sunbathers = Math.Max(sunbathers, Here.Count(g => g.Clip == "Lie"));
        }
        // The highest values seen in 900 seconds. Equality proves both that no limit is passed and
        // that each is reached.
        Assert.Equal((10, 5, 1), (guests, swimmers, sunbathers));
        // Nobody else gets in.
        for (int second = 0; second < 900 && Here.Exists(g => g.Park != null); second++)
        {
            // Whoever isn't in the park is sent away before each second, so it can only empty.
            Here.Where(g => g.Park == null).ToList().ForEach(g => g.Exit_Guest());
            Play(1);
        }
        // Also the places of those who vanished in the middle of something have to be free again.
        Assert.Equal((0, 0, true), (Park.guest_count, Park.pool_count, Park.isChairEnable));
        Assert.DoesNotContain(Park.Seat.Children, guest => guest.On);
    }

    [Fact]
    public void One_at_a_time_slides_dives_and_showers()
    {
        Buy("Waterpark_Slide", "Waterpark_Diving");
        var (climbers, washers) = (0, 0);
        for (int second = 0; second < 1800; second++)
        {
            if (second % 4 == 0)
                GameManager.instance.Spawn_Guest(0);
            Play(1);
            // Somebody on the slide or the board stands one unit below the line of the thing,
            // which tells him from those who walk past.
            foreach (string thing in new[] { "slide", "diving" })
                climbers = Math.Max(climbers, Here.Count(g => g.StandsAt == Park.Room.Furniture[thing].Y + 1));
            washers = Math.Max(washers, Here.Count(g => g.Clip == "Wash"));
        }
        // Not 0 either: each was really used during the half hour.
        Assert.Equal((1, 1), (climbers, washers));
    }

    static IEnumerable<DropItem> Shells => Park.Room.Drops.Below<DropItem>().Where(item => item.Drop.Kind == Money.Shell);

    [Fact]
    public void Shells_fall_from_whoever_leaves_them()
    {
        Buy("Waterpark_Chair", "Waterpark_Slide", "Waterpark_Diving");
        var known = new HashSet<DropItem>();
        var ways = new HashSet<int>();
        // At most 1200 seconds, with a guest every 5, and finished as soon as all six ways have
        // been seen.
        for (int i = 0; i < 12_000 && ways.Count < 6; i++)
        {
            if (i % 50 == 0)
                GameManager.instance.Spawn_Guest(0);
            resort.World.Play(.1);
            resort.World.Screens.HideAll();
            // Add is false for a shell seen before, so each is looked at only when it is new. The
            // steps are short because its guest moves on.
            foreach (var shell in Shells.Where(known.Add))
            {
                ways.Add(shell.Drop.Group);
                Assert.True(Here.Min(g => Vector2.Distance(g.Middle, shell.Middle)) < 100, $"shell {shell.Drop.Group} at {shell.Position}");
            }
        }
        Assert.Equal([1, 2, 3, 4, 5, 6], ways.Order());
    }

    /// <summary>Nobody stands in a chute that isn't there.</summary>
    [Fact]
    public void Without_a_slide_a_board_and_a_sunbed_guests_jump_and_swim()
    {
        // Runs the full time without stopping early, so that a way which needs a missing thing
        // would have its chance to show up.
        var left = new HashSet<int>();
        for (int second = 0; second < 900; second++)
        {
            if (second % 10 == 0)
                GameManager.instance.Spawn_Guest(0);
            Play(1);
            left.UnionWith(Shells.Select(shell => shell.Drop.Group));
        }
        Assert.Equal([1, 2, 3], left.Order());
    }

    /// <summary>However he came into it, and however it is shaped. And nobody strolls through it.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whoever_swims_is_in_the_water(int pool)
    {
        Buy("Waterpark_Slide", "Waterpark_Diving");
        Park.Room.Equip("Waterpark_Pool", pool);
        var piece = Json_Object_Waterpark.instance["Waterpark_Pool"][pool];
        // The shape of the water belongs to the model, found by the part of the picture's name
        // behind the slash.
        var basin = ParkLines.Basins[piece.Picture.Split('/')[1]];
        var middle = Park.Room.Furniture["pool"].Position;
        // Across gives the left and right edge of the water at a height, or nothing above and
        // below it. The place is measured from the pool's own position.
        bool Inside(Vector2 at, float margin = 0) => basin.Across(at.Y) is { } water && at.X > water.Left + margin && at.X < water.Right - margin;
        var ways = new HashSet<int>();
        // At least 300 seconds, then up to 3000 until five ways have been seen. The sixth needs
        // the sunbed, which isn't bought here.
        for (int second = 0; second < 300 || (ways.Count < 5 && second < 3000); second++)
        {
            if (second % 6 == 0)
                GameManager.instance.Spawn_Guest(0);
            Play(1);
            ways.UnionWith(Shells.Select(shell => shell.Drop.Group));
            foreach (var swimmer in Here.Where(g => g.Afloat))
            {
                var at = swimmer.Position - middle;
                // Swimmers keep 40 units from the left and right edges, so that they don't overlap
                // them.
                Assert.True(Inside(at, 40), $"{piece.Picture} {at}");
            }
            // Only those who stroll about in the park itself; who stands at something may well be
            // above the water.
            foreach (var walker in Here.Where(g => g is { Clip: "Walk", StandsAt: null } && g.Here == Park.Room))
            {
                var at = walker.Position - middle;
                Assert.False(Inside(at), $"{piece.Picture} {at}");
            }
        }
        Assert.Equal([1, 2, 3, 4, 5], ways.Order());
    }

    /// <summary>Hardly ever: whoever is in the water may swim there while he is in the air.</summary>
    [Fact]
    public void Whoever_jumps_in_lands_beside_the_others()
    {
        Buy("Waterpark_Slide", "Waterpark_Diving");
        List<Guest_BehaviourTree> before = [];
        var (landed, onSomebody) = (0, 0);
        // 1800 seconds in tenths, with a guest every 6.
        for (int i = 0; i < 18_000; i++)
        {
            if (i % 60 == 0)
                GameManager.instance.Spawn_Guest(0);
            resort.World.Play(.1);
            resort.World.Screens.HideAll();
            var now = Here.FindAll(g => g.Afloat);
            // Afloat now but not a tenth of a second ago: these have just landed.
            foreach (var guest in now.Except(before))
            {
                landed++;
                if (now.Exists(other => other != guest && Vector2.Distance(other.Position, guest.Position) < 60))
                    onSomebody++;
            }
            before = now;
        }
        // Enough landings for the share to mean something. With 100 of them, at most 100 / 12 = 8
        // may be within 60 units of somebody.
        Assert.InRange(landed, 50, 200);
        Assert.InRange(onSomebody, 0, landed / 12);
    }

    [Theory]
    [InlineData(1000, true)]
    [InlineData(1010, true)]
    [InlineData(1046, true)]
    [InlineData(1014, true)]
    [InlineData(1012, true)]
    [InlineData(1027, false)]
    public void Nobody_goes_in_without_a_swimsuit(int guest, bool swims)
    {
        var somebody = Come(guest);
        // Long enough to have either gone into the park or joined those who wait.
        Play(8);
        Assert.Equal(swims ? Guest_State.Waterpark : Guest_State.Waiting, somebody.GS);
    }

    [Fact]
    public void Who_finds_the_park_full_waits_until_somebody_leaves_it()
    {
        // One more than the ten who find room.
        for (int i = 0; i < 11; i++)
            Come(1000);
        Play(10);
        Assert.Equal((10, 1), (Park.guest_count, WaitingManager.instance.Count));
        // Up to 300 seconds for one of the ten to leave.
        for (int i = 0; i < 300 && WaitingManager.instance.Count > 0; i++)
            Play(1);
        // Somebody else may be leaving at the same moment.
        Assert.Equal(0, WaitingManager.instance.Count);
        Assert.InRange(Park.guest_count, 9, 10);
    }

    /// <summary>Nobody is seen on a building site, and nobody is lost there.</summary>
    [Fact]
    public void Guests_reach_the_park_although_the_salon_is_closed()
    {
        var guest = Come(1000);
        for (int i = 0; i < 40 && guest.Here != Park.Room; i++)
        {
            // Half seconds, so that even a short stop in the salon would be noticed.
            resort.World.Play(.5);
            Assert.NotEqual(RoomNumber.Hair, guest.Here.Plan.Number);
        }
        // One more second lets him fade in completely.
        resort.World.Play(1);
        Assert.Equal((Park.Room, 1f), (guest.Here, guest.Alpha));
    }

    /// <summary>Each time, but only while somebody asks for it.</summary>
    [Fact]
    public void Wei_counts_how_often_the_fountain_shows_what_it_can()
    {
        Resort.Meet(Giver.Wei);
        Buy("Waterpark_Fountain");
        // The taps go through the screen, so the park has to be in view.
        ScreenControl.instance.Jump(RoomNumber.Waterpark);
        Play(1);
        var quest = Giver.Wei.Quests[5];
        void Tap(int times)
        {
            for (int i = 0; i < times; i++)
            {
                resort.World.Input.Tap(Park.Room.Furniture["fountain"].Middle);
                resort.World.Play(.3);
            }
            Play(2);
        }
        Tap(1);
        // The tap before the quest's turn isn't counted, nor made up for later.
        Assert.Equal(0, quest.Now_Value);
        // Five earlier quests done make the sixth the current one.
        foreach (var earlier in Giver.Wei.Quests.Take(5))
            earlier.Clear_Check = 1;
        // Two taps .3 seconds apart and one after a pause of 2 make 3: quick taps count one by
        // one.
        Tap(2);
        Tap(1);
        Assert.Equal(3, quest.Now_Value);
    }

    [Theory]
    [InlineData("", 1, 4)]
    [InlineData("Waterpark_Diving", 1, 4)]
    [InlineData("Waterpark_Pool Waterpark_Wallpaper", 1, 4)]
    [InlineData("", 3, 6 + 4)]
    public void Shells_grow_with_what_was_used_with_pool_and_view_and_with_the_lifeguard(string owned, int level, int expected)
    {
        // Nothing is owned and each piece is worth 7, so the sums below show which pieces were
        // counted. It has to come before Buy, which it would undo.
        foreach (var piece in Json_Object_Waterpark.instance.Rows)
            (piece.get, piece.add_ability) = (0, 7);
        // An empty text gives no keys at all, so nothing is bought.
        Buy(owned.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        var wei = Json_Staff_Business.instance[Role.Wei];
        (wei.Staff_Business_get, wei.Staff_Business_lv) = (level > 1 ? 2 : 1, level);
        // The slide isn't owned in any case, so it adds nothing itself: 4 at level 1, 10 at level
        // 3, and 4 + 7 + 7 = 18 with pool and wallpaper.
        Assert.Equal(expected + (owned.Contains("Pool") ? 14 : 0), WaterparkManager.Shells("Waterpark_Slide"));
        // An owned board adds its own 7 to its own shells, 4 + 7 = 11, while the slide above stays
        // at 4. Pool and wallpaper count for both.
        Assert.Equal(expected + (owned == "" ? 0 : owned.Contains("Pool") ? 14 : 7), WaterparkManager.Shells("Waterpark_Diving"));
    }
}
