using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>One room of the resort, with its own layers. Places in it are design pixels from its upper left corner.
/// Rooms that aren't on screen go on living; only nobody draws them. One that isn't open yet lies under its building site.</summary>
public sealed class Room : Node
{
    /// <summary>Distances and speeds in the resort's rules are told in steps: a cat walks one or two of them a second.</summary>
    public const float Step = 150;

    public readonly RoomPlan Plan;

    /// <summary>Wall and floor, with all that hangs or lies flat.</summary>
    public readonly Node Back;

    /// <summary>Everybody and everything that stands on the floor, by depth.</summary>
    public readonly Node Floor;

    /// <summary>What lies on the floor to be picked up.</summary>
    public readonly Node Drops;

    /// <summary>The light over all of that.</summary>
    public readonly Node Air;

    /// <summary>Bubbles, gauges and signs over the heads.</summary>
    public readonly Node Signs;

    public readonly Furnishing Furniture;

    /// <summary>Where guests are served in it; none in rooms without such places.</summary>
    public ServiceRoom? Service;

    /// <summary>How far the player has scrolled through its furniture; nothing before the first look.</summary>
    public float? Browsed;
    readonly Node inside;
    BuildingSite? site;

    public Room(RoomPlan plan)
    {
        Plan = plan;
        Size = new(plan.Screens * World.Design.X, World.Design.Y);
        Anchor = default;
        Position = Entrance + new Vector2((Size.X - World.Design.X) / 2, 0);
        // The ground of a wide one can be taken hold of.
        (Culls, Solid) = (true, plan.Screens > 1);
        inside = Layer(this);
        Back = Layer(inside);
        Floor = Layer(inside);
        Floor.ByDepth = true;
        Drops = Layer(inside);
        // The light of the hour lies on a building site too.
        Air = Layer(this);
        Signs = Layer(this);
        (Air.Order, Signs.Order) = (1, 2);
        Furniture = new Furnishing(this);
        Air.Add(new Daylight(this));
        plan.Live(this);
        if (plan.Opening is { } opening && opening.Flag(User) != 1)
            Close();
    }

    /// <summary>Where the camera stands when somebody comes in, and how far it can be dragged from there.</summary>
    public Vector2 Entrance => new(Plan.At * World.Design.X, 0);
    public float Way => Open ? Size.X - World.Design.X : 0;

    /// <summary>Where it stands to show a place, as far as the room reaches.</summary>
    public Vector2 View(float x) => Entrance + new Vector2(Math.Clamp(x - World.Design.X / 2, 0, Way), 0);

    Node Layer(Node parent) => parent.Add(new Node { Size = Size });

    static Data_User User => Json_UserData.instance.UserData;

    /// <summary>Guests, staff and the wind come in.</summary>
    public bool Open => site == null;

    /// <summary>Opens the room when it is tapped; none where it is open.</summary>
    public Node? Sign => site?.Sign;

    /// <summary>What is to be seen of the sky.</summary>
    public string Hour
    {
        set
        {
            Furniture.Hour = value;
            site?.Hour = value;
        }
    }

    void Close()
    {
        site = Add(new BuildingSite(Plan, TryOpen));
        // In a wide window one sees how its ground goes on beside the site.
        (Floor.Alpha, Drops.Alpha, inside.Deaf) = (0, 0, true);
    }

    /// <summary>Somebody has tapped the sign. Honor opens rooms, and isn't spent.</summary>
    public void TryOpen()
    {
        var (game, opening) = (GameManager.instance, Plan.Opening!);
        if (Money.Honor.Owned < opening.Honor)
        {
            game.Send_System_Message_Honor(opening.Honor);
            return;
        }
        OpenUp();
        // The player wants to know now what there is to do.
        Surprises.instance.Rest(0);
    }

    /// <summary>Whatever the player's Honor is.</summary>
    public void OpenUp()
    {
        var opening = Plan.Opening!;
        opening.Flag(User) = 1;
        Json_UserData.instance.Save();
        foreach (var role in opening.Crew)
            Json_Staff_Business.instance[role].Staff_Business_get = 2;
        Json_Staff_Business.instance.Save();
        ReportManager.instance.Get_Report(opening.Report);
        if (opening.Deed is { } deed)
            Deeds.Count(deed);
        World.Platform.Analytics.Send("New_Room", ("Room_Name", Plan.Word), ("Level", "1"));
        Sfx.Facility_Buy.Play();
        (Floor.Alpha, Drops.Alpha, inside.Deaf) = (1, 1, false);
        site!.Lift();
        site = null;
        SoundManager.instance.Change_BGM_Room();
        Furniture.Furnish();
        ScreenControl.instance.Hold();
    }

    /// <summary>The player has chosen a piece, and wants to see it in its place.</summary>
    public void Equip(string key, int number)
    {
        Put(key, number);
        Reveal(key);
    }

    /// <summary>It stands there from now on, and nobody has to look.</summary>
    public void Put(string key, int number)
    {
        Plan.Furniture().Json_Equip(key, number);
        Furniture.Show(key, puff: true);
    }

    public void Reveal(string key)
    {
        Sfx.Facility_Buy.Play();
        ScreenControl.instance.Send(this, Plan.Places.First(place => place.Key == key).X);
    }
}

public static class Placing
{
    /// <summary>Puts a node at a place given from the upper left corner of its parent.</summary>
    public static T At<T>(this T node, float x, float y)
        where T : Node
    {
        (node.Anchor, node.Position) = (default, new Vector2(x, y));
        return node;
    }
}
