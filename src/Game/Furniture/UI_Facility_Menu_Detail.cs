/*
 * Shows a card for each piece of one kind of furniture, the chosen piece on a stage above, and
 * neighbouring kinds as tabs. Whoever opens the popup must call Set_Detail next, since kind is
 * null and there are no cards until then; a change of tab runs it again on the same popup. A piece
 * goes by its number, which is its index in Pieces and in cards alike, whatever its place in the
 * grid. A tap selects a card and rebuilds the stage; the card's button equips or buys through Act,
 * which on success closes this popup and the menu behind it.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Everything of one kind of furniture, to look at, to buy and to put into the room.</summary>
[Popup("UI-Popup_Facility_Info_Massage")]
[Popup("UI-Popup_Facility_Info_Restroom")]
[Popup("UI-Popup_Facility_Info_Hair")]
[Popup("UI-Popup_Facility_Info_Waterpark")]
[Popup("UI-Popup_Facility_Info_Fishing")]
public sealed class UI_Facility_Menu_Detail : Popup
{
    readonly Label title = Line(Type.Title, " ");
    readonly Skin stage = new("stage", 912, 386) { Clips = true };
    readonly Node list = new() { Size = new(912, 804) };
    readonly List<ItemCard> cards = [];
    FurnitureKind kind = null!;
    int cur_number;

    IReadOnlyList<Data_Object> Pieces => kind.Pieces;

    protected override Node Layout() => Panel(title, 1024, stage, list);

    Room Room => ScreenControl.instance[kind.Room.Number];

    /// <summary>The player could buy it now, without thinking twice.</summary>
    public static bool Affordable(Data_Object piece) =>
        piece is { get: 0, @event: 0, Reached: true, Price: { Affordable: true } price } && price.Money != Money.Crystal;

    /// <summary>
    /// Can run again on an open popup, so cards and list are emptied first. The old tabs aren't
    /// removed here: Change destroys them before it calls this.
    /// </summary>
    public void Set_Detail(FurnitureKind kind)
    {
        this.kind = kind;
        title.Text = Texts.Get(kind.Name);
        Front.Add(Neighbours()).ToBack();
        cards.Clear();
        list.Clear();
        // OrderBy draws its whole source before it hands out the first card, so Card runs for 0,
        // 1, 2 and so on, and cards keeps the order of Pieces while the grid goes by rung.
        var grid = Stack.Grid(3, 16, Pieces.Select((piece, i) => (piece.rung, Card: Card(i))).OrderBy(x => x.rung).Select(x => (Node)x.Card));
        var view = list.Add(new ListView(list.Size.X, list.Size.Y, grid));
        int Number(Predicate<Data_Object> wanted) => Pieces.ToList().FindIndex(wanted);
        // Each is -1 when nothing fits. With piece 0 owned, 1 without a price and 2 for sale,
        // missing is 1 and forSale 2: the stage shows 1 while the list scrolls to 2.
        int missing = Number(piece => piece.get == 0),
            forSale = Number(piece => piece is { get: 0, Price: not null });
        Select(missing >= 0 ? missing : Number(piece => piece == kind.Chosen), offers: true);
        view.Reveal(cards[forSale >= 0 ? forSale : cur_number], 0);
    }

    /// <summary>The kinds beside this one, as tabs behind the panel.</summary>
    Stack Neighbours()
    {
        var kinds = Array.FindAll(kind.Room.Kinds, k => k.Refusal == null);
        // Two kinds to the left where possible, but the row stays full at the ends: with 8 kinds
        // and this one at 6, 4 is clamped to 3 and the tabs are 3 to 7. With fewer than five kinds
        // Max keeps the upper bound at 0, as Clamp throws when it lies below the lower one.
        int from = Math.Clamp(Array.IndexOf(kinds, kind) - 2, 0, Math.Max(0, kinds.Length - 5));
        var tabs = Stack.Row(
            14,
            kinds
                .Skip(from)
                .Take(5)
                .Select(other =>
                {
                    bool on = other == kind;
                    var tab = new Button { Size = new(164, on ? 230 : 212), Tap = () => Change(other) };
                    tab.Add(new Skin(on ? "tab-on" : "tab-off") { Grow = new(1) });
                    var picture = FurniturePicture.Make(other.Chosen, new(126, 96));
                    (picture.Anchor, picture.Position) = (new(.5f, 0), new(0, 76));
                    tab.Add(
                        new Node
                        {
                            Size = new(130, 110),
                            Anchor = new(.5f, 0),
                            Pivot = new(.5f, 0),
                            Position = new(0, 18),
                            Clips = true,
                            Kids = [picture.At(65, 56)],
                        }
                    );
                    return (Node)tab;
                })
        );
        (tabs.Align, tabs.Loose, tabs.Anchor, tabs.Pivot, tabs.Position) = (1, true, new(.5f, 0), new(.5f, 1), new(0, 60));
        return tabs;
    }

    /// <summary>
    /// The Loose stack is the row of tabs from Neighbours; it must go before Set_Detail adds a new
    /// one, or both would lie behind the panel.
    /// </summary>
    void Change(FurnitureKind other)
    {
        Click();
        Front.Children.OfType<Stack>().First(s => s.Loose).Destroy();
        Set_Detail(other);
    }

    ItemCard Card(int number)
    {
        var piece = Pieces[number];
        var picture = FurniturePicture.Make(piece, new(256, 184));
        // "Table · Sunday Linen": the panel's title has said what kind it is.
        var name = new Label(Type.Name, Texts.Get(piece.name).Split(" · ")[^1]);
        // Where the origin names no stage, the colour follows the number, not the place in the
        // grid: 0 and 2 are warm, 1 and 3 cool.
        string stage = FurnitureOrigin.Stage(piece) ?? (number % 2 == 0 ? "warm" : "cool");
        var card = new ItemCard(name, picture, stage, () => Tapped(number)) { Name = piece.name };
        if (piece.special == 1)
            card.Add(Star);
        // Must come before Refresh, which looks the card up by its number.
        cards.Add(card);
        Refresh(number);
        return card;
    }

    /// <summary>
    /// The order of the cases matters: once a piece is owned, price and honor no longer count, and
    /// one without a price leads to Ask even if honor is lacking too.
    /// </summary>
    void Refresh(int number)
    {
        var (card, piece) = (cards[number], Pieces[number]);
        if (piece.get == 1)
            card.Own(piece.set == 1, () => Act(number));
        else if (piece.Price is not { } price)
            card.Foot(Button("Popup_Skill_Event", () => Ask(number), Tone.Honey, 244));
        else if (piece.Reached)
            card.Sell(price, () => Act(number));
        else
            card.Lock($"{Texts.Icon("Icon_Honor")} {piece.need_honor}");
    }

    void Tapped(int number)
    {
        Click();
        Select(number);
        Refuses(Pieces[number]);
    }

    /// <summary>The way to what isn't sold here.</summary>
    void Ask(int number)
    {
        Select(number);
        // Refresh offers Ask for pieces without a price; such a piece must have an origin, as null
        // isn't checked for here.
        FurnitureOrigin.Of(Pieces[number])!.Go(Json_Gacha_List.instance.Of(Pieces[number]));
        if (Array.Find(Friend.All, friend => friend.Gives(Pieces[number])) is { } friend)
            Pointer.instance.At(() => Towards.Poster(friend));
    }

    /// <summary>Tells what a piece still needs before it can be bought; false when that is only money.</summary>
    static bool Refuses(Data_Object piece)
    {
        // These pass without a message; for a price in crystals neither origin nor honor is looked
        // at.
        if (piece.get == 1 || piece.Price is not { } price || price.Money == Money.Crystal)
            return false;
        if (FurnitureOrigin.Of(piece)?.Closed() is { } why)
            Tell(why);
        else if (!piece.Reached)
            GameManager.instance.Send_System_Message_Honor(piece.need_honor);
        else
            return false;
        return true;
    }

    /// <summary>With `offers` an ad may make up for apples that are missing.</summary>
    void Select(int number, bool offers = false)
    {
        cur_number = number;
        for (int i = 0; i < cards.Count; i++)
            cards[i].Chosen = i == number;
        Stage(Pieces[number], offers);
    }

    /// <summary>The chosen piece at its best, and what it brings.</summary>
    void Stage(Data_Object piece, bool offers)
    {
        stage.Clear();
        var picture = FurniturePicture.Show(piece);
        stage.Add(picture).At(246, 195);
        picture.Punch(.06f, .35f);
        var about = new Words(Type.Body.Left().Top(), piece.content) { Size = new(400, 116) };
        var lines = Stack.Column(8, new Words(Type.Heading.Left(), piece.name) { Size = new(400, 76) }, about, Row(Gains(piece)));
        // At most one extra is added: the ad offer, else the origin, else the set. An empty purse
        // gets no offer, since some of the money must be there already.
        if (offers && piece is { get: 0, Reached: true, Price: { } price } && price.Money.Owned > 0 && Shortfall.Furniture.Offers(price))
        {
            // For the label alone: at a price of 500 with 380 owned it says 120, while View_Ad
            // gets the full price.
            var missing = price with { Amount = price.Amount - price.Money.Owned };
            lines.Add(PlainButton($"{Texts.Icon(ADManager.Icon)} +{missing}", () => View_Ad(piece, price), Tone.Honey, 360));
        }
        else if (FurnitureOrigin.Of(piece) is { } origin)
            lines.Add(new Words(Type.Body.Left().In(Ink.Leaf), origin.Line) { Size = new(400, 66) });
        else if (piece.set_num > 0 && !new FurnitureSet(kind.Room, piece.set_num).Suite.Owned)
            lines.Add(Button("Store_Set_Show", () => Button_GoStore(piece), width: 360));
        (lines.Align, lines.Pivot) = (0, new(0, .5f));
        stage.Add(lines).At(490, 196);
    }

    /// <summary>The way to the set that a piece belongs to.</summary>
    void Button_GoStore(Data_Object piece)
    {
        Click();
        World.Screens.HideAll();
        UIManager.Open<UI_IAPStore_Preview_Facility>().Init(kind.Room, piece.set_num);
    }

    IEnumerable<Node> Gains(Data_Object piece)
    {
        if (piece.add_honor != 0)
            yield return Pill("Icon_Honor", $"+{piece.add_honor}");
        if (kind.Gain(piece) is var (icon, gain))
            yield return Pill(icon, gain);
    }

    static Skin Pill(string icon, string text) =>
        new("pill", 190, 58) { Kids = [Line(Type.Number.In(Ink.Leaf), $"{Texts.Icon(icon)} {text}", 180, 50)] };

    /// <summary>The button of a card: buys the piece, or puts it into the room.</summary>
    void Act(int number)
    {
        Select(number);
        var piece = Pieces[number];
        if (piece.get == 1)
        {
            Room.Equip(kind.Key, number);
            Done();
            return;
        }
        // Lets a piece without a price through, so the price is looked at again below. A payment
        // that fails ends in a second Select, this time with the ad offer.
        if (Refuses(piece))
            return;
        // The spring sale has ended since the card was made.
        if (piece.Price is not { } price)
            Refresh(number);
        else if (price.Pay())
            Buy_Detail_item(piece, number);
        else
            Select(number, offers: true);
    }

    void View_Ad(Data_Object piece, Price price)
    {
        Click();
        Shortfall.Watch("Furniture_" + kind.Room.Word, price, missing =>
        {
            World.Platform.Analytics.Send("RewardAds_BuyFacility");
            if (missing > 0)
                GameManager.instance.Send_System_Message_Apple(missing);
            // Meanwhile the popup may have been hidden, or another piece or kind chosen; then the
            // stage is left alone. Otherwise it is rebuilt without the offer.
            if (Visible && Pieces[cur_number] == piece)
                Select(cur_number);
        });
    }

    /// <summary>
    /// Act calls this once Pay has succeeded. The piece is marked as owned first, so that Equip and
    /// the reports find it so, and the balances for analytics are read after payment and the gain
    /// of honor.
    /// </summary>
    void Buy_Detail_item(Data_Object piece, int number)
    {
        piece.get = 1;
        Room.Equip(kind.Key, number);
        FurnitureReports.Bought(kind.Key, Pieces);
        Money.Honor.Get(piece.add_honor);
        Deeds.Count(Deed.FurnitureBought);
        Json_Guest.instance.Check_Open_Guest();
        World.Platform.Analytics.Send(
            "buy_facility",
            ("Facility_Name", piece.index),
            ("Facility_Price", piece.buy),
            ("Facility_Honor", piece.need_honor),
            ("Facility_User_Apple", Money.Apple.Owned),
            ("Facility_User_Honor", Money.Honor.Owned)
        );
        Data_Counter.instance.SetCur_AppleValue();
        Done();
    }

    /// <summary>The player wants to see the room now.</summary>
    void Done()
    {
        Hide();
        // Runs the menu's Closed handler, which keeps how far its list was scrolled.
        UIManager.Close<UI_Facility>();
    }
}
