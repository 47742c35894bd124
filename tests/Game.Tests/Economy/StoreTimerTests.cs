using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class StoreTimerTests
{
    readonly Resort resort = new Resort().Open();

    static Data_User User => Json_UserData.instance.UserData;

    [Fact]
    public void The_booster_pack_calls_a_guest_each_second_while_there_are_calls()
    {
        Json_Store.instance.Data_BoosterPack.Shop_Remaintime = 3.5;
        User.UserData_Promote_Stack = 2;
        int guests = Guests();
        resort.World.Play(3.4);
        Assert.True(StoreManager.instance.Check_BoosterPack());
        Assert.Equal((guests + 2, 0), (Guests(), User.UserData_Promote_Stack));
        resort.World.Play(.2);
        Assert.False(StoreManager.instance.Check_BoosterPack());
        Assert.Equal(0, Json_Store.instance.Data_BoosterPack.Shop_Remaintime);
    }

    static int Guests() => Pooling_Guest.instance.List_Guest.Count(g => g.On);

    [Fact]
    public void Time_passes_for_all_clocks_while_the_game_is_closed_and_their_end_is_seen_afterwards()
    {
        Json_Store.instance.Data_BoosterPack.Shop_Remaintime = 100;
        Json_Store_Package.instance.HairBoosterRow.Shop_Package_Remaintime = 86400;
        Json_Store_Money.instance.List_Data_Store_Wool[0].Shop_Money_Remaintime = 300;
        resort.World.Close();
        var later = new Resort(resort.Files, 2, resort.Clock.Now.AddHours(1)).Open();
        Assert.Equal((true, false), (StoreManager.instance.Check_HairBooster(), Json_Store_Money.instance.List_Data_Store_Wool[0].Shop_Money_Remaintime <= 0));
        Assert.InRange(Json_Store_Package.instance.HairBoosterRow.Shop_Package_Remaintime, 82000, 82800);
        later.World.Play(1);
        Assert.Equal((false, true), (StoreManager.instance.Check_BoosterPack(), Json_Store_Money.instance.List_Data_Store_Wool[0].Shop_Money_Remaintime <= 0));
    }
}
