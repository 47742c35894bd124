using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Runs the dock: who comes, who fishes, and what is repaired. What stands there shows itself.</summary>
public sealed class FishingManager : Manager<FishingManager>, ITicks
{
    const int MostGuests = 11;
    const double GuestEvery = 60;
    double inviteTime;

    public readonly Room Room;

    /// <summary>One for each chair.</summary>
    public readonly RodLine[] Lines = [.. Enumerable.Range(0, 4).Select(number => new RodLine(number))];
    public readonly List<Data_Fishing_Chair> List_Fishing_Chair = [];
    public readonly Berth[] Berths = [.. Enumerable.Range(0, 3).Select(number => new Berth(number))];
    public readonly List<Data_Fishing_Boat> List_Boats = [];
    public readonly Storefront Shop;
    public readonly Pier Pier;
    public readonly Airship Airship;

    /// <summary>Muffler flies over the dock.</summary>
    public bool isAcitve_Muffler => Airship.On;

    /// <summary>Somebody has something on the hook. Until it is out of the water, nobody else strikes.</summary>
    public bool isFishing;

    public FishingManager(Room room)
    {
        Room = room;
        foreach (var (line, place) in Lines.Zip(room.Plan.Places.Where(place => place.Family == "fishchair")))
        {
            var chair = room.Floor.Add(new Data_Fishing_Chair(room, place, line));
            List_Fishing_Chair.Add(chair);
            room.Furniture.Use(place.Key, chair);
        }
        Seaside.Wake(room);
        Shop = new Storefront(room);
        Pier = new Pier(room);
        Airship = new Airship(room);
        var board = Site.Put(room, "board");
        board.Picture = "board/boss";
        Site.Answer(board, () => UIManager.Open<UI_Fishing_Boss>());
        foreach (var (berth, place) in Berths.Zip(room.Plan.Places.Where(place => place.Family == "boat")))
            List_Boats.Add(room.Floor.Add(new Data_Fishing_Boat(berth, place)));
    }

    /// <summary>The player has yet to be taught to fish.</summary>
    public static bool Learning => !Json_Tutorial_New.instance.IsDone(lesson => lesson.Tutorial_Fishing_Complete);

    /// <summary>Something of the dock was bought or chosen, and is in use from now on.</summary>
    public void Show(IGoods goods)
    {
        if (goods is Data_Fishingshop_Building)
            Shop.Show(built: true);
        else if (goods is Data_Dock_Building)
            Pier.Show(built: true);
        else if (goods is Data_Boat boat)
            List_Boats[boat.Berth.Number].Show(bought: true);
    }

    /// <summary>Nobody else would have room on the quay.</summary>
    public static bool Full => Pooling_Guest.instance.List_Guest_Fishing.Count(guest => guest.On) >= MostGuests;

    /// <summary>What is earned here, in starfish: double while the airship flies.</summary>
    public int Pays(int starfish) => isAcitve_Muffler ? 2 * starfish : starfish;

    public void Invite_Guest()
    {
        if (!Full)
            Pooling_Guest.instance.GetPooled_Guest_Fishing().Invite_Guest();
    }

    /// <summary>Guests come when the player can fish.</summary>
    public void Tick()
    {
        if (!Room.Open || Learning)
            return;
        SpecialGuestManager.instance.Get<Guest_Special_Muffler>().Pass();
        if ((inviteTime += World.Step) < GuestEvery - Json_Object_Fishing.instance.Get_Add_Invite_Time())
            return;
        inviteTime = 0;
        Invite_Guest();
    }
}
