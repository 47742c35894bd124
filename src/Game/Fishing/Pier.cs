/*
 * Stands the jetty in the back of the room; tapping it opens the dock popup at its jetty tab.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The jetty, where boats lie.</summary>
public sealed class Pier : Site
{
    readonly Sprite jetty;

    public Pier(Room room)
        : base(room, Building.Jetty, "prop/sign-jetty", Open)
    {
        jetty = Put(room, "jetty");
        // One walks on it.
        jetty.MoveInto(room.Back);
        Answer(jetty, Open);
        // Comes last, because Parts hands out the jetty field set above.
        Show();
    }

    public float X => jetty.X;

    protected override (Sprite, string)[] Parts => [(jetty, "jetty")];

    static void Open() => UIManager.Open<UI_Popup_Fishing_Dock>().Shop_Select_Menu(UI_Popup_Fishing_Dock.Jetty);
}
