/*
 * Checks the quest givers: how their quests are counted, paid and introduced, and where the arrow
 * leads when one of them is asked for help. Most tests open a resort, bring the quest table to a
 * wanted point, often through Asks, and then tap nodes or call an errand's Show and let time pass.
 * What happened is read from the visible screens, the arrow's target, the wallets and the quest
 * rows. Givers and Line are looked up at each use and so follow the static instances, which are
 * there only once a resort is open.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class GiverTests
{
    static GiverButton Givers => UIManager.instance.Givers;
    /// <summary>
    /// The tests rely on the position matching the index: quest 100 + n is Line[n], so 108 is
    /// Line[8].
    /// </summary>
    static IReadOnlyList<Data_Quest> Line => Giver.Guide.Quests;

    /// <summary>The guide asks for this quest now.</summary>
    static Resort Asks(int quest)
    {
        // The guide asks for his first quest that isn't cleared, so clearing all earlier ones
        // makes this one current. The table is written after opening, and two seconds of play let
        // the resort take it up.
        var resort = new Resort().Open();
        foreach (var earlier in Line.Where(q => q.index < quest))
            earlier.Clear_Check = 1;
        resort.World.Play(2);
        return resort;
    }

    static void Tap(Resort resort, Node node)
    {
        // Taps the middle of the node and plays a second, so that whatever the tap opens or closes
        // has settled before the caller looks.
        resort.World.Input.Tap(node.Middle);
        resort.World.Play(1);
    }

    /// <summary>He sends the player there himself.</summary>
    [Fact]
    public void What_the_guide_calls_from_the_reception_never_covers_the_sign_beside_him()
    {
        var resort = Asks(102);
        Node sign = UI_Popup_Massage_Skill_Open.instance;
        var touched = new HashSet<Node?>();
        for (int i = 0; i < 25; i++)
        {
            // Looks once a second at several points along the upper edge of the sign. The set must
            // end up with the sign alone, so a single moment in which something else, or nothing,
            // answers is enough to fail.
            resort.World.Play(1);
            for (float x = .1f; x < .6f; x += .1f)
                touched.Add(resort.World.Input.Under(sign.ToScreen(sign.Box * new System.Numerics.Vector2(x, .05f))));
        }
        Assert.Equal([sign], touched);
    }

    static string[] Visible(Resort resort) => [.. resort.World.Screens.Visible.Select(s => s.Name)];

    [Fact]
    public void Whoever_has_quests_can_tell_how_far_each_of_them_is()
    {
        new Resort().Open();
        foreach (var giver in Giver.All.Append(Giver.Luna))
        {
            // Each quest needs an errand that can measure it. In a fresh resort none may be ready
            // yet, and each must already name a reward.
            Assert.Equal(giver.Asks.Count, giver.Quests.Count);
            Assert.All(giver.Quests, quest => Assert.False(giver.Ready(quest)));
            Assert.All(giver.Quests, quest => Assert.NotNull(giver.Reward(quest)));
        }
    }

    [Fact]
    public void Whoever_has_a_grand_hotel_has_done_whatever_the_givers_ask_for()
    {
        new Resort().Open();
        HeadStart.To(4000);
        foreach (var staff in StaffKind.Massage.Roster)
            staff.lv = Row.HighestLevel;
        foreach (var wig in Json_Hair_Wig.instance.Rows)
            Json_Hair_Wig.instance.Get_Wig(wig.index);
        foreach (var tube in ClothShop.Tubes.Clothes)
            tube.Get = 1;
        List<string> left = [];
        // Counted quests are filled by hand below, so what is left over can only be a quest whose
        // progress is read from the resort itself and isn't reached with the staff, wigs and
        // clothes given above.
        foreach (var giver in Giver.All)
        foreach (var quest in giver.Quests)
        {
            // What is counted as it happens can happen as often as it must.
            quest.Now_Value = quest.Clear_Value;
            if (!giver.Ready(quest))
                left.Add($"{giver.Name} {quest.index}: {giver.Errand(quest).Progress(quest)} of {quest.Clear_Value}");
        }
        Assert.True(left.Count == 0, string.Join('\n', left));
    }

    [Fact]
    public void The_guide_comes_once_and_whatever_interrupts_him_locks_nobody_in()
    {
        var resort = new Resort(knows: false);
        // Earlier versions said that he had come.
        foreach (string known in new[] { "HasShownGDPR", "Check_Age", "First_OpenGuide" })
            resort.World.Platform.Preferences.Set(known, 1);
        // Stops at the moment the icon comes on, while the introduction is still under way: the
        // icon can't be used yet and the guide doesn't count as known.
        resort.Open().Tend(() => Givers.Icon.On);
        Assert.Equal((false, false), (Givers.Icon.Enabled, Giver.Guide.Known));
        resort.World.Close();

        // Cut short, he begins again.
        resort = new Resort(resort.Files, knows: false).Open();
        resort.Tend(() => Giver.Guide.Known);
        resort.World.Play(1);
        // Until the player has touched the guide, a tap on the menu button must open nothing,
        // hence the empty list.
        Tap(resort, UIManager.instance.Btn_Menu);
        Assert.Empty(Visible(resort));

        // Another screen comes before his light, and the light is back after it.
        UIManager.Open<UI_Popup_Menu>();
        // The menu is opened by code here because a tap on its button is still held back.
        resort.World.Play(1);
        resort.World.Screens.HideAll();
        resort.World.Play(1);
        Tap(resort, UIManager.instance.Btn_Menu);
        Assert.Empty(Visible(resort));
        // This tap ends the introduction. Right after it the same menu button answers again.
        Tap(resort, Givers.Icon);
        Assert.Equal(["UI-Popup_GuideQuest"], Visible(resort));
        resort.World.Screens.HideAll();
        Tap(resort, UIManager.instance.Btn_Menu);
        Assert.Equal(["UI-Popup_Menu"], Visible(resort));
        resort.World.Close();

        // A third start from the same files: the introduction was finished, so the menu opens at
        // once and nothing is held back.
        resort = new Resort(resort.Files, knows: false).Open();
        resort.World.Play(3);
        Tap(resort, UIManager.instance.Btn_Menu);
        Assert.Equal(["UI-Popup_Menu"], Visible(resort));
    }

    [Fact]
    public void Whoever_is_on_his_way_to_the_guide_as_he_takes_his_place_can_touch_him_there()
    {
        var resort = Asks(101);
        // Asks opened a resort that knows the guide, so this is taken back for Introduce to have
        // somebody to introduce.
        Giver.Guide.Known = false;
        ScreenControl.instance.Jump(RoomNumber.Rest);
        Givers.Introduce();
        // The change of room has to overlap with his entrance. A wait much shorter or longer would
        // no longer try that case.
        resort.World.Play(1.65);
        Tap(resort, UIManager.instance.Btn_Screen_Left);
        resort.World.Play(3);
        Tap(resort, Givers.Icon);
        Assert.Equal(["UI-Popup_GuideQuest"], Visible(resort));
    }

    [Fact]
    public void A_quest_that_is_done_pays_once_and_makes_way_for_the_next()
    {
        var resort = Asks(108);
        Tap(resort, Givers.Icon);
        Assert.Contains(resort.World.Screens.Visible[0].Below<Label>(), label => label.Text == "( 0 / 2 )");
        resort.World.Screens.HideAll();
        resort.World.Play(1);

        // Brings the quest from 0 of 2 to 2 of 2, so its card offers the reward when it is opened
        // next.
        Deeds.Count(Deed.QuestRewarded, 2);
        double catnip = Money.Catnip.Owned,
            till = Json_UserData.instance.UserData.UserData_Counter_Apple;
        Tap(resort, Givers.Icon);
        var claim = resort.World.Screens.Visible[0].Below<SoapButton>().Single();
        resort.World.Input.Tap(claim.Middle);
        resort.World.Play(.1);
        // The second tap follows a tenth of a second after the first, on the same spot. The sum
        // below allows for one reward only.
        resort.World.Input.Tap(claim.Middle);
        resort.World.Play(2);
        Assert.Equal(catnip + Line[8].Reward_Value, Money.Catnip.Owned);
        // Exactly one such message may be sent, which also rules out a double claim. Quest 108 is
        // the ninth, hence the 09.
        Assert.Single(((QuietAnalytics)resort.World.Platform.Analytics).Sent, "GuideQuest_09_Complete");
        Assert.NotEqual(108, Giver.Guide.Current!.index);
        // The open card has already changed to the next quest, whose only button offers help
        // instead of a reward.
        Assert.Equal(Texts.Get("Guide_Quest_Button_00"), resort.World.Screens.Visible[0].Below<SoapButton>().Single().Label.Text);
        Assert.True(Json_UserData.instance.UserData.UserData_Counter_Apple >= till);
    }

    /// <summary>Whoever has the means and only ever touches what the arrow shows gets there.</summary>
    [Theory]
    [InlineData(100)]
    [InlineData(101)]
    [InlineData(102)]
    [InlineData(103)]
    [InlineData(104)]
    [InlineData(105)]
    [InlineData(106)]
    [InlineData(107)]
    [InlineData(109)]
    [InlineData(110)]
    [InlineData(114)]
    [InlineData(117)]
    [InlineData(128)]
    public void The_arrow_leads_to_what_the_guide_asks_for(int index)
    {
        var resort = Asks(index);
        var quest = Giver.Guide.Current!;
        Money.Apple.Get(100_000);
        Money.Catnip.Get(500);
        Money.Honor.Get(index == 100 ? 0 : 40);
        Json_UserData.instance.UserData.UserData_Counter_Apple = 100;
        resort.World.Play(6);
        // Each turn follows the arrow if it has a target. Without one it deals with the front
        // screen, and with no screen open it asks the guide to show the way again. 300 turns are
        // the limit, so an arrow that leads in circles fails instead of hanging.
        for (int i = 0; i < 300 && !Giver.Guide.Ready(quest); i++)
            if (Pointer.instance.Target is { } target)
                Tap(resort, target);
            else if (resort.World.Screens.Visible is [.., var front])
            {
                // A question, or a word of thanks.
                if (front.Below<SoapButton>().LastOrDefault(b => b.Tone == Tone.Buy) is { } yes)
                    Tap(resort, yes);
                // Back is pressed also after a yes, so that an answer or a thank-you left open
                // doesn't stop the next turn.
                resort.World.Input.Press(Key.Back);
                resort.World.Play(1);
            }
            else
            {
                Tap(resort, Givers.Icon);
                resort.Press("Guide_Quest_Button_00");
            }
        Assert.True(Giver.Guide.Ready(quest));
    }

    [Fact]
    public void Show_me_shows_something_also_to_who_can_afford_nothing()
    {
        var resort = new Resort().Open();
        resort.World.Play(2);
        var lost = new List<string>();
        // The order matters: the guide and Luna are tried in a young resort, and from Aily's first
        // quest on the rest run in the developed one that HeadStart leaves behind.
        foreach (var giver in new[] { Giver.Guide, Giver.Luna, Giver.Aily, Giver.Wei, Giver.Harold })
        foreach (var quest in giver.Quests)
        {
            // The others come when their rooms are open.
            if (giver == Giver.Aily && quest == giver.Quests[0])
                HeadStart.To(2_000);
            // Wool is only to be waited for.
            if (giver == Giver.Aily && quest.index == 108)
                continue;
            // Done again for every quest, because HeadStart and earlier errands may have brought
            // in money. Taking away what is owned leaves exactly zero.
            foreach (var money in Money.All.Where(money => money != Money.Honor))
                money.Get(-money.Owned);
            resort.World.Screens.HideAll();
            ScreenControl.instance.Jump(RoomNumber.Massage);
            giver.Errand(quest).Show();
            resort.World.Play(3);
            if (!Pointer.instance.On)
                lost.Add($"{giver.Name} {quest.index}");
        }
        Assert.Empty(lost);
    }

    [Theory]
    [InlineData(SkillId.OilOfHappiness, true)]
    [InlineData(SkillId.PinkSalt, false)]
    public void The_arrow_urges_nobody_to_learn_another_skill_than_he_was_asked_for(int looksAt, bool shown)
    {
        var resort = Asks(102);
        resort.World.Screens.HideAll();
        Giver.Guide.Errand(Line[1]).Show();
        var skills = Json_Skill_Massage.instance.Rows;
        // The screen takes the position in the list and not the skill's index, so the position is
        // searched first.
        UIManager.Open<UI_Popup_Massage_Skill_Info>().Open_Skill_Info(skills.FindIndex(skill => skill.index == looksAt));
        resort.World.Play(1);
        Assert.Equal(shown, Pointer.instance.Target is SoapButton);
    }

    /// <summary>Whoever is called then only stands in the line.</summary>
    [Fact]
    public void In_a_full_house_the_arrow_shows_whose_massage_can_be_hurried()
    {
        var resort = new Resort().Open();
        var guest = Served.Guest(resort);
        resort.World.Screens.HideAll();
        // The guest is already being served when the errand is shown, so the arrow has to point at
        // the guest and not at somebody who is waiting.
        guest.ReceiveService();
        resort.World.Screens.HideAll();
        Giver.Guide.Errand(Line[3]).Show();
        Assert.Equal((Guest_State.Served, guest), (guest.GS, Pointer.instance.Target));
    }

    /// <summary>Also from a room where the list of staff opens at another page.</summary>
    [Theory]
    [InlineData(RoomNumber.Massage)]
    [InlineData(RoomNumber.Rest)]
    public void While_all_pupils_sleep_the_arrow_shows_where_one_more_can_be_hired(int room)
    {
        var resort = new Resort().Open();
        resort.World.Play(2);
        resort.World.Screens.HideAll();
        // One sleeper is enough here: in a resort just opened, nobody else on the roster is at
        // work.
        StaffKind.Massage.Roster[0].work = 2;
        ScreenControl.instance.Jump(room);
        Giver.Guide.Errand(Giver.Guide.Quests[6]).Show();
        UIManager.instance.UI_Popup_Staff();
        resort.World.Play(1);
        Assert.Equal(StaffKind.Massage.Name, Pointer.instance.Target?.Name);
    }

    [Fact]
    public void The_arrow_stays_for_ten_seconds_and_begins_anew_when_it_is_asked_for_again()
    {
        var resort = new Resort().Open();
        void Show() => Pointer.instance.At(() => UIManager.instance.Btn_Staff);
        Show();
        resort.World.Play(6);
        Show();
        // That is 15.9 seconds after the first call but 9.9 after the second. If the second call
        // didn't start the time anew, the arrow would be gone by now, and .2 more takes it past
        // ten.
        resort.World.Play(9.9);
        Assert.True(Pointer.instance.On);
        resort.World.Play(.2);
        Assert.False(Pointer.instance.On);

        // Opening another screen puts the arrow out within one tick, without waiting for its ten
        // seconds.
        Show();
        UIManager.Open<UI_Quest>();
        resort.World.Tick();
        Assert.False(Pointer.instance.On);
    }

    /// <summary>At the dock it would light a chair that is out of reach, and nothing else could be touched.</summary>
    [Fact]
    public void Nobody_is_led_away_from_a_lesson()
    {
        Asks(102);
        // The lesson's lines are marked as not yet seen, so that Begin starts it. The errand shown
        // afterwards must neither end the lesson nor change the room.
        Json_Tutorial_New.instance[80000].ForEach(line => line.Tutorial_Get = 0);
        Json_Report.instance[Report.NewForOld].Report_Get = 1;
        TutorialManager.instance.Begin();
        Giver.Guide.Errand(Line[2]).Show();
        Assert.Equal((80000, RoomNumber.Massage), (TutorialManager.instance.Running?.Id, ScreenControl.instance.Room_Num));
    }

    [Fact]
    public void Nobody_asks_for_anything_in_a_room_that_is_closed()
    {
        // Quest 131 needs a room that is still closed, so no giver is present and the icon stays
        // off.
        var resort = Asks(131);
        Assert.Equal((null, false), (Giver.Present, Givers.Icon.On));
        Money.Honor.Get(200);
        ScreenControl.instance[RoomNumber.Hair].TryOpen();
        resort.Tend(() => Givers.Icon.On);
        // Once the room is open it is Aily who is present, although the guide still has quests
        // left.
        Assert.Equal((Giver.Aily, true), (Giver.Present, Givers.Icon.On));
    }

    [Theory]
    [InlineData(Deed.MassageEnjoyed, 103)]
    [InlineData(Deed.GuestCalled, 106)]
    public void Some_deeds_count_only_while_the_guide_asks_for_them(Deed deed, int quest)
    {
        // For quest 103 the guide first asks for 102, and the deed leaves Line[3] at 0. Clearing
        // Line[2] makes 103 current, and the same deed then counts 1.
        Asks(quest - 1);
        Deeds.Count(deed);
        Assert.Equal(0, Line[quest - 100].Now_Value);
        Line[quest - 101].Clear_Check = 1;
        Deeds.Count(deed);
        Assert.Equal(1, Line[quest - 100].Now_Value);
    }

    [Fact]
    public void Honor_that_opens_something_is_told_when_the_player_can_see_it()
    {
        var resort = new Resort().Open();
        resort.World.Play(1);
        UIManager.Open<UI_Quest>();
        // Earned while a screen is open, so the news has to wait. It appears within a second of
        // the screen closing and is gone six seconds later.
        Money.Honor.Get(4);
        resort.World.Play(1);
        Assert.Equal(0, HonorNews.instance.Scale.X);
        resort.World.Screens.HideAll();
        resort.World.Play(1);
        Assert.Equal(1, HonorNews.instance.Scale.X, .01);
        resort.World.Play(6);
        Assert.Equal(0, HonorNews.instance.Scale.X);
        // This one more Honor opens nothing, so no news may come.
        Money.Honor.Get(1);
        resort.World.Play(1);
        Assert.Equal(0, HonorNews.instance.Scale.X);
    }

    /// <summary>Whoever has all Honor that opens something still gets an answer.</summary>
    [Theory]
    [InlineData(10)]
    [InlineData(1e6)]
    public void The_medal_answers_a_tap(double honor)
    {
        var world = new Resort().Open().World;
        Money.Honor.Get(honor);
        // Long enough for the news that the Honor itself sets off to be over, so what is seen
        // afterwards is the answer to Tell_Next alone.
        world.Play(10);
        Assert.Equal(0, HonorNews.instance.Scale.X);
        HonorNews.instance.Tell_Next();
        world.Play(1);
        Assert.Equal(1, HonorNews.instance.Scale.X, .01);
    }

    [Fact]
    public void Nobody_counts_before_he_has_come()
    {
        new Resort().Open();
        // Harold has not come yet in a fresh resort, so a deed that one of his quests would count
        // must pass him by.
        Deeds.Count(Deed.FishCaught);
        Assert.Equal(0, Giver.Harold.Quests[0].Now_Value);
    }

    [Fact]
    public void Whatever_a_giver_counts_is_counted_by_somebody()
    {
        new Resort().Open();
        HeadStart.To(2_000);
        var stuck = new List<string>();
        foreach (var giver in Giver.All)
        foreach (var quest in giver.Quests)
        {
            Resort.Meet(giver);
            // Earlier quests are cleared and this one and all later ones are open, which makes it
            // the giver's current quest.
            foreach (var other in giver.Quests)
                other.Clear_Check = other.index < quest.index ? 1 : 0;
            quest.Now_Value = 0;
            // Progress is read with a count of 0 and of 1. If both readings agree, it comes from
            // elsewhere, from the state of the resort for instance, and no deed is needed. If they
            // differ, one of all the deeds must raise the count from 0.
            double before = giver.Errand(quest).Progress(quest);
            quest.Now_Value = 1;
            bool counts = giver.Errand(quest).Progress(quest) != before;
            quest.Now_Value = 0;
            foreach (var deed in Enum.GetValues<Deed>())
                Deeds.Count(deed);
            if (counts && quest.Now_Value == 0)
                stuck.Add($"{giver.Name} {quest.index}");
        }
        Assert.Empty(stuck);
    }
}
