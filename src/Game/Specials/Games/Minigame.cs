using System.Collections;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A game that somebody plays with the player: explained the first time, and then won or lost. `help` is the text that explains it,
/// `seen` the preference that remembers that it did. Whoever opened it reads in `Closed` what has become of it.</summary>
public abstract class Minigame(string title, string help = "", string seen = "") : Popup
{
    const float Wide = 980;

    /// <summary>It is played once more, after an ad: it waits until the player has looked up from that.</summary>
    public bool isReplay;

    /// <summary>Null while nothing is decided, and for good when the player has walked out.</summary>
    public bool? IsWon { get; private set; }

    /// <summary>What the game is played on, from above to below.</summary>
    protected abstract IEnumerable<Node> Table();

    /// <summary>The game itself, until it calls `Won` or `Lost`.</summary>
    protected abstract IEnumerator Play();

    protected override Node Layout()
    {
        ClosesBeside = ClosesOnBack = false;
        return Panel(title, Wide, Table());
    }

    protected override void Start()
    {
        if (help == "" || !isReplay && World.Platform.Preferences.Int(seen) == 1)
            Run(Play());
        else
            ShowHelp(() =>
            {
                World.Platform.Preferences.Set(seen, 1);
                Run(Play());
            });
    }

    /// <summary>The game is being explained.</summary>
    protected bool isHelp { get; private set; }

    /// <summary>Nobody looks at the game: its clock stands still.</summary>
    protected bool isPause => isHelp || World.Screens.Visible.LastOrDefault() != this;

    protected void ShowHelp(Action? then = null)
    {
        isHelp = true;
        Ask(help, "Minigame_Play", () =>
        {
            isHelp = false;
            then?.Invoke();
        });
    }

    /// <summary>Says something, and goes on when the player has pressed the button below it.</summary>
    protected void Ask(string text, string button, Action then)
    {
        Node card = null!;
        void Press()
        {
            Click();
            card.Destroy();
            then();
        }
        card = Show(Say(text), Button(button, Press, Tone.Buy));
    }

    /// <summary>Three, two, one. Who has looked away meanwhile sees the number again.</summary>
    protected IEnumerator Countdown()
    {
        const float Beat = 1;
        var number = Front.Add(new Label(Type.Gain.At(260)) { Size = new(400, 320), Loose = true });
        for (int left = 3; left > 0; left--)
        {
            Sfx.Speech_Box.Play();
            (number.Text, number.Scale, number.Alpha) = ($"{left}", new(1.5f), 1);
            number.ScaleTo(1, Beat / 2, Ease.OutBack);
            number.FadeTo(0, Beat / 2, Ease.InQuad).After(Beat / 2);
            yield return Wait.Seconds(Beat);
            if (!isPause)
                continue;
            yield return Wait.Until(() => !isPause);
            left++;
        }
        number.Destroy();
    }

    /// <summary>The prize is the player's before he reads of it, so nothing can take it from him.</summary>
    protected void Won(Sum prize, string praise = "Popup_Minigame_Message_00")
    {
        if (!Ends(won: true))
            return;
        var delivery = prize.Deliver();
        Sfx.Event_Chrismas_Success.Play();
        var stage = new Skin("stage", 600, 300) { Clips = true };
        stage.Add(Rays());
        var icon = stage.Add(prize.Picture(new(200)));
        icon.Scale = default;
        icon.ScaleTo(1, .7f, Ease.OutElastic).After(.12f);
        Closed += _ =>
        {
            for (int i = 0; i < 5; i++)
                delivery.Send(icon.Middle);
        };
        Show(Heading(praise), stage, Line(Type.Title.At(64), prize.Name), Button("Button_Ok", Leave, Tone.Buy));
    }

    protected void Lost(string regret = "Popup_Minigame_Message_01")
    {
        if (!Ends(won: false))
            return;
        Sfx.Event_Chrismas_Fail.Play();
        Show(Heading(regret), Button("Button_Ok", Leave));
    }

    /// <summary>It ends once, and not after the player has walked out.</summary>
    bool Ends(bool won)
    {
        if (!Visible || IsWon != null)
            return false;
        IsWon = won;
        return true;
    }

    /// <summary>Lays a card over the table. What lies under it can't be touched.</summary>
    Node Show(params IEnumerable<Node> kids)
    {
        var cover = Front.Add(new Node { Grow = new(1), Loose = true, Solid = true, Order = 10 });
        var card = cover.Add(Framed("panel-small", 740, new(50, 50, 50, 54), kids));
        card.Scale = default;
        card.ScaleTo(1, .35f, Ease.OutBack);
        return cover;
    }
}
