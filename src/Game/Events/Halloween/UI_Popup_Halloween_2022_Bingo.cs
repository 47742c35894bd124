/*
 * Shows the bingo board and acts out draws that Bingo has already paid for, marked and saved. Lay
 * builds lanterns, fields and prizes from the tables; Pick_Numbers gets a Draw and Follow reveals
 * it number by number. During that time the tables are ahead of the screen, so the code asks the
 * cards what has been turned, and the field draw holds back the buttons. Collect ends the draw,
 * either through Follow or on closing, and hands its pay over once. BingoPrize shows the state of
 * one line's prize, lets it be taken, and then reports back through Check_Complete.
 */
using System.Collections;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The bingo board. Above it hang the lanterns that show what is drawn, and at the end of each line stands what it brings.</summary>
[Popup("UI-Popup_Halloween_2022_Bingo")]
public sealed class UI_Popup_Halloween_2022_Bingo : Popup, ITicks, IDeals
{
    const float Cell = 138,
        Step = 148;

    /// <summary>
    /// Six cells wide and seven high, 888 by 1036: the 5 by 5 fields, a row of lanterns above, a
    /// row of prizes below and a column of prizes at the right.
    /// </summary>
    readonly Node board = new() { Size = new((Bingo.Side + 1) * Step, (Bingo.Side + 2) * Step) };
    readonly Words title = new(Type.Title, "");
    readonly Badge errands = new() { On = false };
    readonly SoapButton pick = Buy(new(Money.Bingo, Bingo.Tickets), null, 400, "Bingo_Draw"),
        next = new(Tone.Honey, new Words(Type.Button, "Bingo_Next"), null, 400);

    /// <summary>In the place of the button, as long as the board can't be left.</summary>
    readonly Words first = new(Type.Name, "Bingo_Take_First") { Size = new(400, 74) };
    Label[] lanterns = [];
    FlipCard[] fields = [];
    BingoPrize[] prizes = [];

    /// <summary>Drawn, and not yet handed over.</summary>
    Draw? draw;

    public Money? DealsIn => Money.Bingo;

    protected override Node Layout()
    {
        // Has to come before Lay, which reads the numbers dealt here and the prizes of lines
        // filled here.
        Bingo.Begin();
        Bingo.Tell();
        Lay();
        (pick.Tap, next.Tap) = (Pick_Numbers, Next_Bingo);
        Closed += _ => Collect();
        var quests = new RoundButton("quest", "mist", Opens("UI-Popup_Halloween_2022_Quest"));
        quests.Add(errands);
        return Panel(
            title,
            1024,
            board,
            Row(
                quests,
                new Node { Size = pick.Size, Kids = [pick, next, first] },
                new RoundButton("ad", "butter", Opens("UI-Popup_Halloween_2022_AD_Ticket")),
                UI_Popup_Event_Help.Button("Popup_Howlloween_2022_Message_03")
            ),
            Until("Halloween_Until", Texts.Get(Feast.HalloweenBingo.Until))
        );
    }

    protected override void Start() => UI_Popup_Event_Help.Explain("Popup_Howlloween_2022_Message_03", Feast.HalloweenBingo.Seen);

    /// <summary>As the tables have it, also after a game that ended in the middle of a draw.</summary>
    void Lay()
    {
        // Lay also runs for each following board, so the old nodes must go first.
        board.Clear();
        title.Set("Howlloween_2022_Bingo_Count", Bingo.Board + 1);
        lanterns = [.. Enumerable.Range(0, Bingo.Numbers).Select(n => Put(new Sprite("bingo/lantern", Cell), n, 0).Add(new Label(Type.Gain.At(54)) { Y = 12 }))];
        // Row 0 belongs to the lanterns, so fields start in row 1: place 7 stands in column 2, row
        // 2.
        fields = [.. Bingo.Fields.Select((field, n) => Put(Field(field, n), n % Bingo.Side, 1 + n / Bingo.Side))];
        prizes = [.. Bingo.Prizes.Select((prize, line) => Put(new BingoPrize(prize, Cell, Check_Complete), Right(line), Down(line)))];
        Check_Complete();
    }

    /// <summary>
    /// Places a node by the middle of its cell: column 2, row 1 gives 370, 222.
    /// </summary>
    T Put<T>(T node, int column, int row)
        where T : Node => board.Add(node).At((column + .5f) * Step, (row + .5f) * Step);

    static int Right(int line) => line is >= Bingo.Side and < 2 * Bingo.Side ? line - Bingo.Side : Bingo.Side;

    /// <summary>The falling diagonal ends below the rows, the rising one above them.</summary>
    static int Down(int line) =>
        line < Bingo.Side ? line + 1
        : line == Bingo.Lines.Length - 1 ? 0
        : Bingo.Side + 1;

    static FlipCard Field(Data_Bingo_Panel field, int place) =>
        new(
            new Sprite($"bingo/cover-{place % 2 + 1}", Cell),
            new Sprite("bingo/field", Cell) { Kids = [new Label(Type.Title.At(64), $"{field.Halloween_Bingo_Panel_Cur_Num}")] },
            field.Halloween_Bingo_Panel_Get == 1
        )
        {
            Deaf = true,
        };

    public void Tick() => errands.On = Json_Event_2022_Halloween_Quest.instance.isComplete;

    void Check_Complete()
    {
        // The tables may be full while the last numbers are still being shown. Until the draw is
        // collected the board counts as open, so the pick button stays, disabled, and the next
        // board isn't offered early.
        bool full = Bingo.Full && draw == null;
        (pick.On, next.On, first.On) = (!full, full && Bingo.Done, full && !Bingo.Done);
        pick.Enabled = draw == null;
    }

    void Pick_Numbers()
    {
        Click();
        if (draw != null)
            return;
        // Null when there are fewer than 10 tickets or the board is full; nothing is spent then.
        draw = Bingo.Pick();
        Check_Complete();
        if (draw != null)
            Run(Follow(draw));
        else
            Tell("Popup_Howlloween_2022_Message_01");
    }

    IEnumerator Follow(Draw draw)
    {
        foreach (var lantern in lanterns)
            lantern.Text = "";
        foreach (var (n, place) in draw.Places.Index())
        {
            // Finds lines where this is the last card still covered. It asks the cards, since the
            // tables have the whole draw marked already and would give away later numbers. With 0,
            // 1, 2 and 4 turned, place 3 completes the first row.
            var almost = Bingo.Lines.Where(line => line.Contains(place) && line.All(other => other == place || fields[other].Flipped)).ToArray();
            // One number can complete several lines, and Distinct keeps their shared field from
            // being shaken twice.
            if (almost.Length > 0)
                yield return DrumRoll(lanterns[n].Parent!, [.. almost.SelectMany(line => line).Distinct().Select(other => fields[other])]);
            lanterns[n].Text = $"{Bingo.Fields[place].Halloween_Bingo_Panel_Cur_Num}";
            lanterns[n].Punch(.4f);
            Sfx.Speech_Box.Play();
            yield return Wait.Seconds(.15);
            Sfx.Anniversary_Card_Flip.Play();
            fields[place].Flip();
            // Longer than the .6 seconds of a flip, so this card counts as Flipped when the next
            // number looks for lines.
            yield return Wait.Seconds(.65);
        }
        yield return Wait.Seconds(.4);
        foreach (int line in draw.Lines)
            yield return Complete(line);
        Sfx.Employee_Staff.Play();
        Collect(UIManager.Open<UI_Popup_Present>());
    }

    /// <summary>One more, and a line is full: everybody holds his breath.</summary>
    IEnumerator DrumRoll(Node lantern, FlipCard[] line)
    {
        const int Beats = 14;
        lantern.ShakeTurn(9, 1, 8);
        foreach (var field in line)
        {
            field.ShakeTurn(6, 1, 8);
            field.Punch(.16f, 1);
        }
        // Holds the number back for 14 × .07 = .98 seconds.
        for (int beat = 0; beat < Beats; beat++)
        {
            Sfx.Event_Roulette.Play(-.6f + beat * .05f);
            yield return Wait.Seconds(.07);
        }
    }

    /// <summary>The fields hop one after the other, and the prize at their end wakes up.</summary>
    IEnumerator Complete(int line)
    {
        foreach (var (n, place) in Bingo.Lines[line].Index())
        {
            Sfx.Speech_Box.Play(n * .15f);
            fields[place].Punch(.25f, .4f);
            Effects.Rise(fields[place], "fx/sparkle", 3);
            yield return Wait.Seconds(.09);
        }
        Sfx.Halloween_2022_Bingo_Linecomplete.Play();
        // The prize was set to 1 in the table by the draw itself, but its node keeps the old look
        // until Show reads it again.
        prizes[line].Show();
        prizes[line].Punch(.4f, .5f);
        yield return Wait.Seconds(.5);
    }

    /// <summary>What the draw pays is the player's also when he has left early.</summary>
    void Collect(UI_Popup_Present? shown = null)
    {
        if (draw is not { } over)
            return;
        // Cleared before Check_Complete, which depends on it, and so that closing the popup
        // afterwards finds nothing left to hand over.
        draw = null;
        if (shown == null)
            ItemManager.instance.Received(over.Money);
        else
            shown.Show_Given([over.Pay], [over.Money]);
        Check_Complete();
    }

    void Next_Bingo()
    {
        Click();
        // Changes nothing unless all prizes are taken. After the last board the same prizes are
        // opened again, with numbers dealt anew.
        Bingo.Next();
        Lay();
    }

    public override bool Refuses() => draw != null;
}

/// <summary>What a line brings: asleep, to be taken, or taken.</summary>
public sealed class BingoPrize : Button
{
    /// <summary>
    /// The table's own row, in which Bingo changes the state: 0 for an open line, 1 for a prize to
    /// be taken, 2 for a taken one.
    /// </summary>
    readonly Data_Bingo_Reward prize;

    /// <summary>What one has already pays crystals, and says so from the start.</summary>
    readonly Present present;
    readonly Skin card = new("card") { Grow = new(1) };
    readonly Node picture;
    readonly Sprite check = Icon("check", 70);
    readonly Badge point = new() { On = false };

    public BingoPrize(Data_Bingo_Reward prize, float size, Action taken)
    {
        (this.prize, Size) = (prize, new(size));
        // A taken prize is shown as what it was, since the player now has it and OrCrystals could
        // answer crystals instead.
        present = prize.Halloween_Bingo_Reward_Get == 2 ? prize.Present : prize.Present.OrCrystals;
        Add(card);
        picture = Add(new Node { Size = new(size) });
        if (present is Sum sum)
        {
            picture.Add(sum.Picture(new(size * .56f))).At(size / 2, size / 2 - 16);
            picture.Add(new Label(Type.Number.At(30), $"{sum.Amount}") { Y = size / 2 - 26 });
        }
        else
        {
            picture.Add(present.Picture(new(size - 28))).At(size / 2, size / 2);
            Add(Icon("star", 44)).At(16, 18);
        }
        Add(check);
        Add(point);
        Tap = () =>
        {
            // Open and taken prizes can only be looked at.
            if (prize.Halloween_Bingo_Reward_Get != 1)
            {
                PresentCard.Look(present);
                return;
            }
            Click();
            // Worked out again at the tap, as the player may have got the same thing elsewhere
            // since the board was laid, and before Take, which could change the answer.
            var given = prize.Present.OrCrystals;
            UIManager.Open<UI_Popup_Present>().Show_Given([given], Bingo.Take(prize));
            Show();
            taken();
        };
        Show();
    }

    public void Show()
    {
        // Sums react only when they can be taken; other presents can be looked at in each state.
        int state = prize.Halloween_Bingo_Reward_Get;
        (Enabled, point.On, check.On) = (state == 1 || present is not Sum, state == 1, state == 2);
        card.Look =
            state == 0 ? "card"
            : state == 1 ? "card-on"
            : "card-done";
        picture.Alpha = state == 2 ? .35f : 1;
        // The pulse of state 1 loops without end and would go on changing the scale set next.
        picture.StopTweens();
        picture.Scale = new(1);
        if (state == 1)
            picture.ScaleTo(1.12f, .6f, Ease.InOutSine).Loop(-1, back: true);
    }
}
