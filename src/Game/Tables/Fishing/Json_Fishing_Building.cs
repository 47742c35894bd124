/*
 * Describes the floors and looks of the fishing shop and the jetty as goods that can be bought and
 * chosen. The shared base class handles price, need, ownership and choice; each of the two row
 * types supplies its building, pictures, report and the table to save. The tables also pass the
 * ranks of owned rods or boats to their building when data is repaired.
 */
namespace Mewbay.Game;

/// <summary>A floor or another look of the fishing shop or the jetty.</summary>
public abstract class Data_Building : Row, IGoods
{
    public int Need_Honor,
        Money_Kind,
        Buy;

    [Saved]
    public int Upgrade,
        Set;
    public int Lv,
        Sprite_Num_00,
        Sprite_Num_01,
        Type,
        Sprite_Num;
    public string Name = "";

    protected abstract Building Building { get; }
    public abstract string Picture { get; }

    /// <summary>Pictures of what can be had when it stands.</summary>
    public abstract IEnumerable<string> Brings { get; }

    /// <summary>The report about it, if there is one.</summary>
    protected abstract Report? Report { get; }
    public abstract void Save();

    public string Title => Name;
    public bool Owned => Upgrade == 1;

    public bool Chosen
    {
        get => Set == 1;
        set => Set = value ? 1 : 0;
    }

    public int Missing => 1 - Upgrade;
    /// <summary>
    /// Type 0 costs starfish, any other type crystals.
    /// </summary>
    public Price Price => new(Type == 0 ? Money.Starfish : Money.Crystal, Buy);
    /// <summary>
    /// Only type 0 waits for honor. Null means that nothing is missing, which is so from exactly
    /// Need_Honor on.
    /// </summary>
    public string? Needs => Type == 0 && Money.Honor.Owned < Need_Honor ? $"{Texts.Icon("Icon_Honor")} {Need_Honor}" : null;
    public IEnumerable<IGoods> Kind => Building.Rows;

    public void Take(int pieces)
    {
        // Ownership comes first, because Report is read afterwards and the jetty's counts the
        // owned floors, this one included.
        Upgrade = 1;
        this.Use();
        if (Report is { } report)
            ReportManager.instance.Get_Report(report);
    }
}

[Prefix("Fishingshop_Building_")]
public sealed class Data_Fishingshop_Building : Data_Building
{
    public int Sprite_Num_02;

    protected override Building Building => Building.Shop;
    public override string Picture => $"tackle/{Sprite_Num + 1:00}";
    public override IEnumerable<string> Brings => [$"rod/{Sprite_Num_00 + 1:00}", $"bait/{Sprite_Num_01 + 1:00}", $"bait/{Sprite_Num_02 + 1:00}"];
    /// <summary>
    /// The property hides the enum of the same name here, hence the longer Game.Report.
    /// </summary>
    protected override Report? Report => Lv == 3 ? Game.Report.FineShop : null;

    public override void Save() => Json_Fishing_Building.instance.Save();
}

public sealed class Json_Fishing_Building()
    : Table<Json_Fishing_Building, Data_Fishingshop_Building>(61, "Fishing_Fishingshop_Building", Merge.ByIndex, "Cloud_Fishing_Building")
{
    /// <summary>
    /// Hands over the rank that each owned rod needs, so the rods must be loaded before this runs;
    /// with none owned the sequence is empty.
    /// </summary>
    public override void Data_Repair() =>
        Building.Shop.Repair(Json_Fishing_Fishingrod.instance.Rows.Where(rod => rod.Owned).Select(rod => rod.Fishing_Fishingrod_Need_Rank));
}

[Prefix("Dock_Building_")]
public sealed class Data_Dock_Building : Data_Building
{
    protected override Building Building => Building.Jetty;
    public override string Picture => $"jetty/{Sprite_Num + 1:00}";
    public override IEnumerable<string> Brings => [$"boat/{Sprite_Num_00 + 1:00}", $"boat/{Sprite_Num_01 + 1:00}"];
    /// <summary>
    /// Fits the first floor alone: Take has already marked it, so the count is 1, and with the
    /// second floor it is 2 and there is no report.
    /// </summary>
    protected override Report? Report => Type == 0 && Building.Floors.Count(floor => floor.Owned) == 1 ? Game.Report.BoatsIn : null;

    public override void Save() => Json_Fishing_Dock_Building.instance.Save();
}

public sealed class Json_Fishing_Dock_Building()
    : Table<Json_Fishing_Dock_Building, Data_Dock_Building>(62, "Fishing_Dock_Building", Merge.ByIndex, "Cloud_Dock_Building")
{
    /// <summary>
    /// As with the shop, but the owned boats supply the ranks, so their table must be loaded first.
    /// </summary>
    public override void Data_Repair() =>
        Building.Jetty.Repair(Json_Fishing_Boat.instance.Rows.Where(boat => boat.Owned).Select(boat => boat.Fishing_Boat_Need_Rank));
}
