/*
 * Moves a host about the room in two shapes, cat and bat. Visit brings him down from above the
 * room as a bat, turns him into a cat and lets him stroll without end; Out turns him back and
 * flies him off. FormChange is the one place that switches shape, and it has to come before each
 * Fly and after it, except on the way out. The bat is a child node that moves along with him.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A cat of standing, and at times a bat: that is how he comes and goes, and how he crosses the room when his feet hurt.</summary>
public sealed class Guest_Special_Duke() : Host(21, StoryId.Duke, "UI-Popup_Minigame_Halloween_2022")
{
    const float BatSpeed = 2 * Room.Step;
    static readonly Vector2 sky = new(620, -160);
    static readonly Vector2[] strolls = [.. Posts, new(600, 1480), new(460, 1640)];

    Guest_Special_Duke_BatForm? bat;

    public override bool ByLot => Feast.Halloween.On;

    /// <summary>Until he is out of sight.</summary>
    public override bool HoldsPlace => On;

    protected override IEnumerator Visit()
    {
        // Placed before the change, so that the cloud and the bat appear up there.
        Position = sky;
        FormChange(isBat: true);
        yield return Fly(World.Chance.Pick(strolls));
        FormChange(isBat: false);
        yield return Wait.Seconds(.3);
        Ready();
        while (true)
        {
            yield return Wait.Seconds(World.Chance.Range(2f, 4f));
            // Leaves out the spot he stands on. The last two strolls are about 213 apart, so he
            // can't be within 100 of both and the list is never empty.
            var to = World.Chance.Pick(strolls.Where(place => Vector2.Distance(place, Position) > 100).ToList());
            if (World.Chance.OneIn(3))
            {
                FormChange(isBat: true);
                yield return Fly(to);
                FormChange(isBat: false);
            }
            else
                yield return Walk(Ways.Aisled(Position, to, Here.Plan));
            (Clip, Mirrored) = ("Idle", false);
        }
    }

    void FormChange(bool isBat)
    {
        // The bat is made at the first change and afterwards only shown or hidden. An empty Look
        // takes the cat away meanwhile.
        bat ??= Add(new Guest_Special_Duke_BatForm { SpeaksFor = this });
        (bat.On, Look, Clip) = (isBat, isBat ? "" : data_Guest.Look, "Idle");
        // As a bat he is sorted as if at the lower edge of the room, in front of the tables; null
        // gives him back his own depth.
        StandsAt = isBat ? World.Design.Y : null;
        Effects.Cloud(this);
    }

    /// <summary>
    /// Bends the flight through a point 90 left of and 60 above the middle: from (620, -160) to
    /// (600, 1480) by way of (520, 600).
    /// </summary>
    Tween Fly(Vector2 to) => this.WalkPath([Vector2.Lerp(Position, to, .5f) - new Vector2(90, 60), to], BatSpeed);

    protected override IEnumerator Out()
    {
        FormChange(isBat: true);
        yield return Wait.Seconds(.1);
        yield return Fly(sky);
        // Also frees his place, since HoldsPlace follows On.
        On = false;
    }
}

/// <summary>His own head between two wings.</summary>
public sealed class Guest_Special_Duke_BatForm : Node
{
    const float Beat = .16f;

    public Guest_Special_Duke_BatForm()
    {
        (Size, Position) = (new(200, 150), new(0, -10));
        // The side mirrors the wing and its angles: the right one swings from 24 to -30, the left
        // from -24 to 30. The pivot near the inner edge makes it turn at the shoulder.
        foreach (int side in new[] { -1, 1 })
        {
            var wing = Add(new Sprite("bat/wing", 150, 130) { Pivot = new(.04f, .5f), Position = new(side * 18, 18) });
            (wing.Scale, wing.Turn) = (new(side, 1), side * 24);
            wing.TurnTo(side * -30, Beat, Ease.InOutSine).Loop(-1, back: true);
        }
        Add(new Sprite("bat/body", 104)).Y = 34;
        Add(new Sprite("head/special/21", 124)).Y = -26;
        // Shares Beat with the wings, so body and wings stay in step.
        this.MoveTo(Position - new Vector2(0, 14), Beat, Ease.InOutSine).Loop(-1, back: true);
    }
}
