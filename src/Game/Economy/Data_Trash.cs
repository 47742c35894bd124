using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>A piece of trash on the floor. Whoever cleans it up finds a crystal or two, unless the crow has thrown it.</summary>
public sealed class Data_Trash : Button
{
    const int ReportType = 5;
    static readonly string[] pictures = ["bone", "paper", "can", "peel", "toy", "wrapper"];
    public readonly Room Room;

    /// <summary>1 when there is no crystal under it.</summary>
    public int trash_drop_crystal { get; }
    public int trash_type { get; }

    public Data_Trash(Room room, bool withCrystal = true)
    {
        Room = room;
        (trash_type, trash_drop_crystal) = (World.Chance.Range(0, pictures.Length), withCrystal ? 0 : 1);
        (Size, Reach, Tap) = (new(64), 12, Clean_Trash);
        Add(new Sprite("fx/shadow", 62) { Position = new(0, 22) });
        Add(new Sprite("icon/" + pictures[trash_type], 58));
    }

    public void Clean_Trash()
    {
        Sfx.Cleaning.Play(Room);
        if (trash_type == ReportType)
            ReportManager.instance.Get_Report(Report.FishboneCase);
        Effects.Cloud(this);
        var profile = Json_UserData.instance;
        profile.UserData.UserData_Trash_Count = Math.Max(0, profile.UserData.UserData_Trash_Count - 1);
        profile.Save();
        Deeds.Count(Deed.TrashCleaned);
        if (trash_drop_crystal == 0)
            ItemManager.instance.Drop(
                Room,
                new(Money.Crystal, World.Chance.Range(1, 4), Game.Drop.Gift),
                Position,
                Position + new Vector2(World.Chance.Range(-45f, 45f), 20)
            );
        Destroy();
    }
}
