using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>How what the player has done finds its way back into the rows of the design.</summary>
public enum Merge
{
    /// <summary>By the index of the row.</summary>
    ByIndex,

    /// <summary>By the place of the row in the table.</summary>
    ByPosition,

    /// <summary>By place too, and the save doesn't even hold the index.</summary>
    ByPlaceAlone,

    /// <summary>There is no design: the saved rows are the table.</summary>
    SavedList,

    /// <summary>The table is one row. Its files hold an object instead of a list.</summary>
    Single,
}

/// <summary>What the store does with any table.</summary>
public interface ITable
{
    /// <summary>The name under which the cloud copy holds the table's records.</summary>
    string CloudName { get; }
    string SavePath { get; }
    bool HasFile { get; }
    void CheckData();
    void Parsing_Json();
    void Load_From_Cloud();

    /// <summary>Whether most of what these records of a copy should say can be read.</summary>
    bool IsReadable(string records);
    void Data_Repair();
    void Save();
    string Set_CloudData();

    /// <summary>What a new day gives back; `monday` when a new week has begun as well.</summary>
    void NewDay(bool monday);
}

/// <summary>A table: rows that ship with the game, and what the player has made of them. A table class says only what it is;
/// its rows say which of their columns are saved.</summary>
public abstract class Table<TSelf, TRow>(int number, string name, Merge merge, string cloudName) : Manager<TSelf>, ITable
    where TSelf : Table<TSelf, TRow>
    where TRow : Row, new()
{
    static readonly Column[] all = Column.Of(typeof(TRow));

    readonly Merge merge = merge;
    readonly string file = $"JsonData_{number:00}_{name}";
    readonly Columns designed = new(merge == Merge.Single ? all[1..] : all),
        saved = new(all.Where((c, i) => i == 0 ? merge is not (Merge.Single or Merge.ByPlaceAlone) : c.Saved != null));
    readonly Dictionary<int, List<TRow>> bands = [];

    /// <summary>The player's file can't be read now, but perhaps later: nothing may be written over it.</summary>
    bool untouched;

    public List<TRow> Rows { get; private set; } = [];

    /// <summary>The player's records as the last load found them.</summary>
    protected IReadOnlyList<TRow> Records { get; private set; } = [];

    public string CloudName => cloudName;

    /// <summary>Whether the player's file is sealed, and stands with the others. If not, it is plain text beside their folder.</summary>
    protected virtual bool Sealed => true;

    public string SavePath => (Sealed ? JsonManager.SavePath + "/" : "") + file + ".json";

    public bool HasFile => World.Platform.Files.Has(SavePath);

    /// <summary>A normal start: what the player has, or a fresh table.</summary>
    public void CheckData()
    {
        // After a disk that was full, what is in memory is newer than the file.
        var unsaved = World.Unsaved.Waiting(SavePath);
        Parsing();
        if (unsaved != null)
            Bring(unsaved);
        else if (!Load())
            Save();
        Loaded();
    }

    /// <summary>A fresh table, whatever the player had.</summary>
    public void Parsing_Json()
    {
        Parsing();
        Loaded();
        Save();
    }

    /// <summary>What the cloud copy holds, or a fresh table when it holds nothing for this one.</summary>
    public virtual void Load_From_Cloud()
    {
        Parsing();
        if (JsonManager.instance.SCD is { } copy && copy[cloudName] is { } records && Bring(records) is { Count: > 0 } faults)
        {
            copy.Damaged = true;
            Damaged();
            World.Platform.Log.Say($"{cloudName} of the cloud copy: {Say(faults)}");
        }
        Loaded();
        Save();
    }

    public bool IsReadable(string records)
    {
        var faults = new HashSet<string>();
        int count = saved.Read(records, _ => new TRow(), faults).Count(r => r != null);
        return faults.Count <= saved.Count / 2 && (count > 0 || merge == Merge.SavedList);
    }

    /// <summary>The rows as designed.</summary>
    public virtual void Parsing() => SetRows(merge == Merge.SavedList ? [] : Design());

    /// <summary>The rows are complete, whichever way they came.</summary>
    protected virtual void Loaded() { }

    /// <summary>Not all of what the player had can be read.</summary>
    protected virtual void Damaged() { }

    /// <summary>None of it can.</summary>
    protected virtual void Lost() => Damaged();

    void LosePage()
    {
        if (Sealed && this is not Json_UserData)
            JsonManager.instance.LacksPages = JsonManager.instance.needRepair = true;
        Lost();
    }

    /// <summary>There is none, and the table may be newer than the player's game.</summary>
    protected virtual void Missing() { }

    public virtual void NewDay(bool monday) { }

    /// <summary>What a table may do, after all are loaded, to make up for a lost file.</summary>
    public virtual void Data_Repair() { }

    /// <summary>Marks the table. It is written at the end of the tick; one that couldn't be made leaves the player's file alone.</summary>
    public void Save()
    {
        if (!untouched && (Rows.Count > 0 || merge == Merge.SavedList))
            World.Unsaved.Add(SavePath, SavedText, Close);
    }

    string SavedText() => Text(asList: merge != Merge.Single);

    string Close(string text) => Sealed ? Seal.Close(text, World.Platform.Settings.SaveKey) : text;

    string Open(string text) => Sealed ? Seal.Open(text, World.Platform.Settings.SaveKey) : text;

    /// <summary>The player's records for the cloud copy: always a list.</summary>
    public string Set_CloudData() => Text(asList: true);

    /// <summary>The rows from an index on: so the lists by category are cut out of the table.</summary>
    protected List<TRow> Band(int first, int count = 100)
    {
        if (!bands.TryGetValue(first, out var band))
            bands[first] = band = Rows.FindAll(r => r.index >= first && r.index < first + count);
        return band;
    }

    protected void SetRows(List<TRow> rows)
    {
        (Rows, untouched) = (rows, false);
        bands.Clear();
    }

    List<TRow> Design()
    {
        var resource = "00_Json/" + file;
        var text = World.Platform.Resources.Text(resource) ?? throw new InvalidDataException($"there is no {resource}");
        var faults = new HashSet<string>();
        var rows = designed.Read(text, place => faults.Count == 0 ? new TRow() : throw Faulty(place - 1), faults);
        return faults.Count == 0 ? [.. rows.OfType<TRow>()] : throw Faulty(rows.Count - 1);

        InvalidDataException Faulty(int place) => new($"{resource}, row {place}: {Say(faults)}");
    }

    /// <summary>False when there is nothing of the player's to load. What can't be read is kept under another name.</summary>
    bool Load()
    {
        var path = SavePath;
        try
        {
            if (World.Platform.Files.Read(path) is not { } text)
            {
                if (Sealed && JsonManager.instance.HadAll)
                {
                    World.Platform.Log.Say($"{path} is missing");
                    LosePage();
                }
                else
                    Missing();
                return false;
            }
            var records = Open(text);
            World.Unsaved.Know(path, records, Close);
            if (Bring(records) is { Count: > 0 } faults)
            {
                var kept = World.Platform.Files.NameAside(path);
                World.Platform.Log.Say($"{path}: {Say(faults)}. As it was, it is kept as {kept}");
                World.Unsaved.Add(kept, () => text);
                Damaged();
                Save();
            }
            if (Records.Count == 0 && Rows.Count > 0)
                LosePage();
            return true;
        }
        catch (Exception e) when (e is IOException or CryptographicException or FormatException or JsonException)
        {
            World.Platform.Log.Say($"Failed Decrypt{typeof(TSelf).Name}: {path}: {e.Message} {World.Platform.Files.PutAside(path, out untouched)}");
            LosePage();
            return false;
        }
    }

    static string Say(HashSet<string> faults) => string.Join("; ", faults.Take(10));

    /// <summary>Brings the player's records into the rows and tells what didn't fit. What a record lacks it takes from the design
    /// row at its own place.</summary>
    HashSet<string> Bring(string text)
    {
        var faults = new HashSet<string>();
        var places = saved.Read(text, Designed, faults);
        Records = [.. places.OfType<TRow>()];
        if (Records.Count == 0 && Rows.Count > 0)
            faults.Add("there are no records");
        if (merge == Merge.SavedList)
            SetRows([.. Records]);
        else if (merge == Merge.ByIndex)
            JoinByIndex(places, faults);
        else
            JoinByPosition(places, faults);
        return faults;
    }

    TRow Designed(int place)
    {
        var record = new TRow();
        if (place < Rows.Count)
            saved.Copy(Rows[place], record);
        return record;
    }

    void JoinByIndex(List<TRow?> places, HashSet<string> faults)
    {
        var byIndex = new Dictionary<int, TRow>();
        var doubles = places.Index().Where(r => r.Item is { } record && !byIndex.TryAdd(record.index, record)).ToList();
        // One of two with the same index has lost its own. It may be that of its place.
        foreach (var (place, record) in doubles)
        {
            faults.Add($"row {record!.index} is there more than once");
            if (place < Rows.Count)
                byIndex.TryAdd(record.index = Rows[place].index, record);
        }
        foreach (var row in Rows)
            if (byIndex.Remove(row.index, out var record))
                Take(record, row);
        if (byIndex.Count > 0)
            faults.Add($"there is no row {string.Join(", ", byIndex.Keys)}");
    }

    void JoinByPosition(List<TRow?> places, HashSet<string> faults)
    {
        foreach (var (record, row) in places.Zip(Rows))
            if (record != null)
                Take(record, row);
        if (places.Count > Rows.Count)
            faults.Add($"{places.Count} records are too many for {Rows.Count} rows");
    }

    /// <summary>Gives a row what a record of the player says of it.</summary>
    protected virtual void Take(TRow record, TRow row) => saved.Copy(record, row);

    string Text(bool asList)
    {
        var file = new StringBuilder();
        foreach (var row in Rows)
        {
            file.Append(file.Length == 0 ? "" : ",");
            saved.Write(row, file);
        }
        return asList ? $"[{file}]" : file.ToString();
    }
}
