using System.Numerics;
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;
using static Mewbay.Game.Kit;

namespace Mewbay.Bench;

/// <summary>What is measured: a developed resort on a busy evening, and screens over it.</summary>
static class Scene
{
    public const int Guests = 30;

    /// <summary>Everything that can be bought stands in the rooms, and somebody fresh works at each table.</summary>
    public static void Furnish()
    {
        foreach (var room in ScreenControl.instance.Rooms)
        {
            foreach (var kind in room.Plan.Kinds)
            foreach (var (place, piece) in kind.Pieces.Index())
                (piece.get, piece.set) = (1, place == 1 ? 1 : 0);
            room.Furniture.Furnish();
        }
        foreach (var table in MassageManager.instance.List_Massage)
            table.Equip();
        for (int i = 0; i < MassageManager.instance.List_Massage.Count; i++)
            StaffKind.Massage.Roster[i].Begin(i, 0, i);
        foreach (var skill in Json_Skill_Massage.instance.Rows)
            skill.Skill_massage_get = 1;
    }

    /// <summary>The collection book is full.</summary>
    public static void MeetEverybody()
    {
        Json_Guest.instance.Rows.ForEach(guest => guest.Guest_Get = 1);
        foreach (var look in StaffKind.All.SelectMany(kind => kind.Looks))
            look.Get = 1;
        foreach (var staff in Json_Staff_Business.instance.Rows)
            staff.Staff_Business_get = 2;
    }

    /// <summary>All guests are in sight at once, walking up and down the room.</summary>
    public static void Crowd()
    {
        var floor = MassageManager.instance.Room.Floor;
        string[] looks = [.. Figures.Looks.Where(l => l.StartsWith("guest/")).Take(Guests)];
        foreach (var (i, look) in looks.Index())
        {
            var cat = floor.Add(new Figure(look) { Clip = "Walk" }).At(80 + i * 197 % 920, 560 + i * 311 % 1200);
            cat.MoveTo(cat.Position + new Vector2(120, 0), 2 + i % 5).Loop(-1, back: true);
        }
    }

    /// <summary>Guests come until no more can swim.</summary>
    public static void FillPark()
    {
        while (WaterparkManager.instance.pool_count < WaterparkManager.MostSwimmers)
        {
            GameManager.instance.Spawn_Guest(0);
            World.Current.Play(1);
            World.Current.Screens.HideAll();
        }
    }

    /// <summary>The line stays full, everybody is served at once, and nobody picks up what they leave.</summary>
    public static void Serve()
    {
        if (WaitingManager.instance.Count < Guests)
            GameManager.instance.Spawn_Guest(0);
        foreach (var guest in Pooling_Guest.instance.List_Guest.Where(g => g is { On: true, Prepared: true }))
            guest.ReceiveService_Auto();
        foreach (var staff in StaffKind.Massage.Roster)
            staff.tired = 0;
    }
}

/// <summary>A screen with so many pictures that nobody has seen before.</summary>
sealed class Gallery : Popup
{
    public const int Pictures = 150;

    protected override Node Layout() =>
        Panel(
            new Label(Game.Type.Title, "Gallery"),
            1000,
            new ListView(900, 1300, Stack.Grid(10, 8, Names().Select(n => new Sprite(n, 80)))),
            Say("Popup_Exit_Message")
        );

    static IEnumerable<string> Names() =>
        Sprites
            .Families.Where(f => f.Word is "head" or "skill" or "wig" or "emblem")
            .SelectMany(f => f.Names.Select(n => f.Word + "/" + n))
            .Take(Pictures);
}
