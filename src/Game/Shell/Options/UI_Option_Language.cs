/*
 * Shows a button for each language, with the current one in another tone. The id handed on is the
 * place in Language.All, the same number that the options store.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>All languages, each in its own words.</summary>
[Popup("UI-Popup_Option_Language")]
public sealed class UI_Option_Language : Popup
{
    protected override Node Layout() => Panel("Option_Language", 920, Stack.Grid(2, 20, Language.All.Select((_, id) => Choice(id))));

    SoapButton Choice(int id)
    {
        bool chosen = id == Json_OptionData.instance.OptionData.Option_Language;
        return PlainButton(Language.All[id].Name, () => Translation_Language(id), chosen ? Tone.Buy : Tone.Quiet, 380);
    }

    void Translation_Language(int id)
    {
        Click();
        Language.Trans_Location(id);
        Hide();
        // The options wrote the language's name on their button at layout, so they close too.
        UIManager.Close<UI_Option>();
    }
}
