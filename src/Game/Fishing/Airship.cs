using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Flies to and fro over the dock, with its captain in the basket, and drops scarves. While it does, everything here pays double and
/// more guests come to see it.</summary>
public sealed class Airship : Node, ITicks
{
    const int Rounds = 4;
    const float Wide = 560,
        High = 470,
        Height = 350;
    const double GuestEvery = 15,
        ScarfEvery = 2.5;

    /// <summary>It is further away than the quay, and so in sight for longer.</summary>
    const float Far = .8f;

    readonly Room room;
    readonly Node hull = new() { Size = new(Wide, High) };
    readonly Sprite captain = new("", 112) { Position = new(0, 74) };
    readonly Label sign = new(Type.Gain.At(58), $"{Texts.Icon("Icon_Starfish")} X 2");
    double Special_inviteTime;

    public Airship(Room room)
    {
        this.room = room;
        On = false;
        Add(hull);
        foreach (var part in new Node[] { new Sprite("airship/hull", Wide, High), captain, new Sprite("airship/basket", Wide, High) })
            hull.Add(part);
        Add(sign);
        room.Air.Add(new Distance(Far)).At(0, 0).Add(this);
    }

    public void Fly(string captain, Action landed)
    {
        (On, Special_inviteTime) = (true, 0);
        this.captain.Picture = $"head/{captain}/happy";
        Run(Flight(landed));
    }

    /// <summary>As long as somebody needs to walk the whole dock, each time.</summary>
    IEnumerator Flight(Action landed)
    {
        float way = room.Size.X - Far * room.Way + Wide,
            seconds = (room.Size.X + Wide) / Room.Step;
        Run(Scarves());
        for (int round = 0; round < Rounds; round++)
        {
            bool back = round % 2 == 1;
            int heading = back ? -1 : 1;
            (hull.Scale, sign.Position) = (new(heading, 1), new(-110 * heading, -62));
            Sfx.Fishing_Airplane.Play(room);
            yield return this.Over(seconds, t =>
            {
                float x = (back ? 1 - t : t) * way - Wide / 2;
                this.At(x, Height + 24 * MathF.Sin(t * 19));
                Turn = 2 * MathF.Sin(t * 31);
            });
        }
        On = false;
        landed();
    }

    IEnumerator Scarves()
    {
        while (true)
        {
            yield return Wait.Seconds(ScarfEvery);
            var scarf = Parent!.Add(new Sprite("fx/scarf", 84)).At(X, Y + 200);
            scarf.ToBack();
            float x = X,
                y = Y + 200;
            scarf.Over(6, t =>
            {
                scarf.Position = new(x + 60 * MathF.Sin(t * 15), y + 620 * t);
                scarf.Turn = 24 * MathF.Cos(t * 15);
                scarf.Alpha = MathF.Min(1, 6 * (1 - t));
            })
                .Then(scarf.Destroy);
        }
    }

    public void Tick()
    {
        if ((Special_inviteTime += World.Step) <= GuestEvery || FishingManager.Full)
            return;
        Special_inviteTime = 0;
        FishingManager.instance.Invite_Guest();
    }
}
