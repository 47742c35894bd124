using Mewbay.Engine;

namespace Mewbay.Game;

/// The sign in the massage room that leads to the skills.
public sealed class UI_Popup_Massage_Skill_Open : Manager<UI_Popup_Massage_Skill_Open>
{
    public void Check_Open_Skill() { }
}
