/*
 * Shows the switches for music, effects and notifications, and leads on to language, name, backup,
 * help, codes and deletion. Layout reads everything from the shared option data, and each switch
 * goes through Flip, which changes that data and saves it at once. Music and effects then redraw
 * their icons from the stored value. The remaining buttons mostly open a popup of their own.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What the player can set, and the ways to backups, to help and to a fresh start.</summary>
[Popup("UI-Popup_Option")]
public sealed class UI_Option : Popup
{
    const float Width = 800;

    /// <summary>
    /// Made without a picture. ShowMusic and ShowEffects supply it, first from Layout and again
    /// after each switch.
    /// </summary>
    readonly Sprite Btn_BGM = Icon("", 76),
        Btn_SFX = Icon("", 76);

    /// <summary>
    /// In the three switches 0 means on and 1 means off, which is why Layout compares with 0.
    /// </summary>
    static Data_Option Options => Json_OptionData.instance.OptionData;

    protected override Node Layout()
    {
        ShowMusic();
        ShowEffects();
        // Read once, at layout. The rename popup closes this one on its way to the name field, so
        // an old name doesn't linger here.
        var name = Line(Type.Button, Json_UserData.instance.UserData.UserData_StoreName);
        Node[] developer = GameManager.instance.EditorMode == 1 ? [PlainButton("Developer", CheatManager.Open_Cheat, Tone.Quiet, 390)] : [];
        // Without a support address there is no help button, and the three that remain make a row
        // of two and a row of one.
        Node[] ways =
        [
            Button("Option_Backup", Cloud_Save, width: 390),
            .. World.Platform.Settings.SupportAddress == "" ? [] : new[] { Button("Option_Help", SendEmail, width: 390) },
            Button("Option_Code", Show_Safe, width: 390),
            Button("Option_Delete", DeleteData, Tone.Close, 390),
        ];
        return Panel(
            "Option_Title",
            Width + Margins.X + Margins.Z,
            [
                Inset(
                    Width,
                    Entry(Btn_BGM, "Option_Music", new Toggle(Options.Option_BGM == 0, _ => BGM_Switch())),
                    Entry(Btn_SFX, "Option_Effects", new Toggle(Options.Option_SFX == 0, _ => SFX_Switch())),
                    Entry(Icon("bell", 76), "Option_Notification", new Toggle(Options.Option_Notification == 0, _ => Notification_Switch()))
                ),
                Inset(
                    Width,
                    Entry(
                        Icon("globe", 76),
                        "Option_Language",
                        PlainButton(Language.All[Options.Option_Language].Name, Translation_Language, Tone.Honey, 330)
                    ),
                    Entry(Icon("shop", 76), "Option_Name", new SoapButton(Tone.Honey, name, Open_Rename, 330))
                ),
                .. ways.Chunk(2).Select(pair => Row(pair)),
                .. developer,
                new Button
                {
                    Size = new(Width, 44),
                    Tap = Copy_Name,
                    Kids = [new Label(Type.Body.In(Ink.Faint), $"Ver {Installation.Version}   ID {Installation.Id}") { Grow = new(1) }],
                },
            ]
        );
    }

    protected override void Start() => ADManager.Show_Banner();

    static Node Entry(Sprite icon, string text, Node control)
    {
        (control.Anchor, control.Pivot) = (new(1, .5f), new(1, .5f));
        // The text gets what the icon and the control leave over: beside a control 330 wide that
        // is 800 - 56 - 96 - 330 - 20 = 298.
        var name = new Words(Type.Heading.At(36).Left(), text)
        {
            Size = new(Width - 56 - 96 - control.Size.X - 20, 80),
            Anchor = new(0, .5f),
            Pivot = new(0, .5f),
            Position = new(96, 0),
        };
        icon.Anchor = new(0, .5f);
        icon.Position = new(38, 0);
        return new Node { Size = new(Width - 56, 84), Kids = [icon, name, control] };
    }

    void ShowMusic() => Btn_BGM.Picture = Options.Option_BGM == 0 ? "icon/music" : "icon/music-off";

    void ShowEffects() => Btn_SFX.Picture = Options.Option_SFX == 0 ? "icon/sound" : "icon/sound-off";

    /// <summary>
    /// Takes the field by reference, so the shared option data itself is changed before Save writes
    /// it. Zero becomes 1, and whatever else was there becomes 0.
    /// </summary>
    static void Flip(ref int option)
    {
        option = option == 0 ? 1 : 0;
        Json_OptionData.instance.Save();
    }

    /// <summary>
    /// The toggle's own value is ignored: the stored option decides. It must be flipped before
    /// ShowMusic, which reads it.
    /// </summary>
    public void BGM_Switch()
    {
        Click();
        Flip(ref Options.Option_BGM);
        ShowMusic();
        SoundManager.instance.BGM_OnOff();
    }

    /// <summary>The click comes last: it is heard when the effects were just switched on.</summary>
    public void SFX_Switch()
    {
        Flip(ref Options.Option_SFX);
        ShowEffects();
        Click();
    }

    void Notification_Switch()
    {
        Click();
        Flip(ref Options.Option_Notification);
    }

    public void Translation_Language()
    {
        Click();
        UIManager.Open<UI_Option_Language>();
    }

    public void Open_Rename() => UIManager.Open<UI_Popup_Rename>();

    public void Cloud_Save()
    {
        Click();
        UIManager.Open<UI_Popup_CloudSelect>();
    }

    public void Show_Safe() => UIManager.Open<UI_Popup_Safe>();

    /// <summary>For those who write without the mail program.</summary>
    public void Copy_Name()
    {
        // The same ID that the support letter carries, so a player can be matched either way.
        World.Platform.Sharing.Clipboard = Installation.Id;
        Tell("Popup_Cloud_Copy_Complete");
    }

    /// <summary>
    /// When no program takes the link, the message names the address, so that the player can write
    /// from elsewhere.
    /// </summary>
    public void SendEmail()
    {
        if (!World.Platform.Sharing.Open(SupportMail.Link()))
            Tell("Option_Help_Fail", World.Platform.Settings.SupportAddress);
    }

    public void DeleteData()
    {
        Click();
        UIManager.Open<UI_Popup_DeleteData_Select>();
    }
}
