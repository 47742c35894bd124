using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

// What the buttons of the HUD open, and when they don't.
public sealed partial class UIManager
{
    static GameManager Game => GameManager.instance;
    static TutorialManager Tutorial => TutorialManager.instance;

    static bool Running => Game.isGameInitialize && !Tutorial.Tutorial_Waterpark && !Tutorial.Tutorial_Fishing;
    static bool Free => Running && !Game.isTutorial && !Game.isStory;

    /// A fresh screen, already shown; none when there is none of that name.
    public static T? Open<T>(string name)
        where T : Screen
    {
        var screen = World.Current.Screens.Get(name) as T;
        screen?.Show();
        return screen;
    }

    public void UI_Popup_Facility()
    {
        if (!Running)
        {
            Game.Refuse();
            return;
        }
        var room = ScreenControl.instance.Here;
        if (room is { Open: false, Plan.Apart: true })
        {
            Game.Send_System_Message(Texts.Get("Popup_Fishery_Message_11"));
            return;
        }
        Kit.Click();
        Open<UI_Facility>("UI-Popup_Facility")?.Select_Menu(room.Plan.Tab);
    }

    public void UI_Popup_Staff()
    {
        if (!Running)
        {
            Game.Refuse();
            return;
        }
        Open<UI_Staff>("UI-Popup_Staff")
            ?.Select_Menu(
                ScreenControl.instance.Room_Num switch
                {
                    RoomNumber.Massage => 1,
                    RoomNumber.Hair => 2,
                    _ => 0,
                }
            );
        UI_Notice_Staff_Tired();
    }

    public void UI_Popup_Quest()
    {
        if (Free)
            Open<Screen>("UI-Popup_Quest");
        else
            Game.Refuse();
    }

    public void UI_Popup_MessageBox()
    {
        if (!Free)
            return;
        Kit.Click();
        Open<Screen>("UI-Popup_MessageBox");
    }

    public void UI_Menu_Open()
    {
        if (!Running)
        {
            Game.Refuse();
            return;
        }
        Kit.Click();
        Open<Screen>("UI-Popup_Menu");
    }

    public void UI_Promote()
    {
        if (Game.isGameInitialize || Tutorial.Tutorial_Promote)
            Game.Promote_Guest();
    }

    public void UI_Event_Roulett()
    {
        Kit.Click();
        if (Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete))
            Open<Screen>("UI-Popup_Roulett");
    }

    /// Goes to the desk in the rest area, where staff are hired.
    public void UI_Popup_StaffToEmployee()
    {
        Kit.Click();
        Run(StaffToEmployee());
    }

    IEnumerator StaffToEmployee()
    {
        World.Screens.Hide("UI-Popup_Staff");
        ScreenControl.instance.SwipeToRestroom();
        yield return Wait.Seconds(.15);
        Open<Screen>("UI-Popup_Employee_Staff_Select");
    }

    /// Tells that something is too dear.
    public void UI_NotEnough(Price price)
    {
        if (price.Money == Money.Crystal)
            Open<Screen>("UI-Popup_NotEnough_Crystal");
        else
            Open<UI_IAPStore_NotEnough_Moneys>("UI-Popup_NotEnough_Moneys")?.Show_NotEnough_Moneys(price);
    }

    public void UI_NotEnough_Blackticket() => Open<Screen>("UI-Popup_NotEnough_Blackticket");

    Screen? block;

    /// Takes every tap until UnActive_Block.
    public void Active_Block()
    {
        if (block is not { Visible: true })
            block = Open<Screen>("UI-Popup_Block");
    }

    public void UnActive_Block() => block?.Hide();
}
