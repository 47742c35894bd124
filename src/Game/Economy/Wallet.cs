using System.Globalization;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// The counters at the top of the screen.
public sealed class Wallet : Node
{
    /// These share one place, so that only one of them is seen.
    static readonly Drop_Kind[] sharing =
    [
        Drop_Kind.Catnip,
        Drop_Kind.Churu,
        Drop_Kind.Wool,
        Drop_Kind.Shell,
        Drop_Kind.Starfish,
        Drop_Kind.Dice,
        Drop_Kind.Chrismasball,
        Drop_Kind.SummerFesta_Tube,
        Drop_Kind.Bingo,
        Drop_Kind.Hint,
    ];

    readonly Dictionary<Drop_Kind, Purse> purses = [];

    public Purse this[Drop_Kind kind] => purses[kind];

    public Wallet(Action? openStore)
    {
        purses[Drop_Kind.Honor] = Add(HonorPurse());
        purses[Drop_Kind.Apple] = Add(Purse("apple", 366, 220));
        foreach (var kind in sharing)
            purses[kind] = Add(Purse(Money.Of(kind).Icon, 626, 176));
        purses[Drop_Kind.Crystal] = Add(Purse("crystal", 846, 206, openStore));
    }

    static Purse Purse(string icon, float left, float width, Action? plus = null)
    {
        var counter = new Counter(icon, width, plus);
        return new Purse(counter.Icon, n => counter.Amount.Text = Calcuration_Value.Change_Value(n)) { Kids = [counter] }.At(left + width / 2, 69);
    }

    /// The gauge runs to the next hundred.
    static Purse HonorPurse()
    {
        var gauge = new Gauge(210, "honey", 30).At(201, 81);
        var amount = new Label(Type.Hud.At(38)).At(206, 42);
        var icon = new Sprite("icon/honor", 118).At(72, 74);
        return new Purse(icon, n =>
        {
            amount.Text = n.ToString("#,0.#", CultureInfo.InvariantCulture);
            gauge.Share = (float)(n % 100 / 100);
        }) { Kids = [gauge, amount, icon] }.At(0, 0);
    }

    /// Of those that share a place. None of them, when it isn't one.
    public void ShowOnly(Drop_Kind? kind)
    {
        foreach (var other in sharing)
            purses[other].On = other == kind;
    }

    /// Something has arrived. A counter that wasn't to be seen shows itself for a moment.
    public void Welcome(Drop_Kind kind)
    {
        if (!purses[kind].On)
            ShowOnly(kind);
        purses[kind].Bump();
        var back = ResourcesManager.instance.Switch_ResourcesUI;
        Cancel(back);
        After(1, back);
    }
}

/// What is seen of a currency: the icon that things fly to, and the amount, which runs up or down to what it is.
public sealed class Purse(Sprite icon, Action<double> write) : Node
{
    readonly Sprite glint = new("fx/glint", 120) { Alpha = 0 };
    double shown;

    public Sprite Icon => icon;

    public void Show(double amount)
    {
        double from = shown;
        this.StopTweens(Channel.Value);
        this.Over(.35f, t => write(shown = t >= 1 ? amount : Math.Floor(from + (amount - from) * t)), Ease.OutQuad);
    }

    public void Bump()
    {
        if (glint.Parent == null)
            icon.Add(glint);
        (glint.Alpha, glint.Scale, glint.Turn) = (1, new Vector2(.5f), 0);
        glint.ScaleTo(1.2f, .3f, Ease.OutQuad);
        glint.TurnTo(40, .3f);
        glint.FadeTo(0, .3f, Ease.InQuad);
        icon.Punch(.25f, .3f);
    }
}
