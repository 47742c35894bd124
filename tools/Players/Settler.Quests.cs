using Mewbay.Game;

namespace Mewbay.Players;

// He does what the guide asks for: "Show me", then one touch after the other where the arrow stands, then the reward.
public sealed partial class Settler
{
    const int MostTouches = 12;
    const double AskAgain = 60;
    double asksAgain;

    /// <summary>What the guide asks for was too dear: he buys nothing else.</summary>
    bool saves;

    void FollowGuide()
    {
        var icon = UIManager.instance.Givers.Icon;
        if (!icon.On || !icon.Enabled || Giver.Present is not { Current: { } asked } giver || !giver.Ready(asked) && world.Time < asksAgain)
            return;
        Tap(icon);
        while (giver.Current is { } quest && Press("Daily_Quest_Button_01"))
        {
            Note($"quest {quest.index}");
            Pass(1);
        }
        (asksAgain, saves) = (world.Time + AskAgain, false);
        if (Press("Guide_Quest_Button_00"))
            GoWhereTheArrowPoints();
        while (world.Screens.AnyVisible)
            Leave();
    }

    void GoWhereTheArrowPoints()
    {
        for (int touches = 0; touches < MostTouches && Pointer.instance.Target is { } target; touches++)
        {
            saves = target is SoapButton button && (button.Pale || button.Tone == Tone.Dear);
            if (saves)
                return;
            Tap(target);
            PullOut();
        }
    }
}
