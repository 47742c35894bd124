using System.Numerics;
using Mewbay.Art;
using Mewbay.Engine;
using Mewbay.Game;
using static Mewbay.Game.Kit;

namespace Mewbay.Bench;

/// What is measured: a busy room, and screens over it.
static class Scene
{
    public const int Guests = 40;

    /// The questions of the first start are answered.
    public static void Answer(Preferences preferences)
    {
        preferences.Set("HasShownGDPR", 1);
        preferences.Set("Check_Age", 1);
    }

    /// Plays on until the resort has opened.
    public static void Open(World world)
    {
        for (int i = 0; i < 6000 && GameManager.instance is not { isGameInitialize: true }; i++)
            world.Tick();
    }

    /// Lets cats walk up and down the room.
    public static void Fill(World world)
    {
        var room = world.Root.Below<Room>().First();
        string[] looks = [.. Figures.Looks.Where(l => l.StartsWith("guest/")).Take(Guests)];
        for (int i = 0; i < Guests; i++)
        {
            var cat = room.Floor.Add(new Figure(looks[i % looks.Length]) { Clip = "Walk" }).At(80 + i * 197 % 920, 560 + i * 311 % 1200);
            cat.MoveTo(cat.Position + new Vector2(120, 0), 2 + i % 5).Loop(-1, back: true);
        }
    }
}

/// A screen with so many pictures that nobody has seen before.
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
