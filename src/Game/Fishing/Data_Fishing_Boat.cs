using System.Collections;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The boat of a berth. It lies at the jetty, or sails about with a guest until his time is up.</summary>
public sealed class Data_Fishing_Boat : Node
{
    /// <summary>Where on the open water boats turn.</summary>
    const float Near = 3430,
        Far = 3930;

    /// <summary>How far one strays out from the height of its berth, without meeting the others.</summary>
    const float Strays = 70;

    /// <summary>How far behind the middle one sits, by the picture of the boat.</summary>
    static readonly float[] seats = [0, 10, 0, 92, 0, 16];
    const float Smaller = .75f,
        Slow = 70,
        Homewards = 150;

    public readonly Berth Berth;

    /// <summary>Ready to sail, and nobody is on his way to it.</summary>
    public bool isFree =>
        Berth is { InUse: not null, Away: false } && Pooling_Guest.instance.List_Guest_Fishing.TrueForAll(guest => !guest.On || guest.Cur_Boarding_Boat != this);

    /// <summary>Where it lies.</summary>
    public readonly Vector2 Home;

    readonly Node hull = new() { Scale = new(Smaller) };
    readonly Sprite boat,
        wake = new("fx/wake", 320) { Position = new(190, 16), Alpha = 0 };

    /// <summary>Whoever is out with it.</summary>
    Figure? passenger;

    /// <summary>What he wears, from the jetty back to the jetty. While nobody plays he may change.</summary>
    public string? Worn;

    public Data_Fishing_Boat(Berth berth, Place place)
    {
        (Berth, Home) = (berth, new(place.X, place.Y));
        var box = Boxes.Of("boat");
        boat = new("", box.Width, box.Height) { Pivot = box.Pivot };
        hull.Add(wake);
        hull.Add(boat);
        Add(hull);
        this.At(Home.X, Home.Y);
    }

    /// <summary>Just off the jetty, where the way out and the way home begin.</summary>
    Vector2 Off => Home with { X = Near };

    protected override void Start()
    {
        Show();
        // It never lies quite still.
        hull.TurnTo(1.6f, 1.7f, Ease.InOutSine).Loop(-1, back: true);
        Run(Live());
    }

    /// <summary>Another boat was chosen for the berth.</summary>
    public void Show(bool bought = false)
    {
        On = Berth.InUse != null;
        boat.Picture = Berth.InUse?.Picture ?? "";
        Seat();
        if (bought)
            Effects.Cloud(this);
    }

    /// <summary>In cabins nobody is seen. Boats may be changed on the way.</summary>
    void Seat()
    {
        if (passenger != null && Berth.InUse is { } boat)
            (passenger.On, passenger.X) = (boat.Fishing_Boat_Type == 1, seats[boat.Fishing_Boat_Sprite_Num]);
    }

    IEnumerator Live()
    {
        while (true)
        {
            yield return Wait.Until(() => Berth.Away);
            passenger = hull.Add(new Figure(Worn ??= Wardrobe.Choose(Berth.Passenger).Look) { Clip = "Sit", Scale = new(.8f), Position = new(0, -18) });
            passenger.ToBack();
            Seat();
            Sfx.Fishing_Boat_Start.Play(FishingManager.instance.Room);
            yield return Sail(Off, Homewards);
            while (Berth.Left > 0)
            {
                yield return Sail(Somewhere(), Slow);
                yield return Wait.Seconds(World.Chance.Range(1.5f, 4f));
            }
            yield return Sail(Off, Homewards);
            yield return Sail(Home, Homewards);
            passenger.Destroy();
            passenger = null;
            Pooling_Guest.instance.GetPooled_Guest_Fishing().Return(this);
        }
    }

    Vector2 Somewhere() => new(World.Chance.Range(Near, Far), Home.Y + World.Chance.Range(-Strays, 0));

    /// <summary>Boats are drawn heading left.</summary>
    Tween Sail(Vector2 to, float speed)
    {
        hull.Scale = new(to.X < X ? Smaller : -Smaller, Smaller);
        wake.FadeTo(1, .5f);
        return this.MoveAtSpeed(to, speed, Ease.InOutSine).Then(() => wake.FadeTo(0, .8f));
    }
}
