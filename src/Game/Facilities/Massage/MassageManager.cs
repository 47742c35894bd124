using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// The massage room: six tables, the furniture that can be exchanged, and the guests who wait for a free masseur.
public sealed class MassageManager : Manager<MassageManager>, ITicks
{
    const float SpeechEvery = 10;

    public readonly Room Room;
    readonly Porter porter = new();
    readonly Furnishing furniture;
    readonly List<Data_MassageTable> tables = [];
    float speechTime;

    /// In the order in which they asked.
    public readonly List<Guest_BehaviourTree> List_Massage_Waiting = [];

    /// A masseur is saying something.
    public bool isSpeech;

    public IReadOnlyList<Data_MassageTable> List_Massage => tables;

    public MassageManager()
    {
        Anchor = default;
        Room = Add(new Room(ScreenControl.PlaceOf(RoomNumber.Massage)));
        furniture = new Furnishing(Room, Places.Massage);
        Room.Air.Add(new Daylight(furniture, Places.Massage));
        foreach (var place in Places.Massage.Where(p => p.Family == "mat"))
            tables.Add(Room.Floor.Add(new Data_MassageTable(tables.Count, place)));
        Room.Floor.Add(porter).At(206, 640);
        Room.Back.Add(new MassageDoor_Lighting()).At(850, 500);
        Room.Floor.Add(new Data_Counter(furniture["counter"]));
        Room.Floor.Add(new UI_Popup_Massage_Skill_Open()).At(86, 590);
    }

    /// Somebody comes in by the door.
    public void Welcome()
    {
        porter.Greet();
        furniture.Noren!.Part();
    }

    /// Shows what the player owns and has chosen.
    public void Initialize_MassageRoom()
    {
        foreach (var table in tables)
            table.Init_Table();
        furniture.Furnish(Furnishing.Massage, key => Json_Object_Massage.instance[key].FindIndex(r => r.set == 1));
    }

    /// The player has chosen another piece for a category.
    public void Massage_Object_Equip(string object_type, int object_num)
    {
        SoundManager.instance.SFX_Sound(4);
        Json_Object_Massage.instance.Json_Equip(object_type, object_num);
        if (object_type.StartsWith("Table_"))
            tables[object_type[^1] - '1'].Equip_Mat();
        else
            furniture.Show(Furnishing.Massage[object_type], object_num, puff: true);
        ScreenControl.instance.SwipeToMassage();
    }

    /// The first mat of a table was bought: guests may lie on it.
    public void MassageTable_Buy(int id) => tables[id].Buy_Table();

    /// A masseur is free, or the line has changed: the first in it is served in a moment.
    public void Check_Massage_Reservation() => Run(ServeFirst());

    IEnumerator ServeFirst()
    {
        yield return Wait.Seconds(.05);
        // Whoever stands here without waiting any more would hold up everybody behind.
        List_Massage_Waiting.RemoveAll(g => !g.On || g.GS != Guest_State.Massage_Reservation);
        if (List_Massage_Waiting.Count > 0)
            List_Massage_Waiting[0].ReservationService();
    }

    public void Tick()
    {
        foreach (var table in tables)
            table.Pass();
        if (!GameManager.instance.isGameInitialize || (speechTime += (float)World.Step) < SpeechEvery)
            return;
        speechTime = 0;
        if (World.Chance.Range(0, 100) <= 4 && !isSpeech)
            Speech();
    }

    void Speech()
    {
        var working = tables.FindAll(t => t.InCharge_Staff != null);
        if (working.Count > 0)
            World.Chance.Pick(working).Speech();
    }
}
