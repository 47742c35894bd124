/*
 * Switches one popup between two views: a page of small photographs, and one photograph under its
 * cards. Both views fill the same page node, which is cleared first, and a null board marks the
 * page view. Show_Page and Enter_Polaroid_Board each set the write action that Tick runs, so that
 * only the texts of the current view are refreshed. The ways out of a photograph, the help and the
 * two ad buttons first ask Refuses, which holds the player while a chosen card waits for its
 * partner.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Leafs through the old photographs, and uncovers them.</summary>
[Popup("UI-Popup_1stAnniversary_Album")]
public sealed class UI_Popup_1stAnniversary_Album : Popup, IDeals, ITicks
{
    public const string MoreCards = "UI-Popup_1stAnniversary_AD_MoreCard";

    /// <summary>So many postcards can be had with cards in hand. The last ones are kept for who has none.</summary>
    const int Asked = 3;
    const float Wide = 900,
        Tall = 1180;
    readonly Node page = new() { Size = new(Wide, Tall) };
    readonly Badge quests = new("!", 40);
    AlbumBoard? board;

    /// <summary>Writes what has changed on the photograph that lies open.</summary>
    Action write = () => { };
    /// <summary>
    /// The number of pages when Show_Page last ran. Return_Album compares it with Album.Pages to
    /// learn whether the secret page has been added since.
    /// </summary>
    int Album_Page,
        pages;

    public Money? DealsIn => Money.Card;

    protected override Node Layout()
    {
        // With twelve photographs found the album opens at its last page, index 4 of five. Before
        // that it opens at the first.
        Show_Page(Album.Found >= Album.Secret ? Album.Pages - 1 : 0);
        var panel = Panel("Birthday_Album", 1010, page, Until(Feast.Birthday.Until));
        UI_Popup_Event_Help.Corner(panel, Popup_Help);
        return panel;
    }

    /// <summary>
    /// Album.Tell is also called when the presents of a photograph are closed. Its preference key
    /// keeps the message from coming twice.
    /// </summary>
    protected override void Start()
    {
        UI_Popup_Event_Help.Explain("1st_Manual_Content_00", Feast.Birthday.Seen);
        Album.Tell();
    }

    public void Tick()
    {
        quests.On = Json_Event_1stAnniversary_Quest.instance.isComplete;
        write();
    }

    /// <summary>
    /// Drops the board and its write action together. The action left by Enter_Polaroid_Board reads
    /// the board, so it would fail on null at the next Tick if it stayed.
    /// </summary>
    public void Show_Page(int number)
    {
        (Album_Page, board, write, pages) = (number, null, () => { }, Album.Pages);
        page.Clear();
        var errands = Button("Event_Errands", Opens("UI-Popup_1stAnniversary_Quest"), Tone.Use, 300);
        errands.Add(quests);
        var photos = Album.Page(Album_Page).ToArray();
        // Only the last entry in Album's page sizes is 2, so two photographs mean the secret page.
        // There 3 - n gives the first photograph place 3 and the second place 2, both large.
        bool secret = photos.Length == 2;
        page.Add(
            Stack.Column(
                18,
                new Node { Size = new(Wide, 1040), Kids = [.. photos.Select((photo, n) => Photograph(photo, places[secret ? 3 - n : n]))] },
                Row(
                    new RoundButton("left", "mist", () => Change_Page(-1), 96),
                    Line(Type.Number, $"{Album_Page + 1} / {Album.Pages}", 130, 60),
                    new RoundButton("right", "mist", () => Change_Page(1), 96),
                    errands,
                    new RoundButton("pencil", "butter", Opens("UI-Popup_1stAnniversary_Survey"), 96) { On = UI_Popup_1stAnniversary_Survey.Asked }
                )
            )
        );
    }

    /// <summary>
    /// Album.Pages is added because a remainder in C# keeps the sign: from page 0 back with four
    /// pages, (0 - 1 + 4) % 4 gives 3. The count is read anew, so a page just gained is in the
    /// round.
    /// </summary>
    void Change_Page(int step)
    {
        Click();
        Show_Page((Album_Page + step + Album.Pages) % Album.Pages);
    }

    /// <summary>Where photographs are glued in, how wide and how much askew: two small ones above a large one. The secret page has two large
    /// ones, and begins with the last place.</summary>
    static readonly (float X, float Y, float Width, float Turn)[] places =
    [
        (228, 227, 400, -2.2f),
        (672, 233, 400, 2),
        (450, 753, 560, -1.2f),
        (450, 243, 500, 1.6f),
    ];

    /// <summary>What is still covered is to be seen from here.</summary>
    Node Photograph(Data_Polaroid photo, (float X, float Y, float Width, float Turn) place)
    {
        // Keeps the proportions of the board: a width of 400 gives a height of 400 * 646 / 880,
        // about 294.
        float wide = place.Width,
            tall = wide * AlbumBoard.Tall / AlbumBoard.Wide,
            // Under a small one the words take a line more.
            below = wide > 400 ? 86 : 124;
        var picture = new Sprite($"album/{photo.index:00}", wide, tall) { Position = new(0, (10 - below) / 2) };
        // Covering gives positions as parts of width and height, so they fit this smaller picture
        // as well as the board. Cards stand 100 apart on a picture 400 wide but are 104 wide, and
        // the overlap hides the seams.
        foreach (var (_, at) in AlbumBoard.Covering(photo))
            picture.Add(new Sprite("album/back", wide / AlbumBoard.Across + 4, tall / AlbumBoard.Across + 4)).At(at.X * wide, at.Y * tall);
        var words =
            photo.Polaroid_Complete == 1
                ? new Words(Type.Name with { Wrap = true }, $"Album_{photo.index:00}") { Size = new(wide, below) }
                : Line(Type.Number, $"{Album.PairsFound(photo)} / {Album.Pairs}", 200, 50);
        (words.Anchor, words.Position) = (new(.5f, 1), new(0, -7 - below / 2));
        var paper = new Button
        {
            Size = new(wide + 36, tall + below + 30),
            Turn = place.Turn,
            Tap = () => Enter_Polaroid_Board(photo),
            Kids = [new Skin("card") { Grow = new(1) }, picture, words],
        };
        return paper.At(place.X, place.Y);
    }

    /// <summary>
    /// Builds the view of one photograph. The write action reads the board, so it must not run
    /// before the board has been made; it then runs once at once, so that no label waits empty for
    /// the next Tick.
    /// </summary>
    void Enter_Polaroid_Board(Data_Polaroid photo)
    {
        Click();
        page.Clear();
        var pairs = Line(Type.Heading, "", 200, 60);
        var hint = PlainButton("", Popup_Ad_MoreHint, Tone.Honey, 250);
        var more = Button("Album_More_Cards", Popup_Ad_MoreCard, Tone.Use, 340);
        var words = new Words(Type.Message, $"Album_{photo.index:00}") { Size = new(800, 120) };
        var again = Button("Album_Again", () => board!.Reset_Cards(), Tone.Use, 340);
        write = () =>
        {
            pairs.Text = $"{Album.PairsFound(photo)} / {Album.Pairs}";
            hint.Label.Text = $"{Texts.Icon("icon/magnifier")} {Money.Hint.Owned}";
            hint.On = photo.Polaroid_Complete == 0;
            // The joke comes with the picture.
            words.Alpha = board!.Bare ? 1 : 0;
            // Offered while the photograph is unfinished and the ad count is 0, 1 or 2. From 3 on
            // the same popup still opens from the board, when a first card is tapped with no cards
            // in hand.
            more.On = hint.On && Json_Event_UserData.instance.EventData_User.EventData_1stAnniverary_Card_AdCount < Asked;
            // After a last pair, the board stays Open until its celebration has run, so the cards
            // can't be laid again in the middle of it.
            again.On = photo.index == Album.Again && board is { Bare: true, Open: false };
        };
        board = new AlbumBoard(photo);
        write();
        var below = new Node { Size = new(Wide, 230) };
        // The words and the button for more cards share this place. Album.Finish marks the
        // photograph complete before the board becomes Bare, so the button is gone when the words
        // appear.
        below.Add(words).At(Wide / 2, 62);
        below.Add(more).At(Wide / 2, 62);
        below.Add(again).At(Wide / 2, 180);
        var head = new Node { Size = new(AlbumBoard.Wide, 100) };
        head.Add(new RoundButton("left", "mist", Return_Album, 96)).At(48, 50);
        head.Add(pairs).At(AlbumBoard.Wide / 2, 50);
        head.Add(hint).At(AlbumBoard.Wide - 125, 50);
        page.Add(Stack.Column(24, head, new Skin("card", AlbumBoard.Wide + 20, AlbumBoard.Tall + 20) { Kids = [board] }, below));
        UI_Popup_Event_Help.Explain("1st_Manual_Content_01", "1stAnniversary_Help_Polaroid");
    }

    /// <summary>Who has turned over a card chooses its partner first.</summary>
    public override bool Refuses()
    {
        // On a Bare board the last pair is still being celebrated. The tap then only ends the
        // wait, so that the presents come sooner, and is refused all the same.
        if (board is not { Open: true })
            return false;
        if (board.Bare)
            board.Hurry();
        else
            Tell("Popup_1st_Message_02");
        return true;
    }

    void Return_Album()
    {
        if (Refuses())
            return;
        Click();
        // If the page count has grown since the page was shown, from 4 to 5, the player lands on
        // the new secret page. Otherwise he returns to the page he came from.
        Show_Page(Album.Pages > pages ? Album.Pages - 1 : Album_Page);
    }

    void Popup_Ad_MoreCard()
    {
        if (Refuses())
            return;
        Click();
        UIManager.Open<Screen>(MoreCards);
    }

    void Popup_Ad_MoreHint()
    {
        // While the cards peek, a second hint would flip cards that the first one is still
        // turning.
        if (Refuses() || board!.Peeks)
            return;
        Click();
        UIManager.Open<Screen>("UI-Popup_1stAnniversary_AD_MoreHint");
    }

    /// <summary>On the photograph that lies open.</summary>
    public static void Use_HintTicket() =>
        World.Current.Screens.Visible.OfType<UI_Popup_1stAnniversary_Album>().LastOrDefault()?.board?.Hint_Card();

    void Popup_Help()
    {
        if (Refuses())
            return;
        Click();
        UIManager.Open<UI_Popup_Event_Help>().Show_Help("Popup_Guide_Title", board == null ? "1st_Manual_Content_00" : "1st_Manual_Content_01");
    }

    /// <summary>From a photograph one goes back to its page first.</summary>
    protected override void Back()
    {
        // Return_Album asks Refuses itself, so going back also waits for an open pair.
        if (board == null)
            base.Back();
        else
            Return_Album();
    }
}
