using Mewbay.Engine;

namespace Mewbay.Game;

/// Where a game begins, in a window or without one.
public static class Start
{
    public static void Begin(World world)
    {
        PopupAttribute.RegisterAll(world.Screens);
        world.Scenes.Register("Title", () => new TitleScene());
        world.Scenes.Register("Loading", () => new LoadingScene());
        world.Scenes.Register("Main", () => new MainScene(RoomPlan.All));
        world.Scenes.Open("Title");
    }
}
