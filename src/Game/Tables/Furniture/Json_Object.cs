namespace Mewbay.Game;

/// <summary>A piece of furniture.</summary>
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

    /// <summary>How far up the way to a grand hotel it stands; menus show pieces in this order.</summary>
    public int rung;

    /// <summary>"chair/07-tea": rules read the number, the picture is called "chair/tea".</summary>
    public string img_num = "";

    /// <summary>The picture that shows it, and what it is in the room.</summary>
    public string Picture => string.Concat(img_num.Where(c => c != '-' && !char.IsDigit(c)));

    public string Family => Picture.Split('/')[0];

    /// <summary>In spring, apples buy what other feasts gave. The palm keeps its things, and friends (kind 4) theirs.</summary>
    public bool OnSale => money_kind == 3 && @event != 7 && Feast.SecondBirthday.On;

    /// <summary>What it costs; none for what isn't sold in the furniture menu.</summary>
    public virtual Price? Price =>
        money_kind switch
        {
            0 => new(Money.Apple, buy),
            1 => new(Money.Shell, buy),
            2 => new(Money.Crystal, buy),
            3 when OnSale => new(Money.Apple, buy),
            _ => null,
        };

    /// <summary>Honor keeps it from those who pay with what guests leave, never from those who pay with crystals.</summary>
    public bool Reached => Price?.Money == Money.Crystal || Money.Honor.Owned >= need_honor;

    /// <summary>What it earns a minute at the reception.</summary>
    public virtual int Apples => add_ability;

    /// <summary>What it brings besides Honor.</summary>
    public virtual (string Icon, string Gain)? Bonus => add_ability == 0 ? null : ("Icon_Apple", $"+{add_ability}");
}

/// <summary>The furniture of a room, whatever columns its table adds.</summary>
public interface IFurniture
{
    /// <summary>The keys of the categories, by which rooms and panels name them.</summary>
    IReadOnlyList<string> Keys { get; }

    /// <summary>The pieces of a category.</summary>
    IReadOnlyList<Data_Object> this[string key] { get; }

    IReadOnlyList<Data_Object> All { get; }

    /// <summary>Puts a piece in the place of the one that stands in the room.</summary>
    void Json_Equip(string object_name, int object_num);
}

/// <summary>The furniture of a room. Each category has a key and a hundred indexes, one category after the other.</summary>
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

    /// <summary>The piece with this index, or an empty one that belongs to no room.</summary>
    public TRow Get_ObjectData(int id) => Rows.Find(r => r.index == id) ?? new();
}
