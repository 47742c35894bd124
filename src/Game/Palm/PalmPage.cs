/*
 * Builds the palm's page once, from top to bottom: season, up to six pieces, the next wish with
 * its points, and the buttons for shaking. Shaking itself is left to the `shake` callback, and
 * `changed` goes to the owner whenever a present's card or the points shop closes. Only the ad
 * button is kept up to date afterwards, by Tick; the pieces, prices and gauge stay as they were
 * when the page was built.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What hangs in the palm these two weeks, how far it is to the next of it, and the three ways to shake.</summary>
public sealed class PalmPage : Stack, ITicks
{
    const int Shown = 6;
    static readonly Vector2 window = new(298, 186);

    readonly Stack pieces = Grid(3, 14);
    readonly SoapButton ad;
    readonly Badge left = new();
    readonly Action changed;

    /// <summary>`changed` is called when something may have been bought.</summary>
    public PalmPage(Action<Shake> shake, Action changed)
    {
        this.changed = changed;
        (Columns, Gap) = (1, new(20));
        Add(Kit.Row(Round("question", Popup_Help), new Label(Type.Name, Season) { Size = new(700, 80) }, Round("coconut", Opens("UI-Popup_Gacha_List"))));
        Add(pieces);
        Show_Pieces();
        Add(Next());
        Add(Heading("Gacha_Butten_00"));
        ad = PlainButton("", () => shake(Shake.Ad), Tone.Honey, 296);
        ad.Add(left);
        Add(Row(20, Way(Shake.Apples, shake), Way(Shake.Crystals, shake), ad));
        Tick();
    }

    /// <summary>From when until when these things hang there.</summary>
    static string Season
    {
        get
        {
            var state = Json_Gacha.instance.GachaData;
            static string Day(string text) => Json_Gacha.Day(ServerTime.Read(text));
            return $"{Texts.Get("Gacha_Title_00")}\n{Day(state.Gacha_Rotation_Time)} ~ {Day(state.Gacha_Rotation_LimitTime)}";
        }
    }

    static SoapButton Way(Shake how, Action<Shake> shake)
    {
        // Only for ways with a price: Palm.Price gives null for the ad, and `.Value` would throw.
        // That is why the ad gets its own button in the constructor.
        var price = Palm.Price(how)!.Value;
        var button = Buy(price, () => shake(how), 296);
        // The first shake for crystals costs 0, and its label is then written here from the icon
        // and the price.
        if (price.Amount == 0)
            button.Label.Text = $"{Texts.Icon(price.Money.Icon)} {price}";
        return button;
    }

    static RoundButton Round(string icon, Action tap) => new(icon, "lilac", tap, 84);

    /// <summary>First the furniture, and then what guests could wear.</summary>
    void Show_Pieces()
    {
        // False sorts before true: furniture comes first, and within each kind what is still
        // missing. Only then are six taken, so with six or more pieces of furniture no costume is
        // shown.
        var hanging = Json_Gacha_List.instance.Things.Where(row => row.Content is Content.Furniture or Content.Costume);
        foreach (var row in hanging.OrderBy(row => row.Content == Content.Costume).ThenBy(row => row.Owned).Take(Shown))
            pieces.Add(Piece(row));
    }

    Button Piece(Data_GachaList row)
    {
        var present = row.Present;
        var card = new Button { Size = window, Tap = () => Show_Info(row) };
        card.Add(new Skin(row.Owned ? "stage-cool" : "stage-warm", window.X, window.Y));
        card.Add(present.Picture(new(250, 112))).At(149, 64);
        card.Add(new Label(Type.Name, present.Model) { Size = new(284, 70) }).At(149, 151);
        // A check if it is owned, otherwise an icon for each way that can bring it. The pivot at
        // the right edge lets a longer row grow to the left, into the card.
        var mark = card.Add<Node>(row.Owned ? Icon("check", 60) : Ways(row, 44)).At(290, 30);
        mark.Pivot = new(1, .5f);
        return card;
    }

    /// <summary>How to shake so that this may fall.</summary>
    public static Stack Ways(Data_GachaList row, float size) =>
        Row(4, Shake.All.Where(how => how.Falls(row) == 1).Select(how => Icon(Palm.Price(how)?.Money.Icon ?? "ad", size)));

    void Show_Info(Data_GachaList row)
    {
        Click();
        var card = UIManager.Open<PresentCard>();
        card.Sell(row);
        // Runs on closing, whether or not anything was bought.
        card.Closed += _ => changed();
    }

    /// <summary>The shop for points is never far: this is what they reach for next.</summary>
    Node Next()
    {
        var wishes = Json_Gacha_List.instance.Things.Where(row => !row.Owned).OrderBy(row => row.Gacha_Mileage_Cost).ToList();
        double points = Money.PalmPoint.Owned;
        var shop = Button("Palm_Shop", Popup_Mileage_List, Tone.Use, 300);
        // With everything owned only the shop is left to show, and `wishes[0]` below is never
        // reached.
        if (wishes.Count == 0)
            return shop;
        // Sorted by cost, so this is the dearest wish within reach, or else the cheapest of all.
        // At costs of 100, 300 and 500, 350 points choose 300; 50 points choose 100, with 50
        // missing and the gauge half full.
        var wish = wishes.FindLast(row => row.Price.Affordable) ?? wishes[0];
        string icon = Texts.Icon(Money.PalmPoint.Icon),
            text = wish.Price.Affordable
                ? Texts.Get("Palm_Enough", wish.Present.Name)
                : Texts.Get("Palm_Missing", $"{icon} {wish.Gacha_Mileage_Cost - points}", wish.Present.Name);
        return Row(
            24,
            Column(
                6,
                new Label(Type.Name.Left() with { Wrap = true }, text) { Size = new(600, 84) },
                new Gauge(600, "honey", 28) { Share = (float)(points / wish.Gacha_Mileage_Cost) }
            ),
            shop
        );
    }

    /// <summary>The ad's button tells how often it may be pressed today, or when again.</summary>
    public void Tick()
    {
        // No shakes left today outranks the timer: the countdown shows only while another shake is
        // still to come.
        ad.Label.Text =
            Palm.Ads == 0 ? Texts.Get("Shop_Message_01")
            : Palm.Timer.Runs ? Time(Palm.Timer.Left)
            : $"{Texts.Icon(ADManager.Icon)} {Texts.Get("AD_Button_01")}";
        // Written only when the number differs, since this runs again and again.
        if (left.Text != $"{Palm.Ads}")
            left.Text = $"{Palm.Ads}";
        left.On = Palm.Ads > 0;
        if (ad.Enabled != Palm.AdReady)
            ad.Enabled = Palm.AdReady;
    }

    public static void Popup_Help()
    {
        Click();
        UIManager.Open<UI_Popup_Event_Help>().Show_Help("Menu_Manual", "Gacha_Manual_Content_00");
    }

    void Popup_Mileage_List()
    {
        Click();
        UIManager.Open<UI_Popup_Gacha_List>("UI-Popup_Gacha_Mileage_Shop")!.Closed += _ => changed();
    }
}
