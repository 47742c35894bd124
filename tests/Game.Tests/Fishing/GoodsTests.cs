/*
 * Checks the rules of the dock's goods directly on the data rows, with no tapping and no windows.
 * xUnit makes a new instance for each test, so each starts from a newly opened resort whose state
 * is then reached through static instances such as FishingManager.instance. The constructor
 * completes two tutorial steps and fills the purses; Equip then supplies what fishing needs: the
 * first shop floor, the first rod and five pieces of bait. From there the tests go through wear
 * and repair, striking and booking a catch, and the sums behind price, grade and experience.
 */
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>What the dock sells, how rods wear, and what a catch is worth: all without a screen.</summary>
public class GoodsTests
{
    readonly World world = new Resort().Open().World;
    /// <summary>
    /// Initialisers run from top to bottom, so the line is read after the resort above has been
    /// opened.
    /// </summary>
    readonly RodLine line = FishingManager.instance.Lines[0];

    static Data_Bait Bait(int place) => Json_Fishing_Bait.instance.Rows[place];

    static Data_Fishes Fish(int place) => Json_Fishing_Fishes.instance.Rows[place];

    public GoodsTests()
    {
        Json_Tutorial_New.instance.Complete(50600);
        Json_Tutorial_New.instance.Complete(60000);
        Money.Honor.Get(1000);
        Money.Starfish.Get(5000);
        Money.Apple.Get(10_000);
    }

    /// <summary>
    /// The order matters: the first rod is refused until the first shop floor is owned.
    /// </summary>
    void Equip()
    {
        Assert.True(Building.Shop.Rows[0].Buy());
        Assert.True(line.Rods[0].Buy());
        Assert.True(Bait(0).Buy(5));
    }

    [Fact]
    public void What_is_bought_is_paid_for_owned_and_in_use_and_opens_what_waits_for_it()
    {
        var (rod, better) = (line.Rods[0], line.Rods[1]);
        Assert.Equal(Texts.Get("Fishshop_01_Name"), rod.Needs);
        Assert.False(rod.Buy());
        Equip();
        Assert.True(rod.Chosen && rod.Owned);
        Assert.Equal(rod.Fishing_Fishingrod_Add_Ability, line.Left);

        // The second floor, with its rod and six fish.
        Assert.False(better.Buy());
        Assert.Equal(0, Fish(6).Fishing_Fish_Getable);
        Assert.True(Building.Shop.Rows[1].Buy());
        Assert.True(better.Buy());
        // Only the second floor and the second rod took starfish, so nothing in Equip may cost
        // any.
        Assert.Equal(5000 - Building.Shop.Rows[1].Buy - better.Fishing_Fishingrod_Price, Money.Starfish.Owned);
        Assert.True(better.Chosen && !rod.Chosen && rod.Owned);
        Assert.Equal((2, Building.Shop.Rows[1]), (Building.Shop.Level, Building.Shop.Shown));
        // The second floor opens places 6 to 11; place 12 still waits for a later one.
        Assert.Equal((1, 0), (Fish(11).Fishing_Fish_Getable, Fish(12).Fishing_Fish_Getable));

        // Nothing is bought twice, nor before its time, and a tin holds 99.
        Assert.False(better.Buy());
        Assert.Equal($"{Texts.Icon("Icon_Honor")} 1200", Building.Shop.Rows[2].Needs);
        Assert.False(Building.Shop.Rows[2].Buy());
        // Five pieces are there already, so an order for 500 succeeds but adds only 94.
        Assert.True(Bait(0).Buy(500));
        Assert.Equal(99, Bait(0).Fishing_Bait_Value);
    }

    [Fact]
    public void Rods_wear_out_are_refused_and_come_back_from_repair()
    {
        Equip();
        // The bound of 100 ends the loop even if wearing stopped lowering what is left.
        for (int fish = 0; fish < 100 && line.Left > 0; fish++)
            line.Wear();
        Assert.Equal("Popup_Fishery_Message_03", line.Refusal);
        Assert.Null(Catch.Strike(line));
        line.Begin();
        // Repair takes 300 seconds for each lost point: 12 * 300 = 3600.
        Assert.Equal(12 * 300, line.Repair, 1);
        Assert.Equal("Popup_Fishery_Message_07", line.Refusal);
        Clocks.instance.CatchUp(3000);
        Assert.Equal(600, line.Repair, 1);
        // Time made up for stops short of the end: 600 seconds remain and 3000 are added, yet 3
        // seconds are left over. They have to pass in play before the rod is back.
        Clocks.instance.CatchUp(3000);
        Assert.Equal(3, line.Repair);
        world.Play(4);
        Assert.Equal((12, null), (line.Left, line.Refusal));
    }

    [Fact]
    public void Only_the_very_first_repair_is_done_at_once()
    {
        Equip();
        // Taking the tutorial step back makes the next repair the free one. That repair completes
        // the step, so the same three points then take 900 seconds.
        Json_Tutorial_New.instance[60000][0].Tutorial_Get = 0;
        line.Strengthen(-3);
        line.Begin();
        Assert.Equal((12, 0), (line.Left, line.Repair));
        line.Strengthen(-3);
        line.Begin();
        Assert.Equal(3 * 300, line.Repair, 1);
    }

    [Fact]
    public void A_fish_takes_the_bait_when_it_is_struck_and_brings_all_at_once_when_it_is_booked()
    {
        Equip();
        var starfish = Money.Starfish.Owned;
        // Striking spends the bait, 5 to 4, but the catch counts and pays nothing before Book.
        // Even then the starfish reach the purse only with Settle.
        var caught = Catch.Strike(line)!;
        Assert.Equal((4, 0), (Bait(0).Fishing_Bait_Value, caught.Fish.Fishing_Fish_Count));
        Assert.Equal(starfish, Money.Starfish.Owned);
        caught.Book();
        Assert.Equal((4, 1), (Bait(0).Fishing_Bait_Value, caught.Fish.Fishing_Fish_Count));
        ItemManager.instance.Settle();
        Assert.Equal(starfish + caught.Starfish, Money.Starfish.Owned);
        Assert.Equal(1, Json_Achievement_Quest.instance.Counted(Goal.Fish));

        // The last piece is followed by the best that is left, and then by none.
        Assert.True(Bait(1).Buy(2));
        // Bait(0) is put in use explicitly, so that its four remaining pieces run out first and
        // the change to Bait(1) can be seen.
        Bait(0).Use();
        for (int i = 0; i < 4; i++)
            Bait(0).Spend();
        Assert.Equal(Bait(1), Json_Fishing_Bait.instance.InUse);
        Bait(1).Spend();
        Bait(1).Spend();
        Assert.Null(Json_Fishing_Bait.instance.InUse);
        Assert.Null(Catch.Strike(line));
    }

    [Fact]
    public void The_last_piece_of_bait_tells_its_story_too()
    {
        Equip();
        var bait = Json_Fishing_Bait.instance.Rows.Single(bait => bait.index == 1004);
        // Striking uses up this single piece, so by the time of Book it is no longer the bait in
        // use. The story must come from what the catch itself remembers.
        bait.Fishing_Bait_Value = 1;
        bait.Use();
        // Nobody else is about.
        foreach (var fish in Json_Fishing_Fishes.instance.Rows)
            fish.Fishing_Fish_Getable = fish.index == 1028 ? 1 : 0;
        Catch.Strike(line)!.Book();
        Assert.Equal(1, Json_Report.instance[Report.OldAcquaintance].Report_Get);
    }

    /// <summary>
    /// The rows sit on both sides of the steps at 15 and 60: 14 gives grade 5 and 15 gives 4, 59
    /// gives 3 and 60 gives 2.
    /// </summary>
    [Theory]
    [InlineData(0, 5)]
    [InlineData(14, 5)]
    [InlineData(15, 4)]
    [InlineData(30, 3)]
    [InlineData(59, 3)]
    [InlineData(60, 2)]
    [InlineData(80, 1)]
    [InlineData(99, 1)]
    public void Luck_decides_the_grade(int luck, int grade) => Assert.Equal(grade, Catch.Grades(luck));

    [Fact]
    public void Furniture_grade_and_luck_make_the_price_and_experience_at_most_one_level()
    {
        var fish = new Data_Fishes { Fishing_Fish_Price = 20, Fishing_Fish_Max = 5.9 };
        foreach (var piece in Json_Object_Fishing.instance.Rows.Where(piece => piece.add_ability > 0).Take(5))
            piece.get = 1;
        double bonus = Json_Object_Fishing.instance.Get_Add_Price();
        // The price is three quarters of the furniture's bonus, plus 1.5 * 4 = 6, plus the fish's
        // own 20, with the fraction cut off.
        Assert.Equal((int)(bonus * .75 + 1.5 * 4 + 20), Catch.Worth(fish, 3, 4));
        Assert.Equal(31, fish.MaxExp);
        fish.Fishing_Fish_Exp = 25;
        // 25 + 16 = 41 passes the limit of 31, so the level rises and 10 are carried over. The 500
        // that follow would pass 64 many times over, yet give one level.
        fish.Learn(16);
        Assert.Equal((1, 10, 64), (fish.Fishing_Fish_Lv, fish.Fishing_Fish_Exp, fish.MaxExp));
        fish.Learn(500);
        Assert.Equal(2, fish.Fishing_Fish_Lv);
    }

    [Fact]
    public void Bait_brings_its_own_fish_and_wakes_nobody_who_cannot_be_caught()
    {
        Equip();
        var caught = Enumerable.Range(0, 2000).Select(_ => Catch.Bite(Bait(0))!).CountBy(fish => fish.Fishing_Fish_Bait_Group).ToDictionary();
        Assert.Equal([0, 1], caught.Keys.Order());
        // For a share near .86, 2000 draws scatter by about .008, so a window of .03 to either
        // side hardly ever fails by chance.
        Assert.InRange(caught[0] / 2000.0, .83, .89);
    }
}
