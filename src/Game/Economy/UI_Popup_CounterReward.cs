/*
 * Lets the player empty the reception's till, either as it is or doubled after an ad. Tick keeps
 * the shown amount equal to the saved one while the popup is open. Both ways end in
 * ResourcesManager.Get_CounterReward, which reads the till, sets it to zero and pays out, so
 * anything that changes the amount has to happen before that call.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The reception's till: what is in it, to be taken as it is or doubled by an ad.</summary>
[Popup("UI-Popup_Confirm_Counter_Apple")]
public sealed class UI_Popup_CounterReward : Popup, ITicks
{
    readonly Label amount = Line(Type.Title.At(60));
    readonly SoapButton collect,
        twice;

    public UI_Popup_CounterReward()
    {
        collect = Button("Popup_Counter_Collect", Get_CounterReward, Tone.Buy, 310);
        twice = PlainButton($"{Texts.Icon(ADManager.Icon)} X 2", Get_CounterReward_To_Ad, Tone.Honey, 310);
    }

    static Data_User User => Json_UserData.instance.UserData;

    protected override Node Layout()
    {
        var stage = new Skin("stage", 660, 300)
        {
            Clips = true,
            Kids =
            [
                Rays(),
                new Sprite($"portrait/{Json_Staff_Business.instance[Role.Pang].Look}", 430) { Position = new(-130, 60) },
                new Sprite("icon/apple", 130) { Position = new(150, 50) },
                new Sprite("icon/apple", 150) { Position = new(60, 76) },
                new Sprite("icon/apple", 140) { Position = new(230, 84) },
            ],
        };
        return Panel("Popup_Counter_Title", 820, stage, Say("Popup_Counter_Message"), amount, Row(collect, twice));
    }

    public void Tick() => amount.Text = Texts.Icon("Icon_Apple") + " + " + Calcuration_Value.Change_Value(User.UserData_Counter_Apple);

    /// <summary>One choice each time the till is opened.</summary>
    bool Choosing
    {
        // Switches both buttons together, so that taking the till and watching the ad exclude each
        // other.
        set => collect.Enabled = twice.Enabled = value;
    }

    void Get_CounterReward()
    {
        Click();
        Choosing = false;
        ResourcesManager.instance.Get_CounterReward();
        World.Platform.Analytics.Send("GetReward_Massage_Counter");
        Hide();
    }

    void Get_CounterReward_To_Ad()
    {
        Click();
        Choosing = false;
        // A false result means that no ad was started, and missed reports one that brought no
        // reward. Either way the till is untouched and the player may choose again.
        if (!ADManager.ViewAD("AD_CounterReward_X2", Get_Twice, missed: () => Choosing = true))
            Choosing = true;
    }

    void Get_Twice()
    {
        World.Platform.Analytics.Send("RewardAds_CounterReward");
        ReportManager.instance.Get_Report(Report.DoubleApples);
        // Doubles the till itself just before it is paid out: 120 apples become 240. It uses what
        // is in the till when the ad ends, including anything that came in meanwhile.
        User.UserData_Counter_Apple *= 2;
        ResourcesManager.instance.Get_CounterReward();
        Hide();
    }
}
