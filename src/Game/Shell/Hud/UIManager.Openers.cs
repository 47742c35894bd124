using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

// What the buttons of the HUD open, and when they don't.
public sealed partial class UIManager
{
    static GameManager Game => GameManager.instance;

    /// <summary>A fresh screen, already shown.</summary>
    public static T Open<T>()
        where T : Screen => Open<T>(PopupAttribute.NameOf<T>())!;

    /// <summary>The same for a screen that serves several names; none when there is none of that name.</summary>
    public static T? Open<T>(string name)
        where T : Screen
    {
        var screen = World.Current.Screens.Get(name) as T;
        screen?.Show();
        return screen;
    }

    public static void Close<T>()
        where T : Screen
    {
        foreach (var screen in World.Current.Screens.Visible.OfType<T>().ToArray())
            screen.Hide();
    }

    public void UI_Popup_Facility()
    {
        if (!Game.IsFreeFor(Btn_Facility))
        {
            Game.Refuse();
            return;
        }
        var room = ScreenControl.instance.Here;
        if (room is { Open: false, Plan.Apart: true })
        {
            Kit.Tell("Popup_Fishery_Message_11");
            return;
        }
        Kit.Click();
        Open<UI_Facility>().Select_Menu(room.Plan.Tab);
    }

    public void UI_Popup_Staff()
    {
        if (!Game.PlayerIsFree)
        {
            Game.Refuse();
            return;
        }
        var list = Open<UI_Staff>();
        list.Select_Menu(
            ScreenControl.instance.Room_Num switch
            {
                RoomNumber.Massage => 1,
                RoomNumber.Hair => 2,
                _ => 0,
            }
        );
        // Whoever was shown the way here finds the right page open.
        if (Pointer.instance.Next is { } tab && tab.Parent == list.Tabs)
            list.Select_Menu(list.Tabs.Children.ToList().IndexOf(tab));
        UI_Notice_Staff_Tired();
    }

    public void UI_Popup_Quest()
    {
        if (Game.PlayerIsFree)
            Open<UI_Quest>();
        else
            Game.Refuse();
    }

    public void UI_Popup_MessageBox()
    {
        if (!Game.PlayerIsFree)
            return;
        Kit.Click();
        Open<UI_Popup_MessageBox>();
    }

    public void UI_Popup_OfferWall()
    {
        if (!Game.PlayerIsFree)
            return;
        Kit.Click();
        Open<UI_Popup_Offerwall>();
    }

    public void UI_Menu_Open()
    {
        if (!Game.IsFreeFor(Btn_Menu))
        {
            Game.Refuse();
            return;
        }
        Kit.Click();
        Open<UI_Popup_Menu>();
    }

    public void UI_Promote()
    {
        if (Game.IsFreeFor(Btn_Promote))
            Game.Promote_Guest();
        else if (!Game.isGameInitialize && Pooling_Guest.instance.List_Guest.Exists(guest => guest.On))
            // The first guest is on his way, and shouting is fun.
            Btn_Promote.Called();
        else
            Game.Refuse();
    }

    public void UI_Event_Roulett() => OpenGame(PopupAttribute.NameOf<UI_Popup_Roulett>());

    public void UI_Popup_Gacha() => OpenGame(PopupAttribute.NameOf<UI_Popup_Gacha>());

    /// <summary>Between two steps of a lesson nothing is dark, but the next one would close the game.</summary>
    static void OpenGame(string screen)
    {
        Kit.Click();
        if (Game.PlayerIsFree)
            Open<Screen>(screen);
        else
            Game.Refuse();
    }

    /// <summary>Goes to the desk in the rest area, where staff are hired.</summary>
    public void UI_Popup_StaffToEmployee()
    {
        Kit.Click();
        Run(StaffToEmployee());
    }

    IEnumerator StaffToEmployee()
    {
        UIManager.Close<UI_Staff>();
        ScreenControl.instance.SwipeToRestroom();
        yield return Wait.Seconds(.15);
        Open<UI_Staff_Employee>();
    }

    /// <summary>Tells that something is too dear.</summary>
    public void UI_NotEnough(Price price)
    {
        string name = price.Money == Money.Crystal ? "UI-Popup_NotEnough_Crystal" : "UI-Popup_NotEnough_Moneys";
        Open<UI_IAPStore_NotEnough_Moneys>(name)!.Show_NotEnough_Moneys(price);
    }

    Screen? block;

    /// <summary>Takes every tap until UnActive_Block.</summary>
    public void Active_Block()
    {
        if (block is not { Visible: true })
            block = Open<UI_Popup_Block>();
    }

    public void UnActive_Block() => block?.Hide();
}
