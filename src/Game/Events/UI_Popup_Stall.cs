/*
 * Sells the goods of a feast's stall, for popups that share this class and find their seller,
 * texts and stock in looks by name. Lay fills the shelf with a card for each good, and a card
 * leads either through an ad or through a question about the price. Both ways end in Buy, where
 * the stall has the last word, and which lays the shelf anew so that counts and sold-out cards are
 * right. The stall itself holds what is left; nothing of it is stored here.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A market for the time of a feast, which has things that are sold at no other.</summary>
[Popup("UI-Popup_ChuruStore")]
[Popup("UI-Popup_Chrismas_Store")]
public sealed class UI_Popup_Stall : Popup, IDeals
{
    const float Wide = 900;

    /// <summary>Who sells, from what, what he says, and what there is to know.</summary>
    sealed record Look(Feast Feast, Func<IStall> Stall, string Title, string Seller, string Booth, string Words, string Help, string Ad, string Told)
    {
        /// <summary>The preference of the feast whose button leads here: then there is nobody else to explain it.</summary>
        public string Seen { get; init; } = "";
    }

    /// <summary>
    /// Keyed by the popup's name, so each Popup attribute on the class needs an entry, or Shown
    /// throws. The stall is a function because this table is built once, while the instance is
    /// looked up at each use.
    /// </summary>
    static readonly Dictionary<string, Look> looks = new()
    {
        ["UI-Popup_ChuruStore"] = new(
            Feast.TreatStall,
            () => Json_Event_ChuruStore.instance,
            "Stall_Treats",
            "business/vin",
            "snackbar/carousel",
            "Churu_Shop_Manual_Content_00",
            "Stall_Treats_Help",
            "Event_Churu",
            "ChuruStore"
        )
        {
            Seen = Feast.TreatStall.Seen,
        },
        ["UI-Popup_Chrismas_Store"] = new(
            Feast.Christmas,
            () => Json_Event_Chrismas_Store.instance,
            "Stall_Christmas",
            "business/mei/christmas",
            "snackbar/christmas",
            "Christmas_Shop_Manual_Content_00",
            "Christmas_Market_Help",
            "Event_Chirmas_Gifxbox",
            "ChrismasStore"
        ),
    };

    /// <summary>
    /// Stays in the panel while its content changes: Lay empties and refills it after a purchase,
    /// without building the panel and the booth again.
    /// </summary>
    readonly Node shelf = new() { Size = new(Wide + 12, 960) };

    Look Shown => looks[Name];
    IStall Stall => Shown.Stall();
    public Money? DealsIn => Stall.Money;

    protected override Node Layout()
    {
        Lay();
        var panel = Panel(Shown.Title, 1024, Booth(), shelf);
        UI_Popup_Event_Help.Corner(panel, Shown.Help);
        return panel;
    }

    protected override void Start()
    {
        // Explain opens the help only the first time for this preference. The Christmas market
        // leaves Seen empty and so never explains itself here.
        if (Shown.Seen != "")
            UI_Popup_Event_Help.Explain(Shown.Help, Shown.Seen);
    }

    /// <summary>Today is the last day for treats, which somebody still has who knows what they are.</summary>
    public static bool ClosesSoon =>
        SeasonTime.IsLastDay(Feast.TreatStall.Window)
        && Money.Churu.Owned > 0
        && !Json_UserData.instance.FirstDay
        && World.Current.Platform.Preferences.Int("ChuruNotice") != ServerTime.Now.Year;

    public static void Warn()
    {
        // Storing the year turns ClosesSoon false until the next one, so the warning comes at most
        // once a year.
        World.Current.Platform.Preferences.Set("ChuruNotice", ServerTime.Now.Year);
        Click();
        UIManager.Open<UI_Popup_Event_Help>().Show_Help("Stall_Treats", "Notice_Churu_Delete_Content_00");
    }

    Skin Booth()
    {
        // A flake falls about 60 a second for 5 seconds, which makes 300, the height of the stage.
        // Some are faster by the spread, and Clips cuts off what would fall out below.
        var snow = new Emitter
        {
            Pictures = ["fx/snow"],
            Size = new(Wide, 10),
            Speed = new(0, 60),
            SpeedSpread = new(20, 20),
            Life = 5,
            Large = 20,
            Rate = 4,
        };
        return new("stage", Wide, 300)
        {
            Clips = true,
            Kids =
            [
                FurniturePicture.Fit(Shown.Booth, new(330, 280)).At(190, 164),
                new Figure(Shown.Seller) { Clip = "Wave", Scale = new(1.1f) }.At(400, 276),
                snow.At(Wide / 2, 0),
                new Skin("speech-left", 400, 190) { Kids = [new Words(Type.Message, Shown.Words) { Size = new(330, 150), Position = new(10, 0) }] }.At(676, 140),
            ],
        };
    }

    /// <summary>The postcard comes first, then what is made for this feast alone.</summary>
    void Lay()
    {
        shelf.Clear();
        // True sorts after false, hence the descending order to bring the ad to the front. The
        // sort is stable, so the rest keep the stall's order, and Select hands Card the place
        // after sorting, by which the colours alternate.
        var goods = Stall.Goods.OrderByDescending(row => row.IsAd).Select(Card);
        shelf.Add(new ListView(shelf.Size.X, shelf.Size.Y, Stack.Grid(3, 16, goods)));
    }

    Node Card(Data_Event_Store row, int number)
    {
        var present = Stall.Present(row);
        var picture = present.Picture(new(present is Sum ? 130 : 236, 160));
        Action? tap = row.IsFurniture ? () => PresentCard.Look(present) : null;
        var card = new ItemCard(new Label(Type.Name, present.Brief), picture, number % 2 == 0 ? "warm" : "cool", tap) { Name = row.Shop_Name };
        // Furniture gets no count. A number below zero shows none either, and since only exactly 0
        // counts as sold out, such a row stays on sale.
        if (Stall.Left(row) is > 0 and var left && !row.IsFurniture)
            card.Mark($"{left}");
        // Sold-out furniture reads Taken on any day. Other goods show the ticket with its message
        // instead, except on the last day of the feast, when they read Taken too.
        if (Stall.Left(row) == 0)
            card.Foot(
                row.IsFurniture || SeasonTime.IsLastDay(Shown.Feast.Window)
                    ? Taken
                    : new Skin("ticket", 244, 64) { Kids = [new Words(Type.Name, "Shop_Message_01") { Size = new(220, 50) }] }
            );
        else if (row.IsAd)
            card.Foot(Button("AD_Button_01", () => Watch(row), Tone.Honey, 244));
        else
            card.Sell(new(Stall.Money, row.Shop_Price), () => Ask(row));
        if (row.IsFurniture)
            card.Add(Star);
        return card;
    }

    void Watch(Data_Event_Store row)
    {
        Click();
        // The purchase sits in the callback, so the row is taken only when ViewAD calls back, and
        // it passes through the same check in Buy as a paid one.
        ADManager.ViewAD(Shown.Ad, () =>
        {
            World.Platform.Analytics.Send("RewardAds_" + Shown.Told);
            Buy(row);
        });
    }

    void Ask(Data_Event_Store row)
    {
        Click();
        var (present, price) = (Stall.Present(row), new Price(Stall.Money, row.Shop_Price));
        // This only chooses between the question and the notice that money is short. Nothing is
        // taken until the player agrees and Buy runs.
        if (price.Affordable)
            UIManager.Open<UI_IAPStore_CheckPurchase>().Ask(present.Picture(new(400, 220)), present.Name, price, () => Buy(row));
        else
            UIManager.instance.UI_NotEnough(price);
    }

    /// <summary>Another press, or another screen, may have taken the last one.</summary>
    void Buy(Data_Event_Store row)
    {
        var present = Stall.Present(row);
        // When the stall refuses, it ends here without sound or confirmation, and the shelf stays
        // as it was.
        if (!Stall.Buy(row))
            return;
        Sfx.Get_Dictionary.Play();
        UIManager.Open<UI_Store_Confirm>().Show_GetItems(present);
        // The answer to an ad or a question can come after this popup has gone, and then there is
        // no shelf worth laying.
        if (Visible)
            Lay();
    }
}
