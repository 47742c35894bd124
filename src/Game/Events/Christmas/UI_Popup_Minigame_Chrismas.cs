/*
 * Runs a thirty-second sorting game and pays by the rows sorted. Play() leads: it lays the first
 * row, counts down, sets isStart, waits until Tick() has brought gameTime below zero, and settles
 * the result. Meanwhile a tap reaches Select_Button(), which takes the first ball off
 * List_Current_Board or runs Failed_Button(); an emptied row runs Success(), which scores and lays
 * the next. Leaving before there is a result goes through the pause popup below, whose GivesUp
 * decides whether the game is hidden.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Snowballs and Christmas balls roll down a hill. Who sorts a whole row of them, by ear and eye, gets a gift box; then a longer one
/// comes.</summary>
[Popup("UI-Popup_Minigame_Christmas")]
public sealed class UI_Popup_Minigame_Chrismas : Minigame, ITicks
{
    const float Seconds = 30,
        Wide = 860;

    /// <summary>How many come down, by the rows that were sorted before.</summary>
    static readonly (int From, int Balls)[] boards = [(0, 3), (6, 5), (11, 7), (16, 9), (21, 12)];

    /// <summary>Each ball rings a little higher than the one before. There are four bells; the last goes on up the scale.</summary>
    static readonly (int Bell, float Pitch)[] scale = [(0, 0), (1, 0), (2, 0), (3, 0), (3, 2 / 12f), (3, 4 / 12f), (3, 5 / 12f), (3, 7 / 12f), (3, 9 / 12f), (3, 11 / 12f), (3, 1)];

    readonly Node hill = new() { Size = new(Wide, 700) };
    /// <summary>
    /// The row in the order of play: entry 0 is the ball that must be sorted now. An empty list
    /// means that one row is done and the next isn't laid yet, and Tick() and Select_Button() both
    /// rest on that.
    /// </summary>
    readonly List<(Sprite Picture, int Type)> List_Current_Board = [];
    readonly Figure pang = new("business/pang/christmas") { Clip = "Idle", Scale = new(1.15f) },
        mei = new("business/mei/christmas") { Clip = "Idle", Scale = new(1.15f) };
    readonly Gauge m_timeBar = new(560, "honey", 34) { Share = 1 };
    readonly Label m_timeText = Line(Type.Number, $"{Seconds}", 90, 50),
        m_scoreText = Line(Type.Number, "", 150, 50);
    readonly Button[] m_Buttons;
    float gameTime = Seconds;
    int score,
        tone;

    /// <summary>A row is rolling in or out, or somebody has slipped.</summary>
    bool rolls;
    bool isStart;

    /// <summary>
    /// The buttons are made here because a field initializer can't call the instance method
    /// Choice(). Their index is the ball type they stand for, 0 or 1.
    /// </summary>
    public UI_Popup_Minigame_Chrismas()
        : base("Minigame_Snowballs", "Christmas_Shop_Manual_Content_02", "Minigame_Chrismas") =>
        m_Buttons = [.. Enumerable.Range(0, 2).Select(Choice)];

    Button Choice(int type) =>
        new()
        {
            Size = new(420, 190),
            Tap = () => Select_Button(type),
            Kids = [new Skin(type == 0 ? "stage-cool" : "stage-rose") { Grow = new(1) }, new Sprite($"snowball/{type}", 150)],
        };

    protected override IEnumerable<Node> Table()
    {
        var stage = new Node
        {
            Size = new(Wide, 700),
            Clips = true,
            Kids = [new Sprite("snowball/hill", Wide, 700), pang.At(110, 660), mei.At(Wide - 110, 660), hill],
        };
        return [Row(m_scoreText, m_timeBar, m_timeText), stage, Row(m_Buttons)];
    }

    protected override Node Layout()
    {
        var panel = base.Layout();
        // Set after base.Layout(), so that this value stands whatever the base has chosen.
        ClosesOnBack = true;
        UI_Popup_Event_Help.Corner(panel, Popup_Help);
        return panel;
    }

    void Popup_Help()
    {
        Click();
        ShowHelp();
    }

    /// <summary>
    /// Whatever the reason, it ends in Close(), so an unfinished game asks first.
    /// </summary>
    protected override void Abandon(Closing why) => Close();

    protected override void Start()
    {
        World.Paused += OnPause;
        base.Start();
    }

    /// <summary>
    /// Takes back what Start() hooked up; otherwise World.Paused would go on calling a popup that
    /// has ended.
    /// </summary>
    protected override void Ended() => World.Paused -= OnPause;

    /// <summary>Who comes back to the window says himself when he is ready.</summary>
    void OnPause(bool paused)
    {
        // With a result there is nothing to interrupt, and while isPause holds no second question
        // is opened.
        if (paused && IsWon == null && !isPause)
            Close();
    }

    protected override IEnumerator Play()
    {
        Write();
        // The first row lies there during the countdown, but the buttons stay off until isStart is
        // set.
        Setup_Board();
        yield return Countdown();
        isStart = true;
        yield return Wait.Until(() => gameTime < 0);
        isStart = false;
        Sfx.Get_Dictionary.Play();
        Deeds.Count(Deed.SnowballPlayed);
        // One Chrismasball for each sorted row: a score of 4 pays 4. Without a single full row the
        // game is lost.
        if (score == 0)
            Lost();
        else
            Won(new(Money.Chrismasball, score), "Popup_Howlloween_Message_07");
        ReportManager.instance.Get_Report(Report.Snowball);
    }

    public void Tick()
    {
        bool plays = isStart && !isPause;
        // This comes before the return below, so that the buttons also go off during the
        // countdown, in a pause and between two rows.
        foreach (var button in m_Buttons)
            button.Enabled = plays && !rolls;
        // An empty row stops the clock. A slip leaves the row filled, so time runs on through it.
        if (!plays || List_Current_Board.Count == 0)
            return;
        gameTime -= (float)World.Step;
        Write();
    }

    void Write()
    {
        // Rounded up, so .2 seconds still read as 1. The last step takes gameTime a little below
        // zero, and Max keeps that from the label.
        m_timeText.Text = $"{Math.Max(0, MathF.Ceiling(gameTime))}";
        m_timeBar.Share = gameTime / Seconds;
        m_scoreText.Text = $"{Texts.Icon("icon/giftbox")} {score}";
    }

    /// <summary>Where a ball lies that comes after so many others: the hill winds.</summary>
    static (Vector2 At, float Size) Slope(int place) =>
        (new(Wide / 2 + 150 * MathF.Sin(place * .62f) * (1 - place * .05f), 590 - place * 46 - (place > 0 ? 30 : 0)), Math.Max(.3f, 1 - place * .064f));

    void Setup_Board()
    {
        tone = 0;
        // The last entry whose From is reached wins, so the table must rise and begin at 0: scores
        // 0 to 5 give 3 balls, 6 gives 5, and 21 or more give 12.
        int balls = boards.Last(board => score >= board.From).Balls;
        for (int place = 0; place < balls; place++)
        {
            int type = World.Chance.Range(0, 2);
            // Place 0 lies at (430, 590) in full size. Place 1 lies at y 514, because all but the
            // first are lifted by 30 more, which sets the ball in play apart. At place 11 the size
            // would be .296 and is held at .3.
            var (at, size) = Slope(place);
            var picture = hill.Add(new Sprite($"snowball/{type}", 190) { Order = -place, Scale = default }).At(at.X, at.Y - 60);
            picture.MoveTo(at, .25f, Ease.OutQuad).After(place * .02f);
            picture.ScaleTo(size, .25f, Ease.OutBack).After(place * .02f);
            List_Current_Board.Add((picture, type));
        }
    }

    void Select_Button(int type)
    {
        // A tap can still come when the last ball is gone and the next row isn't there yet.
        if (List_Current_Board.Count == 0)
            return;
        var (picture, boardType) = List_Current_Board[0];
        if (type != boardType)
        {
            Run(Failed_Button());
            return;
        }
        List_Current_Board.RemoveAt(0);
        // A row of 12 needs one tone more than scale has, so its twelfth ball repeats the eleventh
        // entry.
        var (bell, pitch) = scale[Math.Min(tone++, scale.Length - 1)];
        SoundManager.instance.Event_Chrismas_SFX_Sound(bell, pitch);
        Effects.Rise(picture, type == 0 ? "fx/flake" : "fx/sparkle", 5);
        picture.MoveTo(new(type == 0 ? 110 : Wide - 110, 520), .2f, Ease.OutQuad);
        picture.ScaleTo(0, .2f, Ease.InQuad).Then(picture.Destroy);
        // The rest roll down one place: the entry that was 1 is now 0 and takes its position and
        // size.
        for (int place = 0; place < List_Current_Board.Count; place++)
        {
            var (at, size) = Slope(place);
            List_Current_Board[place].Picture.MoveTo(at, .14f, Ease.OutQuad);
            List_Current_Board[place].Picture.ScaleTo(size, .14f);
        }
        if (List_Current_Board.Count == 0)
            Run(Success());
    }

    /// <summary>A gift box hops out of the snow, and the clock waits for it.</summary>
    IEnumerator Success()
    {
        rolls = true;
        score++;
        Write();
        (pang.Clip, mei.Clip) = ("Cheer", "Cheer");
        var box = hill.Add(new Sprite("icon/giftbox", 170) { Scale = default }).At(Wide / 2, 560);
        box.ScaleTo(1, .3f, Ease.OutBack);
        box.MoveTo(new(Wide / 2, 380), .45f, Ease.OutQuad);
        yield return Wait.Seconds(.45);
        Sfx.Event_Chrismas_Success.Play();
        // The box fades within .35 seconds and the wait below is .4, so it is gone before the new
        // balls drop.
        Effects.Rise(box, "fx/star", 8);
        box.FadeTo(0, .35f).Then(box.Destroy);
        yield return Wait.Seconds(.4);
        (pang.Clip, mei.Clip) = ("Idle", "Idle");
        Setup_Board();
        rolls = false;
    }

    /// <summary>It costs a second, and the ball still lies there.</summary>
    IEnumerator Failed_Button()
    {
        // Locks the buttons for the second below; the running clock makes that the price of the
        // slip.
        rolls = true;
        Sfx.Event_Chrismas_Fail.Play();
        (pang.Clip, mei.Clip) = ("Sad", "Sad");
        List_Current_Board[0].Picture.ShakeTurn(24, .5f);
        yield return Wait.Seconds(1);
        (pang.Clip, mei.Clip) = ("Idle", "Idle");
        rolls = false;
    }

    /// <summary>Who leaves gets nothing for his sock, so he is asked.</summary>
    protected override void Close()
    {
        if (IsWon != null)
        {
            base.Close();
            return;
        }
        var pause = UIManager.Open<UI_Popup_Minigame_Chrismas_Pause>();
        pause.Closed += _ =>
        {
            if (pause.GivesUp)
                Hide();
        };
    }
}

/// <summary>The clock stands still until the player has made up his mind.</summary>
[Popup("UI-Popup_Minigame_Christmas_Pause")]
public sealed class UI_Popup_Minigame_Chrismas_Pause : Popup
{
    public bool GivesUp { get; private set; }

    protected override bool HasClose => false;

    protected override Node Layout() =>
        Panel(
            "Snowball_Pause",
            800,
            Icon("time", 150),
            Say("Snowball_Pause_Message"),
            Row(Button("Snowball_Leave", Minigame_Close, Tone.Close), Button("Minigame_Play", Leave, Tone.Buy))
        );

    void Minigame_Close()
    {
        // Must be set before Close(), since the game reads it when Closed is raised. The other
        // button leaves it false, and the game goes on.
        GivesUp = true;
        Close();
    }
}
