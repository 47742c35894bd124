using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Where a game begins, in a window or without one.</summary>
public static class Start
{
    public static void Begin(World world)
    {
        // Who has set no key can't come back with another.
        string refusal = world.Platform.Settings.SaveKey == new Settings().SaveKey ? "UI-Popup_Unreadable" : "UI-Popup_WrongKey";
        Begin(world, () => JsonManager.instance.KeyFits ? new LoadingScene() : new RefusalScene(refusal));
    }

    /// <summary>The player's resort is open in another window: says so instead, and changes nothing.</summary>
    public static void Refuse(World world) => Begin(world, () => new RefusalScene("UI-Popup_AlreadyOpen"));

    static void Begin(World world, Func<Node> afterTitle)
    {
        PopupAttribute.RegisterAll(world.Screens);
        world.Scenes.Register("Title", () => new TitleScene());
        world.Scenes.Register("Loading", afterTitle);
        world.Scenes.Register("Main", () => new MainScene(RoomPlan.All));
        world.Scenes.Open("Title");
    }
}
