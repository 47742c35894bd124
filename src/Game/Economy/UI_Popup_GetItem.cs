/*
 * Shows won or bought presents side by side and sees that money among them reaches its counter.
 * RewardPopup builds the panel and the pictures, and its subclasses differ in who gives the
 * present: UI_Popup_GetItem only displays, UI_Popup_Present books the presents before showing
 * them, and UI_Popup_GetItem_CanAds receives a prize already underway. Where a popup holds
 * deliveries, its Close sends them flying before it leaves.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Shows presents side by side in a wreath of light, and says what they are.</summary>
public abstract class RewardPopup : Popup
{
    readonly Skin stage = new("stage", 600, 300) { Clips = true };
    readonly Stack names = Row();

    protected override bool HasClose => false;

    protected Stack Panel(params IEnumerable<Node> buttons)
    {
        stage.Add(Rays());
        return Panel("Popup_GetItem_Title", 760, stage, names, Row(buttons));
    }

    public virtual void Show_GetItems(params Present[] presents)
    {
        // Shares the stage's width equally. Three presents get 200 each, with centres at 100, 300
        // and 500 and pictures up to 180 wide; a single one is capped at 420.
        float each = stage.Size.X / presents.Length;
        foreach (var (n, present) in presents.Index())
        {
            var picture = stage.Add(present.Picture(new(Math.Min(each - 20, 420), present is Sum ? 200 : 260))).At(each * (n + .5f), stage.Size.Y / 2);
            // Starts at scale zero, so the picture is invisible until it springs up after the
            // short delay.
            picture.Scale = default;
            picture.ScaleTo(1, .7f, Ease.OutElastic).After(.12f);
            // Sums of money get large type that shrinks as more presents share the row: 64 for
            // one, 52 for two or three, 38 from four on. Other names may wrap instead.
            var style = present is Sum ? Type.Title.At(presents.Length switch { 1 => 64, < 4 => 52, _ => 38 }) : Type.Heading with { Wrap = true };
            var name = Line(style, present.Name, each - 20, 100);
            names.Add<Node>(present.Where == "" ? name : Stack.Column(0, name, new Words(Type.Name.In(Ink.Slate), present.Where) { Size = new(each - 20, 40) }));
        }
    }

    protected override void Close() => Leave();

    /// <summary>A few pieces fly from the panel to the counter.</summary>
    protected void Fly(Delivery delivery)
    {
        // The same delivery is sent with each of the five pieces, from points scattered around the
        // stage's middle.
        for (int i = 0; i < 5; i++)
            delivery.Send(stage.Middle + new Vector2(World.Chance.Range(-90f, 90f), World.Chance.Range(-60f, 60f)));
    }
}

/// <summary>What it shows has been given before.</summary>
[Popup("UI-Popup_GetItem")]
public sealed class UI_Popup_GetItem : RewardPopup
{
    protected override Node Layout() => Panel(Button("Button_Ok", Close));
}

/// <summary>Gives what it shows, at once, so that nothing can be lost. Money flies to its counters when the player has seen it.</summary>
[Popup("UI-Popup_GetItem_ConfirmReward")]
[Popup("UI-Popup_Attendance_GetReward")]
[Popup("UI-Popup_1stAnniversary_Album_GetReward")]
[Popup("UI-Popup_OfferwallReward")]
[Popup("UI-Popup_Halloween_Complete")]
[Popup("UI-Popup_SummerFesta_GetReward")]
public sealed class UI_Popup_Present : RewardPopup
{
    Delivery[] money = [];

    protected override Node Layout()
    {
        ClosesBeside = ClosesOnBack = false;
        return Panel(Button("Button_Ok", Close, Tone.Buy));
    }

    /// <summary>
    /// Book runs as the argument, hence before anything is drawn; its deliveries are kept for
    /// Close.
    /// </summary>
    public override void Show_GetItems(params Present[] presents) => Show_Given(presents, Present.Book(presents));

    /// <summary>It has been given a moment before.</summary>
    public void Show_Given(Present[] presents, Delivery[] money)
    {
        this.money = money;
        base.Show_GetItems(presents);
    }

    protected override void Close()
    {
        // The pieces start from the stage, so they are sent before the popup leaves. Without money
        // the array is empty and nothing flies.
        Array.ForEach(money, Fly);
        base.Close();
    }
}

/// <summary>What the wheel gave. An ad adds it once more.</summary>
[Popup("UI-Popup_GetItem_CanAds")]
public sealed class UI_Popup_GetItem_CanAds : RewardPopup
{
    readonly Label twice = new(Type.Button);
    /// <summary>
    /// Set in Layout, while prize and money are set in Show_Prize, which already uses this button.
    /// Layout therefore has to run first.
    /// </summary>
    SoapButton ad = null!;
    Sum prize = null!;
    Delivery money = null!;

    protected override Node Layout()
    {
        ClosesBeside = ClosesOnBack = false;
        ad = new SoapButton(Tone.Honey, twice, Show_Ads, 300);
        return Panel(Button("Button_Ok", Close), ad);
    }

    /// <summary>It is underway already.</summary>
    public void Show_Prize(Sum prize, Delivery money)
    {
        (this.prize, this.money) = (prize, money);
        Show_GetItems(prize);
        twice.Text = $"{Texts.Icon(ADManager.Icon)} X 2";
        ad.On = Roulette.Ads.Over;
    }

    /// <summary>
    /// Names the ad placement and the analytics event; whatever isn't apples counts as "Crystal".
    /// </summary>
    string Called => prize.Kind == Money.Apple ? "Apple" : "Crystal";

    void Show_Ads()
    {
        Click();
        // Once an ad has started the popup goes by Hide and not Close, so nothing flies, and the
        // callbacks settle the delivery instead. If none starts, the popup stays and Close still
        // sends the money.
        if (ADManager.ViewAD($"AD_Roulette_{Called}_X2", Get_Twice, missed: Get_Once))
            Hide();
    }

    void Get_Once() => ItemManager.instance.Received(money);

    void Get_Twice()
    {
        Roulette.Ads.Begin();
        World.Platform.Analytics.Send("RewardAds_Roulette_" + Called);
        // Settles the first prize, then gives the same again: a prize of 50 is received as 50 and
        // 50, and the next popup shows 100 without giving more.
        Get_Once();
        prize.Give();
        UIManager.Open<UI_Popup_GetItem>().Show_GetItems(prize.Times(2));
    }

    protected override void Close()
    {
        Fly(money);
        base.Close();
    }
}
