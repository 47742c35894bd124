/*
 * Builds the buttons and input lines for the first six tabs of the panel. Select_Cheat_Page reads
 * one of these properties whenever a page is shown, and each read makes new nodes, so captions and
 * lists match the state of that moment. Do makes a button, while Amount and Count make a line for
 * a number and pass it on once it has been parsed.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

// What stands on each page of the panel.
public sealed partial class UI_Popup_Cheat
{
    /// <summary>
    /// Captions with a value, such as "Skip AD", are fixed when the array is built, and their
    /// action must select the page again. The "Open" line puts its text behind "UI-Popup_", so
    /// "Safe" opens UI-Popup_Safe; if nothing opens, the text stays.
    /// </summary>
    Node[] Cheat_Menu =>
        [
            .. new[] { 1, 2, 4, 8 }.Select(speed => Do($"Speed {speed}", () => GameSpeed(speed))),
            Do(Cheat_Daytime),
            Do(Cheat_Nighttime),
            Do(Cheat_ActiveEventSeason),
            Do(Cheat_IncreaseDday),
            Do(Remove_Wating_Guest),
            Do(Cheat_CreateTrash),
            Do(Cheat_ReturnTrain),
            Do(Cheat_BoosterPackage),
            Do(Cheat_BoosterPackageOff),
            Do($"Skip AD : {Game.Cheat_Ad}", Cheat_AD_OnOff),
            Do(Daily_Complete),
            Do(Achievement_Complete),
            Do(Cheat_Get_Report),
            Do(Get_All_Dictionary),
            Do(Cheat_Reset_GuideQuest),
            .. Givers.Select(giver => Do("Complete " + giver.Name, () => Clear(giver.Quests, 1))),
            Entry("UI-Popup_", "Open", name => UIManager.Open<Screen>("UI-Popup_" + name) != null),
            Do("Cloud", () => UIManager.Open<UI_Popup_Cheat_Cloud>()),
            Do("Workbench", () => UIManager.Open<UI_Popup_Workbench>()),
            Do(Toggle_FrameCheck),
            Do(Force_Restart),
            Do(Cheat_Data_Reset),
            Do(App_Crash),
        ];

    /// <summary>
    /// Amount lines take fractions and Count lines don't: 1.5 works for apples but is refused for
    /// catnip. Crystals are typed as a fraction too, but go through Money.Whole first.
    /// </summary>
    static Node[] Cheat_Menu_Money =>
        [
            Amount("Apples", n => Money.Apple.Earn(n)),
            Amount("Crystals", n => Money.Crystal.Get(Money.Whole(n))),
            Amount("Honor", n => Money.Honor.Get(n)),
            Count("Catnip", n => Money.Catnip.Earn(n)),
            Count("Wool", n => Money.Wool.Get(n)),
            Count("Shells", n => Money.Shell.Get(n)),
            Count("Starfish", n => Money.Starfish.Get(n)),
            Count("Black tickets", n => Money.Ticket.Get(n)),
            Do("Palm points + 1000", () => Json_Gacha.instance.GachaData.Gacha_Mileage += 1000),
        ];

    static Node[] Cheat_Menu_Event_Money =>
        [
            Count("Christmas balls", n => Money.Chrismasball.Earn(n)),
            Count("Anniversary cards", n => Json_Event_UserData.instance.EventData_User.EventData_1stAnniverary_Card_Count += n),
            Count("Anniversary hints", n => Money.Hint.Earn(n)),
            Count("Summer tubes", n => Money.SummerFesta_Tube.Earn(n)),
            Count("Halloween dice", n => Money.Dice.Earn(n)),
            Count("Halloween tickets", n => Money.Bingo.Earn(n)),
        ];

    /// <summary>
    /// The caption is the type's name without its first 14 characters, so each guest class must
    /// begin with "Guest_Special_"; a shorter name would throw.
    /// </summary>
    Node[] Cheat_Menu_Special => [.. SpecialGuestManager.instance.All.Select(guest => Do(guest.GetType().Name["Guest_Special_".Length..], () =>
                {
                    // A guest who is already there isn't invited twice, but the panel hides either
                    // way.
                    if (!guest.On)
                        guest.Invite_Special_Guest();
                    Hide();
                }))];

    /// <summary>
    /// The position in Looks.Business is also the row in the table, so the first five of both must
    /// keep the same order. The number typed replaces the level and isn't added to it, despite the
    /// "+" on the button.
    /// </summary>
    static Node[] Cheat_Menu_BusinessLv =>
        [
            .. Looks.Business.Take(5).Select((name, role) => Count(name, level => Json_Staff_Business.instance.Rows[role].Staff_Business_lv = level)),
            Do(Cheat_AllStaff_ClearTired),
            Do(Cheat_AllStaff_MaxTired),
        ];

    static Node[] Cheat_Menu_Objects =>
        [
            .. ScreenControl.instance.Rooms.Select(room => Do($"{room.Plan.Word} furniture", () => Cheat_GetAll(room))),
            Do("Massages", Json_Skill_Massage.instance.GetAll_Skill),
            Do(Cheat_GetAll_Costumes),
            Do(Cheat_GetAll_Fishes),
            Do(Cheat_Fishingrod_Empty),
            Do(Cheat_Fishingrod_Fixing),
        ];
}
