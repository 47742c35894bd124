namespace Mewbay.Game;

/// A piece of furniture.
public abstract class Data_Object : Row
{
    [Saved]
    public int get,
        set;
    public int add_ability,
        add_honor,
        need_honor,
        money_kind,
        buy;
    public string name = "",
        content = "",
        field_01 = "",
        field_02 = "",
        field_03 = "";
    public int special,
        @event,
        set_num;

    /// "chair/07-tea": rules read the number, the picture is called "chair/tea".
    public string img_num = "";

    /// The picture that shows it, and what it is in the room.
    public string Picture => string.Concat(img_num.Where(c => c != '-' && !char.IsDigit(c)));

    /// What it costs; none for what isn't sold in the furniture menu.
    public virtual Price? Price =>
        money_kind switch
        {
            0 => new(Money.Apple, buy),
            1 => new(Money.Shell, buy),
            2 => new(Money.Crystal, buy),
            _ => null,
        };

    /// Honor keeps it from those who pay with what guests leave, never from those who pay with crystals.
    public bool Reached => Price?.Money == Money.Crystal || Money.Honor.Owned >= need_honor;

    /// What it earns a minute at the reception.
    public virtual int Apples => add_ability;

    /// What it brings besides Honor.
    public virtual (string Icon, string Gain)? Bonus => add_ability == 0 ? null : ("Icon_Apple", $"+{add_ability}");
}

/// The furniture of a room, whatever columns its table adds.
public interface IFurniture
{
    /// The keys of the categories, by which rooms and panels name them.
    IReadOnlyList<string> Keys { get; }

    /// The pieces of a category.
    IReadOnlyList<Data_Object> this[string key] { get; }

    IReadOnlyList<Data_Object> All { get; }

    /// Puts a piece in the place of the one that stands in the room.
    void Json_Equip(string object_name, int object_num);
}

/// The furniture of a room. Each category has a key and a hundred indexes, one category after the other.
public abstract class Json_Object<TSelf, TRow>(int number, string name, string cloudName, int first, string keys)
    : Table<TSelf, TRow>(number, name, Merge.ByIndex, cloudName),
        IFurniture
    where TSelf : Json_Object<TSelf, TRow>
    where TRow : Data_Object, new()
{
    readonly string[] keys = keys.Split(' ');

    public IReadOnlyList<string> Keys => keys;

    public List<TRow> this[string key] => Band(first + 100 * Array.IndexOf(keys, key));

    IReadOnlyList<Data_Object> IFurniture.this[string key] => this[key];

    public IReadOnlyList<Data_Object> All => Rows;

    public void Json_Equip(string object_name, int object_num)
    {
        var pieces = keys.Contains(object_name) ? this[object_name] : [];
        if (object_num >= 0 && object_num < pieces.Count)
            for (int i = 0; i < pieces.Count; i++)
                pieces[i].set = i == object_num ? 1 : 0;
        Data_Counter.instance.SetCur_AppleValue();
        Save();
    }

    /// The piece with this index, or an empty one that belongs to no room.
    public TRow Get_ObjectData(int id) => Rows.Find(r => r.index == id) ?? new();

    public bool Check_AllHaveSet(int set) => Rows.TrueForAll(r => r.set_num != set || r.get != 0);

    /// What the pieces of a set cost that the player doesn't own.
    public int Get_CrystalPriceFindSetNum(int set) => Rows.Where(r => r.set_num == set && r.get == 0).Sum(r => r.buy);

    /// One piece for each category: that of the set, or else the first. Places that are alike count as one.
    public List<TRow> GetList_ObjectDataFindSetNum(int set) =>
        [.. keys.Where(key => !char.IsDigit(key[^1]) || key.EndsWith("_01")).Select(key => this[key].Find(r => r.set_num == set) ?? this[key][0])];

    /// At how many of the places that are alike a piece of the set is missing.
    protected int Lacking(int set, string places) =>
        keys.Count(key => key.StartsWith(places) && this[key].Exists(r => r.set_num == set && r.get == 0));
}
