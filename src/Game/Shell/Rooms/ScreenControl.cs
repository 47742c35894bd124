using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// The camera and the room on screen. The four rooms lie in a row; the dock lies apart and is reached over the map.
public sealed class ScreenControl : Manager<ScreenControl>, ITicks
{
    const int ScreenMove = 9;

    /// From left to right.
    static readonly int[] row = [RoomNumber.Waterpark, RoomNumber.Hair, RoomNumber.Massage, RoomNumber.Rest];
    readonly Camera camera;

    public int Room_Num { get; private set; }

    /// A guest is ready at a hair chair while another room is on screen.
    public readonly Badge Notice_Hair = new() { On = false };

    public ScreenControl(Camera camera) => this.camera = camera;

    /// Where a room lies in the world, in screens from the massage room.
    public static int PlaceOf(int room) => room == RoomNumber.Dock ? 4 : Array.IndexOf(row, room) - 2;

    static Vector2 CameraAt(int room) => new(PlaceOf(room) * World.Design.X, 0);

    /// A swipe: "E" shows the room on the left, "W" the room on the right.
    public void Swipe_Direction(string direction)
    {
        var game = GameManager.instance;
        if (Room_Num == RoomNumber.Dock)
            return;
        bool free =
            !World.Screens.AnyVisible
            && game is { Select_Guest: null, isGameInitialize: true, isStory: false, isTutorial: false }
            && !TutorialManager.instance.Tutorial_Waterpark;
        if (free || game.isRest_Tutorial)
            Room_Swipe(direction);
        else if (!game.isGameInitialize && TutorialManager.instance.Tutorial_ScreenMove)
        {
            Room_Swipe(direction);
            TutorialManager.instance.Tutorial_ScreenMove = false;
        }
        else if (!Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete))
            game.Refuse();
    }

    void Room_Swipe(string direction)
    {
        SoundManager.instance.SFX_Sound(ScreenMove);
        int place =
            Array.IndexOf(row, Room_Num)
            + (
                direction == "E" ? -1
                : direction == "W" ? 1
                : 0
            );
        if (place >= 0 && place < row.Length && row[place] != Room_Num)
            Go(row[place], .4f);
        ResourcesManager.instance.Switch_ResourcesUI();
    }

    public void SwipeToMassage() => Send(RoomNumber.Massage);

    public void SwipeToRestroom() => Send(RoomNumber.Rest);

    public void SwipeToHair() => Send(RoomNumber.Hair);

    public void SwipeToWaterpark() => Send(RoomNumber.Waterpark);

    void Send(int room)
    {
        if (Room_Num == RoomNumber.Dock)
            ScreenMapMove.instance.Init_Map_Type2(room);
        else
            Go(room, .35f);
        ResourcesManager.instance.Switch_ResourcesUI();
    }

    void Go(int room, float seconds)
    {
        Enter(room);
        camera.MoveTo(CameraAt(room), seconds, Ease.OutCubic).Then(() => Arrived(room));
    }

    /// At once, while the map hides the way.
    public void Jump(int room)
    {
        Enter(room);
        camera.StopTweens();
        camera.Position = CameraAt(room);
    }

    void Enter(int room)
    {
        Room_Num = room;
        if (room == RoomNumber.Hair)
            Notice_Hair.On = false;
        bool dock = room == RoomNumber.Dock;
        Switch_All_Arrow(!dock);
        UIManager.instance.Btn_Map.Icon.Picture = dock ? "icon/home" : "icon/map";
        // Nobody can be called to a dock that isn't open.
        UIManager.instance.Invite.On = !dock || Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Fishing_Complete);
        if (room == RoomNumber.Waterpark)
            UIManager.instance.Btn_Screen_Left.On = false;
        if (room == RoomNumber.Rest)
            UIManager.instance.Btn_Screen_Right.On = false;
    }

    void Arrived(int room)
    {
        if (room == RoomNumber.Rest)
            RestManager.instance.Check_Tutorial();
    }

    public void Switch_All_Arrow(bool on) => UIManager.instance.Btn_Screen_Left.On = UIManager.instance.Btn_Screen_Right.On = on;

    /// The map button.
    public void FadeToFishing()
    {
        SoundManager.instance.SFX_Sound(0);
        var game = GameManager.instance;
        if (!Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete) || game.isStory || game.isTutorial)
            game.Refuse();
        else
            ScreenMapMove.instance.Init_Map_Type2(Room_Num == RoomNumber.Dock ? RoomNumber.Massage : RoomNumber.Dock);
    }

    public void Tick()
    {
        var input = World.Input;
        if (input.Hit(Key.Left))
            Swipe_Direction("E");
        if (input.Hit(Key.Right))
            Swipe_Direction("W");
    }
}
