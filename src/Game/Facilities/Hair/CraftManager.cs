using Mewbay.Engine;
using static Mewbay.Game.CalcurationBusinessStaff;
using static Mewbay.Game.CalcurationWig;

namespace Mewbay.Game;

/// <summary>So many wigs of one kind, made in one go.</summary>
public readonly record struct Batch(Data_Wig Wig, int Count)
{
    /// <summary>The first one of all costs no apples.</summary>
    public Price Apples => new(Money.Apple, CraftManager.Began ? CalcurationCraftWigPrice(Wig.index, Wig.Hair_Wig_Lv, Count) : 0);
    public Price Wool => new(Money.Wool, CalcurationCraftWigMaterial(Wig.index, Wig.Hair_Wig_Lv, Count));
    public double Seconds => CalcurationCraftWigTime(Wig.index, Wig.Hair_Wig_Lv, Count) * CraftManager.Pace;
}

/// <summary>Makes wigs. What is being made, and how long it still takes, stands in the recipe's row.</summary>
public sealed class CraftManager : Manager<CraftManager>
{
    /// <summary>Nobody waits long for his first wig.</summary>
    const double First = .5;
    const int WithoutHelp = 3;

    /// <summary>One for each recipe.</summary>
    public readonly List<SavedTimer> Timers = Wigs.Rows.ConvertAll(wig => new SavedTimer(() => ref wig.Hair_Wig_Craft_Time, Wigs.Save)
    {
        Ended = () => Finish(wig),
        Notice = new("Push_Message_Wig_Title", "Push_Message_Wig_00"),
    });

    static Json_Hair_Wig Wigs => Json_Hair_Wig.instance;
    static Data_Staff_Business Aily => Json_Staff_Business.instance[Role.Aily];

    /// <summary>The player has had his first wig made.</summary>
    public static bool Began => Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Salestand_Wig_BuyAndCraft);

    /// <summary>On woolly days everything takes half the time.</summary>
    public static double Pace => StoreManager.instance.Check_HairBooster() ? .5 : 1;

    /// <summary>Wigs in one batch at the most.</summary>
    public static int Maximum => WithoutHelp + (Aily.Hired ? CalcurationBusinessCraftMaximum(Aily.Staff_Business_lv) : 0);

    /// <summary>Batches side by side.</summary>
    static int Batches => 1 + (Aily.Hired ? CalcurationBusinessMultipleCraft(Aily.Staff_Business_lv) : 0);

    /// <summary>False when all needles are busy, or something is missing.</summary>
    public bool Craft_Wig(Batch batch)
    {
        var (wig, count) = batch;
        if (wig.Crafting || Wigs.Rows.Count(w => w.Crafting) >= Batches)
        {
            Kit.Tell("Popup_Wig_Message_00");
            return false;
        }
        double seconds = Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Salestand_Wig_Complete) ? batch.Seconds : First;
        if (!Price.PayAll(batch.Apples, batch.Wool))
            return false;
        Sfx.Hair_Craft_Wig.Play();
        wig.Hair_Wig_Expected_Value = count;
        Timers[Wigs.Rows.IndexOf(wig)].Begin(seconds);
        Deeds.Count(Deed.WigsCrafted, count);
        if (wig.index == WigId.Pony)
            Deeds.Count(Deed.PonyCrafted, count);
        ReportManager.instance.Get_Report(Report.WigMaker, count);
        return true;
    }

    /// <summary>Into stock, and everybody has learned something.</summary>
    static void Finish(Data_Wig wig)
    {
        wig.Hair_Wig_Value += wig.Hair_Wig_Expected_Value;
        wig.Hair_Wig_Exp = Math.Min(wig.Hair_Wig_Exp + wig.Hair_Wig_Expected_Value, wig.MaxExp);
        wig.Hair_Wig_Expected_Value = 0;
        Wigs.Save();
        Data_Hair_SaleStand.instance.News = wig;
    }
}
