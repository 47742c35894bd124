using System.Globalization;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Back up, or bring a backup here?</summary>
[Popup("UI-Popup_CloudSelect")]
public sealed class UI_Popup_CloudSelect : Popup, ITicks
{
    readonly SoapButton Obj_CloudSave;

    public UI_Popup_CloudSelect() => Obj_CloudSave = PlainButton("", Cloud_Save, Tone.Buy, 560);

    static CloudSaveManager Cloud => CloudSaveManager.instance;

    protected override Node Layout()
    {
        Tick();
        return Panel(
            "Option_Backup",
            860,
            Icon("cloud", 170),
            Say("Cloud_Message"),
            new Label(Type.Body.In(Ink.Plum), World.Platform.Documents.Place),
            Obj_CloudSave,
            Button("Cloud_Load", Cloud_Load, width: 560)
        );
    }

    public void Tick()
    {
        if (Obj_CloudSave.Enabled == Cloud.isUploadDelay)
            Obj_CloudSave.Enabled = !Cloud.isUploadDelay;
        Obj_CloudSave.Label.Text = Cloud.isUploadDelay ? Texts.Icon("time") + Duration.Text(Cloud.delayTime) : Texts.Get("Popup_Cloud_Upload");
    }

    void Cloud_Save()
    {
        Click();
        Hide();
        Cloud.Cloud_Upload();
    }

    void Cloud_Load()
    {
        Click();
        UIManager.Open<UI_Popup_CloudLoad>();
        Hide();
    }
}

/// <summary>Asks for the code of a backup.</summary>
[Popup("UI-Popup_CloudLoad")]
public sealed class UI_Popup_CloudLoad : Popup
{
    public readonly TextField mText_UID = Field(700, "Cloud_Code");

    protected override Node Layout() =>
        Panel(
            "Cloud_Load",
            920,
            Icon("download", 150),
            Say("Cloud_Load_Message"),
            mText_UID,
            Row(Button("Cloud_Paste", Paste, Tone.Quiet), Button("Cloud_Find", Download_CloudData))
        );

    protected override void Start()
    {
        mText_UID.Entered = _ =>
        {
            // Else the next key would ask again, behind the answer.
            mText_UID.Focused = false;
            Download_CloudData();
        };
        mText_UID.Focused = true;
    }

    void Paste() => mText_UID.Text = World.Platform.Sharing.Clipboard.Trim();

    void Download_CloudData() => CloudSaveManager.instance.Check_Cloud_Download(mText_UID.Text);
}

/// <summary>Shows what a backup holds before it takes the place of the game here.</summary>
[Popup("UI-Popup_CloudData")]
public sealed class UI_Popup_CloudData : Popup
{
    readonly Label T_Cloud_Date = Line(Type.Message),
        Text_Cloud_Honor = Line(Type.Heading);
    string cloud_uid = "";

    protected override Node Layout() =>
        Panel(
            "Cloud_Data_Title",
            860,
            Inset(700, Text_Cloud_Honor, T_Cloud_Date),
            Say("Cloud_Data_Message"),
            Row(Button("Button_NoThanks", Close, Tone.Quiet), Button("Cloud_Load", Download_CloudData, Tone.Buy))
        );

    public void SetValue_CloudData(string code, double honor, string date)
    {
        cloud_uid = code;
        Text_Cloud_Honor.Text = $"{Texts.Get("Popup_Cloud_Message_03")} {Texts.Icon("honor")} " + honor.ToString("#.#", CultureInfo.InvariantCulture);
        T_Cloud_Date.Text = $"{Texts.Get("Popup_Cloud_Message_02")} {date}";
    }

    void Download_CloudData()
    {
        Click();
        CloudSaveManager.instance.Cloud_Download(cloud_uid);
    }
}

/// <summary>The code to a backup that was just made.</summary>
[Popup("UI-Popup_CloudSave")]
public sealed class UI_Popup_CloudSave : Popup
{
    public readonly Label mText_UUID = Line(Type.Heading, " ");

    protected override Node Layout() =>
        Panel(
            "Cloud_Save_Title",
            860,
            Icon("upload", 150),
            Say("Cloud_Save_Message"),
            Inset(700, mText_UUID),
            Button("Cloud_Copy", Copy_Clipboard, width: 420)
        );

    void Copy_Clipboard()
    {
        Click();
        World.Platform.Sharing.Clipboard = mText_UUID.Text;
        Tell("Popup_Cloud_Copy_Complete");
    }
}
