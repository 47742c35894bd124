using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Backs the whole game up to a place outside this installation, and brings a backup here. Whoever has a backup's code has
/// the backup; nothing else leads to it.</summary>
public sealed class CloudSaveManager : Manager<CloudSaveManager>, ITicks
{
    const string Collection = "CloudData";
    const float Pause = 180;

    /// <summary>A place that hangs must not hang the game.</summary>
    const double Patience = 20;

    /// <summary>The next restore leaves its backup where it is.</summary>
    public bool isCheat;

    /// <summary>Seconds until the player may back up again.</summary>
    public float delayTime { get; private set; }
    public bool isUploadDelay => delayTime > 0;

    /// <summary>The code of the backup that is being restored. It goes when everything from it is on this disk.</summary>
    string? restoring;

    static IDocumentStore Documents => World.Current.Platform.Documents;

    /// <summary>Whoever sees the name doesn't know the code, and can't use it as one.</summary>
    static string documnetId(string code) => "Backup_" + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(code)));

    /// <summary>Older backups are named by the code itself.</summary>
    static string Older(string code) => "CloudData_" + code;

    protected override void Start() => JsonManager.instance.Restored += Release;

    public void Tick() => delayTime = Math.Max(0, delayTime - (float)World.Step);

    public void Cloud_Upload() => Cloud_Upload(Installation.BackupCode);

    public void Cloud_Upload(string code)
    {
        isCheat = false;
        ItemManager.instance.Settle();
        var copy = JsonManager.instance.Set_CloudData();
        Ask(
            answer => Read(code, old =>
                {
                    if (old.Failed)
                        answer(old);
                    else
                        Documents.Write(Collection, documnetId(code), Merge(old.Text, copy), answer);
                }),
            answer =>
            {
                if (answer.Failed)
                    GameManager.instance.Popup_Message("Popup_Cloud_Upload_Fail");
                else
                {
                    Documents.Delete(Collection, Older(code), _ => { });
                    UIManager.Open<UI_Popup_CloudSave>().mText_UUID.Text = code;
                    delayTime = Pause;
                }
            }
        );
    }

    static void Read(string code, Action<DocumentAnswer> answer) => Documents.Read(Collection, documnetId(code), found =>
        {
            if (found.Failed || found.Text != null)
                answer(found);
            else
                Documents.Read(Collection, Older(code), answer);
        });

    /// <summary>What only another version of the game knows stays in its backup.</summary>
    static string Merge(string? old, string copy)
    {
        try
        {
            if (old == null || JsonNode.Parse(old) is not JsonObject fields)
                return copy;
            var merged = JsonNode.Parse(copy)!.AsObject();
            foreach (var (name, value) in fields.Where(f => !merged.ContainsKey(f.Key)).ToArray())
                merged[name] = value?.DeepClone();
            return merged.ToJsonString();
        }
        catch (JsonException)
        {
            return copy;
        }
    }

    /// <summary>Shows what a code leads to.</summary>
    public void Check_Cloud_Download(string code) =>
        Find(code, copy =>
            UIManager.Open<UI_Popup_CloudData>().SetValue_CloudData(code, copy.UserData_Honor, copy.Cloud_Save_Date)
        );

    /// <summary>Begins the game anew from a backup.</summary>
    public void Cloud_Download(string code) => Find(code, copy =>
        {
            restoring = isCheat ? null : code;
            isCheat = false;
            JsonManager.instance.SCD = copy;
            World.Platform.Preferences.Set("LoginType", 3);
            GameManager.instance.GameRestart();
        });

    void Find(string code, Action<SaveCloudData> found)
    {
        if (!code.All(c => char.IsAsciiLetterOrDigit(c) || c is '-' or '_'))
            Missing();
        else
            Ask(
                answer => Read(code, answer),
                answer =>
                {
                    if (answer.Failed)
                        GameManager.instance.Popup_Message("Popup_Cloud_Unreachable");
                    else if (answer.Text == null)
                        Missing();
                    else if (SaveCloudData.Read(answer.Text) is { } copy && JsonManager.instance.IsReadable(copy))
                        found(copy);
                    else
                        GameManager.instance.Popup_Message("Popup_Cloud_Damaged");
                }
            );
    }

    static void Missing() => Kit.Tell("Popup_Cloud_Load_Fail");

    /// <summary>Keeps the player waiting until there is an answer, or it has taken too long for one.</summary>
    void Ask(Action<Action<DocumentAnswer>> question, Action<DocumentAnswer> answered)
    {
        var game = GameManager.instance;
        var loading = UIManager.Open<UI_Popup_Store_Loading>();
        bool done = false;
        After(Patience, () => Answer(new(null, "no answer")));
        question(Answer);

        void Answer(DocumentAnswer answer)
        {
            // The resort may have been closed meanwhile.
            if (done || GameManager.instance != game)
                return;
            done = true;
            loading?.Hide();
            if (answer.Failed)
                World.Platform.Log.Say($"The backups can't be used: {answer.Fault}");
            answered(answer);
        }
    }

    void Release()
    {
        if (restoring is { } code)
            foreach (var name in new[] { documnetId(code), Older(code) })
                Documents.Delete(Collection, name, _ => { });
        restoring = null;
    }
}
