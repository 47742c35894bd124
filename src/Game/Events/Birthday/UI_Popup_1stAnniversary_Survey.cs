/*
 * Invites the player to a survey on a web page and pays 100 crystals for the first visit. The
 * address follows the platform's language, while the order of the dates follows the language
 * option of the game.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Asks what the player thinks after a year, on a page outside. The first visit is thanked for.</summary>
[Popup("UI-Popup_1stAnniversary_Survey")]
public sealed class UI_Popup_1stAnniversary_Survey : Popup
{
    static readonly Sum thanks = new(Money.Crystal, 100);

    static Platform Platform => World.Current.Platform;
    static string Address => Platform.Language.StartsWith("ko") ? Platform.Settings.Survey.Korean : Platform.Settings.Survey.Others;
    /// <summary>
    /// The album shows its pencil button only when this holds, so an address that is empty or not
    /// https hides the survey.
    /// </summary>
    public static bool Asked => Address.StartsWith("https://");

    protected override Node Layout()
    {
        int language = Json_OptionData.instance.OptionData.Option_Language;
        return Panel(
            "Birthday_Survey",
            860,
            Portrait("pang/happy"),
            Say("Birthday_Survey_Message"),
            Line(Type.Heading, $"{Localizing_Date("04", "21", language)}~{Localizing_Date("05", "21", language)}", 600, 60),
            Button("Birthday_Survey_Go", Go_Survey, Tone.Buy)
        );
    }

    /// <summary>
    /// Languages 0, 1, 4, 5 and 8 put the month first, as in 04/21. The others get 21/04.
    /// </summary>
    public static string Localizing_Date(string month, string day, int language) => language is 0 or 1 or 4 or 5 or 8 ? $"{month}/{day}" : $"{day}/{month}";

    void Go_Survey()
    {
        Click();
        // The page is opened before IsFirst is asked, so a failed opening doesn't use up the
        // reward.
        if (Platform.Sharing.Open(Address) && Platform.Preferences.IsFirst("1st_SurveyReward"))
            UIManager.Open<UI_Popup_Present>().Show_GetItems(thanks);
    }
}
