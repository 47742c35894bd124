using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Anything that the player can be given: by stores, feasts, codes, quests and games. It is his from the moment in which it is given;
/// whoever shows it does that afterwards.</summary>
public abstract class Present
{
    /// <summary>What it is called: "+ 500", "Table · Tea House".</summary>
    public abstract string Name { get; }

    /// <summary>The same in a list, where there is no picture beside it.</summary>
    public virtual string Line => Name;

    /// <summary>What kind of thing it is, under its picture: "Table".</summary>
    public virtual string Brief => Name.Split(" · ")[0];

    /// <summary>Which of its kind, where that can be seen: "Tea House".</summary>
    public string Model => Name.Split(" · ")[^1];

    /// <summary>As large as it fits.</summary>
    public abstract Node Picture(Vector2 window);

    /// <summary>In use, on a stage so large: worn, sat upon, waving.</summary>
    public virtual Node Show(Vector2 stage) => Picture(stage);

    /// <summary>A key: a line or two about it.</summary>
    public virtual string About => "";

    /// <summary>A key: the room in which the player finds it.</summary>
    public virtual string Where => "";

    /// <summary>What it does for the resort, as keys and values.</summary>
    public virtual IEnumerable<(string Key, string Value)> Facts => [];

    /// <summary>It has a star.</summary>
    public virtual bool Special => false;

    /// <summary>There is no use for a second one.</summary>
    public virtual bool Owned => false;

    /// <summary>What feasts give to whoever has it already.</summary>
    public Present OrCrystals => Owned ? new Sum(Money.Crystal, 30) : this;

    /// <summary>Answers money, which hasn't reached its counter yet.</summary>
    protected abstract Delivery? Take();

    /// <summary>After a loss it is there again. Honor that it brought, and what is worn, hasn't been lost with it.</summary>
    protected virtual void Return() => Take();

    /// <summary>What palm, sets and feasts remember to have given, and won't give again.</summary>
    static IEnumerable<Present> Given =>
        [
            .. Json_Gacha_List.instance.Rows.Where(row => row.Gacha_List_Get == 1).Select(row => row.Present),
            .. CostumeSet.All.SelectMany(set => set.Bonuses).Where(bonus => bonus.Taken).Select(bonus => bonus.Gift),
            .. Enumerable.Range(0, Math.Min(NightWalk.PresentsTaken, NightWalk.Presents)).Select(NightWalk.Brings),
            .. Album.Photographs.Where(photo => photo.Polaroid_Reward_Get == 1).Select(photo => photo.Present),
            .. Json_Event_SummerFesta_Reward.instance.Rows.Where(prize => prize.Taken).Select(prize => prize.Present),
            .. Json_Event_2022_Halloween_Bingo_Reward.instance.Rows.Where(row => row.Halloween_Bingo_Reward_Get == 2).Select(row => row.Present),
            .. Json_Event_1stAnniversary_Attendance.instance.Rows.Where(day => day.Attend_Reward_Get == 1).Select(day => day.Present),
            .. Json_Event_2ndAnniversary_Attendance.instance.Rows.Where(day => day.Attend_Reward_Get == 1).SelectMany(day => day.Presents),
        ];

    /// <summary>After a loss of saves: what was given is there again.</summary>
    public static void Restore()
    {
        if (!JsonManager.instance.LacksPages)
            return;
        foreach (var present in Given.Where(present => present is not Sum && !present.Owned))
            present.Return();
    }

    public void Give() => GiveAll(this);

    /// <summary>Taken from a button; money flies from there to its counter.</summary>
    public virtual void Give(Vector2 from) => Give();

    public static void GiveAll(params IEnumerable<Present> presents)
    {
        foreach (var money in Book(presents))
            ItemManager.instance.Received(money);
    }

    /// <summary>Gives everything, and answers the money: it is underway, and can fly to its counters when the player has seen it.</summary>
    public static Delivery[] Book(params IEnumerable<Present> presents)
    {
        var given = presents.ToArray();
        var money = given.Select(present => present.Take()).OfType<Delivery>().ToArray();
        if (!World.Current.Screens.AnyVisible)
            given.OfType<Piece>().FirstOrDefault(piece => piece.InOpenRoom)?.Reveal();
        return money;
    }
}

/// <summary>Some money.</summary>
public sealed class Sum(Money kind, double amount) : Present
{
    public Money Kind => kind;
    public double Amount => amount;

    public Sum Times(int times) => new(kind, times * amount);

    public override string Name => "+ " + Calcuration_Value.Change_Value(amount);
    public override string Line => $"{Texts.Icon(kind.Icon)} {Calcuration_Value.Change_Value(amount)}";
    public override string Brief => Line;

    public override Node Picture(Vector2 window) => new Sprite("icon/" + kind.Icon, Math.Min(window.X, window.Y));

    public Delivery Deliver() => ItemManager.instance.Deliver(kind, amount);

    protected override Delivery Take() => Deliver();

    public override void Give(Vector2 from) => ResourcesManager.instance.Get_Quest_Reward(kind, amount, from);
}
