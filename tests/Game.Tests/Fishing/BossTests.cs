/*
 * Plays the boss fight with a simulated finger on the crank, steering by the positions of the
 * float and the green bar, then checks that the result appears and closes.
 */
using System.Numerics;
using Mewbay.Engine;
using Mewbay.Game;
using Xunit;

namespace Mewbay.Tests;

/// <summary>The fight with the big one.</summary>
public class BossTests
{
    readonly Resort resort = new Resort().Open();

    /// <summary>Reels while the float is short of the green, and lets go when it is past it.</summary>
    void Fight()
    {
        var fight = UIManager.Open<UI_Fishing_Boss>();
        resort.World.Play(4);
        var (crank, mark) = (fight.Below<Crank>().Single(), fight.Below<Sprite>().Single(sprite => sprite.Picture == "fx/bobber"));
        var green = fight.Below<Skin>().Single(skin => skin.Look == "bar-leaf");
        var input = resort.World.Input;
        float angle = 0;
        // Gives up after 7,200 ticks, and stops sooner once the number of visible screens is no
        // longer one.
        for (int ticks = 0; ticks < 60 * 120 && resort.World.Screens.Visible.Count == 1; ticks++)
        {
            var finger = crank.Middle + 150 * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
            // The order of the cases matters: beyond 30 past the green's X the finger lifts, and
            // otherwise it must be down before it can turn. Within those 30 it holds still; short
            // of the green it turns on by .15 radians a tick.
            if (mark.X > green.X + 30)
                input.Up(finger);
            else if (!input.Held)
                input.Down(finger);
            else if (mark.X < green.X)
                input.Move(crank.Middle + 150 * new Vector2(MathF.Cos(angle += .15f), MathF.Sin(angle)));
            resort.World.Tick();
        }
        input.Up(crank.Middle);
    }

    [Fact]
    public void Whoever_holds_the_float_in_the_green_lands_the_big_one()
    {
        Fight();
        Assert.IsType<UI_Fishing_Boss_Result>(resort.World.Screens.Visible[^1]);
        resort.World.Play(1);
        resort.Press("Button_Ok");
        resort.World.Play(1);
        Assert.Empty(resort.World.Screens.Visible);
    }
}
