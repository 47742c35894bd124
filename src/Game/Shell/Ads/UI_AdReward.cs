using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Asks whether the player would like to watch an ad for something. An ad that was left early changes nothing: the question
/// stays.</summary>
public class UI_AdReward : Popup
{
    protected virtual AdReward Reward => AdReward.All[Name];

    protected virtual Node Picture => Icon(Reward.Picture, 170);

    protected virtual SoapButton Yes => Watch(View_Ad);

    protected override bool HasClose => false;

    protected override Node Layout()
    {
        ClosesBeside = ClosesOnBack = false;
        var panel = Panel(Reward.Title, 820, Picture);
        if (Reward.Sum is { } sum)
            panel.Add(Line(Type.Title, sum.Name));
        panel.Add(Say(Reward.Message));
        if (Reward.Limit is { } limit)
            panel.Add(Line(Type.Number, $"{limit}"));
        // What hangs over the edge of the one isn't to lie on the other.
        panel.Add(Stack.Row(52, Late(Button("Button_NoThanks", Close, Tone.Quiet)), Yes));
        return panel;
    }

    void View_Ad()
    {
        Click();
        if (Reward.Limit is { Reached: true })
            Tell("Popup_AD_Message_01");
        else if (ADManager.ViewAD(Reward.Placement, Rewarded))
            ClosesOnBack = false;
    }

    void Rewarded()
    {
        Reward.Limit?.Count();
        Reward.Give();
        World.Platform.Analytics.Send("RewardAds_" + Reward.Told);
        Hide();
    }

    protected override void Close()
    {
        Reward.Refused();
        base.Close();
    }
}
