/*
 * Leads from the offer to rename the resort to the field where the name is typed. A name passes
 * two buttons: Confirm_Name checks it and remembers it in store_name, and only then can
 * Decision_StoreName save it. Changing the text after the check switches the second button off
 * again.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Offers to paint the resort's sign anew.</summary>
[Popup("UI-Popup_AD_Rename")]
public sealed class UI_Popup_Rename : Popup
{
    protected override bool HasClose => false;

    protected override Node Layout() =>
        Panel(
            "Rename_Title",
            820,
            Icon("pencil", 150),
            Say("Rename_Message"),
            Row(Late(Button("Button_NoThanks", Leave, Tone.Quiet)), Button("Rename_Yes", Rename_ViewAd))
        );

    void Rename_ViewAd()
    {
        Click();
        UIManager.Open<UI_Popup_Storename>();
        UIManager.Close<UI_Option>();
        Hide();
    }
}

/// <summary>Takes a name for the resort once it has been looked at.</summary>
[Popup("UI-Popup_StoreName")]
public sealed class UI_Popup_Storename : Popup
{
    /// <summary>
    /// Counted in UTF-8: twelve Latin letters fill 12 bytes, six Korean syllables of 3 bytes each
    /// fill 18.
    /// </summary>
    const int MostBytes = 12,
        MostBytesKorean = 18;

    public readonly TextField name_field = Field(640);
    public readonly SoapButton Btn_Confirm,
        Btn_Decision;
    readonly string[] filtering;
    string store_name = "";

    public UI_Popup_Storename()
    {
        Btn_Confirm = Button("StoreName_Check", Confirm_Name);
        Btn_Decision = Button("StoreName_Take", Decision_StoreName, Tone.Buy);
        Btn_Decision.On = false;
        // A missing list counts as an empty one, so no word is refused. Each row needs a "filter"
        // entry, or the constructor throws.
        var words = World.Platform.Resources.Text("00_JSON/Name_Filter") ?? "[]";
        filtering = [.. JsonSerializer.Deserialize<Dictionary<string, string>[]>(words)!.Select(row => row["filter"])];
    }

    protected override Node Layout()
    {
        // What was looked at is what is taken: a letter more, and it must be looked at again.
        name_field.Changed = typed => Decide(typed == store_name && Btn_Decision.On);
        name_field.Entered = _ => Confirm_Name();
        name_field.Admits = typed => !typed.Contains(' ') && !TooLong(typed);
        return Panel("StoreName_Title", 820, Icon("shop", 150), Say("StoreName_Message"), name_field, Row(Btn_Confirm, Btn_Decision));
    }

    /// <summary>
    /// The layer is set to 0 while the name is typed and to 2 on closing. The two calls belong
    /// together.
    /// </summary>
    protected override void Start()
    {
        name_field.Focused = true;
        ResourcesManager.instance.SortLayer_Resources(0);
        Closed += _ => ResourcesManager.instance.SortLayer_Resources(2);
    }

    /// <summary>
    /// Only Confirm_Name can switch the decision on. After a checked "Mew", typing "Mews" and going
    /// back to "Mew" leaves it off, because the handler in Layout also asks whether it was still
    /// on.
    /// </summary>
    void Decide(bool isDecision)
    {
        Btn_Decision.On = isDecision;
        Btn_Confirm.Tone = isDecision ? Tone.Quiet : Tone.Use;
    }

    public void Confirm_Name()
    {
        Click();
        var typed = name_field.Text.Replace(" ", "");
        // One character that isn't allowed empties the whole name. A name that is merely too long
        // stays in the field to be shortened.
        name_field.Text = store_name = typed.All(Allowed) ? typed : "";
        // Finds a filtered word anywhere inside the name, with upper and lower case kept apart.
        bool rude = filtering.Any(word => store_name.Contains(word, StringComparison.Ordinal)),
            tooLong = TooLong(typed);
        if (rude)
            name_field.Text = store_name = "";
        Decide(store_name != "" && !tooLong);
        name_field.Focused = !Btn_Decision.On;
        // A rude word is reported first, then excess length. The last message serves both an empty
        // name and forbidden characters.
        if (!Btn_Decision.On)
            GameManager.instance.Send_System_Message(
                rude ? "나쁜 말은 안되요!" : Texts.Get(tooLong ? "Popup_Shop_Name_Message_02" : "Popup_Shop_Name_Message_03")
            );
    }

    /// <summary>
    /// A single letter of the OtherLetter category, such as a Korean syllable, raises the limit for
    /// the whole name.
    /// </summary>
    static bool TooLong(string name) =>
        Encoding.UTF8.GetByteCount(name) > (name.Any(c => char.GetUnicodeCategory(c) == UnicodeCategory.OtherLetter) ? MostBytesKorean : MostBytes);

    static bool Allowed(char c) => c is '^' or >= '0' and <= '9' or >= 'a' and <= 'z' or >= 'A' and <= 'Z' or >= '가' and <= '힣';

    public void Decision_StoreName()
    {
        Click();
        // Saves the name that was checked, not the field's present text.
        Json_UserData.instance.UserData.UserData_StoreName = store_name;
        Json_UserData.instance.Save();
        Hide();
    }
}
