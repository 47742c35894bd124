using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Where a game begins, in a window or without one.</summary>
public static class Start
{
    public static void Begin(World world)
    {
        Seal.Check(world.Platform);
        PopupAttribute.RegisterAll(world.Screens);
        world.Scenes.Register("Title", () => new TitleScene());
        world.Scenes.Register("Loading", () => new LoadingScene());
        world.Scenes.Register("Main", () => new MainScene(RoomPlan.All));
        world.Scenes.Open("Title");
    }

    /// <summary>The player's resort is open in another window: says so instead, and changes nothing.</summary>
    public static void Refuse(World world)
    {
        PopupAttribute.RegisterAll(world.Screens);
        world.Scenes.Register("Refusal", () => new RefusalScene());
        world.Scenes.Open("Refusal");
    }
}
