/*
 * Checks the two Halloween games: a walk around a ring of stones, moved by dice, with a present
 * for each lap, and bingo boards whose lines bring prizes. The long cases call NightWalk and Bingo
 * directly to measure how many days the presents last; shorter ones set the stored counters and
 * look at what the screens offer. Both games keep their progress in Json_Event tables, which the
 * last case compares before and after a power cut. A lap's present has to be taken before the next
 * roll, and ItemManager.Settle has to run before money is compared.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>The walk by night and the bingo board, played for weeks without a screen.</summary>
public class HalloweenTests
{
    static Data_Event_Halloween_Marble Walker => Json_Event_Halloween_Marble.instance.Data_Halloween_Marble;

    /// <summary>
    /// The same files carry a game over into a second resort; bare is handed on to Open.
    /// </summary>
    static Resort InOctober(MemoryFiles? files = null, bool bare = false) => new Resort(files, now: new(2026, 10, 25, 12, 0, 0)).Open(bare);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Half_an_hour_a_day_brings_all_presents_of_the_walk_in_time(bool ads)
    {
        _ = InOctober();
        // Chance decides how long a walk takes, so 25 are played and sorted. The middle one, at
        // index 12, must fall within two to four weeks; the quickest and the slowest get wider
        // limits.
        var days = Enumerable.Range(0, 25).Select(_ => DaysAround(ads)).Order().ToArray();
        Assert.InRange(days[days.Length / 2], 14, 28);
        Assert.InRange(days[0], 10, 28);
        Assert.InRange(days[^1], 14, 32);
    }

    /// <summary>In a resort that is a week old half an hour serves so many guests.</summary>
    static int DaysAround(bool ads)
    {
        // All 25 walks share one resort, so laps, presents and dice are set back here. Its source
        // of chance runs on, which makes the walks differ.
        var chance = World.Current.Chance;
        (Walker.Event_Halloween_Complete, Walker.Event_Halloween_CompleteReward, Walker.Event_Halloween_Dice) = (0, 0, ads ? 3 : 0);
        int day = 0;
        for (; day < 100 && NightWalk.PresentsTaken < NightWalk.Presents; day++)
        {
            for (int guests = chance.Range(135, 156); guests > 0; guests--)
                if (chance.OneIn(Feast.Halloween.Leaves!.Value.OneIn))
                    Money.Dice.Earn(1);
            // Rolling stops when the dice are gone, but also while a present waits. Without the
            // Take below the day would end with dice in hand, and the walk would stall for good.
            while (NightWalk.MayRoll)
            {
                var way = NightWalk.Roll();
                if (ads && NightWalk.Stones[way.End] == Stone.DieForAd)
                    Money.Dice.Earn(1);
                if (NightWalk.PresentWaits)
                    NightWalk.Take();
                ItemManager.instance.Settle();
            }
        }
        return day;
    }

    /// <summary>The errand brings twenty tickets a day, and three ads nine.</summary>
    [Theory]
    [InlineData(29)]
    [InlineData(20)]
    public void Seven_bingo_boards_take_two_weeks_or_more_and_the_last_comes_again(int tickets)
    {
        // The 29 are the twenty of the errand and the nine of the ads; 20 is a player who sees
        // none.
        _ = InOctober();
        Bingo.Begin();
        int days = 0;
        for (int boards = 0; boards < 7 && days < 100; days++)
        {
            Money.Bingo.Earn(tickets);
            // Draws until Pick finds nothing more to draw. Take is called for all prizes after
            // each draw and so has to pass over lines that aren't complete.
            while (Bingo.Pick() != null)
            {
                foreach (var prize in Bingo.Prizes)
                    Bingo.Take(prize);
                if (!Bingo.Done)
                    continue;
                boards++;
                // The number of boards is looked at only between days, so tickets left after the
                // seventh are still drawn on the board that follows. That one has to be the last
                // board again, neither full nor with a prize already won.
                Bingo.Next();
            }
        }
        Assert.InRange(days, 12, 28);
        Assert.Equal((Bingo.LastBoard, false), (Bingo.Board, Bingo.Full));
        Assert.All(Bingo.Prizes, prize => Assert.Equal(0, prize.Halloween_Bingo_Reward_Get));
    }

    [Fact]
    public void The_die_shows_what_it_is_loaded_for()
    {
        // Face gets each number from 0 to 99 once, so the counts are exact percentages and don't
        // hang on luck. They add up to 100.
        Assert.Equal([5, 10, 15, 30, 25, 15], Enumerable.Range(0, 100).CountBy(NightWalk.Face).OrderBy(face => face.Key).Select(face => face.Value));
    }

    [Fact]
    public void Bats_carry_back_to_a_stone_that_pays_and_a_lap_must_be_unwrapped_before_the_next_roll()
    {
        _ = InOctober();
        var carried = new HashSet<(int, int)>();
        for (int roll = 0; roll < 400; roll++)
        {
            Money.Dice.Earn(1);
            int laps = NightWalk.Laps;
            var way = NightWalk.Roll();
            // A lap is complete when the stone landed on has a lower number than the one left. End
            // won't do for this: bats that carry from 9 back to 4 lower the number too, without a
            // lap.
            Assert.Equal(way.Landed < way.From ? laps + 1 : laps, NightWalk.Laps);
            Assert.Equal(way.End, NightWalk.Place);
            if (way.Carried)
            {
                carried.Add((way.Landed, way.End));
                Assert.Equal(Money.Dice, way.Gain!.Kind);
            }
            // One more die makes sure that dice aren't what is lacking. If MayRoll is false now,
            // the present of a new lap is the reason.
            Money.Dice.Earn(1);
            Assert.Equal(NightWalk.Laps == laps, NightWalk.MayRoll);
            if (NightWalk.PresentWaits)
                NightWalk.Take();
        }
        // The set drops repetitions, so over 400 rolls exactly these two flights may occur, each
        // five stones back, and both must have been seen.
        Assert.Equal([(9, 4), (18, 13)], carried.Order());
    }

    /// <summary>Nobody stands before a dead button.</summary>
    [Theory]
    [InlineData(0, 0, "Halloween_Walk_Dice")]
    [InlineData(1, 0, "Minigame_Dice_Roll")]
    [InlineData(0, 1, "Halloween_Event_003")]
    [InlineData(1, 1, "Halloween_Event_003")]
    public void The_walk_offers_what_can_be_done_or_tells_where_dice_come_from(int dice, int laps, string offered)
    {
        var resort = InOctober();
        (Walker.Event_Halloween_Dice, Walker.Event_Halloween_Complete) = (dice, laps);
        var walk = UIManager.Open<UI_Popup_Halloween>();
        resort.World.Play(1);
        string[] all = [.. new[] { "Halloween_Walk_Dice", "Minigame_Dice_Roll", "Halloween_Event_003" }.Select(key => Texts.Get(key))];
        // Of the three texts exactly one may show. With a die and a present at once it is the
        // present, since rolling isn't allowed before it is unwrapped.
        Assert.Equal([Texts.Get(offered)], walk.Below<Label>().Where(label => label.Showing).Select(label => label.Text).Intersect(all));
    }

    /// <summary>By what has become of the twelve prizes.</summary>
    [Theory]
    [InlineData(0, "Bingo_Draw")]
    [InlineData(1, "Bingo_Take_First")]
    [InlineData(2, "Bingo_Next")]
    public void The_bingo_offers_what_can_be_done_or_tells_what_comes_first(int taken, string offered)
    {
        var resort = InOctober();
        // 0 is a prize not yet won, 1 one that waits to be taken, 2 one that has been taken; all
        // twelve are set alike.
        foreach (var prize in Bingo.Prizes)
            prize.Halloween_Bingo_Reward_Get = taken;
        var bingo = UIManager.Open<UI_Popup_Halloween_2022_Bingo>();
        resort.World.Play(1);
        string[] keys = ["Bingo_Draw", "Bingo_Take_First", "Bingo_Next"];
        // Only the beginning is compared, as a label may go on after the text of its key.
        Assert.Equal([offered], keys.Where(key => bingo.Below<Label>().Any(label => label.Showing && label.Text.StartsWith(Texts.Get(key)))));
    }

    [Fact]
    public void A_prize_stands_at_the_end_of_its_line_and_is_the_players_when_he_takes_it()
    {
        var resort = InOctober();
        Bingo.Prizes[0].Halloween_Bingo_Reward_Get = 1;
        var bingo = UIManager.Open<UI_Popup_Halloween_2022_Bingo>();
        resort.World.Play(1);
        var fields = bingo.Below<FlipCard>().Select(field => field.Position).ToArray();
        var prizes = bingo.Below<BingoPrize>().ToArray();
        // Prizes and lines are paired by their order. Twice the last field minus the one before it
        // is one step beyond the line: with fields at 200 and 300 the prize stands at 400.
        foreach (var (prize, line) in prizes.Zip(Bingo.Lines))
            Assert.Equal(2 * fields[line[^1]] - fields[line[^2]], prize.Position);

        resort.World.Input.Tap(prizes[0].Middle);
        resort.World.Play(1);
        resort.Press("Button_Ok");
        Assert.Equal(2, Bingo.Prizes[0].Halloween_Bingo_Reward_Get);
    }

    [Fact]
    public void What_a_line_will_bring_can_be_looked_at_before_it_is_won()
    {
        var resort = InOctober();
        var bingo = UIManager.Open<UI_Popup_Halloween_2022_Bingo>();
        resort.World.Play(1);
        int place = Bingo.Prizes.ToList().FindIndex(prize => prize.Present is Piece);
        resort.World.Input.Tap(bingo.Below<BingoPrize>().ElementAt(place).Middle);
        resort.World.Play(1);
        Assert.IsType<PresentCard>(resort.World.Screens.Visible[^1]);
        // Still 0: the tap on a line that isn't complete shows the card and gives nothing away.
        Assert.Equal(0, Bingo.Prizes[place].Halloween_Bingo_Reward_Get);
    }

    [Fact]
    public void Each_lap_brings_what_stood_at_the_gate()
    {
        _ = InOctober();
        Walker.Event_Halloween_Complete = NightWalk.Presents;
        while (NightWalk.PresentWaits)
        {
            // Next and the money owned are read before Take, because taking moves on to the
            // following present. A sum must raise its currency by its amount; anything else must
            // be owned afterwards.
            var present = NightWalk.Next;
            double owned = (present as Sum)?.Kind.Owned ?? 0;
            NightWalk.Take();
            ItemManager.instance.Settle();
            Assert.True(present is Sum sum ? sum.Kind.Owned == owned + sum.Amount : present.Owned, present.Name);
        }
    }

    /// <summary>What the market of the spring has sold before is no loss.</summary>
    [Fact]
    public void A_present_that_is_owned_already_pays_crystals()
    {
        _ = InOctober();
        (Walker.Event_Halloween_Complete, Walker.Event_Halloween_CompleteReward) = (2, 1);
        // Two laps are done and one present is taken, so the second waits, at index 1. It is given
        // beforehand and the crystals are read after that, so the 30 come from Take alone.
        NightWalk.Brings(1).Give();
        double crystals = Money.Crystal.Owned;
        NightWalk.Take();
        ItemManager.instance.Settle();
        Assert.Equal(crystals + 30, Money.Crystal.Owned);
    }

    [Fact]
    public void Only_boards_that_have_brought_something_keep_the_prizes_of_an_older_game()
    {
        var files = new MemoryFiles();
        _ = InOctober(files);
        var table = Json_Event_2022_Halloween_Bingo_Reward.instance;
        // A board has twelve prizes, so row 10 belongs to the first board and row 22 to the
        // second. The win entered in row 0 marks the first as begun: it keeps the value 8000,
        // while the second gets its own piece back on loading.
        var (begun, untouched) = (table.Rows[10], table.Rows[22]);
        int piece = untouched.Halloween_Bingo_Reward_Value;
        foreach (var prize in new[] { begun, untouched })
            (prize.Halloween_Bingo_Reward_Type, prize.Halloween_Bingo_Reward_Value) = (1, 8000);
        table.Rows[0].Halloween_Bingo_Reward_Get = 1;
        table.Save();
        World.Current.Tick();
        _ = InOctober(files);
        // Fetched again, because the second resort has loaded a table of its own.
        table = Json_Event_2022_Halloween_Bingo_Reward.instance;
        Assert.Equal((8000, piece), (table.Rows[10].Halloween_Bingo_Reward_Value, table.Rows[22].Halloween_Bingo_Reward_Value));
    }

    /// <summary>Whoever is new in October meets the walk first, and the bingo when he knows that.</summary>
    [Fact]
    public void The_two_buttons_of_Halloween_come_one_after_the_other()
    {
        var resort = InOctober();
        string[] Buttons()
        {
            resort.World.Play(1);
            return [.. UIManager.instance.Below<HudIcon>().Where(icon => icon.On).Select(icon => icon.Icon.Picture).Intersect(["icon/pumpkin", "icon/bingo"])];
        }
        Assert.Equal(["icon/pumpkin"], Buttons());
        Money.Dice.Earn(1);
        NightWalk.Roll();
        Assert.Equal(["icon/pumpkin", "icon/bingo"], Buttons());
    }

    [Fact]
    public void A_game_that_is_cut_off_during_a_roll_or_a_draw_goes_on_as_if_one_had_seen_it_to_its_end()
    {
        // A fixed seed, so screens, buttons and pauses are chosen in the same order on each run.
        var chance = new Chance(3);
        var resort = InOctober(bare: true);
        Money.Dice.Earn(500);
        Money.Bingo.Earn(5000);
        for (int kill = 0; kill < 200; kill++)
        {
            var world = resort.World;
            var screen = UIManager.Open<Screen>(chance.Percent(50) ? Feast.Halloween.Screen : Feast.HalloweenBingo.Screen)!;
            world.Play(.5);
            for (int press = 0; press < 3; press++)
            {
                // Only prizes and SoapButtons that can be pressed are tapped; none may be there
                // while something is moving, and then the time just passes.
                var buttons = screen.Below<Button>().Where(button => button is { Showing: true, Enabled: true } and (BingoPrize or SoapButton)).ToArray();
                if (buttons.Length > 0)
                    world.Input.Tap(chance.Pick(buttons).Middle);
                // Pauses from 0.02 to 4 seconds let the cut fall early, in the middle or after the
                // end of what a tap has started.
                world.Play(chance.Range(.02f, 4f));
            }
            // The order carries the test: the files are taken first, and only then is the old
            // resort settled. So the text before is what the player would have had in the end, and
            // the reopened game must reach it from the files alone.
            var disk = resort.PowerCut();
            ItemManager.instance.Settle();
            string before = Owned();
            resort = InOctober(disk, bare: true);
            Assert.Equal(before, Owned());
        }
        // Guards against an empty success: if no lap had been walked or no field drawn, the
        // comparisons above would have proved nothing.
        Assert.True(NightWalk.Laps > 0 && Bingo.Board + Bingo.Fields.Sum(field => field.Halloween_Bingo_Panel_Get) > 0);
    }

    /// <summary>
    /// Puts the whole state into one text, a line for each currency except Honor, then the three
    /// tables and the board, so that a failed comparison shows where the two games part.
    /// </summary>
    static string Owned() =>
        string.Join(
            '\n',
            Money.All.Where(money => money != Money.Honor).Select(money => $"{money.Icon} {money.Owned}")
                .Append(Json_Event_Halloween_Marble.instance.Set_CloudData())
                .Append(Json_Event_2022_Halloween_Bingo_Panel.instance.Set_CloudData())
                .Append(Json_Event_2022_Halloween_Bingo_Reward.instance.Set_CloudData())
                .Append($"{Bingo.Board}")
        );
}
