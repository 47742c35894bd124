using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Where something comes from that its own menu doesn't sell: a line that says so, and the way there. What is had in a new place gets an
/// entry here, and all menus lead there.</summary>
public sealed record Elsewhere(string Line)
{
    public static readonly Elsewhere Palm = new("Skill_Massage_Field_08")
        {
            Screen = "UI-Popup_Gacha",
            Closed = () => Game.Palm.Closed,
        },
        Friends = new("Facility_Moregame_Field_00") { Screen = "UI-Popup_MoreGames" };

    /// <summary>The screen where it is to be had; none where one meets it in the resort.</summary>
    public string Screen { private get; init; } = "";

    /// <summary>Why it can't be had today; nothing when it can.</summary>
    public Func<string?> Closed { get; private init; } = () => null;

    /// <summary>From what happens only at one time of the year.</summary>
    public static Elsewhere InSeason(int window, string line, string closed = "Popup_Facility_No_Buy_Message_00") =>
        new(line) { Closed = () => SeasonTime.CheckSeasonTime(window) ? null : closed };

    /// <summary>By the type of a skill or a wig; none for those that are learned for apples.</summary>
    public static Elsewhere? Of(int type) =>
        type switch
        {
            0 => null,
            2 => Palm,
            _ => InSeason(Feast.Halloween.Window, "Popup_Howlloween_2022_Message_10", "Massage_Event_Season_Message") with { Screen = Feast.Halloween.Screen },
        };

    public void Go() => Go(null);

    /// <summary>`wish` is what the player looks for in the palm. What hangs there only in other weeks has its day told.</summary>
    public void Go(Data_GachaList? wish)
    {
        Kit.Click();
        if (Closed() is { } why)
            GameManager.instance.Send_System_Message($"{Texts.Get(why)}\n{Texts.Get(Line)}");
        else if (World.Current.Screens.Get(Screen) is { } there)
        {
            World.Current.Screens.HideAll();
            there.Show();
            if (this == Palm && wish is { Hangs: false })
                Kit.Tell("Palm_Later", Json_Gacha.Day(Json_Gacha.instance.Returns(wish)));
        }
        else
            Kit.Tell(Line);
    }
}
