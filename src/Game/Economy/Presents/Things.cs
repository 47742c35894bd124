/*
 * Wraps rows of the game's tables, and running timers, as presents that share one face: name,
 * description, ownership, a small Picture for a window, a larger Show for a stage, and Take, which
 * hands the thing over. Most classes look up their row once, when they are constructed, and read
 * it afresh for each property, so Owned follows the table. Take changes the table, manager or
 * timer concerned and returns null, because none of these things is money that flies to a counter.
 * Who draws the people.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A costume for one of the resort's own people, who puts it on.</summary>
public sealed class StaffCostume(int index) : Present
{
    /// <summary>
    /// First throws when no row has this index, so a wrong index fails while the present is being
    /// constructed and not later when it is taken.
    /// </summary>
    readonly Data_Staff_Business_Costume costume = Json_Staff_Business_Costume.instance.Rows.First(row => row.index == index);

    public override string Name => Texts.Get(costume.Business_Staff_Costume_Name);
    public override bool Owned => costume.Owned;

    public override Node Picture(Vector2 window) => Who.Picture(costume.Business_Staff_Costume_Icon, window);

    protected override Delivery? Take()
    {
        // Ownership is marked and saved before the costume is put on. If no set of clothes
        // contains it, Find returns null and the costume is merely owned.
        Return();
        Json_Staff_Business_Clothes.instance.Rows.Find(clothes => clothes.Costumes.Contains(costume))?.Wear(costume);
        return null;
    }

    /// <summary>
    /// Marks the costume as owned and saves, without changing what anybody wears; that step belongs
    /// to Take alone.
    /// </summary>
    protected override void Return()
    {
        costume.Business_Staff_Costume_Get = 1;
        Json_Staff_Business_Costume.instance.Save();
    }
}

/// <summary>A costume for a guest, who comes in it from now on.</summary>
public sealed class GuestCostume(int index) : Present
{
    readonly Data_Guest_Costume costume = Json_Guest_Costume.instance.Rows.First(row => row.index == index);

    /// <summary>Whose it is.</summary>
    public Data_Guest Guest => Json_Guest.instance.Rows.First(guest => guest.Guest_Clothes_index == costume.Guest_Cotume_Clothes_index);
    /// <summary>
    /// Joins the guest's name and the costume's own, since the costume's name alone doesn't tell
    /// who wears it. Brief is the part without the guest.
    /// </summary>
    public override string Name => $"{Texts.Get(Guest.Guest_Name)} · {Brief}";
    public override string Brief => Texts.Get(costume.Guest_Cotume_name);
    public override string About => costume.Guest_Cotume_content;
    public override bool Owned => costume.Guest_Cotume_get == 1;

    public override Node Picture(Vector2 window) => Who.Picture(costume.On(Guest), window);

    /// <summary>
    /// The look comes from the costume applied to its guest, so the preview shows him dressed in it
    /// whether or not it is owned.
    /// </summary>
    public override Node Show(Vector2 stage) => Who.Show(costume.On(Guest), stage);

    protected override Delivery? Take()
    {
        Json_Guest_Costume.instance.Get_Gacha_Costume(costume.index);
        Pooling_Guest.instance.Expect(costume.On(Guest));
        return null;
    }
}

/// <summary>A guest who only comes when he is invited.</summary>
public sealed class Invitation(int index) : Present
{
    readonly Data_Guest guest = Json_Guest.instance.Rows.First(row => row.index == index);

    public override string Name => Texts.Get(guest.Guest_Name);
    public override string About => guest.Guest_Content;
    public override bool Owned => guest.Guest_Open == 1;

    public override Node Picture(Vector2 window) => Who.Picture(guest.Look, window);

    public override Node Show(Vector2 stage) => Who.Show(guest.Look, stage);

    protected override Delivery? Take()
    {
        Json_Guest.instance.Get_Guest_IAP(guest);
        Pooling_Guest.instance.Expect(guest.Look);
        return null;
    }
}

/// <summary>A massage that everybody here knows from now on.</summary>
public sealed class Skill(int index) : Present
{
    readonly Data_Skill_Massage skill = Json_Skill_Massage.instance.Rows.First(row => row.index == index);

    public override string Name => Texts.Get(skill.Skill_Massage_name);
    public override string About => skill.Skill_Massage_content;
    public override bool Owned => skill.Skill_massage_get == 1;
    /// <summary>
    /// Each pair is a label from the row and a value with its icon in front, in the order in which
    /// the card lists them.
    /// </summary>
    public override IEnumerable<(string, string)> Facts =>
        [
            (skill.Skill_Massage_field_01, $"{Texts.Icon("Icon_Apple")} {skill.Tip}"),
            (skill.Skill_Massage_field_03, $"{Texts.Icon("Icon_Time")} {Calcuration_Value.Fixed(skill.Skill_massage_time, 0)}s"),
        ];

    /// <summary>
    /// The picture's number is the row's position counted from 1, in two digits: the third row
    /// gives "skill/03". It doesn't use the skill's index, so moving rows in the table changes
    /// which picture each skill gets.
    /// </summary>
    string Tool => $"skill/{Json_Skill_Massage.instance.Rows.IndexOf(skill) + 1:00}";

    public override Node Picture(Vector2 window) => new Sprite(Tool, Math.Min(window.X, window.Y));

    /// <summary>Somebody enjoys it.</summary>
    public override Node Show(Vector2 stage)
    {
        // The table is the one chosen for the massage room at present, fitted into 80% of the
        // stage's width and 60% of its height. On a stage of 680 by 380 that is 544 by 228, and
        // the masseur is placed at 340, 250.8.
        var mat = FurniturePicture.Fit(RoomPlan.Massage.Kind("Table_01").Chosen.Picture, new(stage.X * .8f, stage.Y * .6f));
        return new Node { Size = stage, Kids = [Masseur.AtWork("massage/00+" + Tool, mat).At(stage.X / 2, stage.Y * .66f)] };
    }

    protected override Delivery? Take()
    {
        Json_Skill_Massage.instance.Get_Skill(skill.index);
        // The skill is queued as a novelty only after the table has been told that it is known.
        MassageManager.instance.Novelties.Enqueue(skill);
        return null;
    }
}

/// <summary>The pattern of a wig.</summary>
public sealed class Pattern(int index) : Present
{
    readonly Data_Wig wig = Json_Hair_Wig.instance.Rows.First(row => row.index == index);

    public override string Name => Texts.Get(wig.Hair_Wig_name);
    public override string About => wig.Hair_Wig_content;
    public override bool Owned => wig.Known;
    public override IEnumerable<(string, string)> Facts
    {
        get
        {
            // A pattern at level 0 is described with the figures of level 1; from 1 upwards its
            // own level counts. All four facts below use this level.
            int level = Math.Max(1, wig.Hair_Wig_Lv);
            yield return (wig.Hair_Wig_field_01, Kit.Time(CalcurationWig.CalcurationCraftWigTime(wig.index, level, 1)));
            yield return (wig.Hair_Wig_field_02, $"{Texts.Icon("Icon_Wool")} {CalcurationWig.CalcurationCraftWigMaterial(wig.index, level, 1)}");
            yield return (wig.Hair_Wig_field_03, new Price(Money.Apple, CalcurationWig.CalcurationCraftWigPrice(wig.index, level, 1)).ToString());
            yield return (wig.Hair_Wig_field_04, new Price(Money.Apple, CalcurationWig.CalcurationWigSellPrice(wig.index, level)).ToString());
        }
    }

    public override Node Picture(Vector2 window) => new Sprite(wig.Picture, Math.Min(window.X, window.Y));

    /// <summary>On a head.</summary>
    public override Node Show(Vector2 stage) => Who.Show("guest/00+" + wig.Picture, stage);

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
        // ReportPicture takes a width, and Ratio is its height divided by its width. Dividing the
        // window's height by Ratio gives the widest picture that still fits in height, and the
        // smaller of the two widths fits both ways.
        var picture = new ReportPicture(Math.Min(window.X, window.Y / ReportPicture.Ratio));
        picture.Show(row);
        return picture;
    }

    protected override Delivery? Take()
    {
        // Passes the row's full Report_Max_Num along with the report, so the amount follows the
        // table.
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
        // Adds to what is left instead of replacing it: with 100 seconds left, a boost of 600
        // begins anew at 700.
        timer.Begin(timer.Left + seconds);
        return null;
    }
}

/// <summary>
/// Turns the name of a look into a still sprite for a window or a waving figure for a stage, so
/// that guests, their costumes and wigs are presented alike.
/// </summary>
static class Who
{
    /// <summary>Somebody from head to foot.</summary>
    public static Sprite Picture(string look, Vector2 window) => new("figure/" + look, Math.Min(window.X, window.Y));

    /// <summary>Somebody who is glad to be there.</summary>
    public static Node Show(string look, Vector2 stage)
    {
        // Scales by the body's own height, so tall and short people fill the same 92% of the
        // stage. On a stage 380 high a body of 500 gets a scale of about 0.7 and stands 349.6
        // high.
        var model = new Figure(look) { Clip = "Wave", Scale = new(.92f * stage.Y / World.Current.Platform.Bodies.Height(look)) };
        return new Node { Size = stage, Kids = [model.At(stage.X / 2, stage.Y * .96f)] };
    }
}
