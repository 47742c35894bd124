using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What menus show in the place of a room that isn't open yet: what opens it, and the way there.</summary>
public static class ClosedRoom
{
    /// <summary>The name of a room on a tab, with a padlock while it is closed.</summary>
    public static Words Tab(string name, bool open)
    {
        var tab = new Words(open ? Type.Name : Type.Name.In(Ink.Faint), name);
        if (!open)
            tab.Add(new Sprite("icon/lock", 50) { Anchor = new(1, 0), Position = new(6, -4) });
        return tab;
    }

    public static Stack Notice(RoomPlan room)
    {
        var picture = Icon(room.Opening!.Icon, 300);
        picture.Add(new Sprite("icon/lock", 130) { Anchor = new(1), Position = new(-30, -30) });
        return Stack.Column(
            30,
            picture,
            Heading(room.Name),
            new Label(Type.Number, $"{Texts.Icon("Icon_Honor")} {Texts.Get("Honor_Next", room.Opening.Honor)}"),
            Button("Guide_Quest_Button_00", () => Go(room))
        );
    }

    static void Go(RoomPlan room)
    {
        Click();
        World.Current.Screens.HideAll();
        ScreenControl.instance.Send(ScreenControl.instance[room.Number]);
    }
}
