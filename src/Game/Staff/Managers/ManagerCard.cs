/*
 * Shows one of the resort's own people as a card whose foot is chosen once, in the constructor: a
 * lock, the level or nap time, or the price. Tick renews only the face, the badge and the text, so
 * the card has to be built anew once somebody is unlocked or hired.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>One of the resort's own people in the staff list: to be hired, at work or asleep.</summary>
public sealed class ManagerCard : Node, ITicks
{
    readonly Data_Staff_Business staff;
    readonly ItemCard card;
    readonly Sprite face = new("", 170);
    readonly Badge learned;
    readonly Label doing = Line(Type.Number, "", 244, 56);

    public ManagerCard(Data_Staff_Business staff, Action tap)
    {
        this.staff = staff;
        card = Add(new ItemCard(new Words(Type.Name, staff.Staff_Business_name), face, "cool", tap) { Name = staff.Staff_Business_name });
        Size = card.Size;
        learned = card.Mark("!");
        if (staff.Locked)
            card.Lock(Texts.Get(Job.Of(staff).Place));
        else if (staff.Hired)
            card.Foot(doing);
        else
            card.Sell(staff.Price);
        Tick();
    }

    public void Tick()
    {
        learned.On = staff.Trained;
        face.Picture = $"head/{staff.Look}" + (staff.Sleeps ? "/sleep" : "");
        // Set for everybody, but seen only on the card of somebody hired, as no other card gets
        // this label.
        doing.Text = staff.Sleeps
            ? $"{Texts.Icon("icon/sleep")} {Duration.Text(staff.Staff_Business_rest_time)}"
            : $"{Texts.Icon("icon/" + Job.Of(staff).Icon)} {Texts.Get("Popup_Skill_Level_Short", staff.Staff_Business_lv)}";
    }
}
