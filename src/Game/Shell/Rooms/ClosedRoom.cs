using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What menus show in the place of a room that isn't open yet: what opens it, and the way there.</summary>
public static class ClosedRoom
{
    /// <summary>The name of a room on a tab, with a padlock while it is closed.</summary>
    public static Words Tab(string name, bool open)
    {
        var tab = new Words(Type.Name, name);
        if (!open)
            tab.Add(new Sprite("icon/lock", 50) { Anchor = new(1, 0), Position = new(6, -4) });
        return tab;
    }

    public static Stack Notice(RoomPlan room)
    {
        var site = new Sprite($"site/{room.Word.ToLowerInvariant()}-noon", .8f * World.Design.X, .8f * World.Design.Y);
        var picture = new Skin("card", 760, 640) { Kids = [new Node { Size = new(736, 616), Clips = true, Kids = [site] }] };
        return Stack.Column(
            30,
            picture,
            Heading(room.Name),
            new Label(Type.Number, $"{Texts.Icon("Icon_Honor")} {Texts.Get("Honor_Next", room.Opening!.Honor)}"),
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
