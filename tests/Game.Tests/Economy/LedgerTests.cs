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
        Ledger.Update_Crystal("-", Ledger.Value_Crystal + 5);
        Assert.Equal(-5, User.UserData_Crystal);
        Ledger.Update_Crystal("+", int.MaxValue);
        Ledger.Update_Crystal("+", int.MaxValue);
        Assert.Equal(int.MaxValue, User.UserData_Crystal);
        Ledger.Update_Crystal("", 7);
        Assert.Equal(int.MaxValue, Ledger.Value_Crystal);
    }

    [Fact]
    public void Honor_is_kept_as_it_is_and_saved_with_two_decimals()
    {
        Ledger.Update_Honor("+", 2.125 - Ledger.Value_Honor);
        Assert.Equal((2.125, 2.12), (Ledger.Value_Honor, User.UserData_Honor));
    }

    [Fact]
    public void Each_step_of_Honor_is_told_once_and_those_jumped_over_never()
    {
        var sent = ((QuietAnalytics)resort.World.Platform.Analytics).Sent;
        foreach (double honor in new[] { 5.9, 6, 40, 120, 130 })
            Ledger.Update_Honor("+", honor - Ledger.Value_Honor);
        Assert.Equal(["UserRating_6", "UserRating_100"], sent.Where(s => s.StartsWith("UserRating_")));
    }

    [Fact]
    public void Black_tickets_are_used_by_themselves_from_the_first_to_the_last()
    {
        Ledger.Update_BlackTicket("+", 2);
        Assert.True(GameManager.instance._isBlackTicket);
        Ledger.Update_BlackTicket("-", 1);
        Assert.True(GameManager.instance._isBlackTicket);
        Ledger.Update_BlackTicket("-", 1);
        Assert.False(GameManager.instance._isBlackTicket);

        // The game that is here now never had any.
        resort.World.Platform.Preferences.Set("Auto_Blackticket", 1);
        resort.World.Close();
        new Resort(resort.Files).Open();
        Assert.False(GameManager.instance._isBlackTicket);
    }
}
