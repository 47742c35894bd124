using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Keeps all tables, and fills them once for each start of the game.</summary>
public sealed partial class JsonManager : Manager<JsonManager>
{
    /// <summary>The folder of the tables' saves.</summary>
    public const string SavePath = "Save";

    /// <summary>The preference that says how many tables the game had when the player last opened it.</summary>
    const string Known = "Tables";

    readonly ITable[] tables = [];

    /// <summary>The copy that the next load shall restore.</summary>
    public SaveCloudData? SCD;

    /// <summary>Something of the player's couldn't be read: a repair follows when all tables are loaded.</summary>
    public bool needRepair;

    /// <summary>Something else than his profile is lost, and nobody has told him yet.</summary>
    public bool LacksPages;

    public int jsonCount => tables.Length;

    /// <summary>Since the player's last game no table has joined: one without a save has lost it.</summary>
    public bool HadAll => World.Platform.Preferences.Int(Known, tables.Length) == tables.Length;

    /// <summary>Asked before any table is read.</summary>
    public bool KeyFits
    {
        get
        {
            bool fits = Seal.Fits(World.Platform, tables.Select(t => t.SavePath));
            if (!fits)
                World.Platform.Log.Say(
                    $"MEWBAY_SAVE_KEY isn't the key of the saves in {World.Platform.Files.Place(SavePath)}, or hasn't sixteen letters. None of them was touched."
                );
            return fits;
        }
    }

    /// <summary>Tables loaded so far, for the bar on the loading scene.</summary>
    public int Complete_Json_Count { get; private set; }

    /// <summary>The whole of a copy has been restored and is on disk: only now may it go where it came from.</summary>
    public event Action? Restored;

    public JsonManager()
    {
        if (Destroyed)
            return;
        Name = "Tables";
        Add(new ServerTime()).Init();
        tables = MakeTables();
        foreach (var table in tables)
            Add((Node)table);
    }

    public void SaveAll()
    {
        foreach (var table in tables)
            table.Save();
    }

    public void NewDay(bool monday)
    {
        foreach (var table in tables)
            table.NewDay(monday);
    }

    /// <summary>All tables as one text, to be kept outside the game.</summary>
    public string Set_CloudData() => SaveCloudData.Write(tables, ServerTime.Text(ServerTime.Now));

    /// <summary>A copy of which little is left mustn't take the place of a game.</summary>
    public bool IsReadable(SaveCloudData copy) => tables.Count(t => copy[t.CloudName] is { } records && t.IsReadable(records)) > tables.Length / 2;

    /// <summary>Fills all tables, one in a tick: from the copy that was fetched, from the player's files, or fresh.</summary>
    public IEnumerator Load_PlayerData()
    {
        var preferences = World.Platform.Preferences;
        int login = preferences.Int("LoginType");
        needRepair = LacksPages = false;
        if (login == 3)
            preferences.Set("LoginType", 1);
        if (login == 3 && SCD != null)
            return Restore();
        // Whoever has saves isn't new, whatever the preferences have lost.
        bool known = login is 1 or 3 || preferences.Int("GuestConnected") != 0 || tables.Any(t => t.HasFile);
        return known && !preferences.DeletedAll ? Load() : Fresh();
    }

    IEnumerator Load()
    {
        yield return Each(table => table.CheckData());
        Json_UserData.instance.Take_AttendReward();
        Json_FixData.instance.Data_Exchange_GuideQuest();
        yield return Repair();
        World.Platform.Preferences.Set("GuestConnected", 1);
        World.Platform.Preferences.Set(Known, tables.Length);
    }

    /// <summary>Tables that were damaged ask the others what they know.</summary>
    IEnumerator? Repair() => needRepair ? Each(table => table.Data_Repair()) : null;

    IEnumerator Fresh()
    {
        // Whoever leaves in the middle begins anew: half of the saves would look like a loss.
        World.Unsaved.Held = true;
        yield return Each(table => table.Parsing_Json());
        World.Unsaved.Held = false;
        World.Platform.Preferences.Set("GuestConnected", 1);
        World.Platform.Preferences.Set(Known, tables.Length);
        World.Platform.Preferences.DeletedAll = false;
    }

    IEnumerator Restore()
    {
        // Whoever leaves in the middle finds the game as it was, not half of each.
        World.Unsaved.Held = true;
        yield return Each(table => table.Load_From_Cloud());
        Json_FixData.instance.Data_Exchange_GuideQuest();
        yield return Repair();
        World.Platform.Preferences.Set("LoadCloud", 1);
        World.Platform.Preferences.DeletedAll = false;
        World.Unsaved.Held = false;
        bool whole = SCD is { Damaged: false };
        SCD = null;
        yield return Wait.Until(() => !World.Unsaved.Any || World.Unsaved.Refuses);
        if (whole && !World.Unsaved.Any)
            Restored?.Invoke();
    }

    /// <summary>One table at a time, so that the loading scene keeps moving. A table that fails stops no other.</summary>
    IEnumerator Each(Action<ITable> step)
    {
        Complete_Json_Count = 0;
        foreach (var table in tables)
        {
            try
            {
                step(table);
            }
            catch (Exception e) when (!World.Platform.Log.Throws)
            {
                World.Platform.Log.Fault($"{table.GetType().Name} isn't complete", e);
            }
            Complete_Json_Count++;
            yield return null;
        }
    }
}
