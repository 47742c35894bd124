/*
 * Shows the load the train came home with and pays it out once, or twice after an ad. Layout reads
 * picture, kind and worth from the train's static members. Both buttons end in Take, which has the
 * train unload, reports the choice and closes the popup.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What the train has brought home, to be taken as it is or doubled by an ad.</summary>
[Popup("UI-Popup_Train_Adventure")]
public sealed class UI_Popup_Train_Adventure : Popup
{
    readonly SoapButton take,
        twice;

    public UI_Popup_Train_Adventure()
    {
        take = Button("Popup_Counter_Collect", () => Take(1, "GetReward_Hair_TrainAdventure"), Tone.Buy, 310);
        twice = PlainButton($"{Texts.Icon(ADManager.Icon)} X 2", View_Ad, Tone.Honey, 310);
    }

    protected override Node Layout()
    {
        var kind = Data_Hair_Train.Kind;
        var train = new Sprite(Data_Hair_Train.Model, 490, 240) { Position = new(20, 78) };
        var load = Icon(kind.Icon, 130);
        load.Position = new(-90, -70);
        var stage = new Skin("stage", 660, 360) { Clips = true, Kids = [Rays(), train, load] };
        var amount = Line(Type.Title.At(60), $"{Texts.Icon(kind.Icon)} + {Calcuration_Value.Change_Value(Data_Hair_Train.Worth)}");
        return Panel("Train_Home_Title", 820, stage, Say("Train_Home_Message"), amount, Row(take, twice));
    }

    /// <summary>One choice each time the train has come home.</summary>
    bool Choosing
    {
        set => take.Enabled = twice.Enabled = value;
    }

    void Take(int times, string told)
    {
        Click();
        // Both buttons go dead before the load is handed over, so a second tap can't collect it
        // again.
        Choosing = false;
        Data_Hair_Train.instance.Unload(times);
        World.Platform.Analytics.Send(told);
        Hide();
    }

    void View_Ad()
    {
        Click();
        Choosing = false;
        // A false answer or a missed ad gives both buttons back; otherwise they stay off until the
        // reward runs Take.
        if (!ADManager.ViewAD("AD_TrainReward_X2", () => Take(2, "RewardAds_TrainReward"), missed: () => Choosing = true))
            Choosing = true;
    }
}
