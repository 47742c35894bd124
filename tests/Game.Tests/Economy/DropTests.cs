/*
 * Tests how money that lies on the floor is collected, joined or left alone. Drop puts a piece in
 * the massage room, the finger is played through Down, Move and Up or through Tap, and
 * resort.World.Play lets time pass so that pieces land and are counted. Most tests note what is
 * owned before and compare it afterwards, so they don't depend on what a new resort starts with.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

public class DropTests
{
    readonly Resort resort = new Resort().Open();

    /// <summary>
    /// The piece starts 100 above the place where it comes to lie. The group is the last number of
    /// the drop, and pieces of different groups are collected apart.
    /// </summary>
    static void Drop(Money kind, double value, int group, float x, float y = 1400) =>
        ItemManager.instance.Drop(MassageManager.instance.Room, new(kind, value, group), new(x, y - 100), new(x, y));

    /// <summary>
    /// Six moves with a tick after each let the game see the finger on its way and not only at the
    /// ends. The second at the end leaves time for pieces to be counted and for a change of room.
    /// </summary>
    void Swipe(Vector2 from, Vector2 to)
    {
        resort.World.Input.Down(from);
        for (int i = 1; i <= 6; i++)
        {
            resort.World.Input.Move(Vector2.Lerp(from, to, i / 6f));
            resort.World.Tick();
        }
        resort.World.Input.Up(to);
        resort.World.Play(1);
    }

    [Fact]
    public void A_touch_takes_all_of_its_kind_that_lie_at_the_same_place()
    {
        double apples = Money.Apple.Owned;
        double catnip = Money.Catnip.Owned;
        // Only the first two should be taken, 10 + 20 = 30: the third is of another group and the
        // fourth of another kind, though it lies between them.
        Drop(Money.Apple, 10, 1, 500);
        Drop(Money.Apple, 20, 1, 600);
        Drop(Money.Apple, 400, 2, 700);
        Drop(Money.Catnip, 3, 1, 550);
        resort.World.Play(1);
        resort.World.Input.Tap(new(500, 1400));
        // After .3 seconds the pieces are on their way but not yet owned. The amount changes only
        // later, so nothing may rely on it right after a tap.
        resort.World.Play(.3);
        Assert.Equal(apples, Money.Apple.Owned);
        resort.World.Play(1);
        Assert.Equal((apples + 30, catnip), (Money.Apple.Owned, Money.Catnip.Owned));
    }

    [Fact]
    public void A_screen_in_front_keeps_the_finger_from_the_floor()
    {
        double apples = Money.Apple.Owned;
        Drop(Money.Apple, 10, 1, 540, 1700);
        UIManager.Open<UI_Popup_Message>();
        // The finger passes straight over the piece at 540, so only the open message can be what
        // stops it.
        Swipe(new(300, 1700), new(800, 1700));
        Assert.Equal(apples, Money.Apple.Owned);
    }

    /// <summary>
    /// The same swipe has one of two results, never both: it gathers 10 apples and stays, or finds
    /// nothing and leads to the next room. The Emperor's piece isn't swept up, so the swipe counts
    /// as having found nothing.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 0, RoomNumber.Rest)]
    [InlineData(true, 1, 10, RoomNumber.Massage)]
    [InlineData(true, Game.Drop.Emperor, 0, RoomNumber.Rest)]
    public void A_swipe_sweeps_up_what_it_finds_and_leads_on_when_it_finds_nothing(bool drop, int group, int gain, int room)
    {
        double apples = Money.Apple.Owned;
        if (drop)
            Drop(Money.Apple, 10, group, 530);
        resort.World.Play(1);
        Swipe(new(640, 1400), new(440, 1400));
        Assert.Equal((apples + gain, room), (Money.Apple.Owned, ScreenControl.instance.Room_Num));
    }

    /// <summary>On a slow machine several taps may come between two ticks.</summary>
    [Fact]
    public void Quick_taps_in_different_places_are_no_swipe()
    {
        // The first finger lifts and the second comes down with no tick between them. Looking at
        // positions tick by tick would show one finger jumping from 800 to 400, which is as wide
        // as a swipe.
        var input = resort.World.Input;
        resort.World.Play(1);
        input.Down(new(800, 770));
        resort.World.Tick();
        input.Up(new(800, 770));
        input.Down(new(400, 770));
        resort.World.Tick();
        input.Up(new(400, 770));
        resort.World.Play(2);
        Assert.Equal(RoomNumber.Massage, ScreenControl.instance.Room_Num);
    }

    [Fact]
    public void Collecting_everything_leaves_what_waits_for_a_tap_of_its_own()
    {
        // Of three drops of 10 apples only two may be collected, and of two drops of 2 crystals
        // only one.
        var (apples, crystals) = (Money.Apple.Owned, Money.Crystal.Owned);
        foreach (int group in new[] { 1, Game.Drop.Emperor, Game.Drop.OfflineSaleWig })
            Drop(Money.Apple, 10, group, 500);
        foreach (int group in new[] { 1, Game.Drop.Gift })
            Drop(Money.Crystal, 2, group, 600);
        ItemManager.instance.GetAll(Money.Apple);
        ItemManager.instance.GetAll(Money.Crystal);
        resort.World.Play(1);
        Assert.Equal((apples + 20, crystals + 2), (Money.Apple.Owned, Money.Crystal.Owned));
    }

    [Fact]
    public void Three_crystals_are_three_on_the_floor_too()
    {
        // The three lie 60 apart, and each must stay a piece of its own instead of joining into
        // one worth 3.
        for (int i = 0; i < 3; i++)
            Drop(Money.Crystal, 1, 1, 500 + 60 * i);
        Assert.Equal(3, MassageManager.instance.Room.Drops.Children.OfType<DropItem>().Count(d => d.Drop.Kind == Money.Crystal));
    }

    [Fact]
    public void A_resort_that_runs_by_itself_isn_t_buried_in_apples()
    {
        double apples = Money.Apple.Owned;
        // All thousand fall on the same spot and must end up in at most five pieces, whose values
        // still add up to 7,000.
        for (int i = 0; i < 1000; i++)
            Drop(Money.Apple, 7, 1, 500);
        Assert.InRange(MassageManager.instance.Room.Drops.Children.OfType<DropItem>().Count(), 1, 5);
        ItemManager.instance.GetAll(Money.Apple);
        resort.World.Play(1);
        Assert.Equal(apples + 7000, Money.Apple.Owned);
    }

    /// <summary>More than the places hold: pieces of a kind join, and no kind vanishes under another.</summary>
    [Fact]
    public void Pay_lies_side_by_side_and_loses_nothing_when_the_places_are_taken()
    {
        var table = MassageManager.instance.List_Massage[0];
        Money[] paid = [Money.Crystal, Money.Crystal, Money.Crystal, Money.Apple, Money.Apple, Money.Catnip, Money.Catnip, Money.Churu];
        foreach (var kind in paid)
            ItemManager.instance.DropAmong(table.PayPlaces, MassageManager.instance.Room, new(kind, 1, table.id), table.Position);
        var lying = MassageManager.instance.Room.Drops.Children.OfType<DropItem>().ToList();
        // Each place must hold exactly one piece. Both lists are sorted because the pieces need
        // not lie in the order in which the places are listed.
        Assert.Equal(table.PayPlaces.OrderBy(p => p.X), lying.Select(d => d.Place).OrderBy(p => p.X));
        // Each piece paid is worth 1, so the sum for a kind must equal its count. Three crystals
        // pass as one piece of 3 or as three of 1.
        foreach (var kind in paid.Distinct())
            Assert.Equal(paid.Count(k => k == kind), lying.Where(d => d.Drop.Kind == kind).Sum(d => d.Drop.Value));
    }
}
