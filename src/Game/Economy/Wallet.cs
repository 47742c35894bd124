using System.Globalization;
using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>The counters at the top of the screen.</summary>
public sealed class Wallet : Node
{
    /// <summary>These have a place of their own. All others share one, so that only one of them is seen.</summary>
    static readonly Money[] alone = [Money.Honor, Money.Apple, Money.Crystal];
    readonly Dictionary<Money, Purse> purses = [];

    public Wallet(Action openStore)
    {
        purses[Money.Honor] = Add(HonorPurse());
        purses[Money.Apple] = Add(Purse("apple", 366, 220));
        purses[Money.Crystal] = Add(Purse("crystal", 846, 206, openStore));
    }

    public Purse this[Money money]
    {
        get
        {
            if (purses.TryGetValue(money, out var purse))
                return purse;
            purse = purses[money] = Add(Purse(money.Icon, 626, 176));
            purse.On = false;
            purse.Show(money.Owned);
            return purse;
        }
    }

    static Purse Purse(string icon, float left, float width, Action? plus = null)
    {
        var counter = new Counter(icon, width, plus);
        return new Purse(counter.Icon, n => counter.Amount.Text = Calcuration_Value.Change_Value(n)) { Kids = [counter] }.At(left + width / 2, 69);
    }

    /// <summary>The gauge runs to the next hundred.</summary>
    static Purse HonorPurse()
    {
        var gauge = new Gauge(210, "honey", 30).At(201, 81);
        var amount = new Label(Type.Hud.At(38)).At(206, 42);
        var icon = new Sprite("icon/honor", 118).At(72, 74);
        return new Purse(icon, n =>
        {
            amount.Text = n.ToString("#,0.#", CultureInfo.InvariantCulture);
            gauge.Share = (float)(n % 100 / 100);
        })
        {
            Size = new(330, 136),
            Pivot = default,
            Kids = [new Button { Size = new(330, 110), Tap = () => HonorNews.instance.Tell_Next() }.At(165, 70), gauge, amount, icon],
        }.At(0, 0);
    }

    Money? arrived,
        asked;

    /// <summary>A price in it is to be seen just now.</summary>
    public void Ask(Money money)
    {
        if (!alone.Contains(money))
            asked = money;
    }

    /// <summary>Of those that share a place, one is seen: what has just arrived, or else what is needed here.</summary>
    public void ShowShared(Money? needed)
    {
        var seen = arrived ?? asked ?? needed;
        asked = null;
        if (seen != null)
            _ = this[seen];
        foreach (var (money, purse) in purses)
            purse.On = money == seen || alone.Contains(money);
    }

    /// <summary>All amounts were set anew.</summary>
    public void Refresh()
    {
        foreach (var (money, purse) in purses)
            purse.Show(money.Owned);
    }

    /// <summary>Something has arrived. A counter that wasn't to be seen shows itself for a moment.</summary>
    public void Welcome(Money kind)
    {
        this[kind].Bump();
        if (alone.Contains(kind))
            return;
        UIManager.instance.Welcome(kind);
        arrived = kind;
        Cancel(Forget);
        After(1, Forget);
    }

    void Forget() => arrived = null;
}

/// <summary>A screen on which money is spent or earned that may have no counter in sight; none when it has.</summary>
public interface IDeals
{
    Money? DealsIn { get; }
}

/// <summary>What is seen of a currency: the icon that things fly to, and the amount, which runs up or down to what it is.</summary>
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
