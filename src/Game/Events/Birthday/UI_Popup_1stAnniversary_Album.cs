using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Leafs through the old photographs, and uncovers them.</summary>
[Popup("UI-Popup_1stAnniversary_Album")]
public sealed class UI_Popup_1stAnniversary_Album : Popup, IDeals, ITicks
{
    const float Wide = 900,
        Tall = 1180;
    readonly Node page = new() { Size = new(Wide, Tall) };
    readonly Badge quests = new("!", 40);
    AlbumBoard? board;

    /// <summary>Writes what has changed on the photograph that lies open.</summary>
    Action write = () => { };
    int Album_Page;

    public Money? DealsIn => Money.Card;

    protected override Node Layout()
    {
        if (Album.Found >= Album.Secret)
            Album_Page = Album.Pages - 1;
        Show_Page();
        var panel = Panel("Birthday_Album", 1010, page);
        UI_Popup_Event_Help.Corner(panel, Popup_Help);
        return panel;
    }

    protected override void Start() => UI_Popup_Event_Help.Explain("1st_Manual_Content_00", Feast.Birthday.Seen);

    public void Tick()
    {
        quests.On = Json_Event_1stAnniversary_Quest.instance.isComplete;
        write();
    }

    void Show_Page()
    {
        (board, write) = (null, () => { });
        page.Clear();
        var errands = Button("Event_Errands", Open_Quest, Tone.Use, 300);
        errands.Add(quests);
        var photos = Album.Page(Album_Page).Select((photo, place) => (Node)Photograph(photo, place)).ToArray();
        page.Add(
            Stack.Column(
                18,
                new Node { Size = new(Wide, 1040), Kids = photos },
                Row(
                    new RoundButton("left", "mist", () => Change_Page(-1), 96),
                    Line(Type.Number, $"{Album_Page + 1} / {Album.Pages}", 130, 60),
                    new RoundButton("right", "mist", () => Change_Page(1), 96),
                    errands,
                    new RoundButton("pencil", "warm", Open_Survey, 96) { On = UI_Popup_1stAnniversary_Survey.Asked }
                )
            )
        );
    }

    void Change_Page(int step)
    {
        Click();
        Album_Page = (Album_Page + step + Album.Pages) % Album.Pages;
        Show_Page();
    }

    /// <summary>Glued in a little askew. What is still covered is to be seen from here.</summary>
    Node Photograph(Data_Polaroid photo, int place)
    {
        const float Width = 460,
            Height = Width * AlbumBoard.Tall / AlbumBoard.Wide;
        var picture = new Sprite($"album/{photo.index:00}", Width, Height) { Position = new(0, -24) };
        foreach (var (n, _) in Album.Cards(photo).Index().Where(x => x.Item.Card_Complete == 0))
            picture.Add(new Sprite("album/back", Width / 4 + 4, Height / 4 + 4)).At((n % 4 + .5f) * Width / 4, (n / 4 + .5f) * Height / 4);
        var words = photo.Polaroid_Complete == 1 ? new Words(Type.Name with { Wrap = true }, $"Album_{photo.index:00}") { Size = new(Width, 66) } : Line(Type.Number, $"{Album.PairsFound(photo)} / {Album.Pairs}", 200, 50);
        (words.Anchor, words.Position) = (new(.5f, 1), new(0, -40));
        var paper = new Button
        {
            Size = new(Width + 36, Height + 106),
            Turn = place % 2 == 0 ? -2.5f : 2.2f,
            Tap = () => Enter_Polaroid_Board(photo),
            Kids = [new Skin("card") { Grow = new(1) }, picture, words],
        };
        return paper.At(place % 2 == 0 ? 256 : Wide - 256, 210 + place * 310);
    }

    void Enter_Polaroid_Board(Data_Polaroid photo)
    {
        Click();
        page.Clear();
        var pairs = Line(Type.Heading, "", 200, 60);
        var hint = PlainButton("", Popup_Ad_MoreHint, Tone.Honey, 250);
        var words = new Words(Type.Message, $"Album_{photo.index:00}") { Size = new(800, 120) };
        var again = Button("Album_Again", () => board!.Reset_Cards(), Tone.Use, 300);
        write = () =>
        {
            pairs.Text = $"{Album.PairsFound(photo)} / {Album.Pairs}";
            hint.Label.Text = $"{Texts.Icon("icon/magnifier")} {Money.Hint.Owned}";
            hint.On = photo.Polaroid_Complete == 0;
            again.On = photo is { index: Album.Again, Polaroid_Complete: 1 } && board is { Open: false };
            // The joke comes with the picture.
            words.Alpha = board is { Open: false } ? photo.Polaroid_Complete : 0;
        };
        board = new AlbumBoard(photo);
        write();
        page.Add(
            Stack.Column(
                30,
                Row(new RoundButton("left", "mist", Return_Album, 96), pairs, hint, again),
                new Skin("card", AlbumBoard.Wide + 20, AlbumBoard.Tall + 20) { Kids = [board] },
                words
            )
        );
        UI_Popup_Event_Help.Explain("1st_Manual_Content_01", "1stAnniversary_Help_Polaroid");
    }

    /// <summary>Who has turned over a card chooses its partner first.</summary>
    bool Waits()
    {
        if (board is not { Open: true })
            return false;
        Tell("Popup_1st_Message_02");
        return true;
    }

    void Return_Album()
    {
        if (Waits())
            return;
        Click();
        var preferences = World.Platform.Preferences;
        if (Album.Found >= Album.Secret && preferences.Int("Open_1stAlbum_LastPage") == 0)
        {
            preferences.Set("Open_1stAlbum_LastPage", 1);
            Album_Page = Album.Pages - 1;
            Tell("Popup_1st_Message_03");
        }
        Show_Page();
    }

    void Popup_Ad_MoreHint()
    {
        if (Waits())
            return;
        Click();
        if (Money.Hint.Owned < 1)
            UIManager.Open<Screen>("UI-Popup_1stAnniversary_AD_MoreHint");
        else
        {
            Money.Hint.Spend(1);
            board!.Hint_Card();
        }
    }

    static void Open_Quest()
    {
        Click();
        UIManager.Open<UI_Popup_Errands>("UI-Popup_1stAnniversary_Quest");
    }

    static void Open_Survey()
    {
        Click();
        UIManager.Open<UI_Popup_1stAnniversary_Survey>();
    }

    void Popup_Help()
    {
        if (Waits())
            return;
        Click();
        UIManager.Open<UI_Popup_Event_Help>().Show_Help("Popup_Guide_Title", board == null ? "1st_Manual_Content_00" : "1st_Manual_Content_01");
    }

    protected override void Close()
    {
        if (!Waits())
            base.Close();
    }

    protected override void Abandon(Closing why)
    {
        if (!Waits())
            base.Abandon(why);
    }
}
