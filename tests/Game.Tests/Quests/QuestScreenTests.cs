/*
 * Checks the quest screen with its daily quests and long goals, and the deeds that feed them.
 * Finish completes quests directly in the table, Open and Claim then go the player's way by
 * tapping, and the tests compare wallets and row states before and after. The first daily row is
 * the bonus for claiming the others, so the quests of the day begin at the second. Two tests
 * concern the table of deeds instead and name in their message what has to be added.
 */
using System.Text.RegularExpressions;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class QuestScreenTests
{
    readonly Resort resort = new Resort().Open();

    static List<Data_DailtyQuest> Quests => Json_Daily_Quest.instance.Rows;

    UI_Quest Open()
    {
        resort.World.Input.Tap(UIManager.instance.Btn_Quest.Middle);
        resort.World.Play(1);
        // Single fails at once if the tap did not open the screen or opened it twice.
        return resort.World.Screens.Visible.OfType<UI_Quest>().Single();
    }

    void Claim(QuestRow row)
    {
        resort.World.Input.Tap(row.Below<SoapButton>().Single().Middle);
        resort.World.Play(1);
    }

    /// <summary>The first so many quests of today, finished.</summary>
    static Data_DailtyQuest[] Finish(int quests)
    {
        var today = Quests.Where(q => q.Daily_Quest_Accept == 1).Take(quests).ToArray();
        // All get the same reward, three Honor, so that the tests can foresee the sums.
        foreach (var quest in today)
            (quest.Daily_Quest_Count, quest.Daily_Quest_Reward_Type, quest.Daily_Quest_Reward_Value) = (quest.Daily_Quest_Max_Count, 0, 3);
        // The counts were written past the usual counting, so the completed quests have to be
        // looked for explicitly.
        Json_Daily_Quest.instance.Check_Complete();
        return today;
    }

    [Fact]
    public void A_finished_quest_pays_once_and_counts_for_the_bonus()
    {
        // Lowers the bonus to two claims, which the two finished quests can just reach.
        Quests[0].Daily_Quest_Max_Count = 2;
        Finish(2);
        resort.World.Play(1);
        Assert.True(UIManager.instance.Btn_Quest.Below<Badge>().Single().On);
        double honor = Money.Honor.Owned;
        var rows = Open().Below<DailyRow>().ToArray();
        Assert.Equal([QuestState.Running, QuestState.Claimable, QuestState.Claimable, QuestState.Running], rows.Take(4).Select(r => r.State));
        Claim(rows[1]);
        // The second tap on the same row must pay nothing and not count towards the bonus, which
        // is therefore still at 1 of 2.
        Claim(rows[1]);
        Assert.Equal((honor + 3, QuestState.Running), (Money.Honor.Owned, rows[0].State));
        Claim(rows[2]);
        Assert.Equal(QuestState.Claimable, rows[0].State);
        Assert.False(Json_Daily_Quest.instance.isComplete);
        Claim(rows[0]);
        // Twice three for the quests, and the bonus pays its own value on top.
        Assert.Equal(honor + 6 + Quests[0].Daily_Quest_Reward_Value, Money.Honor.Owned);
    }

    [Fact]
    public void Every_long_goal_is_counted_by_somebody()
    {
        var goals = Json_Achievement_Quest.instance.Rows;
        // Below zero means untouched: a goal that some deed reaches gets to 0 or more, and the
        // others are reported.
        goals.ForEach(goal => goal.Achievement_Quest_Count = -1);
        foreach (var deed in Enum.GetValues<Deed>())
            Deeds.Count(deed);
        string idle = string.Join(' ', goals.Where(goal => goal.Achievement_Quest_Count < 0).Select(goal => goal.Goal).Distinct());
        Assert.True(idle == "", $"No deed reaches these goals. Write in Deeds: [Deed.…] = [Reaches(Goal.…)]\n{idle}");
    }

    /// <summary>Each is said where it happens.</summary>
    [Fact]
    public void Every_deed_is_done_by_somebody()
    {
        // Searches the game's source text. The two files left out name deeds without doing them,
        // and the word boundaries keep Deed.Massage from being found in Deed.MassageEnjoyed.
        var code = Directory
            .EnumerateFiles(Path.Combine(Data.Book.Root, "src/Game"), "*.cs", SearchOption.AllDirectories)
            .Where(file => Path.GetFileName(file) is not ("Deeds.cs" or "Errands.cs"))
            .Select(File.ReadAllText)
            .ToArray();
        string never = string.Join(' ', Enum.GetNames<Deed>().Where(deed => !code.Any(text => Regex.IsMatch(text, $@"\bDeed\.{deed}\b"))));
        Assert.True(never == "", $"Nobody says that it has happened. Call Deeds.Count(Deed.…) where it does:\n{never}");
    }

    [Fact]
    public void Every_quest_pays_what_its_card_says()
    {
        // One quest for each kind of reward is enough. The first row is left out because it is the
        // bonus.
        foreach (var quest in Quests[1..].DistinctBy(q => q.Daily_Quest_Reward_Type))
        {
            // With this quest alone accepted, it stands right after the bonus row, at position 1.
            Quests.ForEach(q => q.Daily_Quest_Accept = q == quest ? 1 : 0);
            quest.Daily_Quest_Count = quest.Daily_Quest_Max_Count;
            var screen = Open();
            var row = screen.Below<DailyRow>().ElementAt(1);
            // The wallet to watch is found by the icon and value printed on the card, so a card
            // that shows another currency than is paid fails below.
            var money = Money.All.Single(m => row.Below<Label>().Any(l => l.Text == $"{Texts.Icon(m.Icon)} {quest.Daily_Quest_Reward_Value}"));
            double owned = money.Owned;
            Claim(row);
            Assert.Equal(owned + quest.Daily_Quest_Reward_Value, money.Owned);
            screen.Hide();
            resort.World.Tick();
        }
    }

    [Fact]
    public void The_counter_of_the_room_is_back_when_the_quests_are_closed()
    {
        Finish(1);
        var screen = Open();
        Claim(screen.Below<DailyRow>().First(r => r.State == QuestState.Claimable));
        resort.World.Play(2);
        // The catnip counter makes room while the quest screen is open, and a claim must not bring
        // it back early. One tick after closing it has to be on again.
        Assert.False(ResourcesManager.instance.Wallet[Money.Catnip].On);
        screen.Hide();
        resort.World.Tick();
        Assert.True(ResourcesManager.instance.Wallet[Money.Catnip].On);
    }

    [Fact]
    public void Yesterdays_row_pays_nothing_after_midnight()
    {
        Finish(5);
        double honor = Money.Honor.Owned;
        var row = Open().Below<DailyRow>().ElementAt(1);
        // The new draw resets the quests while the row of a finished one is still on screen. A tap
        // on it must not pay from what it showed before.
        QuestManager.instance.Accept_DailyQuest(1);
        Claim(row);
        Assert.Equal(honor, Money.Honor.Owned);
        Assert.All(Quests, q => Assert.Equal(0, q.Daily_Quest_Complete));
    }

    [Theory]
    [InlineData("AD_Button_01", 2)]
    [InlineData("Button_NoThanks", 1)]
    public void An_ad_doubles_what_a_goal_pays(string answer, int times)
    {
        var goal = Json_Achievement_Quest.instance.Rows.First(r => r.Goal == Goal.Trash);
        (goal.Achievement_Quest_Reward, goal.Achievement_Quest_Reward_Value, goal.Achievement_Quest_Reward_Ad) = (4, 7, 1);
        // Far more than the goal needs, so that its row can be claimed.
        Json_Achievement_Quest.instance.Count_Achievement(Goal.Trash, 1000);
        double crystals = Money.Crystal.Owned;
        var screen = Open();
        screen.Below<TabBar>().Single().Select(1);
        resort.World.Tick();
        // The goal has been given a reward of 7, and the label that ends in it tells its row from
        // other claimable ones.
        var row = screen.Below<AchievementRow>().First(r => r.State == QuestState.Claimable && r.Below<Label>().Any(l => l.Text.EndsWith(" 7")));
        Claim(row);
        var question = resort.World.Screens.Visible.OfType<UI_Popup_AchievementBonus>().Single();
        resort.World.Play(2);
        resort.World.Input.Tap(question.Below<SoapButton>().Single(b => b.Label.Text == Texts.Get(answer)).Middle);
        resort.World.Play(2);
        // 14 crystals with the ad and 7 without. Either way the goal is completed once.
        Assert.Equal((crystals + 7 * times, 1), (Money.Crystal.Owned, goal.Achievement_Quest_Complete));
    }

    /// <summary>
    /// Values are cut and not rounded: 2,999,999 gives 2M. There is no unit above M, so five
    /// billion stays 5000M.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1499, "1K")]
    [InlineData(2_999_999, "2M")]
    [InlineData(5_000_000_000, "5000M")]
    public void Large_counts_are_told_in_short(double value, string text) => Assert.Equal(text, QuestRow.ConvertValue(value));
}
