/*
 * Checks the life of screens: how they are made by name, shown, closed by the back key or a tap
 * beside them, and how they shield what lies behind. Open registers a factory, fetches a card from
 * it and shows it, while the list heard collects each closing with its reason and each tap on the
 * card's button. Time is played on between steps because a screen treats touches differently while
 * it arrives or leaves.
 */
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests;

public class ScreenTests
{
    readonly World world = new();
    readonly List<string> heard = [];

    sealed class Card : Screen
    {
        public readonly Button Yes = new() { Size = new(100) };

        protected override Node Layout() =>
            new Node
            {
                Size = new(400),
                Solid = true,
                Kids = [Yes],
            };
    }

    Card Open(string name = "card")
    {
        // Registering a name again has to be allowed, since a test may open the same card twice.
        // The handlers are attached before Show, so no closing can be missed.
        world.Screens.Register(name, () => new Card());
        var card = (Card)world.Screens.Get(name)!;
        card.Closed += why => heard.Add($"{name} {why}");
        card.Yes.Tap = () => heard.Add(name + " yes");
        card.Show();
        return card;
    }

    [Fact]
    public void A_screen_is_a_fresh_copy_and_leaves_the_list_as_soon_as_it_hides()
    {
        Assert.Null(world.Screens.Get("nobody"));
        var first = Open();
        world.Play(1);
        first.Hide();
        Assert.False(world.Screens.AnyVisible);
        // The hidden card still exists here while it leaves, and its button must already be deaf;
        // it is destroyed only in the time played next.
        world.Input.Tap(first.Yes.Middle);
        world.Play(1);
        Assert.True(first.Destroyed);
        Assert.NotSame(first, Open());
        Assert.Equal(["card Button"], heard);
    }

    [Fact]
    public void The_back_key_closes_one_screen_at_a_time_and_reaches_the_game_only_when_none_is_open()
    {
        Open("a");
        var b = Open("b");
        bool Back()
        {
            world.Input.Press(Key.Back);
            bool reached = false;
            // The watcher looks for the key during the tick itself and is removed again, so each
            // call reports on its own key press alone.
            var watch = world.Root.Add(new Watch { Seen = () => reached |= world.Input.Hit(Key.Back) });
            world.Tick();
            watch.Destroy();
            return reached;
        }
        b.BlocksBack = true;
        Assert.False(Back());
        b.BlocksBack = false;
        world.Screens.ForbidBack();
        world.Screens.ForbidBack();
        // Forbidding is counted: two calls less one release leave one in force, so the key still
        // does nothing.
        world.Screens.AllowBack();
        Assert.False(Back());
        Assert.Empty(heard);
        world.Screens.AllowBack(force: true);
        Assert.False(Back());
        Assert.Equal(["b Back"], heard);
        Assert.False(Back());
        Assert.True(Back());
    }

    sealed class Watch : Node, ITicks
    {
        public Action Seen = () => { };

        public void Tick() => Seen();
    }

    [Fact]
    public void A_tap_beside_closes_it_unless_it_may_not_and_nothing_behind_is_touched()
    {
        world.Root.Add(new Button { Grow = new(1), Tap = () => heard.Add("ground") });
        var card = Open();
        card.ClosesBeside = false;
        world.Play(1);
        // With closing beside switched off the tap is swallowed: the card stays, and the button
        // that fills the ground hears nothing either.
        world.Input.Tap(new(5, 5));
        world.Input.Tap(card.Yes.Middle);
        world.Tick();
        card.ClosesBeside = true;
        world.Input.Tap(new(5, 5));
        world.Tick();
        Assert.Equal(["card yes", "card Beside"], heard);
    }

    [Fact]
    public void The_second_click_of_a_double_click_touches_nothing_on_a_screen_that_is_still_arriving()
    {
        var opener = world.Root.Add(new Button { Grow = new(1) });
        opener.Tap = () => Open();
        world.Input.Tap(new(5, 5));
        world.Play(.15);
        var card = (Card)world.Screens.Visible.Single();
        // Only 0.15 seconds after the opening tap, neither the place beside the card nor its
        // button may react; half a second later the same button works.
        world.Input.Tap(new(5, 5));
        world.Input.Tap(card.Yes.Middle);
        world.Play(.5);
        Assert.Same(card, world.Screens.Visible.Single());
        Assert.Empty(heard);
        world.Input.Tap(card.Yes.Middle);
        world.Tick();
        Assert.Equal(["card yes"], heard);
    }

    [Fact]
    public void The_second_click_of_a_double_click_touches_nothing_that_a_closing_screen_uncovers()
    {
        world.Root.Add(new Button { Grow = new(1), Tap = () => heard.Add("ground") });
        Open();
        world.Play(1);
        // The first tap closes the card. The second follows 0.2 seconds later on the same spot and
        // is ignored; the taps at 0.4 and 0.6 seconds reach the ground, hence two entries from
        // four taps. The last wait is 0, so the tick after the loop delivers that tap.
        foreach (var (x, wait) in new[] { (5, .2), (5, .2), (600, .2), (5, 0) })
        {
            world.Input.Tap(new(x, 5));
            world.Play(wait);
        }
        world.Tick();
        Assert.Equal(["card Beside", "ground", "ground"], heard);
    }
}
