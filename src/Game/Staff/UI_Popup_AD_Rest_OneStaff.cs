using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Somebody yawns after a service and all cushions are taken: an ad would wake him up.</summary>
[Popup("UI-Popup_AD_Rest_OneStaff")]
public sealed class UI_Popup_AD_Rest_OneStaff : Popup
{
    readonly Sprite picture = new("", 360);
    readonly Words name = Heading("");
    readonly Sleepiness tired = new(420);
    Data_Staff? staff;

    protected override Node Layout()
    {
        ComesUnasked();
        return Panel(
            "Popup_AD_Rest_Title",
            840,
            new Skin("stage", 640, 380) { Clips = true, Kids = [picture] },
            name,
            tired,
            Say("Popup_AD_Rest_Message"),
            Watch(View_Ads, 380)
        );
    }

    public void SetData(Data_Staff data)
    {
        staff = data;
        picture.Picture = $"portrait/{data.Figure()}";
        name.Set(data.Book().Name);
        tired.Show(data);
    }

    void View_Ads()
    {
        Click();
        // The question may have stood there until he had slept his fill.
        if (staff is { tired: 0 })
            Hide();
        else
            ADManager.ViewAD("", Complete_Ads);
    }

    void Complete_Ads()
    {
        World.Platform.Analytics.Send("RewardAds_Popup_RestAD");
        if (staff is Data_Staff_Massage masseur)
            Json_Staff_Massage.instance.Clear_Tired_Staff(masseur);
        else if (staff is Data_Staff_Hair hairdresser)
            Json_Staff_Hair.instance.Clear_Tired_Staff(hairdresser);
        UIManager.instance.UI_Notice_Staff_Tired();
        if (staff != null)
        {
            // He may have found a cushion since he yawned.
            RestManager.instance.CushionOf(staff)?.Rest_Decrease();
            staff.Kind.Forget(staff);
            UIManager.Open<UI_Popup_AD_Rest_Complete>().SetData(staff);
        }
        Hide();
    }
}

/// <summary>He is awake again, and says thank you by looking like it.</summary>
[Popup("UI-Popup_AD_Rest_Complete")]
public sealed class UI_Popup_AD_Rest_Complete : Popup
{
    readonly Skin stage = new("stage", 640, 380) { Clips = true };
    readonly Words name = Heading("");

    protected override Node Layout() => Panel("Popup_AD_RestDone_Title", 840, stage, name, Button("Button_Ok", Close, Tone.Buy));

    public void SetData(Data_Staff staff)
    {
        stage.Add(Rays());
        stage.Add(new Sprite($"portrait/{staff.Figure()}", 360)).Punch(.1f, .5f);
        name.Set(staff.Book().Name);
    }
}
