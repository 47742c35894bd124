/*
 * Tests the kinds of money: their limits, how they are saved, and what follows from a change, such
 * as events, black tickets and achievements. Amounts change through Get and Spend of a Money or
 * through Pay of a Price, and are compared with Owned or with the saved user data. To test saving,
 * a second Resort is opened on the files of the first. It then takes over the static instances, so
 * these must be read only after it has opened.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class LedgerTests
{
    readonly Resort resort = new Resort().Open();

    static ResourcesManager Ledger => ResourcesManager.instance;
    static Data_User User => Json_UserData.instance.UserData;

    [Fact]
    public void Whole_amounts_stop_at_the_ends_of_their_range_and_may_be_owed()
    {
        // Spending 5 more than is owned leaves -5. The first Get brings that to 5 below the
        // greatest int, and the second would run over, so the amount must stop there and not wrap
        // round to a negative one.
        Money.Crystal.Spend(Money.Crystal.Owned + 5);
        Assert.Equal(-5, User.UserData_Crystal);
        Money.Crystal.Get(int.MaxValue);
        Money.Crystal.Get(int.MaxValue);
        Assert.Equal(int.MaxValue, User.UserData_Crystal);
    }

    /// <summary>
    /// The new money reads and writes this field through the ref: 2 at first, 5 once 3 are swept
    /// up, and 1 after 4 are paid.
    /// </summary>
    int jars = 2;

    /// <summary>One row makes a new kind of money: it can be dropped, swept up, counted, shown and spent.</summary>
    [Fact]
    public void A_new_kind_of_money_is_one_row()
    {
        var honey = new Money("honey", () => ref jars, () => { });
        ItemManager.instance.Drop(MassageManager.instance.Room, new(honey, 3, 1), new(500, 1300), new(500, 1400));
        resort.World.Play(1);
        resort.World.Input.Tap(new(500, 1400));
        resort.World.Play(1);
        Assert.Equal(5, jars);
        Assert.True(Ledger.Wallet[honey].Showing);
        Assert.True(new Price(honey, 4).Pay());
        // Only 1 is left, so a price of 4 is refused and nothing is taken. The refusal must also
        // bring up a screen, which is checked last.
        Assert.False(new Price(honey, 4).Pay());
        Assert.Equal(1, jars);
        Assert.True(resort.World.Screens.AnyVisible);
    }

    /// <summary>By its icon it is also known while it lies on a floor and the power fails.</summary>
    [Fact]
    public void Every_kind_of_money_has_an_icon_and_a_saved_amount_of_its_own()
    {
        var twins = Money.All.GroupBy(kind => kind.Icon).Where(icon => icon.Count() > 1).Select(icon => icon.Key);
        Assert.True(!twins.Any(), $"Two rows of Money have the icon {string.Join(", ", twins)}");
        // The power fails right after each of them has changed.
        List<(Money Kind, double Amount, MemoryFiles Left)> cuts = [];
        foreach (var kind in Money.All)
        {
            // Adding the difference sets an exact amount, and each kind gets another one: 1000,
            // 1001, 1002 and so on. If two kinds shared a column, the later would overwrite the
            // earlier, and the comparison after the loop would show it.
            kind.Get(1000 + cuts.Count - kind.Owned);
            resort.World.Tick();
            cuts.Add((kind, kind.Owned, resort.PowerCut()));
        }
        var shared = cuts.Where(cut => Math.Abs(cut.Kind.Owned - cut.Amount) > .01).Select(cut => cut.Kind.Icon).ToArray();
        Assert.True(shared.Length == 0, $"Another row of Money uses the column of {string.Join(", ", shared)}");
        var lost = new List<string>();
        foreach (var (kind, amount, left) in cuts)
        {
            // Another game in between, so that nothing is merely remembered.
            new Resort().Open(bare: true);
            // Set to 0 in the game in between, so that the amount can only come back from the
            // files left by the power cut.
            kind.Get(-kind.Owned);
            new Resort(left).Open(bare: true);
            if (Math.Abs(kind.Owned - amount) > .01)
                lost.Add($"{kind.Icon}: {kind.Owned} instead of {amount}");
        }
        Assert.True(lost.Count == 0, $"Look at the columns in Money, and at what saves them:\n{string.Join('\n', lost)}");
    }

    [Fact]
    public void Honor_is_kept_as_it_is_and_saved_with_two_decimals()
    {
        // 2.125 is exact in binary and so a true half; the saved value must be 2.12 and not 2.13.
        Money.Honor.Get(2.125 - Money.Honor.Owned);
        Assert.Equal((2.125, 2.12), (Money.Honor.Owned, User.UserData_Honor));
    }

    [Fact]
    public void Each_step_of_Honor_is_told_once_and_those_jumped_over_never()
    {
        var sent = ((QuietAnalytics)resort.World.Platform.Analytics).Sent;
        // Reaching 6 is told and 40 adds nothing. The jump from 40 to 120 tells only the step of
        // 100, and 130 doesn't repeat it.
        foreach (double honor in new[] { 5.9, 6, 40, 120, 130 })
            Money.Honor.Get(honor - Money.Honor.Owned);
        Assert.Equal(["UserRating_6", "UserRating_100"], sent.Where(s => s.StartsWith("UserRating_")));
    }

    [Fact]
    public void Black_tickets_are_used_by_themselves_from_the_first_to_the_last()
    {
        Money.Ticket.Get(2);
        Assert.True(GameManager.instance._isBlackTicket);
        Money.Ticket.Spend(1);
        Assert.True(GameManager.instance._isBlackTicket);
        Money.Ticket.Spend(1);
        Assert.False(GameManager.instance._isBlackTicket);

        // The game that is here now never had any.
        resort.World.Platform.Preferences.Set("Auto_Blackticket", 1);
        resort.World.Close();
        new Resort(resort.Files).Open();
        Assert.False(GameManager.instance._isBlackTicket);
    }

    [Fact]
    public void Whoever_has_black_tickets_left_uses_them_after_a_new_start_too()
    {
        // The ticket is still unspent when the game closes, so the next start must find it in the
        // files and put it to use.
        Money.Ticket.Get(1);
        resort.World.Close();
        new Resort(resort.Files).Open();
        Assert.True(BlackTickets.Used);
    }

    [Theory]
    [InlineData("crystal", Goal.Crystals)]
    [InlineData("starfish", Goal.Starfish)]
    public void What_was_gained_stays_gained_however_much_is_spent(string icon, Goal goal)
    {
        var money = Money.All.First(kind => kind.Icon == icon);
        double Count() => Json_Achievement_Quest.instance.Rows.Last(row => row.Goal == goal).Achievement_Quest_Count;
        double before = Count();
        money.Get(40);
        // Earning 40 and spending 30 must raise the count by 40, not by the 10 that remain.
        money.Spend(30);
        Assert.Equal(before + 40, Count());
    }
}
