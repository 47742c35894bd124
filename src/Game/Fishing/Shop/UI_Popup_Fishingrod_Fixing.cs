/*
 * Serves two popups with one class: one asks whether to start a repair, the other offers an ad to
 * end a running one. Show hands over the rod line, and Tick keeps the time up to date from then
 * on.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Gives the rods of a chair to the workshop; an ad brings them back at once.</summary>
[Popup("UI-Popup_Fishingrod_Fixing")]
[Popup("UI-Popup_Fishingrod_Fixing_AD")]
public sealed class UI_Popup_Fishingrod_Fixing : Popup, ITicks
{
    readonly Label time = Line(Type.Heading);
    RodLine line = null!;

    /// <summary>
    /// The name under which the popup was opened decides between the two.
    /// </summary>
    bool Underway => Name.EndsWith("_AD");

    protected override Node Layout() =>
        Panel(
            "Fishing_Repair",
            760,
            Portrait("vin"),
            Say(Underway ? "Fishing_Repair_Sooner" : "Fishing_Repair_Question"),
            time,
            Underway ? Watch(Button_ViewAD, 340) : Button("Fishing_Repair", Button_Fixing_Fishingrod, Tone.Buy, 340)
        );

    public void Show(RodLine line)
    {
        this.line = line;
        // Fills in the time at once instead of at the next tick.
        Tick();
    }

    /// <summary>Who looks on long enough needs no ad.</summary>
    public void Tick()
    {
        double left = Underway ? line.Repair : line.RepairTakes;
        (time.On, time.Text) = (left > 0, Time(left));
        // Closes the ad's popup once the repair is over, whether by waiting or through Complete.
        if (Visible && Underway && line.Repair == 0)
            Hide();
    }

    void Button_Fixing_Fishingrod()
    {
        Sfx.Fishing_Reel_Hard.Play();
        line.Begin();
        Hide();
    }

    void Button_ViewAD()
    {
        Click();
        ADManager.ViewAD("Fishing_Fishingrod_Fix", () =>
        {
            World.Platform.Analytics.Send("RewardAds_Fishingrod_Fix");
            // The repair may have run out during the ad, and then there is nothing left to
            // complete.
            if (line.Repair > 0)
                line.Complete();
        });
    }
}
