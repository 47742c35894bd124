using Mewbay.Engine;

namespace Mewbay.Game;

/// The desk in the rest area, where new staff introduce themselves, and the sign that points to it.
public static class HiringDesk
{
    public static void Stand(Sprite desk, Sprite sign)
    {
        foreach (var thing in new[] { desk, sign })
            thing.Add(new Button { Grow = new(1), Tap = () => Open(thing) });
        var call = desk.Add(
            new Skin("bubble", 100, 108)
            {
                Anchor = new(.72f, 0),
                Pivot = new(.5f, 1),
                Position = new(0, 26),
            }
        );
        call.Add(new Sprite("icon/staff", 66) { Position = new(0, -4) });
        call.ScaleTo(1.08f, .6f, Ease.InOutSine).Loop(-1, back: true);
    }

    static void Open(Sprite thing)
    {
        var game = GameManager.instance;
        if (!game.isGameInitialize || game.isStory || game.isTutorial)
            return;
        thing.Punch(.06f, .25f);
        Kit.Click();
        UIManager.Open<Screen>("UI-Popup_Employee_Staff_Select");
    }
}
