using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The camera and the room on screen. The rooms lie in a row; what lies apart is reached over the map.</summary>
public sealed class ScreenControl : Manager<ScreenControl>, ITicks
{
    readonly Camera camera;

    public readonly IReadOnlyList<Room> Rooms;

    /// <summary>The room on screen.</summary>
    public Room Here { get; private set; }

    public int Room_Num => Here.Plan.Number;

    /// <summary>A guest is ready at a hair chair while another room is on screen.</summary>
    public bool Notice_Hair;

    public ScreenControl(Camera camera, IEnumerable<RoomPlan> plans)
    {
        this.camera = camera;
        Rooms = [.. plans.Select(plan => camera.Add(new Room(plan)))];
        Here = this[RoomNumber.Massage];
    }

    public Room this[int number] => Rooms.First(r => r.Plan.Number == number);

    /// <summary>The room on the left (-1) or right (1) of another.</summary>
    public Room? Beside(Room room, int way) => room.Plan.Apart ? null : Rooms.FirstOrDefault(r => !r.Plan.Apart && r.Plan.At == room.Plan.At + way);

    /// <summary>A swipe shows the room on the left (-1) or right (1).</summary>
    public void Swipe_Direction(int way)
    {
        if (Here.Plan.Apart || World.Screens.AnyVisible)
            return;
        var hud = UIManager.instance;
        if (!GameManager.instance.IsFreeFor(way < 0 ? hud.Btn_Screen_Left : hud.Btn_Screen_Right))
        {
            GameManager.instance.Refuse();
            return;
        }
        Sfx.Screenmove.Play();
        if (Beside(Here, way) is { } room)
            Go(room, .4f);
    }

    /// <summary>Something waits for the player on the left (-1) or right (1): a room that he can open, or news from the salon.</summary>
    public bool Calls(int way) => Rooms.Any(room => !room.Plan.Apart && Math.Sign(room.Plan.At - Here.Plan.At) == way && Calls(room));

    public bool Calls(Room room) =>
        room.Plan.Number == RoomNumber.Hair && Notice_Hair || !room.Open && room.Plan.Opening!.Honor <= Money.Honor.Owned;

    public void SwipeToRestroom() => Send(this[RoomNumber.Rest]);

    /// <summary>Shows a room and a place in it, wherever the camera is.</summary>
    public void Send(Room room, float x = 0)
    {
        if (room == Here && room.Way > 0)
            LookAt(x);
        else if (Here.Plan.Apart || room.Plan.Apart)
            ScreenMapMove.instance.Init_Map_Type2(room.Plan.Number, x);
        else
            Go(room, .35f);
    }

    void Go(Room room, float seconds)
    {
        Enter(room);
        SoundManager.instance.Change_BGM_Room();
        camera.MoveTo(room.Entrance, seconds, Ease.OutCubic);
    }

    /// <summary>Lets the camera be dragged as far as the room reaches.</summary>
    public void Hold() => camera.Hold(Here.Entrance.X, Here.Entrance.X + Here.Way);

    /// <summary>How far the camera has been dragged along the room on screen.</summary>
    public float Along => camera.X - Here.Entrance.X;

    /// <summary>Brings a place of the room on screen into sight.</summary>
    public void LookAt(float x, float seconds = .5f)
    {
        // What the player has set gliding stops.
        Hold();
        camera.MoveTo(Here.View(x), seconds, Ease.OutCubic);
    }

    /// <summary>The same for something that stands there.</summary>
    public void Bring(Node thing) => LookAt(Here.FromScreen(thing.Middle).X);

    /// <summary>Brings it back when the player has dragged a wide room on.</summary>
    public void Keep(Node thing)
    {
        const float Edge = 150;
        if (Here.Way > 0 && thing.Within(Here) && thing.Middle.X != Math.Clamp(thing.Middle.X, Edge, World.Design.X - Edge))
            Bring(thing);
    }

    /// <summary>At once, while the map hides the way.</summary>
    public void Jump(int room, float x = 0)
    {
        Enter(this[room]);
        camera.StopTweens();
        camera.Position = Here.View(x);
    }

    void Enter(Room room)
    {
        Here = room;
        Hold();
        if (Room_Num == RoomNumber.Hair)
            Notice_Hair = false;
        var hud = UIManager.instance;
        hud.Btn_Map.Show(room.Plan.Apart ? "home" : "map", room.Plan.Apart ? "Hud_Home" : "Hud_Map");
        // Nobody can be called to a dock that isn't open.
        hud.Btn_Promote.On = !room.Plan.Apart || room.Open && !FishingManager.Learning;
        (hud.Btn_Screen_Left.On, hud.Btn_Screen_Right.On) = (Beside(Here, -1) != null, Beside(Here, 1) != null);
    }

    /// <summary>The map button.</summary>
    public void FadeToFishing()
    {
        Sfx.Touch.Play();
        if (!GameManager.instance.PlayerIsFree)
            GameManager.instance.Refuse();
        else
            ScreenMapMove.instance.Init_Map_Type2(Here.Plan.Apart ? RoomNumber.Massage : RoomNumber.Dock);
    }

    public void Tick()
    {
        var input = World.Input;
        if (input.Hit(Key.Left))
            Swipe_Direction(-1);
        if (input.Hit(Key.Right))
            Swipe_Direction(1);
    }
}
