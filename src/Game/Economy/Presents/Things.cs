using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A costume for one of the resort's own people, who puts it on.</summary>
public sealed class StaffCostume(int index) : Present
{
    readonly Data_Staff_Business_Costume costume = Json_Staff_Business_Costume.instance.Rows.First(row => row.index == index);

    public override string Name => Texts.Get(costume.Business_Staff_Costume_Name);
    public override bool Owned => costume.Owned;

    public override Node Picture(Vector2 window) => Who.Picture(costume.Business_Staff_Costume_Icon, window);

    protected override Delivery? Take()
    {
        costume.Business_Staff_Costume_Get = 1;
        Json_Staff_Business_Costume.instance.Save();
        Json_Staff_Business_Clothes.instance.Rows.Find(clothes => clothes.Costumes.Contains(costume))?.Wear(costume);
        return null;
    }
}

/// <summary>A costume for a guest, who comes in it from now on.</summary>
public sealed class GuestCostume(int index) : Present
{
    readonly Data_Guest_Costume costume = Json_Guest_Costume.instance.Rows.First(row => row.index == index);

    /// <summary>Whose it is.</summary>
    public Data_Guest Guest => Json_Guest.instance.Rows.First(guest => guest.Guest_Clothes_index == costume.Guest_Cotume_Clothes_index);
    public override string Name => Texts.Get(costume.Guest_Cotume_name);
    public override bool Owned => costume.Guest_Cotume_get == 1;

    public override Node Picture(Vector2 window) => Who.Picture(Guest.Look + "/costume", window);

    protected override Delivery? Take()
    {
        Json_Guest_Costume.instance.Get_Gacha_Costume(costume.index);
        return null;
    }
}

/// <summary>A guest who only comes when he is invited.</summary>
public sealed class Invitation(int index) : Present
{
    readonly Data_Guest guest = Json_Guest.instance.Rows.First(row => row.index == index);

    public override string Name => Texts.Get(guest.Guest_Name);
    public override bool Owned => guest.Guest_Open == 1;

    public override Node Picture(Vector2 window) => Who.Picture(guest.Look, window);

    protected override Delivery? Take()
    {
        guest.Guest_Open = 1;
        Json_Guest.instance.Get_Guest(guest.index);
        return null;
    }
}

/// <summary>A massage that everybody here knows from now on.</summary>
public sealed class Skill(int index) : Present
{
    readonly Data_Skill_Massage skill = Json_Skill_Massage.instance.Rows.First(row => row.index == index);

    public override string Name => Texts.Get(skill.Skill_Massage_name);
    public override bool Owned => skill.Skill_massage_get == 1;

    public override Node Picture(Vector2 window) =>
        new Sprite($"skill/{Json_Skill_Massage.instance.Rows.IndexOf(skill) + 1:00}", Math.Min(window.X, window.Y));

    protected override Delivery? Take()
    {
        Json_Skill_Massage.instance.Get_Skill(skill.index);
        return null;
    }
}

/// <summary>The pattern of a wig.</summary>
public sealed class Pattern(int index) : Present
{
    readonly Data_Wig wig = Json_Hair_Wig.instance.Rows.First(row => row.index == index);

    public override string Name => Texts.Get(wig.Hair_Wig_name);
    public override bool Owned => wig.Known;

    public override Node Picture(Vector2 window) => new Sprite(wig.Picture, Math.Min(window.X, window.Y));

    protected override Delivery? Take()
    {
        Json_Hair_Wig.instance.Get_Wig(wig.index);
        return null;
    }
}

/// <summary>A report, with its photograph.</summary>
public sealed class Keepsake(Report report) : Present
{
    readonly Data_Report row = Json_Report.instance[report];

    public override string Name => Texts.Get(row.Report_Name);
    public override bool Owned => row.Report_Get == 1;

    public override Node Picture(Vector2 window)
    {
        var picture = new ReportPicture(Math.Min(window.X, window.Y / ReportPicture.Ratio));
        picture.Show(row);
        return picture;
    }

    protected override Delivery? Take()
    {
        ReportManager.instance.Get_Report(report, row.Report_Max_Num);
        return null;
    }
}

/// <summary>Some time in which everything goes better. What still runs is made longer.</summary>
public sealed class Boost(SavedTimer timer, string icon, string name, double seconds) : Present
{
    public override string Name => Texts.Get(name);

    public override Node Picture(Vector2 window) => new Sprite("icon/" + icon, Math.Min(window.X, window.Y));

    protected override Delivery? Take()
    {
        timer.Begin(timer.Left + seconds);
        return null;
    }
}

static class Who
{
    /// <summary>Somebody from head to foot.</summary>
    public static Sprite Picture(string look, Vector2 window) => new("figure/" + look, Math.Min(window.X, window.Y));
}
