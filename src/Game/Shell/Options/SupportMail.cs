/*
 * Builds a mailto link with the game's version in the subject and facts about the device in the
 * body. It only returns text: the caller opens it, and the player can still edit the letter.
 */
using System.Globalization;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The letter that a player who needs help finds begun in the mail program.</summary>
public static class SupportMail
{
    public static string Link()
    {
        var platform = World.Current.Platform;
        var machine = platform.Machine;
        // The language chosen in the options. The System line names the device's own, so the two
        // may differ.
        int language = Json_OptionData.instance.OptionData.Option_Language;
        string[] lines =
        [
            "The next information will help the team understand your concerns, "
                + "if you don't feel happy sharing any of this information you can delete it.",
            "",
            $"System: {Language.All[Json_OptionData.OfDevice(platform.Language)].English} - {machine.Model} - {machine.System}",
            $"Language: {Language.All[language].English}",
            string.Create(CultureInfo.InvariantCulture, $"Battery Level: {machine.Battery * 100}"),
            $"Memory: {machine.Megabytes}",
            $"ID: {Installation.Id}",
        ];
        // Mail bodies part their lines with CR and LF, which Escape turns into %0D%0A.
        var body = string.Concat(lines.Select(line => line + "\r\n"));
        return $"mailto:{platform.Settings.SupportAddress}?subject={Escape("Mewbay - V:" + Installation.Version)}&body={Escape(body)}";
    }

    static string Escape(string text) => Uri.EscapeDataString(text);
}
