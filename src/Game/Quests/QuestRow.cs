using System.Globalization;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

public enum QuestState
{
    Claimable,
    Running,
    Claimed,
}

/// <summary>One line of the quest screen: what to do, how far it is, and what it pays.</summary>
public abstract class QuestRow : Node, ITicks
{
    /// <summary>By their numbers in the tables.</summary>
    protected static readonly Money[] Rewards = [Money.Honor, Money.Apple, Money.Wool, Money.Shell, Money.Crystal, Money.Starfish, Money.Catnip];

    readonly Skin back = new("card") { Grow = new(1) };
    readonly Gauge progress = new(240, "lagoon", 26);
    readonly Label count = Line(Type.Name.Left(), "", 224, 40);
    readonly SoapButton claim;
    readonly Words notYet = new(Type.Name.In(Ink.Slate), "Daily_Quest_Button_02") { Size = new(210, 64) };
    readonly Sprite done = Icon("check", 76);
    (QuestState, double, double) drawn;

    protected QuestRow(string icon, string content, Present reward)
    {
        Size = new(850, 148);
        Culls = true;
        Add(back);
        Add(new Skin("stage-warm", 108, 108)).At(76, 74);
        Add(Icon(icon, 92)).At(76, 72);
        Add(new Words(Type.Name.Left(), content) { Size = new(470, 70) }).At(382, 48);
        Add(progress).At(267, 108);
        Add(count).At(511, 107);
        Add(Line(Type.Number, reward.Line, 210, 46)).At(730, 38);
        claim = Add(new SoapButton(Tone.Buy, new Words(Type.Button.At(30), "Daily_Quest_Button_03"), Press, 196, 64)).At(730, 98);
        Add(notYet).At(730, 98);
        Add(done).At(730, 100);
    }

    public abstract QuestState State { get; }

    protected abstract (double Count, double Of) Progress { get; }

    /// <summary>Marks it as claimed and pays. `from` is where the reward starts to fly.</summary>
    protected abstract void Claim(Vector2 from);

    (QuestState, double, double) Now => (State, Progress.Count, Progress.Of);

    /// <summary>What another row pays may count for this one.</summary>
    public void Tick()
    {
        if (Now != drawn)
            Refresh();
    }

    void Press()
    {
        Click();
        // Midnight may have passed since the row was drawn.
        if (State == QuestState.Claimable)
            Claim(claim.Middle);
        Refresh();
    }

    public virtual void Refresh()
    {
        drawn = Now;
        var (now, of) = Progress;
        progress.Share = of > 0 ? (float)(now / of) : 1;
        count.Text = $"{Short(now)} / {Short(of)}";
        (claim.On, notYet.On, done.On) = (State == QuestState.Claimable, State == QuestState.Running, State == QuestState.Claimed);
        back.Look =
            claim.On ? "card-on"
            : done.On ? "card-done"
            : "card";
    }

    protected virtual string Short(double value) => ConvertValue(value);

    /// <summary>Rounded down: nothing looks finished before it is.</summary>
    public static string ConvertValue(double value) =>
        value switch
        {
            < 1e3 => value.ToString(CultureInfo.InvariantCulture),
            < 1e6 => Math.Floor(value / 1e3) + "K",
            < 1e10 => Math.Floor(value / 1e6) + "M",
            _ => Math.Floor(value / 1e10) + "B",
        };
}
