/*
 * Rolls one die for the player and then one for the pumpkin, and repeats until the numbers differ.
 * The roll button and the question after a draw both just set isRoll; Play waits for that flag,
 * clears it and does the rolling. The sign of the difference then decides the clips and whether
 * Won or Lost is called.
 */
using System.Collections;
using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>A die for each, and the higher number wins.</summary>
[Popup("UI-Popup_Minigame_Pumpkin")]
public sealed class UI_Popup_Minigame_Pumpkin : Minigame
{
    const float Side = 210,
        Top = 166;

    readonly Node stage = new() { Size = new(880, 560), Clips = true };
    readonly Figure Mei = Player("business/mei", -Side),
        pumpkin = Player("special/17", Side);
    readonly Die Player_Dice = new("die/", new(-345, Top), new(-Side, Top)),
        Pumpkin_Dice = new("die/pumpkin-", new(345, Top), new(Side, Top));
    readonly Label Player_Number = Number(-Side),
        Pumpkin_Number = Number(Side);
    readonly SoapButton Btn_Roll;
    bool isRoll;

    /// <summary>
    /// Made in the constructor because the callback uses isRoll, an instance field that a field
    /// initializer can't reach.
    /// </summary>
    public UI_Popup_Minigame_Pumpkin()
        : base("Minigame_Dice_Title") => Btn_Roll = Button("Minigame_Dice_Roll", () => isRoll = true, Tone.Buy, 420);

    static Figure Player(string look, float x) => new(look) { Position = new(x, 62), Scale = new(1.25f) };

    /// <summary>
    /// A third of the way out from the middle: -210 and 210 become about -69 and 69, and 0 puts the
    /// colon between them.
    /// </summary>
    static Label Number(float x, string text = "?") => new(Type.Gain.At(110), text) { Position = new(x * .33f, Top) };

    protected override IEnumerable<Node> Table()
    {
        foreach (var thing in new Node[] { new Sprite("porch/night", 880, 560), Mei, pumpkin, Player_Dice, Pumpkin_Dice, Player_Number, Pumpkin_Number, Number(0, ":") })
            stage.Add(thing);
        return [Say("Minigame_Dice_Rule"), stage, Btn_Roll];
    }

    protected override IEnumerator Play()
    {
        int ahead;
        while (true)
        {
            // The flag is cleared right after this wait; left true, it would let the next round
            // start before the question about a draw was answered.
            yield return Wait.Until(() => isRoll);
            (isRoll, Btn_Roll.Enabled) = (false, false);
            (Player_Number.Text, Pumpkin_Number.Text) = ("?", "?");
            yield return Roll(Player_Dice, Player_Number);
            yield return Wait.Seconds(.3);
            yield return Roll(Pumpkin_Dice, Pumpkin_Number);
            // Above zero the player leads: 5 against 3 gives 2, 3 against 5 gives -2. Zero is a
            // draw and goes round again.
            ahead = Player_Dice.Number - Pumpkin_Dice.Number;
            if (ahead != 0)
                break;
            yield return Wait.Seconds(1);
            // The roll button stays disabled after the first round, so a new roll is started from
            // here.
            Ask("Minigame_Dice_Draw", "Minigame_Dice_Roll", () => isRoll = true);
        }
        (Mei.Clip, pumpkin.Clip) = ahead > 0 ? ("Cheer", "Sad") : ("Sad", "Cheer");
        yield return Wait.Seconds(1);
        if (ahead > 0)
            Won(new(Money.Dice, 1), "Halloween_Popup_Minigame_Message_00");
        else
            Lost("Halloween_Popup_Minigame_Message_01");
    }

    /// <summary>
    /// The number is written only after the die has finished, so the label doesn't give the result
    /// away.
    /// </summary>
    static IEnumerator Roll(Die die, Label number)
    {
        yield return die.Roll();
        number.Text = $"{die.Number}";
        number.Punch(.4f);
    }
}
