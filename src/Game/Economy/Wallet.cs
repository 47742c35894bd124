using Mewbay.Engine;

namespace Mewbay.Game;

/// The counters at the top of the screen. A change runs up or down to its new amount.
public sealed class Wallet : Node
{
    public readonly Purse Apple,
        Crystal,
        Catnip,
        Wool,
        Shell,
        Starfish;
    public readonly Sprite Honor;
    readonly Gauge honorGauge = new(210, "honey", 30);
    readonly Label honor = new(Type.Hud.At(38), "0");

    public Wallet()
    {
        Add(honorGauge).At(201, 81);
        Add(honor).At(206, 42);
        Honor = Add(new Sprite("icon/honor", 118)).At(72, 74);
        Apple = Purse("apple", 366, 220);
        Catnip = Purse("catnip", 626, 176);
        Wool = Purse("wool", 626, 176);
        Shell = Purse("shell", 626, 176);
        Starfish = Purse("starfish", 626, 176);
        Crystal = Purse("crystal", 846, 206);
    }

    Purse Purse(string icon, float left, float width) => Add(new Purse(icon, width)).At(left + width / 2, 69);

    public void ShowOnly(Purse? purse)
    {
        foreach (var other in new[] { Catnip, Wool, Shell, Starfish })
            other.On = other == purse;
    }

    /// The gauge runs to the next hundred.
    public void ShowHonor(double value)
    {
        honor.Text = Calcuration_Value.Change_Value(value);
        honorGauge.Share = (float)(value % 100 / 100);
    }
}

/// A counter of one currency.
public sealed class Purse : Node
{
    readonly Counter counter;
    double shown,
        amount;

    public Purse(string icon, float width)
    {
        Size = new(width, 58);
        counter = Add(new Counter(icon, width));
    }

    /// Where things fly to.
    public Node Icon => counter.Icon;

    public void Show(double value)
    {
        double from = shown;
        amount = value;
        this.StopTweens(Channel.Value);
        // Runs on the value channel of the purse alone, so the last change wins.
        this.Over(
            .35f,
            t =>
            {
                shown = t >= 1 ? amount : from + (amount - from) * t;
                counter.Amount.Text = Calcuration_Value.Change_Value(Math.Floor(shown));
            },
            Ease.OutQuad
        );
    }

    public void Bump() => counter.Bump();
}
