/*
 * Shows what one giver asks for now, and lets the player claim it or be led to it. Layout finds
 * the giver by the popup's name, and Show_Quest fills the stage and the page anew for each quest.
 * Claim leaves marking, saving and paying to Giver, then Refresh draws whatever Current has
 * become. Go closes the popup and hands over to the quest's errand. When no quest is left, the
 * popup hides itself.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>What one of the resort's characters asks for: how far it is, what it brings, and the way to it.</summary>
[Popup("UI-Popup_GuideQuest")]
[Popup("UI-Popup_AilyQuest")]
[Popup("UI-Popup_WeiQuest")]
[Popup("UI-Popup_HaroldQuest")]
[Popup("UI-Popup_LunaQuest")]
public sealed class UI_Popup_GiverQuest : Popup
{
    const float Wide = 820;
    /// <summary>
    /// The blank is a mark: only Show_Quest replaces it, so Start can tell by it that Layout found
    /// no quest.
    /// </summary>
    readonly Label title = Line(Type.Title, " ");
    readonly Skin stage = new("stage", Wide, 360) { Clips = true };
    readonly Stack page = Column();
    Node reward = Icon("gift", 84);
    Giver giver = null!;

    public IReadOnlyList<Data_Quest> Quests => giver.Quests;

    protected override Node Layout()
    {
        // Luna isn't in Giver.All, yet her popup is registered too. A name that fits no giver
        // throws here.
        giver = Giver.All.Append(Giver.Luna).First(g => g.Screen == Name);
        if (giver.Current is { } quest)
            Show_Quest(quest);
        // Whoever is on his way there isn't held up.
        Closed += why =>
        {
            if (why != Closing.Replaced)
                Parcel.Help?.Bring();
        };
        return Panel(title, Wide + 112, stage, page);
    }

    /// <summary>There may be nothing left to ask for.</summary>
    protected override void Start()
    {
        if (title.Text == " ")
            Hide();
    }

    public void Show_Quest(Data_Quest quest)
    {
        bool ready = giver.Ready(quest);
        title.Text = Texts.Get(quest.Name);
        stage.Clear();
        stage.Add(new Sprite($"portrait/{giver.Look}{(ready ? "/happy" : "")}", 400)).At(190, 200);
        stage
            .Add(
                new Skin("speech-left", 450, 230) { Kids = [new Words(Type.Message, quest.Content) { Size = new(370, 190), Position = new(10, 0) }] }
            )
            .At(580, 170);

        // Rounded down while unfinished and capped once ready: 2.9 of 3 reads 2 / 3, and 7 of 5
        // reads 5 / 5.
        double now = giver.Errand(quest).Progress(quest);
        // Nothing looks finished before it is.
        string count = $"( {(ready ? quest.Clear_Value : Math.Floor(Math.Min(now, quest.Clear_Value)))} / {quest.Clear_Value} )";
        page.Clear();
        if (quest is Data_Quest_WithTip { Tip: var tip })
            page.Add(new Words(Type.Body, tip) { Size = new(Wide - 40, 84) });
        page.Add(Row(new Gauge(420, "lagoon", 30) { Share = (float)now / quest.Clear_Value }, Line(Type.Number, count, 220, 50)));
        if (giver.Reward(quest) is { } present)
        {
            // Claim sends the reward off from this picture. A quest without a reward leaves the
            // field as it was; Giver.Claim then doesn't use the point.
            reward = present.Picture(new(84));
            page.Add(
                Inset(
                    Wide,
                    Row(
                        new Words(Type.Heading, "Guide_Quest_Field_00"),
                        reward,
                        Line(Type.Heading, present.Name)
                    )
                )
            );
        }
        page.Add(
            ready
                ? Button("Daily_Quest_Button_01", () => Claim(quest), Tone.Buy, 360)
                : Button("Guide_Quest_Button_00", () => Go(quest), Tone.Use, 360)
        );
    }

    void Go(Data_Quest quest)
    {
        Click();
        // Replaced keeps the Closed handler from bringing Parcel.Help in the way of the errand.
        Hide(Closing.Replaced);
        giver.Errand(quest).Show();
    }

    void Claim(Data_Quest quest)
    {
        Click();
        // Show_Quest adds the button last, and this relies on it. It goes deaf so that it can't be
        // tapped again before Refresh.
        var button = page.Children[^1];
        (button.Alpha, button.Deaf) = (0, true);
        giver.Claim(quest, reward.Middle);
        After(.5, Refresh);
    }

    void Refresh()
    {
        if (giver.Current is { } next)
            Show_Quest(next);
        else
            Hide();
    }
}
