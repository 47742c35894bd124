/*
 * Checks how special guests behave one by one: who may come together, whom they disturb, what they
 * drop, and when they leave. Most tests fetch a guest with Come, let the world run for some
 * seconds and then look at his clip, his place or the shared managers. The managers are reached
 * through static instances, while the resort belongs to the test. Times matter, since many checks
 * hold only after a guest has had time to arrive or before his next move.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class SpecialGuestTests
{
    /// <summary>
    /// xUnit makes a new object of this class for each test case, so each starts with its own
    /// resort.
    /// </summary>
    readonly Resort resort = new Resort().Open(bare: true);

    World World => resort.World;
    static SpecialGuestManager Special => SpecialGuestManager.instance;
    static IReadOnlyList<ServicePlace> Tables => MassageManager.instance.List_Massage;

    /// <summary>He comes, and has told his story before.</summary>
    T Come<T>()
        where T : SpecialGuest
    {
        Json_Guest.instance.Rows.ForEach(row => row.Guest_Open = 1);
        var guest = Special.Get<T>();
        Json_Special_Story.instance.Complete_Story(guest.Story);
        // Invites him directly and not through Send, which can refuse when the places are taken.
        guest.Invite_Special_Guest();
        return guest;
    }

    void Tap(SpecialGuest guest, int times = 1)
    {
        // Pages are closed before each tap so that it reaches the guest, and his spot on the
        // screen is worked out again each time in case he has moved.
        for (; times > 0; times--)
        {
            World.Screens.HideAll();
            World.Input.Tap(guest.ToScreen(new(75, 100)));
            World.Play(.05);
        }
    }

    [Fact]
    public void While_three_are_here_only_the_bird_may_come_and_the_next_one_when_one_has_left()
    {
        var emperor = Come<Guest_Special_EmperorNyang>();
        Come<Guest_Special_Crow>();
        // The emperor and the crow hold one place each; the bear takes the third.
        Assert.Equal(2, Special.SpecialGuest_Count);
        var bear = Come<Guest_Special_Polibear>();
        for (int i = 0; i < 100; i++)
            Assert.False(Special.SendAny());
        Assert.True(Special.Send(Special.Get<Guest_Special_HumanBird>()));
        // He holds a place too, so two must go.
        emperor.Exit_Special_Guest();
        // Leaving twice must free one place and not two: four were held, three still are, and so
        // SendAny refuses.
        emperor.Exit_Special_Guest();
        Assert.False(Special.SendAny());
        // A bear who hunts needs somebody to hunt.
        bear.Agreed();
        // The crow and the bird are left. The bear is still here but gives up his place once he
        // has agreed.
        Assert.Equal(2, Special.SpecialGuest_Count);
        // One call may send nobody, so it is tried until somebody comes, at most a hundred times.
        for (int i = 0; i < 100 && !Special.SendAny(); i++) { }
        Assert.Equal(3, Special.SpecialGuest_Count);
        // Those whom the lot doesn't include mustn't have been sent by SendAny; only the bird is
        // excepted.
        Assert.DoesNotContain(Special.All, guest => guest is { On: true, ByLot: false } and not Guest_Special_HumanBird);
    }

    /// <summary>Where nothing of it is to be seen his story can wait.</summary>
    [Theory]
    [InlineData(RoomNumber.Massage, true)]
    [InlineData(RoomNumber.Rest, false)]
    public void Whoever_the_bear_drives_off_tells_his_story_only_to_somebody_who_looks_on(int room, bool tells)
    {
        Served.Guest(resort);
        Json_Guest.instance.Rows.ForEach(row => row.Guest_Open = 1);
        var dog = Special.Get<Guest_Special_Hotdog>();
        // Not through Come, which would mark his story as told and leave nothing to tell.
        dog.Invite_Special_Guest();
        resort.Until(() => dog.isActive);
        ScreenControl.instance.Send(ScreenControl.instance[room]);
        // Five hits are what it takes in these tests to drive a pest off.
        for (int hits = 0; hits < 5; hits++)
            dog.Polibear_Attack();
        World.Play(2);
        // In the room he is in, the story starts and he stays for it; seen from another room, he
        // leaves at once without it.
        Assert.Equal((tells, !tells), (GameManager.instance.isStory, dog.Leaving));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void Three_jumps_drive_a_guest_away_unless_somebody_serves_him_in_time(int jumps, bool stays)
    {
        var victim = Served.Guest(resort);
        var dog = Come<Guest_Special_Hotdog>();
        for (int jumped = 0; jumped < jumps; jumped++)
        {
            // One pass is one whole jump: wait until it begins, then until it is over. Otherwise
            // the same jump would be counted again.
            resort.Until(() => dog.Clip == "Pounce");
            resort.Until(() => dog.Clip != "Pounce");
        }
        if (stays)
            victim.ReceiveService();
        World.Play(2);
        // After one or two jumps being served still saves the guest. After the third he is gone,
        // and his state is back to None.
        Assert.Equal(stays ? Guest_State.Served : Guest_State.None, victim.GS);
    }

    [Theory]
    [InlineData(RoomNumber.Massage, true)]
    [InlineData(RoomNumber.Rest, false)]
    public void What_goes_on_in_a_room_is_heard_only_there(int room, bool heard)
    {
        Served.Guest(resort);
        var dog = Come<Guest_Special_Hotdog>();
        ScreenControl.instance.Send(ScreenControl.instance[room]);
        // Goes tick by tick, so that the hit falls right at the start of the jump.
        while (dog.Clip != "Pounce")
            World.Tick();
        dog.Polibear_Attack();
        // Drops a piece of trash and cleans it at once, only to cause the cleaning sound.
        dog.Here.Drops.Add(new Data_Trash(dog.Here)).Clean_Trash();
        var sounds = ((Silence)World.Platform.Sound).Asked;
        // Sounds are recorded by number with at least two digits, so number 0 would be effects/00.
        // The pair names the sound that failed.
        Assert.All(
            new[] { Sfx.Special_Hotdog, Sfx.Special_Swatter, Sfx.Cleaning },
            sound => Assert.Equal((sound, heard), (sound, sounds.Contains($"effects/{(int)sound:00}")))
        );
    }

    [Fact]
    public void Whoever_is_beaten_in_the_middle_of_a_jump_comes_down_again()
    {
        Served.Guest(resort);
        var dog = Come<Guest_Special_Hotdog>();
        resort.Until(() => dog.Clip == "Pounce");
        var floor = dog.StandsAt;
        World.Play(.5);
        // Y grows downwards, so a dog in the air has a smaller Y than the floor.
        Assert.True(dog.Y < floor - 100);
        for (int hits = 0; hits < 5; hits++)
            dog.Polibear_Attack();
        World.Play(.5);
        Assert.Equal(floor, dog.Y);
    }

    [Fact]
    public void The_dog_looks_for_a_guest_every_ten_seconds_so_there_is_time_to_serve_him()
    {
        Served.Furnish();
        // Clears the line and the first table, so that the dog finds nobody at his first look.
        WaitingManager.instance.SendHome();
        Tables[0].Cancle();
        var dog = Come<Guest_Special_Hotdog>();
        resort.Until(() => dog.Clip == "Cheer");
        Served.Guest(resort);
        World.Play(.1);
        // The new guest came just after that look, so the dog goes on cheering until ten seconds
        // later.
        Assert.Equal("Cheer", dog.Clip);
        World.Play(10);
        Assert.Equal("Pounce", dog.Clip);
    }

    [Fact]
    public void The_giraffe_waits_like_anybody_else_and_then_nobody_else_finds_that_table()
    {
        Served.Guest(resort);
        WaitingManager.instance.SendHome();
        var giraffe = Come<Guest_Special_Giraffe>();
        World.Play(8);
        // The table is still taken by an ordinary guest, who doesn't count as Sleeper, so the
        // giraffe stands in the line.
        Assert.Equal((1, null), (WaitingManager.instance.Count, Tables[0].Sleeper));
        Tables[0].Cancle();
        World.Play(12);
        Assert.Equal((giraffe, "Lie", false), (Tables[0].Sleeper, giraffe.Clip, Tables[0].isEmpty));
        GameManager.instance.Spawn_Guest(0);
        World.Play(8);
        // The newcomer has to wait, because a table with the giraffe on it isn't empty.
        Assert.Equal(1, WaitingManager.instance.Count);
        for (int hits = 0; hits < 5; hits++)
            giraffe.Polibear_Attack();
        World.Play(3);
        // With the giraffe gone the newcomer has left the line for the table, and an ordinary
        // guest leaves Sleeper null.
        Assert.Equal((0, null), (WaitingManager.instance.Count, Tables[0].Sleeper));
    }

    [Fact]
    public void The_bear_sits_down_before_nobody_who_waits()
    {
        var emperor = Come<Guest_Special_EmperorNyang>();
        var bear = Come<Guest_Special_Polibear>();
        World.Play(15);
        for (int second = 0; second < 60; second++)
        {
            World.Play(1);
            // Walking past the emperor is allowed; anything else must happen more than 100 away
            // from him.
            Assert.True(bear.Clip == "Walk" || System.Numerics.Vector2.Distance(bear.Position, emperor.Position) > 100, $"after {second} s");
        }
    }

    [Fact]
    public void The_bear_goes_home_when_he_has_driven_off_three()
    {
        var bear = Come<Guest_Special_Polibear>();
        // Stands for accepting his offer, after which he hunts.
        bear.Agreed();
        for (int pests = 1; pests <= 3; pests++)
        {
            // Checked before each crow, so he mustn't go home after the first or the second.
            Assert.True(bear.Present);
            var crow = Come<Guest_Special_Crow>();
            for (int second = 0; second < 120 && crow.On; second++)
            {
                World.Play(1);
                World.Screens.HideAll();
            }
            Assert.False(crow.On);
        }
        World.Play(20);
        Assert.False(bear.On);
        Assert.True(Special.Send(bear));
    }

    [Fact]
    public void The_crow_litters_a_floor_that_is_not_full_and_loses_crystals_twice()
    {
        var crow = Come<Guest_Special_Crow>();
        World.Play(150);
        // 150 seconds are enough to reach the limit, and ten pieces are where it stops.
        Assert.Equal(10, ItemManager.instance.Check_Trash_Count());
        Assert.All(ItemManager.instance.List_Trash, trash => Assert.Equal(1, trash.trash_drop_crystal));
        // Nobody else stands before him.
        foreach (var other in Special.All.Where(guest => guest != crow))
            other.Exit_Special_Guest();
        Tap(crow, 20);
        World.Play(1);
        Assert.True(crow.Leaving);
        var crystals = crow.Here.Drops.Children.OfType<DropItem>().Where(drop => drop.Drop.Kind == Money.Crystal).ToList();
        Assert.Equal(2, crystals.Count);
        // Twenty taps still give just two drops of crystals, each worth 10 to 19.
        Assert.All(crystals, drop => Assert.InRange(drop.Drop.Value, 10, 19));
    }

    [Fact]
    public void Nobody_stands_in_anothers_place()
    {
        var posts = new HashSet<System.Numerics.Vector2>();
        // The array is filled before the loop begins, so all three are here together while their
        // places are compared.
        foreach (var guest in new SpecialGuest[] { Come<Guest_Special_EmperorNyang>(), Come<Guest_Special_Albatross>(), Come<Guest_Special_HumanBird>() })
        {
            World.Play(12);
            // Add returns false for a place that is already in the set.
            Assert.True(posts.Add(guest.Place), $"{guest.Place} is taken");
        }
    }

    [Fact]
    public void The_emperor_drops_twice_the_Honor_in_apples_for_twenty_seconds()
    {
        // Gets the difference, so that Honor ends at 123.9. The fraction is there to show the
        // rounding below.
        Money.Honor.Get(123.9 - Money.Honor.Owned);
        var emperor = Come<Guest_Special_EmperorNyang>();
        World.Play(15);
        Tap(emperor, 31);
        var drops = emperor.Here.Drops.Children.OfType<DropItem>().ToList();
        Assert.Equal(30, drops.Count);
        // Honor is rounded down before it is doubled: 123.9 gives 123 and then 246, where doubling
        // first would give 247.
        Assert.All(drops.Where(drop => drop.Drop.Kind == Money.Apple), drop => Assert.Equal(246, drop.Drop.Value));
        Assert.All(drops.Where(drop => drop.Drop.Kind == Money.Honor), drop => Assert.InRange(drop.Drop.Value, 1, 3));
        // Each of the three waits below lasts 30 seconds, longer than his twenty, so only the
        // page, the story or the lesson can be what keeps him.
        UIManager.Open<UI_Quest>();
        World.Play(30);
        Assert.False(emperor.Leaving, "he waits for whoever reads something");
        World.Screens.HideAll();
        Special.Show_SpecialStory(StoryId.Reindeer);
        World.Play(30);
        Assert.False(emperor.Leaving, "and for whoever listens to somebody else");
        // Ends the story by calling the last button's action directly, so that the lesson is
        // tested by itself.
        World.Screens.Front.Below<Dialogue>().Single(talk => talk.On).Below<SoapButton>().Last().Tap!();
        Json_Report.instance[Report.NewForOld].Report_Get = 1;
        // Marks the lines of this lesson as not yet taken, so that Begin has one to start.
        Json_Tutorial_New.instance[80000].ForEach(line => line.Tutorial_Get = 0);
        TutorialManager.instance.Begin();
        World.Play(30);
        Assert.False(emperor.Leaving, "and for whoever has a lesson");
        for (; GameManager.instance.isTutorial; World.Play(1))
            World.Input.Press(Key.On);
        World.Play(30);
        Assert.True(emperor.Leaving);
    }

    [Fact]
    public void The_night_brings_the_cricket_who_brings_the_dark_and_the_morning_takes_both()
    {
        // Keeps the date and changes only the hour, so going from 22 to 7 sets the clock back. The
        // managers learn of it only through the DayChange call.
        void Hour(int hour)
        {
            resort.Clock.Now = resort.Clock.Now.Date.AddHours(hour);
            TimeManager.instance.GetServerTime(TimeType.DayChange);
        }
        Json_Guest.instance.Rows.ForEach(row => row.Guest_Open = 1);
        var cricket = Special.Get<Guest_Special_Cricket>();
        Json_Special_Story.instance.Complete_Story(cricket.Story);
        // Nobody invites the cricket here; the change of hours has to bring him.
        Hour(21);
        Hour(22);
        World.Play(8);
        Tap(cricket);
        Assert.True(NightManager.instance.isDark);
        var light = NightManager.instance.Below<Sprite>().First(sprite => sprite.Picture == "glow/lamp");
        Assert.True(light.On);
        Hour(7);
        // The lamp goes out with the change of hour itself, while the dark and the cricket need
        // some seconds more.
        Assert.False(light.On);
        World.Play(12);
        Assert.Equal((false, false), (NightManager.instance.isDark, cricket.On));
    }

    [Fact]
    public void Every_story_has_an_end_and_is_followed_by_one_that_exists()
    {
        var told = Json_Special_Story.instance.Rows.Select(line => line.index / 100 * 100).Distinct();
        // Compares both ways: no story without lines, and no lines without a story.
        Assert.Equal(told.Order(), Stories.All.Keys.Order());
        // A Next of 0 means that nothing follows.
        Assert.All(Stories.All.Values, story => Assert.True(story.Next == 0 || Stories.All.ContainsKey(story.Next)));
        Assert.All(Special.All, guest => Assert.True(Stories.All.GetValueOrDefault(guest.Story) is { First: true }, $"{guest.Story} is no first story"));
    }

    [Fact]
    public void The_book_tells_a_story_again_and_nothing_follows()
    {
        var emperor = Come<Guest_Special_EmperorNyang>();
        World.Play(10);
        emperor.Row.Guest_Get = 1;
        UI_DictionaryInfo.Open(new GuestEntry(emperor.Row));
        World.Play(1);
        resort.Press("Book_Story");
        Assert.True(GameManager.instance.isStory);
        var heard = ((Silence)World.Platform.Sound).Asked;
        // Empties the recording itself, so that only sounds from the tap on are found below.
        heard.Clear();
        World.Input.Tap(new(540, 900));
        World.Play(.1);
        Assert.Contains("effects/00", heard);
        var skip = World.Screens.Front.Below<SoapButton>().First(b => b.Showing && b.Label.Text == Texts.Get("Tutorial_Skip"));
        World.Input.Tap(skip.Middle);
        World.Play(30);
        // Half a minute later no other story has begun, and the emperor's visit goes on
        // undisturbed.
        Assert.Equal((false, true), (GameManager.instance.isStory, emperor.Present));
    }
}
