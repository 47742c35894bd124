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
        ClosesBeside = ClosesOnBack = Reward.Sought;
        return Panel(Reward.Title, 820, Lines());
    }

    IEnumerable<Node> Lines()
    {
        yield return Picture;
        if (Reward.Sum is { } sum)
            yield return Line(Type.Title, sum.Name);
        yield return Say(Reward.Message);
        if (Reward.Limit is { } limit)
            yield return Line(Type.Number, $"{limit}");
        if (Reward.Instead is { } instead)
        {
            var price = new Price(instead.Kind, 1);
            var use = Buy(price, () => Use(price, instead.Use), act: "Fishery_Bate_01");
            use.Enabled = price.Affordable;
            yield return use;
        }
        var (no, yes) = (Button("Button_NoThanks", Close, Tone.Quiet), Yes);
        // Until the next ad the button tells how long that is.
        if (Reward.Rest is { Left: > 0 and var rests })
            (yes = PlainButton($"{Texts.Icon(ADManager.Icon)} {Duration.Text(rests)}", View_Ad, Tone.Honey)).Enabled = false;
        // What hangs over the edge of the one isn't to lie on the other.
        yield return Stack.Row(52, Reward.Sought || !yes.Enabled ? no : Late(no), yes);
    }

    void Use(Price price, Action use)
    {
        Click();
        Hide();
        if (price.Pay())
            use();
    }

    void View_Ad()
    {
        Click();
        if (Reward.Limit is { Reached: true } limit)
            Tell(limit.Enough);
        else if (!Reward.Needed())
            Hide();
        else if (ADManager.ViewAD(Reward.Placement, Rewarded, missed: () => ClosesOnBack = Reward.Sought))
            ClosesOnBack = false;
    }

    void Rewarded()
    {
        Reward.Limit?.Count();
        Reward.Rest?.Begin();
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
