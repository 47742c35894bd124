/*
 * Shows the current evening of the festival and lets the player take its prizes. Lay() builds the
 * park and the prize cards from the state in Festival, and Tick() keeps the numbers and badges
 * fresh. A tapped card calls Get_Reward(), which books the prize, shows it, and lets Arrive()
 * bring it into the park when that popup closes. After the last prize the next button appears, and
 * Btn_NextLv() moves the evening on and calls Lay() again behind a dark curtain.
 */
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>An evening of the summer festival: the park, and beside it the way through the evening, from its first prize up to the last.</summary>
[Popup("UI-Popup_SummerFesta")]
public sealed class UI_Popup_SummerFesta : Popup, ITicks
{
    static readonly Vector2 window = new(632, 1096);

    readonly Node stage = new() { Size = window, Clips = true };
    readonly Sprite dark = new("white", window.X, window.Y) { Tint = Rgba.Hex("#241B45"), Alpha = 0 };
    readonly Stack way = Stack.Column(8);
    /// <summary>
    /// Lies on its side so that it fills upward beside the cards. A prize costs 30 of the evening's
    /// 300 tubes, a tenth of 1040, which is 104: one card of 96 and a gap of 8. Change one of these
    /// and the bar no longer keeps step with the cards.
    /// </summary>
    readonly Gauge tubes = new(1040, "lagoon", 30) { Turn = -90 };
    readonly Label evening = new(Type.Heading);
    readonly Label count = Line(Type.Number, "", 220, 44);
    readonly Badge errands = new(),
        goals = new();
    readonly SoapButton next;
    readonly RoundButton postcard;
    /// <summary>
    /// Lay() replaces it for each evening, so read the field afresh and don't hold on to an old
    /// park.
    /// </summary>
    FestivalPark park = null!;

    public UI_Popup_SummerFesta()
    {
        // Both need instance methods as their handlers, so they are made here and not at the
        // field. Lay() already needs next.
        next = Button("Festival_Next", Btn_NextLv, Tone.Buy, 420);
        postcard = new("ad", "blush", Popup_Ad_More_Tube);
    }

    protected override Node Layout()
    {
        Lay();
        var quests = new RoundButton("quest", "mist", Opens("UI-Popup_SummerFesta_Quest"));
        var achievements = new RoundButton("trophy", "butter", Opens("UI-Popup_SummerFesta_Achievement"));
        quests.Add(errands);
        achievements.Add(goals);
        var photo = new Node { Size = window, Kids = [stage, dark, new Skin("corners", window.X + 12, window.Y + 12)] };
        photo.Add(new Skin("pill", 300, 70) { Kids = [evening] }).At(window.X / 2, 56);
        photo.Add(next).At(window.X / 2, window.Y - 70);
        // Gives the turned gauge an upright box of its own, 30 wide, for the row to place.
        var bar = new Node { Size = new(30, 1040), Kids = [tubes] };
        return Panel(
            "Festival_Title",
            1024,
            Stack.Row(16, photo, bar, Stack.Column(10, count, way)),
            Row(quests, achievements, postcard, UI_Popup_Event_Help.Button("SummerFesta_Shop_Manual_Content_00"))
        );
    }

    protected override void Start()
    {
        UI_Popup_Event_Help.Explain("SummerFesta_Shop_Manual_Content_00", Feast.SummerFestival.Seen);
        Run(Rockets());
    }

    /// <summary>Over the finished park, as long as anybody looks.</summary>
    System.Collections.IEnumerator Rockets()
    {
        for (int number = 0; ; number++)
        {
            // Only while this popup is the topmost visible screen. The places are in the park's
            // own measure, before it is scaled down to the window.
            if (Festival.Fireworks && World.Screens.Visible.LastOrDefault() == this)
                park.Launch(number, new(World.Chance.Range(220f, 860f), World.Chance.Range(170f, 330f)), World.Chance.Range(260f, 400f));
            // A rocket lives 3.5 seconds, so up to three are in the air at once.
            yield return Wait.Seconds(1.4);
        }
    }

    /// <summary>The evening as it is now.</summary>
    void Lay()
    {
        stage.Clear();
        way.Clear();
        park = stage.Add(new FestivalPark { Scale = new(window.X / World.Design.X) });
        evening.Text = Festival.Encore ? "<size=170%>∞</size>" : Texts.Get("Popup_Skill_Level_Short", Festival.Evening + 1);
        // Whoever closed the popup after the last prize finds the button here when he comes back.
        next.On = Festival.Over;
        // Reversed, because the column fills from the top and the first prize belongs at the
        // bottom.
        foreach (var prize in Festival.Prizes.Reverse())
            way.Add(new FestivalPrize(prize, Get_Reward));
        Tick();
    }

    public void Tick()
    {
        // Festival.Tubes leaves out the evenings before: 640 kept tubes on the third evening count
        // as 40, a share of .13.
        tubes.Share = (float)Festival.Tubes / Festival.TubesForEvening;
        count.Text = $"{Texts.Icon("tube")} {Festival.Tubes}";
        errands.On = Json_Event_SummerFesta_Quest.instance.isComplete;
        goals.On = Json_Event_SummerFesta_Achievement.instance.isComplete;
    }

    static void Popup_Ad_More_Tube()
    {
        Click();
        if (Festival.Ads.Reached)
            Tell(Festival.Ads.Enough);
        else
            UIManager.Open<Screen>("UI-Popup_SummerFesta_AD_MoreTube");
    }

    void Get_Reward(Data_SummerFesta_Reward prize)
    {
        Click();
        // Cards that aren't ready can be tapped too, and answer with the price, 90 tubes for the
        // third prize.
        if (!Festival.MayTake(prize))
        {
            UIManager.instance.UI_NotEnough(new(Money.SummerFesta_Tube, Festival.Price(prize)));
            return;
        }
        // Booked and saved before anything is shown; the popup and the arrival in the park are
        // only the show.
        var (present, money) = Festival.Take(prize);
        var shown = UIManager.Open<UI_Popup_Present>("UI-Popup_SummerFesta_GetReward")!;
        shown.Show_Given([present], money);
        shown.Closed += _ => Arrive(prize);
    }

    void Arrive(Data_SummerFesta_Reward prize)
    {
        park.Arrive(prize);
        if (!Festival.Over)
            return;
        // The prize needs .6 seconds to pop into its place, so the button comes after it.
        After(1, Active_NextLv);
    }

    void Active_NextLv()
    {
        Sfx.Anniversary_Attend_Stamp.Play();
        next.On = true;
        next.Scale = default;
        next.ScaleTo(1, .4f, Ease.OutBack);
    }

    void Btn_NextLv()
    {
        Click();
        // The evening changes at once, but the old park stays until the screen is dark. A second
        // press would do nothing, since Next() returns unless all prizes of the evening are taken.
        Festival.Next();
        next.On = false;
        dark.FadeTo(1, .4f)
            .Then(() =>
            {
                Lay();
                dark.FadeTo(0, .9f);
            });
    }
}

/// <summary>A prize on the way through the evening, and how many tubes bring it.</summary>
public sealed class FestivalPrize : Button, ITicks
{
    readonly Data_SummerFesta_Reward prize;
    readonly Skin back = new("card") { Grow = new(1) };
    readonly Sprite taken = Icon("check", 60),
        waits = Icon("gift", 76);
    readonly Label price;

    public FestivalPrize(Data_SummerFesta_Reward prize, Action<Data_SummerFesta_Reward> take)
    {
        this.prize = prize;
        price = Line(Type.Name.In(Ink.Bronze) with { Wrap = false }, $"{Texts.Icon("tube")} {Festival.Price(prize)}", 96, 40);
        Size = new(232, 96);
        Tap = () => take(prize);
        Add(back);
        // An open card shows the same OrCrystals that Festival.Take() will book, so that card and
        // gift agree. A taken one shows the present of its row.
        var present = prize.Taken ? prize.Present : prize.Present.OrCrystals;
        Add(present is Sum sum ? Line(Type.Number, $"{Texts.Icon(sum.Kind.Icon)} {QuestRow.ConvertValue(sum.Amount)}", 110, 60) : present.Picture(new(104, 84)))
            .At(66, 48);
        Add(price).At(174, 48);
        Add(taken).At(174, 48);
        Add(waits).At(174, 44);
        Tick();
    }

    public void Tick()
    {
        // The three share one place on the card, and exactly one is on: MayTake() is false for a
        // taken prize, so check and gift can't meet, and the price fills the remaining case.
        bool ready = Festival.MayTake(prize);
        (taken.On, waits.On, price.On) = (prize.Taken, ready, !prize.Taken && !ready);
        Enabled = !prize.Taken;
        back.Look =
            ready ? "card-on"
            : prize.Taken ? "card-done"
            : "card";
    }
}
