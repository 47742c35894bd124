/*
 * Plays one round of a memory game on top of `Minigame`, which explains it, runs `Play` and pays
 * out or ends it. `Table` lays out the stage, the gauge and three empty places; `Play` shows a
 * picture, slides it away and then fills the places with buttons through `Offer`. Both phases wait
 * in `Count`, which a tap ends early by setting `picked`. A picture's name doubles as the answer,
 * so comparing two strings decides the round.
 */
using System.Collections;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The rabbit shows a field of carrots from home for three seconds. Which of three was it?</summary>
[Popup("UI-Popup_Minigame_Sapcerabbit")]
public sealed class UI_Minigame_SpaceRabbit() : Minigame("Minigame_Carrots", "Popup_Wuto_Message_02", "Minigame_Wuto_Help")
{
    const int Fewest = 3,
        Answers = 3;
    /// <summary>
    /// Three cards of 266 with gaps of 30 take 858 of the 860 that `Answer_Btn` is wide.
    /// </summary>
    const float ShowTime = 3,
        AnswerTime = 5,
        Large = 266,
        Step = Large + 30;

    /// <summary>The apples for the right answer: the more the resort is worth, the more he dares.</summary>
    public static double Stake => 20 * Math.Truncate(Money.Honor.Owned);

    readonly Skin stage = new("stage-night", 860, 430) { Clips = true, Kids = [new Sprite("saucer/hull", 340, 270) { Position = new(90, -10) }] };
    readonly Figure rabbit = new("special/10") { Position = new(-280, 190), Scale = new(1.35f) };
    readonly Sprite Quiz_Image = new("", 370) { Position = new(90, 0) };
    readonly Gauge time = new(680, "honey", 34);
    readonly Label Minigame_Countdown = Line(Type.Heading, "", 60, 44);
    readonly Node Answer_Btn = new() { Size = new(860, Large) };
    /// <summary>
    /// Null until the first tap, and still null if time runs out, which then counts as a wrong
    /// answer.
    /// </summary>
    string? picked;

    protected override IEnumerable<Node> Table()
    {
        stage.Add(rabbit);
        stage.Add(Quiz_Image);
        stage.Add(
            new Button
            {
                Size = new(76),
                Anchor = new(1, 0),
                Position = new(-56, 56),
                Tap = () => ShowHelp(),
                Kids = [Icon("question", 76)],
            }
        );
        for (int place = -1; place <= 1; place++)
            Answer_Btn.Add(new Skin("stage-warm", Large, Large)).X = place * Step;
        return [stage, Row(time, Minigame_Countdown), Answer_Btn];
    }

    protected override IEnumerator Play()
    {
        // The upper end is excluded, so this gives 3 to 5; with 5 the choices are 5, 6 and 7
        // carrots.
        int fewest = World.Chance.Range(Fewest, Fewest + Answers);
        var Quiz_Sprite = Enumerable.Range(fewest, Answers).Select(carrots => $"carrots/{carrots}").ToArray();
        string Quiz_Answer = Quiz_Image.Picture = World.Chance.Pick(Quiz_Sprite);
        rabbit.Clip = "Wave";
        Sfx.Minigame_Ufo_Countdown.Play();
        yield return Count(ShowTime);
        Sfx.Minigame_Ufo_Move.Play();
        rabbit.Clip = "Watch";
        // At 700 its left edge is at 515, beyond the stage's edge at 430, so clipping hides it
        // although `Count` keeps it opaque.
        yield return Quiz_Image.MoveTo(new(700, 0), .4f, Ease.InQuad);
        // The index runs from 0 to 2, the places from -1 to 1 as in `Table`.
        foreach (var (place, answer) in World.Chance.Shuffled(Quiz_Sprite).Index())
            Offer(answer, place - 1);
        yield return Count(AnswerTime);
        foreach (var button in Answer_Btn.Below<Button>())
            (button.Enabled, button.Alpha) = (false, button.Name == Quiz_Answer ? 1 : .4f);
        bool right = picked == Quiz_Answer;
        rabbit.Clip = right ? "Cheer" : "Sad";
        yield return Wait.Seconds(.8);
        if (right)
            Won(new(Money.Apple, Stake));
        else
            Lost();
    }

    void Offer(string answer, int place)
    {
        var button = Answer_Btn.Add(
            new Button
            {
                Name = answer,
                Size = new(Large),
                Position = new(place * Step, 0),
                Scale = default,
                Tap = () =>
                {
                    Click();
                    // Only the first tap counts; a second one before the buttons are disabled
                    // changes nothing.
                    picked ??= answer;
                },
                Kids = [new Sprite(answer, Large)],
            }
        );
        button.ScaleTo(1, .35f, Ease.OutBack);
    }

    /// <summary>Until the time is up, or somebody has answered. It stands still while the game is being explained.</summary>
    IEnumerator Count(float seconds)
    {
        // During help nothing is subtracted and the picture is hidden, so reading the explanation
        // gives no extra time to count.
        for (double left = seconds; left > 0 && picked == null; left -= isHelp ? 0 : World.Step)
        {
            (time.Share, Minigame_Countdown.Text, Quiz_Image.Alpha) = ((float)left / seconds, $"{left:F0}", isHelp ? 0 : 1);
            yield return null;
        }
    }
}
