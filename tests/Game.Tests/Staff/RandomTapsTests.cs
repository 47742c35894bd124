/*
 * Lets a seeded player tap, go back, pause and open screens for 1,500 rounds in a full resort, and
 * then checks that the staff records still agree with one another. The roster count must match the
 * inventory, and the work state of each hired masseur must match the table or cushion that holds
 * him.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class RandomTapsTests
{
    static readonly string[] screens = ["UI-Popup_Staff", "UI-Popup_Massage_Skill", "UI-Popup_Employee_Staff_Select", "UI-Popup_Facility"];

    /// <summary>Taps without sense, for about half an hour: nobody gets lost on the way.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Everybody_is_at_a_table_on_a_cushion_or_free(int seed)
    {
        // The same seed feeds the game and the player, so a failing run can be repeated.
        var resort = new Resort(seed: seed).Open();
        var world = resort.World;
        var luck = new Random(seed);
        Money.Apple.Get(200_000);
        Money.Catnip.Get(3_000);
        Money.Honor.Get(100);
        Json_UserData.instance.UserData.UserData_Hair_Open = 1;
        for (int i = 0; i < 1_500; i++)
        {
            // Of 25 numbers, 22 always mean a tap, and 2 does as well while a screen is open. The
            // screen for deleting data is checked before the number, so it is left by the back key
            // and not tapped.
            switch (luck.Next(25))
            {
                // Who throws the whole game away has nobody left to be looked for.
                case var _ when world.Screens.Visible.LastOrDefault() is UI_Popup_DeleteData:
                case 0:
                    world.Input.Press(Key.Back);
                    break;
                case 1:
                    world.Pause(true);
                    world.Pause(false);
                    break;
                case 2 when !world.Screens.AnyVisible:
                    var screen = UIManager.Open<Screen>(luck.GetItems(screens, 1)[0]);
                    (screen as UI_Staff)?.Select_Menu(luck.Next(3));
                    (screen as UI_Facility)?.Select_Menu(luck.Next(3));
                    break;
                default:
                    // Taps go to the front screen, or to the resort itself when none is open.
                    Node front = world.Screens.Visible.LastOrDefault() as Node ?? world.Root;
                    var touchable = front.Below<Node>().Where(n => n is { Solid: true, Showing: true }).ToArray();
                    // While the game begins anew there is nothing to touch.
                    if (touchable.Length > 0)
                        world.Input.Tap(luck.GetItems(touchable, 1)[0].Middle);
                    break;
            }
            // One round in ten lasts 10 seconds, the others .2. That is 1.18 seconds on average,
            // or about 29 minutes in all.
            world.Play(luck.Next(10) == 0 ? 10 : .2);
        }

        // Without anybody hired the loop below would check nothing.
        Assert.True(StaffKind.Massage.Hired > 0);
        Assert.Equal(StaffKind.Massage.Hired, Json_Staff_Massage_Inven.instance.Check_GetCount_Staff_Massage());
        foreach (var staff in Json_Staff_Massage.instance.Rows.Where(s => s.get == 1))
        {
            // The number for work is derived from who holds him: 1 at a table, 2 on a cushion, 0
            // when neither does.
            int at =
                MassageManager.instance.List_Massage.Any(t => t.InCharge_Staff == staff) ? 1
                : RestManager.instance.List_Cushions.Any(c => c.Staff == staff) ? 2
                : 0;
            Assert.Equal(at, staff.work);
        }
    }
}
