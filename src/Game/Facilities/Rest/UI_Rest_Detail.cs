/*
 * Shows how long a sleeper still has, and offers to cut that with crystals or an ad, or to wake
 * him. Set_Cushion must follow the opening, since everything else reads the cushion it stores.
 * Tick then keeps time and price current, and closes the popup once nobody lies there.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// Somebody who is asleep: how much longer, and what would shorten it.
[Popup("UI-Popup_Rest_Detail")]
public sealed class UI_Rest_Detail : Popup, ITicks
{
    const double SecondsForACrystal = 300;
    readonly Node picture = new Skin("stage-lilac", 620, 300);
    readonly Words name = Heading("");
    readonly Label time = Line(Type.Number.At(44));
    SoapButton pay = null!;
    Data_Rest_Cushion cushion = null!;

    protected override Node Layout()
    {
        pay = Price("Icon_Crystal", "0", true, Pay, 300);
        return Panel(
            "Popup_Resting_Title",
            860,
            picture,
            name,
            time,
            Row(Button("Popup_Resting_Ad", Watch, Tone.Honey, 340), pay),
            Button("Popup_Resting_Wake", Wake, Tone.Quiet, 340)
        );
    }

    public void Set_Cushion(Data_Rest_Cushion cushion)
    {
        this.cushion = cushion;
        int position = Json_Rest_Cushion.instance.Rows[cushion.id].Cushion_position;
        picture.Add(new Sprite(StaffLook.Head(position, cushion.Staff!, asleep: true), 250));
        name.Set(StaffLook.Name(position, cushion.Staff!));
        // Fills in time and price at once, in place of the "0" from Layout.
        Tick();
    }

    /// <summary>
    /// Each begun five minutes cost a crystal: 300 seconds cost 1, 301 cost 2.
    /// </summary>
    int Crystals => (int)Math.Ceiling(cushion.Staff!.time / SecondsForACrystal);

    public void Tick()
    {
        if (!Visible || cushion?.Staff == null)
        {
            Hide();
            return;
        }
        time.Text = $"{Texts.Icon("Icon_Time")} {GameManager.Short(cushion.Staff.time)}";
        pay.Label.Text = $"{Texts.Icon("Icon_Crystal")} {Crystals}";
    }

    void Pay()
    {
        if (ResourcesManager.instance.Value_Crystal < Crystals)
        {
            UIManager.instance.UI_NotEnough_Crystal();
            return;
        }
        // Charged before the rest is cut, because the price comes from the sleeper's time, and he
        // leaves the cushion when the rest ends.
        ResourcesManager.instance.Update_Crystal("-", Crystals);
        cushion.Rest_Decrease_Crystal();
        Hide();
    }

    void Watch()
    {
        var ads = World.Platform.Ads;
        if (!ads.Ready)
        {
            GameManager.instance.Send_System_Message(Texts.Get("Popup_AD_Message_00"));
            return;
        }
        // The ad reports back after this popup has been hidden, so the callback holds on to the
        // cushion it was started for.
        var resting = cushion;
        ads.Show("AD_Rest", end =>
        {
            if (end == AdEnd.Rewarded)
                resting.Rest_Decrease();
        });
        Hide();
    }

    void Wake()
    {
        SoundManager.instance.SFX_Sound(39);
        cushion.Rest_Cancle();
        Hide();
    }
}
