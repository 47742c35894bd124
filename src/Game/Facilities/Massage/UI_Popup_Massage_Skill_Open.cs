/*
 * Stands in the massage room as a sign that opens the skill popup when tapped, with one mark for
 * skills to learn and one for skills to improve. Start makes the first Look, and each Look books
 * the next half a second later, so the marks follow the skill table without being told of changes.
 */
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The sign in the massage room that leads to the skills. It tells when one can be learned or improved.</summary>
public sealed class UI_Popup_Massage_Skill_Open : Manager<UI_Popup_Massage_Skill_Open>
{
    const double LookEvery = .5;

    readonly Badge learnable = new("!", 48) { Position = new(-16, 16), On = false };
    readonly Sprite upgrade = new("icon/upgrade", 62)
    {
        Anchor = default,
        Position = new(14, 22),
        On = false,
    };

    public UI_Popup_Massage_Skill_Open()
    {
        var box = Boxes.Of("prop/sign-skill");
        (Solid, Size, Pivot) = (true, new(box.Width, box.Height), box.Pivot);
        Add(new Sprite("prop/sign-skill", box.Width, box.Height));
        Add(learnable);
        Add(upgrade);
        Touch = new Touch(this, Open);
        // Bobs without end from the start; Look only shows or hides it.
        upgrade.MoveTo(new(14, 10), .5f, Ease.InOutSine).Loop(-1, back: true);
    }

    protected override void Start() => Look();

    void Look()
    {
        var skills = Json_Skill_Massage.instance;
        learnable.On = skills.Check_Learnable_Skill();
        upgrade.On = skills.Check_Upgradeable_MassageSkill();
        After(LookEvery, Look);
    }

    static void Open()
    {
        Sfx.Open_Massageskill.Play();
        UIManager.Open<UI_Popup_Massage_Skill>();
    }
}
