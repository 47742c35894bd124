/*
 * Sends a backup to the cloud or fetches one, under whatever code stands in the field. Both
 * buttons pass the text on as it is to CloudSaveManager, which does the work.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Backups under any code. One that is restored from here stays where it is.</summary>
[Popup("UI-Popup_Cheat_Cloud")]
public sealed class UI_Popup_Cheat_Cloud : Popup
{
    readonly TextField mText_UID = Field(640, "Code");

    static CloudSaveManager Cloud => CloudSaveManager.instance;

    protected override Node Layout() =>
        Panel(
            new Label(Type.Title, "Cloud"),
            820,
            Space(1, 20),
            mText_UID,
            Row(PlainButton("Upload", Cheat_Upload_CloudData), PlainButton("Download", Cheat_Download_CloudData))
        );

    void Cheat_Upload_CloudData() => Cloud.Cloud_Upload(mText_UID.Text);

    void Cheat_Download_CloudData()
    {
        // Raised before the download is asked for, so that the manager finds it set during that
        // call.
        Cloud.isCheat = true;
        Cloud.Check_Cloud_Download(mText_UID.Text);
    }
}
