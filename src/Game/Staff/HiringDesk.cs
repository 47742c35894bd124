/*
 * Hangs a touchable desk and a swelling plus bubble on the sign; a touch on the desk opens the
 * hiring popup, and the bubble shows only while some open kind of staff has a free place.
 */
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The sign in the rest area, where new staff introduce themselves.</summary>
public static class HiringDesk
{
    /// <summary>Gives what is touched of it.</summary>
    public static Node Stand(Sprite sign)
    {
        var desk = sign.Add(new Node { Grow = new(1), Solid = true });
        desk.Touch = new Touch(desk, Open, sign);
        var call = sign.Add(
            new Skin("bubble", 100, 108)
            {
                Anchor = new(.8f, 0),
                Pivot = new(.5f, 1),
                Position = new(0, 20),
                SpeaksFor = desk,
            }
        );
        call.Add(new Sprite("icon/plus", 56) { Position = new(0, -4) });
        call.ScaleTo(1.08f, .6f, Ease.InOutSine).Loop(-1, back: true);
        Look();
        return desk;

        void Look()
        {
            // Look puts itself off again each time, so the bubble follows places filled or freed
            // elsewhere without being told.
            call.On = StaffKind.All.Any(kind => kind.Open && kind.FreePlace() != null);
            desk.After(1, Look);
        }
    }

    static void Open()
    {
        Kit.Click();
        UIManager.Open<UI_Staff_Employee>();
    }
}
