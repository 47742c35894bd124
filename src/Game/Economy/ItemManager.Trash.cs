using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// The sea breeze brings in trash. Left lying, it costs half of what the guests would pay.
public sealed partial class ItemManager
{
    const float Trash_CreateTime = 300;
    const int MostPending = 5,
        MostLying = 10,
        OfflineSeconds = 1800;

    float Trash_Time;

    static Data_User User => Json_UserData.instance.UserData;
    static bool Taught => Json_Tutorial_New.instance.IsDone(t => t.Tutorial_ETC_Trash);

    /// <summary>On the first day nothing blows in before somebody has been tired.</summary>
    public static bool TrashComes => !Json_UserData.instance.FirstDay || Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Rest_Complete);

    /// <summary>What lies on the floors, for those who clean it up.</summary>
    public IEnumerable<Data_Trash> List_Trash => Parent!.Below<Data_Trash>();

    public int Check_Trash_Count() => List_Trash.Count();

    /// <summary>So much trash is about that guests pay only half.</summary>
    public bool Check_Trash() => User.UserData_Trash_Count > 2;

    void TickTrash()
    {
        if (!GameManager.instance.isGameInitialize || !TrashComes)
            return;
        Trash_Time += (float)World.Step;
        // The first piece is a lesson, and waits until the player can see it.
        if (Trash_Time < Trash_CreateTime || (!Taught && World.Screens.AnyVisible))
            return;
        Trash_Time = 0;
        Create_Trash_CurrentTime();
    }

    public void Create_Trash_CurrentTime()
    {
        if (User.UserData_Trash_Count >= MostPending)
            return;
        Create_Trash();
        User.UserData_Trash_Count++;
        Json_UserData.instance.Save();
    }

    /// <summary>Puts a piece somewhere; it doesn't count yet.</summary>
    public void Create_Trash()
    {
        World.Platform.Log.Say("-- Create Trash --");
        var rooms = ScreenControl.instance.Rooms;
        var room = Taught ? World.Chance.Pick(rooms.Where(r => r.Open && r.Plan.Trash.Length > 0).ToList()) : rooms[0];
        var at = Roomiest(room, room.Plan.Trash);
        room.Drops.Add(new Data_Trash(room)).At(at.X, at.Y);
    }

    /// <summary>After the game was closed or paused: what has blown in meanwhile, and a piece on the floor for each that isn't there yet.</summary>
    public void Initialize_Trash()
    {
        OfflineTime_Trash();
        for (int lying = Check_Trash_Count(); lying < Math.Min(User.UserData_Trash_Count, MostLying); lying++)
            Create_Trash();
    }

    void OfflineTime_Trash()
    {
        double blown = Math.Min(MostPending, Math.Floor(TimeManager.instance.offline_time / OfflineSeconds));
        bool open = Json_Tutorial_New.instance.IsDone(t => t.Tutorial_Base_Complete);
        User.UserData_Trash_Count = open ? (int)Math.Min(MostPending, User.UserData_Trash_Count + blown) : 0;
        Json_UserData.instance.Save();
    }
}
