using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Leads to skills and wigs that aren't sold for apples: by their type, 1 comes from a feast, 2 falls from the palm.</summary>
public static class Elsewhere
{
    const int Gacha = 2;

    public static void Go(int type)
    {
        Kit.Click();
        if (type == Gacha && Json_Report.instance[Report.PalmShaken].Report_Get == 1)
        {
            World.Current.Screens.HideAll();
            UIManager.Open<Screen>("UI-Popup_Gacha");
            return;
        }
        Kit.Tell(
            type == Gacha ? "Popup_Gacha_Message_05"
            : Feast.Halloween.On ? "Popup_Howlloween_2022_Message_10"
            : "Massage_Event_Season_Message"
        );
    }
}
