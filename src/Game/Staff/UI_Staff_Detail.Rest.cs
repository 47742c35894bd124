/*
 * Fills the card of a sleeper with his remaining time and three ways to end or shorten the rest:
 * waking him, an ad, or crystals. Fill calls FillRest at each rebuild, and Tick calls ShowRest in
 * between to renew the time and the price. Both labels are made anew with each rebuild.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

// While he sleeps: how much longer, and what would shorten it.
public sealed partial class UI_Staff_Detail
{
    /// <summary>
    /// Each started span of this many seconds costs one crystal: 300 left cost 1, 301 cost 2.
    /// </summary>
    const double SecondsForACrystal = 300;
    Label time = new(Type.Heading),
        crystals = new(Type.Button);

    /// <summary>Looked up each time: he may have got up, and somebody else lie there now.</summary>
    Data_Rest_Cushion? Cushion => RestManager.instance.CushionOf(staff);

    /// <summary>A lesson wakes him for nothing.</summary>
    int Rest_Crystal_Value => Game.isTutorial ? 0 : (int)MathF.Ceiling((float)(staff.time / SecondsForACrystal));

    void FillRest()
    {
        (time, crystals) = (Line(Type.Heading, "", 700, 60), new(Type.Button));
        var pay = new SoapButton(Tone.Buy, crystals, Rest_Crystal, 270);
        var watch = PlainButton($"{Texts.Icon(ADManager.Icon)} -2h", Rest_Decrease, Tone.Honey, 270);
        actions.Add(time);
        actions.Add(Row(Button("Popup_Resting_Wake", Popup_Rest_Cancle, Tone.Quiet, 270), watch, pay));
        ShowRest();
    }

    void ShowRest()
    {
        if (!staff.Sleeps)
            return;
        time.Text = $"{Texts.Get("Restroom_Remain_Time")} {Time(staff.time)}";
        crystals.Text = $"{Texts.Icon("Icon_Crystal")} {Rest_Crystal_Value}";
    }

    void Rest_Crystal()
    {
        Click();
        if (Cushion is { } cushion)
        {
            // Without a cushion nothing is charged and the card just closes. A payment that fails
            // leaves it open, with the rest as it was.
            if (!new Price(Money.Crystal, Rest_Crystal_Value).Pay())
                return;
            cushion.Rest_Decrease_Crystal();
        }
        Hide();
    }

    void Rest_Decrease()
    {
        Click();
        StaffRest.Wake(staff, Hide);
    }

    void Popup_Rest_Cancle()
    {
        Click();
        UIManager.Open<UI_Staff_Confirm>("UI-Popup_Employee_Staff_Rest_Cancle")?.Ask(staff, Rest_Cancle);
    }

    void Rest_Cancle()
    {
        Cushion?.Rest_Cancle();
        Hide();
    }
}
