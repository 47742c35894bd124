using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A fish on the hook. It has taken the bait, whether it is landed or gets away.</summary>
public sealed record Catch(Data_Fishes Fish, Data_Bait Bait, int Grade, int Starfish)
{
    /// <summary>In a hundred, from the best grade down.</summary>
    static readonly (int Odds, int Grade)[] grades = [(15, 5), (15, 4), (30, 3), (20, 2), (20, 1)];

    /// <summary>The fish that winks.</summary>
    const int Winker = 1028;

    public int Experience => Starfish / 2;

    /// <summary>What one gets for it now.</summary>
    public int Price => FishingManager.instance.Pays(Starfish);

    static Chance Chance => World.Current.Chance;

    /// <summary>None while the rod, the bait or the fish are missing; then nothing is used either.</summary>
    public static Catch? Strike(RodLine line)
    {
        if (line.Refusal != null || Json_Fishing_Bait.instance.InUse is not { } bait || Bite(bait) is not { } fish)
            return null;
        if (!FishingManager.Learning)
        {
            line.Wear();
            bait.Spend();
        }
        int grade = Grades(Chance.Range(0, 100));
        return new(fish, bait, grade, Worth(fish, grade, Chance.Range((float)fish.Fishing_Fish_Min, (float)fish.Fishing_Fish_Max)));
    }

    /// <summary>The bait makes fish of its group come more often. In the lesson the first fish bites.</summary>
    public static Data_Fishes? Bite(Data_Bait bait)
    {
        var fishes = Json_Fishing_Fishes.instance.Rows.FindAll(fish => fish.Fishing_Fish_Getable == 1);
        if (FishingManager.Learning)
            return fishes.FirstOrDefault();
        int Weight(Data_Fishes fish) => fish.Fishing_Fish_Weight + (fish.Fishing_Fish_Bait_Group == bait.Fishing_Bait_Group ? bait.Fishing_Add_Weight : 0);
        int luck = (int)Math.Round(Chance.Range(0f, 1f) * fishes.Sum(Weight));
        return fishes.Find(fish => (luck -= Weight(fish)) <= 0);
    }

    public static int Grades(int luck) => grades.First(g => (luck -= g.Odds) < 0).Grade;

    /// <summary>In starfish. The furniture of the dock and its keeper add to it.</summary>
    public static int Worth(Data_Fishes fish, int grade, double bonus) =>
        CalcurationBusinessStaff.CalcurationBusinessAdditionalStarfish(Json_Staff_Business.instance[Role.Harold].Staff_Business_lv)
        + (int)(Json_Object_Fishing.instance.Get_Add_Price() * .75 + ((.75 + .25 * grade) * bonus + fish.Fishing_Fish_Price));

    /// <summary>Gives all that it brings in one tick. The starfish wait to be sent to their counter.</summary>
    public Delivery Book()
    {
        Fish.Learn(Experience);
        Deeds.Count(Deed.FishCaught);
        if (Grade >= 4)
            Deeds.Count(Grade == 5 ? Deed.FinestFishCaught : Deed.FineFishCaught);
        if (Fish.index == Winker && Bait.index == BaitId.GlitterSpoon)
            ReportManager.instance.Get_Report(Report.OldAcquaintance);
        return ItemManager.instance.Deliver(Money.Starfish, Price);
    }
}
