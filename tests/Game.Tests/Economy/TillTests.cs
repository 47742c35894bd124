/*
 * Checks what things that earn add to the rate per minute, and how the till fills at that rate up
 * to its limit, while the game is closed and during play. Cur_AppleValue holds the rate; the first
 * test calls SetCur_AppleValue after each change so that it is worked out again.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class TillTests
{
    [Fact]
    public void Whatever_earns_brings_what_its_card_says()
    {
        _ = new Resort().Open();
        foreach (var kind in RoomPlan.All.SelectMany(room => room.Kinds).Where(kind => kind.Earns))
        {
            // Pieces from earlier rounds stay owned, so the rate before is read again for each
            // kind.
            var (piece, before) = (kind.Pieces[^1], Data_Counter.instance.Cur_AppleValue);
            piece.get = 1;
            Data_Counter.instance.SetCur_AppleValue();
            Assert.Equal((kind.Key, before + piece.Apples), (kind.Key, Data_Counter.instance.Cur_AppleValue));
        }
    }

    /// <summary>
    /// Half a minute brings nothing, and int.MaxValue simply means more than the till can hold.
    /// </summary>
    [Theory]
    [InlineData(30, 0)]
    [InlineData(600, 10)]
    [InlineData(10_000_000, int.MaxValue)]
    public void The_till_fills_by_the_minute_until_it_is_full(int away, int minutes)
    {
        var resort = new Resort().Open();
        foreach (string kind in new[] { "Massage_Counter", "Massage_Pond", "Massage_Rug" })
            Json_Object_Massage.instance[kind][0].get = 1;
        Json_UserData.instance.UserData.UserData_Counter_Apple = 0;
        resort.World.Close();
        var later = new Resort(resort.Files, 2, resort.Clock.Now.AddSeconds(away)).Open();
        int rate = Data_Counter.instance.Cur_AppleValue,
            most = Json_Object_Massage.instance.Get_MaxApple();
        // Eleven minutes must fit below the limit, or the case of ten minutes and one more would
        // test the limit instead of the rate.
        Assert.InRange(rate, 1, most / 11);
        // The cast keeps the product with int.MaxValue from overflowing.
        double held = Math.Min(most, (double)rate * minutes);
        Assert.Equal(held, Json_UserData.instance.UserData.UserData_Counter_Apple);
        later.World.Play(61);
        Assert.Equal(Math.Min(most, held + rate), Json_UserData.instance.UserData.UserData_Counter_Apple);
    }
}
