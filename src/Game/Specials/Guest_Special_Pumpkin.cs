using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Would like to haunt the place. He appears here and there, and is gone again before anybody was frightened.</summary>
public sealed class Guest_Special_Pumpkin() : Host(17, StoryId.Pumpkin, "UI-Popup_Minigame_Pumpkin")
{
    const float Fade = 1,
        Stay = 7;

    /// <summary>Where he appears: between the tables, before them, and beside the line.</summary>
    static readonly Vector2[] Move_Pos = [.. Posts, new(540, 1650), new(540, 1400), new(240, 1676), new(850, 1676)];

    protected override float Breath => 5;

    protected override IEnumerator Visit()
    {
        this.StopTweens(Channel.Alpha);
        Alpha = 0;
        (Clip, Mirrored) = ("Idle", false);
        Ready(asks: false);
        while (true)
        {
            Position = World.Chance.Pick(Move_Pos);
            Clip = "Pounce";
            yield return this.FadeTo(1, Fade);
            // Nobody was frightened. He is sorry all the same.
            Clip = "Wave";
            yield return Wait.Seconds(Stay / 2);
            Clip = "Idle";
            yield return Wait.Seconds(Stay / 2);
            yield return this.FadeTo(0, Fade);
        }
    }

    protected override IEnumerator Out()
    {
        yield return this.FadeTo(0, .5f);
        On = false;
    }
}
