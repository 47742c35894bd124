using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Somebody who walks through the rooms: a guest, or one of the resort's own people. He does one thing at a time.</summary>
public class Walker : Figure
{
    Steps? doing;
    float lastX;

    /// <summary>How he walks.</summary>
    protected string Gait { get; init; } = "Walk";

    /// <summary>The room that he is in.</summary>
    public Room Here { get; private set; } = null!;

    /// <summary>Appears in a room, at a place of its floor.</summary>
    protected void Appear(Room room, Vector2 place)
    {
        Here = room;
        Here.Floor.Add(this);
        (Anchor, Position, standing) = (default, place, default);
    }

    Vector2 standing;

    /// <summary>He may have been behind the door, where nobody sees him.</summary>
    protected void ComeIn()
    {
        Deaf = false;
        this.FadeTo(1, .4f);
    }

    /// <summary>His place in the line; he walks there and looks around.</summary>
    public void Stand(Vector2 place)
    {
        if (place != standing)
            Begin(StandAt(standing = place));
    }

    IEnumerator StandAt(Vector2 place)
    {
        ComeIn();
        yield return Walk(Ways.Around(Position, place));
        if (place == Ways.Entrance)
        {
            Deaf = true;
            yield return this.FadeTo(0, .4f);
        }
        // In two files they turn towards each other, so that no tail hangs over a table.
        (Clip, Mirrored) = ("Idle", place.X > World.Design.X / 2);
    }

    /// <summary>Begins something; what he was doing ends here.</summary>
    protected void Begin(IEnumerator steps)
    {
        doing?.Stop();
        this.StopTweens(Channel.Place);
        doing = Run(steps);
    }

    /// <summary>Walks through the points and looks where he goes.</summary>
    protected Tween Walk(params Vector2[] way)
    {
        Clip = Gait;
        return this.WalkPath(way, Room.Step * 1.15f);
    }

    /// <summary>Through the rooms between this one and another. Nobody walks across a building site: he is gone, and there where it ends.</summary>
    protected IEnumerator Enter(Room room)
    {
        while (Here != room)
        {
            int way = Math.Sign(room.Plan.At - Here.Plan.At);
            yield return Walk(Ways.Next(Position, way, Here.Plan));
            var next = ScreenControl.instance.Beside(Here, way)!;
            if (next.Open || next == room)
            {
                Here = next;
                MoveInto(Here.Floor);
                continue;
            }
            yield return this.FadeTo(0, .3f);
            while (!next.Open && next != room)
                next = ScreenControl.instance.Beside(next, way)!;
            Appear(next, Ways.Edge(way) - new Vector2(way * World.Design.X, 0));
            this.FadeTo(1, .3f);
        }
    }

    public override void Tick()
    {
        base.Tick();
        if (Clip == Gait && MathF.Abs(X - lastX) > .2f)
            Mirrored = X < lastX;
        lastX = X;
    }
}
