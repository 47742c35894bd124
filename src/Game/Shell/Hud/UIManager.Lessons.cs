using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

// Lessons point at the buttons of the HUD.
public sealed partial class UIManager
{
    public readonly AlphaModule Tutorial_Dimmed = World.Current.Screens.Front.Add(new AlphaModule { Order = 110 });

    /// By the numbers of the lessons; others light the whole screen.
    public void Active_Tutorial_Dimmed(int id)
    {
        Tutorial_Dimmed.Set_InitSize();
        Button? target = id switch
        {
            0 => Btn_Facility,
            1 => Btn_Screen_Right,
            2 => Btn_Screen_Left,
            3 => Btn_Promote,
            5 => Btn_Menu,
            _ => null,
        };
        if (target != null)
            Tutorial_Dimmed.Set_RectSize(target, target.Size + new Vector2(20), touch_point: true);
    }

    public void Off_Tutorial_Dimmed() => Tutorial_Dimmed.On = false;
}
