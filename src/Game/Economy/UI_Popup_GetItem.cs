using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Shows something that the player gets, in a wreath of light, and how much of it.</summary>
public abstract class RewardPopup : Popup
{
    readonly Skin stage = new("stage", 600, 300) { Clips = true };
    readonly Stack counts = Row();
    protected Money Kind { get; private set; } = Money.Apple;
    protected int Amount { get; private set; }

    protected override bool HasClose => false;

    protected Stack Panel(params IEnumerable<Node> buttons)
    {
        stage.Add(Rays());
        return Panel("Popup_GetItem_Title", 760, stage, counts, Row(buttons));
    }

    public virtual void Show_GetItems(Money kind, int amount)
    {
        (Kind, Amount) = (kind, amount);
        Show((kind.Icon, "+ " + amount));
    }

    /// <summary>Pictures side by side, and a text under each.</summary>
    protected void Show(params (string Icon, string Text)[] things)
    {
        foreach (var (n, (picture, text)) in things.Index())
        {
            float each = stage.Size.X / things.Length;
            var icon = stage.Add(Icon(picture, 200)).At(each * (n + .5f), stage.Size.Y / 2);
            icon.Scale = default;
            icon.ScaleTo(1, .7f, Ease.OutElastic).After(.12f);
            counts.Add(Line(Type.Title.At(things.Length == 1 ? 64 : 52), text, each - 20, 84));
        }
    }

    protected override void Close() => Leave();

    /// <summary>A few pieces fly from the panel to the counter.</summary>
    protected void Fly(Delivery delivery)
    {
        for (int i = 0; i < 5; i++)
            delivery.Send(stage.Middle + new Vector2(World.Chance.Range(-90f, 90f), World.Chance.Range(-60f, 60f)), delivery.Kind.Icon);
    }
}

/// <summary>What it shows has been credited before.</summary>
[Popup("UI-Popup_GetItem")]
public sealed class UI_Popup_GetItem : RewardPopup
{
    protected override Node Layout() => Panel(Button("Button_Ok", Close));
}

/// <summary>A reward that flies to its counter when the player has seen it. It is underway from the start, so it can't be lost.</summary>
[Popup("UI-Popup_GetItem_ConfirmReward")]
public sealed class UI_Popup_GetItem_ConfirmReward : RewardPopup
{
    Delivery? reward;

    protected override Node Layout()
    {
        ClosesBeside = ClosesOnBack = false;
        return Panel(Button("Button_Ok", Close, Tone.Buy));
    }

    public override void Show_GetItems(Money kind, int amount)
    {
        base.Show_GetItems(kind, amount);
        reward = ItemManager.instance.Deliver(kind, amount);
    }

    protected override void Close()
    {
        if (reward != null)
            Fly(reward);
        base.Close();
    }
}

/// <summary>What the wheel gave. An ad adds it once more.</summary>
[Popup("UI-Popup_GetItem_CanAds")]
public sealed class UI_Popup_GetItem_CanAds : RewardPopup
{
    readonly Label twice = new(Type.Button);
    SoapButton ad = null!;
    Delivery? prize;

    protected override Node Layout()
    {
        ClosesBeside = ClosesOnBack = false;
        ad = new SoapButton(Tone.Honey, twice, Show_Ads, 300);
        return Panel(Button("Button_Ok", Close), ad);
    }

    public override void Show_GetItems(Money kind, int amount) => Show_Prize(ItemManager.instance.Deliver(kind, amount));

    public void Show_Prize(Delivery delivery)
    {
        prize = delivery;
        base.Show_GetItems(delivery.Kind, (int)delivery.Amount);
        twice.Text = $"{Texts.Icon("ad")} X 2";
        ad.On = Roulette.Ads.Over;
    }

    void Show_Ads()
    {
        Click();
        if (ADManager.ViewAD(Kind == Money.Apple ? "AD_Roulette_Apple_X2" : "AD_Roulette_Crystal_X2", Get_Twice, missed: Get_Once))
            Hide();
    }

    void Get_Once() => ItemManager.instance.Received(prize!);

    void Get_Twice()
    {
        Roulette.Ads.Begin();
        World.Platform.Analytics.Send(Kind == Money.Apple ? "RewardAds_Roulette_Apple" : "RewardAds_Roulette_Crystal");
        var items = ItemManager.instance;
        Get_Once();
        items.Received(items.Deliver(Kind, Amount));
        UIManager.Open<UI_Popup_GetItem>().Show_GetItems(Kind, 2 * Amount);
    }

    protected override void Close()
    {
        Fly(prize!);
        base.Close();
    }
}
