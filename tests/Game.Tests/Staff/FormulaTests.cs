/*
 * Compares the game's formulas for staff, business, rest and short amounts with fixed numbers at
 * chosen levels. Each test calls the formulas directly and needs no resort, so a failure points to
 * the formula itself.
 */
using Mewbay.Game;
using Xunit;
using static Mewbay.Game.CalcurationBusinessStaff;

namespace Mewbay.Tests;

/// <summary>The ladders that prices and earnings climb: a few rungs of each.</summary>
public class FormulaTests
{
    [Theory]
    [InlineData(0, 10, 1.9, 92, 1270)]
    [InlineData(1, 1, .1, 30, 7)]
    [InlineData(2, 10, 2.4, 80, 1270)]
    [InlineData(3, 10, 1.61, 92, 1815)]
    [InlineData(4, 3, 0, 0, 0)]
    [InlineData(-1, 3, 0, 0, 0)]
    public void Masseurs(int stat, int lv, double speed, int hp, int tip)
    {
        var staff = new Data_Staff_Massage { stat = stat, lv = lv };
        // Speed is rounded to nine places, because sums of fractions such as .1 aren't exact. A
        // stat outside 0 to 3 gives zero for all three values.
        Assert.Equal((speed, hp, tip), (Math.Round(staff.speed, 9), staff.hp, staff.tip));
    }

    [Fact]
    public void Hairdressers()
    {
        var staff = new Data_Staff_Hair { stat = 3, lv = 10 };
        Assert.Equal((1810, 10), (staff.tip, staff.material));
        Assert.Equal([15, 25, 55, 825], new[] { 1, 2, 3, 10 }.Select(StaffKind.Hair.TrainingPrice));
    }

    /// <summary>
    /// Businesses 10 and 18 differ at level 2 only in their work time, 40 against 35.
    /// </summary>
    [Theory]
    [InlineData(10, 2, 40, 170, 6, 1600, 7500)]
    [InlineData(13, 10, 150, 210, 84, 85500, 1107000)]
    [InlineData(17, 20, 125, 80, 226, 601000, 14425000)]
    [InlineData(18, 2, 35, 170, 6, 1600, 7500)]
    public void Business(int id, int lv, double work, double rest, int honor, double time, int price) =>
        Assert.Equal(
            (work, rest, honor, time, price),
            (
                CalcurationBusinessWorkTime(id, lv),
                CalcurationBusinessRestTime(id, lv),
                CalcurationBusinessHonor(id, lv),
                CalcurationBusinessUpgradeTime(id, lv),
                CalcurationBusinessUpgradePrice(id, lv)
            )
        );

    [Fact]
    public void Helpers_of_the_other_rooms()
    {
        Assert.Equal([3, 4, 7, 16], new[] { 1, 2, 4, 10 }.Select(CalcurationBusinessAdditionalShell));
        Assert.Equal([0, 2, 10], new[] { 1, 2, 10 }.Select(CalcurationBusinessAdditionalStarfish));
        // The number goes up at level 5 and not before: level 4 still makes one, 5 makes two and
        // 10 makes three.
        Assert.Equal([1, 1, 2, 3], new[] { 1, 4, 5, 10 }.Select(CalcurationBusinessMultipleCraft));
        // Level 1 saves nothing; between levels 2 and 10 the value grows by .12, or .015 a level
        // on average.
        Assert.Equal([0, .065, .185], new[] { 1, 2, 10 }.Select(lv => Math.Round(CalcurationBusinessDecreaseTime_Fishing(lv), 9)));
    }

    /// <summary>
    /// An upper bound belongs to its own step: .3 still rests 300 seconds, .31 already 900. NaN,
    /// which 0/0 would give, must yield 0.
    /// </summary>
    [Theory]
    [InlineData(.3f, 300)]
    [InlineData(.31f, 900)]
    [InlineData(.61f, 2100)]
    [InlineData(1, 3300)]
    [InlineData(float.NaN, 0)]
    public void Rest(float fill, double seconds) => Assert.Equal(seconds, CalcurationRestroom.CalcurationRestTime(fill));

    /// <summary>
    /// The letter is chosen before rounding: 999,999.5 gets none although it rounds to a million,
    /// and 99,999,999 stays 100.0M. B counts hundreds of millions here, so 100,000,000 is 1.0B.
    /// </summary>
    [Theory]
    [InlineData(999_999.5, "1000000")]
    [InlineData(1_250_000, "1.3M")]
    [InlineData(99_999_999, "100.0M")]
    [InlineData(100_000_000, "1.0B")]
    [InlineData(-5, "-5")]
    public void Amounts_in_few_letters(double value, string text) => Assert.Equal(text, Calcuration_Value.Change_Value(value));
}
