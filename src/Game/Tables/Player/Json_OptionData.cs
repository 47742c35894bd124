namespace Mewbay.Game;

/// <summary>What the player has chosen for this device. For music, effects and notifications 0 is on.</summary>
[Saved]
public sealed class Data_Option : Row
{
    public int Option_BGM,
        Option_SFX,
        Option_Notification,
        Option_Language,
        Option_Fishing_Bait_Equip;
}

/// <summary>The options. They are there before the texts and the other tables, and go into no copy.</summary>
public sealed class Json_OptionData() : Table<Json_OptionData, Data_Option>(0, "OptionData", Merge.Single, "")
{
    /// <summary>For who needs to know no more than the player's language.</summary>
    public const string File = "JsonData_00_OptionData.json";
    const int English = 1;

    public Data_Option OptionData => Rows[0];
    protected override bool Sealed => false;

    bool fresh;

    /// <summary>Reads the options. Where there are none, the language is that of the device.</summary>
    public void CheckJson()
    {
        fresh = !HasFile;
        CheckData();
        if (fresh)
            OptionData.Option_Language = OfDevice(World.Platform.Language);
    }

    protected override void Lost() => fresh = true;

    protected override void Loaded()
    {
        if (OptionData.Option_Language < 0 || OptionData.Option_Language >= Language.All.Length)
            OptionData.Option_Language = English;
    }

    public void Fishing_Toggle_Bait_Equip()
    {
        OptionData.Option_Fishing_Bait_Equip = OptionData.Option_Fishing_Bait_Equip == 0 ? 1 : 0;
        Save();
    }

    public static int OfDevice(string language)
    {
        string spoken = language.Split('-', '_') switch
        {
            ["zh", "Hant" or "TW" or "HK" or "MO", ..] => "zh-Hant",
            var parts => parts[0],
        };
        int id = Array.FindIndex(Language.All, l => l.Device == spoken);
        return id < 0 ? English : id;
    }
}
