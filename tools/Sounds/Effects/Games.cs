/*
 * Holds the recipes for part of the game's numbered effects, and a row of four for the Christmas
 * minigame. An entry keeps functions and no finished clips, so nothing is computed until a recipe
 * is called and its clip goes through Effect.Make. A recipe starts from one clip and lays others
 * over it with Add, which takes a start in seconds and a gain. The helpers after the tables build
 * sounds that entries share or that are too long to stand in the table. Add and Gain change the
 * clip they are called on, so a helper builds a new clip at each call.
 */
using Mewbay.Sounds.Synth;
using static Mewbay.Sounds.Effects.Effect;
using static Mewbay.Sounds.Effects.Matter;
using static Mewbay.Sounds.Effects.Resort;
using static Mewbay.Sounds.Synth.Instruments;

namespace Mewbay.Sounds.Effects;

/// <summary>Minigames, seasons, the coconut tree and fishing.</summary>
static class Games
{
    /// <summary>
    /// These are numbers 12 to 15, 37, 38 and 40 to 63; Resort.Effects has the rest of 0 to 63, so
    /// a new entry must not take a number from there. Make scales the whole clip to its loudness,
    /// so gains within a recipe set the balance between layers and not how loud the effect ends up.
    /// Layers may overlap: in Special_Hotdog the spring lasts .28 * 1.6 = .448 s, and the yap comes
    /// in at .24. Where an entry has several recipes, each is a full version of the same effect.
    /// </summary>
    public static readonly Effect[] Effects =
    [
        new(12, "Minigame_UFO_Move", Softly, "a tiny saucer hops; also letters that appear one by one", () =>
            Drop(523, .045, 1.35).Add(Knock(784, .02), 0, .25)
        ),
        new(13, "Minigame_UFO_CountDown", Aloud, "three, two, one", () =>
            Play(WoodBlock, .1, "A4").Gain(2).Add(Play(Vibraphone, .1, "A4", .5), 0, .6).Swell(.001, .5)
        ),
        new(14, "Special_Swatter", Softly, "a soft paddle pats", () =>
            Clip.Noise(.06, 2).Band(1100, .8).Swell(.001, .05).Add(Thud(210, .07)).Add(Play(Pizzicato, .1, "D5"), .01, .4)
        ),
        new(15, "Special_Hotdog", Aloud, "boing! and a small yap", () =>
            Spring(150, 420, .28).Add(Cat.Voice(.1, new((0, 420), (.1, 300)), new((0, .9), (.1, .3)), .3), .24, .5)
        ),
        new(37, "Halloween_Dice", Aloud, "the die rolls over the wooden board", () => Bounce(Knock(587, .035), .8, 9)),
        new(38, "Halloween_Char_Move", Softly, "a marker hops to the next tile", () =>
            Spring(330, 494, .07).Gain(.5).Add(Knock(392, .06), .1).Add(Play(Pizzicato, .1, "G4"), .1, .8)
        ),
        new(40, "Event_Roulette", Softly, "a peg of the wheel passes its tongue", () => Knock(659, .03).Add(Play(Pizzicato, .1, "A4", .4), 0, .5)),
        new(41, "Event_Chrismas_Success", Aloud, "the ball bursts into bells", () =>
            Pop().Add(Jingle(5, 22, .35), .02, .35).Add(Play(Celesta, .18, "E5+C6 G5+E6"), .03, .7)
        ),
        new(42, "Event_Chrismas_Fail", Aloud, "oh no: two low notes with round shoulders", () => Play(Clarinet, .45, "E4 C4", .6)),
        new(43, "Gacha_Result_Pop", Aloud, "ten coconuts begin to glow", () =>
            Play(Harp, .35, "C4 E4 G4 A4 C5 D5 E5 G5 A5 C6", .55).Add(Play(Celesta, .1, "E6", .4), .35, .5)
        ),
        new(44, "Gacha_Coconut_Drop", Aloud, "coconuts tumble down", () => Bounce(Coconut(), 1, 11)),
        new(45, "Gacha_Coconut_Open", Aloud, "crack! what is in it?", () =>
            Clip.Noise(.05, 6)
                .Band(1300, .8)
                .Swell(.001, .04)
                .Add(Coconut())
                .Add(Play(Kalimba, .2, "G5 C6 E6"), .07, .7)
                .Add(Jingle(8, 12, .3), .08, .16)
        ),
        new(46, "Gacha_Coconut_Shake", Aloud, "a coconut wobbles, with something inside", () =>
            Coconut().Gain(.5).Add(Hit(Shaker), 0, .4).At(0, .09, .17, .26, .35, .43)
        ),
        new(
            47,
            "Anniversary_Card_Flip",
            Aloud,
            "a card turns over; also a friendly call to the guests",
            () => Card("G5 D6", 4),
            () => Card("E5 A5", 5),
            () => Card("A5 C6", 6)
        ),
        new(48, "Anniversary_Card_Success", Aloud, "a pair, a prize", () =>
            Play(SteelPan, .36, "G4 C5 E5 G5").Add(Play(SteelPan, .1, "E5+C6"), .36).Add(Hit(Snap), .36, .3)
        ),
        new(49, "Anniversary_Card_Fail", Aloud, "not this time", () => Play(Pizzicato, .4, "G4 E4 C4").Add(Play(Marimba, .1, "A3", .5), .42, .6)),
        new(50, "Anniversary_Attend_Stamp", Aloud, "a big stamp, then confetti", () =>
            Thud(130, .12).Gain(1.4).Add(Knock(250, .08)).Add(Paper(.5, 3000, 9), .1, 1.1).Add(Play(Glockenspiel, .24, "C6 G6 E6 A6", .4), .12, .35)
        ),
        new(51, "SummerFesta_Pop", Aloud, "a party popper on the beach", () =>
            Pop().Gain(1.5).Add(Fall(.2), .05, .3).Add(Drops(9, .3, 700, 1900, 3), .08, .35)
        ),
        new(52, "Fishing_Hit", Aloud, "a bite! plop and a bell on the rod", () =>
            Drop(300, .12, 2).Gain(1.3).Add(Play(Glockenspiel, .2, "A5 E6 A5? E6?", .55), .07, .5)
        ),
        new(53, "Fishing_Reel_Soft", Softly, "the reel turns easily", () => Click(900).At(0, .055, .11, .165)),
        new(54, "Fishing_Reel_Hard", Softly, "the reel turns against a strong fish", () =>
            Click(620).At(0, .032, .064, .096, .128, .16).Add(Spring(220, 330, .2), 0, .15)
        ),
        new(55, "Fishing_Casting", Aloud, "out of the water it comes, through the air", () =>
            Drops(12, .2, 400, 1100, 9)
                .Gain(.6)
                .Add(Gust(.4, new Curve((0, 500), (.25, 2000), (.4, 900)), 1.5), .06, 1.2)
                .Add(Play(Kalimba, .15, "D5 G5 D6", .6), .15, .5)
        ),
        new(56, "Fishing_Airplane", Softly, "a small airship putters by", Airship),
        new(57, "Fishing_Tablet_Open", Aloud, "the tablet lights up", () =>
            Knock(700, .03).Gain(.5).Add(Play(Vibraphone, .2, "G5 C6 D6", .45).Swell(.001, .7), .03)
        ),
        new(58, "Fishing_Boat_Start", Aloud, "a boat's horn, and off it goes", () =>
            Play(Concertina, .6, "C3+G3+D4").Add(Thud(85, .08).At(.55, .72, .88, 1.03, 1.17), 0, .5).Add(Gust(1, 600, .7), .5, .4)
        ),
        new(59, "Halloween_2022_Minigame_Shuffle", Softly, "a cup slides over the table", () =>
            Gust(.18, new Curve((0, 500), (.09, 900), (.18, 600)), 1.5, 5).Add(Knock(349, .04), .14, .35)
        ),
        new(60, "Halloween_2022_Minigame_Ghost", Aloud, "a very small ghost says boo", () =>
            Cat.Voice(.8, new((0, 330), (.3, 520), (.55, 470), (.8, 300)), .25, .05).Add(Play(MusicBox, .3, "D5 A4", .4), .45, .3)
        ),
        new(61, "Halloween_2022_Bingo_LineComplete", Aloud, "a line is full", () =>
            Play(MusicBox, .48, "D5 E5 G5 A5 D6 E6").Add(Play(Marimba, .48, "D4 - G4 - A4 D5"), 0, .7).Add(Play(Celesta, .1, "G5+D6"), .5, .8)
        ),
        new(62, "Firework_Rise", Softly, "a rocket climbs out of sight", () => Gust(.8, new Curve((0, 900), (.7, 3200), (.8, 2600)), 9, 2)),
        new(63, "Firework_Burst", Aloud, "far away a flower of sparks opens, and crackles", () => Firework(3), () => Firework(8)),
    ];

    /// <summary>The Christmas minigame plays one after the other, a step higher for each right answer.</summary>
    public static readonly Effect[] Christmas =
    [
        new(0, "Tile", Aloud, "first right answer", () => Chime("C5 C6")),
        new(1, "Tile", Aloud, "second right answer", () => Chime("D5 D6")),
        new(2, "Tile", Aloud, "third right answer", () => Chime("E5 E6")),
        new(3, "Tile", Aloud, "fourth right answer", () => Chime("G5 G6")),
    ];

    /// <summary>
    /// The two notes are an octave apart in each Christmas entry and share .06 s, so that they melt
    /// into one bell. The sleigh bell under them is the same for each step.
    /// </summary>
    static Clip Chime(string notes) => Play(Celesta, .06, notes).Add(Hit(Sleigh, .5), 0, .2).Swell(.001, .9);

    /// <summary>
    /// The bubble climbs from 260 Hz to 260 * 2.5 = 650 Hz in .05 s and a little beyond, as Drop
    /// runs on for 1.3 times its decay. The noise starts with it and gives the pop its edge.
    /// </summary>
    static Clip Pop() => Drop(260, .05, 2.5).Add(Clip.Noise(.05, 7).Band(900, .8).Swell(.001, .04), 0, .8);

    /// <summary>
    /// The boom comes first, the jingle at .25 s and the crackle at .3 s, so that the sparks follow
    /// the burst. The noise in the boom dulls from 1400 to 200 Hz within .5 s. Noise, paper and
    /// jingle all take the seed, so another seed gives other sparks with the same build.
    /// </summary>
    static Clip Firework(int seed) =>
        Thud(64, .5)
            .Gain(1.5)
            .Add(Clip.Noise(.5, seed).LowPass(new Curve((0, 1400), (.5, 200))).Swell(.002, .45), 0, .8)
            .Add(Paper(1, 4200, seed), .3, .5)
            .Add(Jingle(seed, 20, .8), .25, .14);

    /// <summary>
    /// The noise sits at 2.2 times the pitch of the knock, so a click keeps its character when hz
    /// changes: 900 Hz gets noise around 1980 Hz. It is kept very short because the reel effects
    /// repeat it as often as every .032 s.
    /// </summary>
    static Clip Click(double hz) => Knock(hz, .018).Add(Clip.Noise(.012, 5).Band(hz * 2.2, 1.5).Swell(.001, .01), 0, .5);

    /// <summary>Falls, and bounces ever lower and faster.</summary>
    static Clip Bounce(Clip clip, double seconds, int times)
    {
        var all = new Clip();
        // seconds sets the scale and not the exact length. The gaps shrink by .74 each time, so
        // together they stay below .3 / .26, about 1.15 times seconds, and the last sound still
        // rings after that.
        double at = 0,
            gap = seconds * .3;
        // The gap is added before it shrinks. With seconds = 1 the sounds start at 0, .3, .522 and
        // about .686, with gains 1, .8, .64 and .512.
        for (int i = 0; i < times; i++, at += gap, gap *= .74)
            all.Add(clip, at, Math.Pow(.8, i));
        return all;
    }

    /// <summary>
    /// The paper turns first, with air whose pitch rises over the same .12 s as its curve, and the
    /// notes enter at .07, before the air is gone. The gust takes seed - 3, so the seeds 4, 5 and 6
    /// in the table give it 1, 2 and 3.
    /// </summary>
    static Clip Card(string notes, int seed) =>
        Paper(.06, 2000, seed)
            .Gain(1.4)
            .Add(Gust(.12, new Curve((0, 700), (.12, 2100)), 1.5, seed - 3))
            .Add(Play(MusicBox, .14, notes, .55), .07, .5);

    static Clip Airship()
    {
        // Adds up over the samples, so that the hum can sink without a jump in the wave.
        double phase = 0;
        // The length of 2 s is tied to what follows: the pitch falls fastest, the filter opens
        // widest and the volume peaks at 1 s, when the ship passes. Another length needs all three
        // changed. The pitch goes from about 174 Hz through 167 at 1 s to about 160.
        return Clip.Of(2, t =>
            {
                // It comes nearer, passes, and its hum sinks.
                phase += (174 - 14 / (1 + Math.Exp(-(t - 1) * 6))) / Clip.Rate;
                // Nine harmonics, each weaker by its number, make a buzz, and the second factor
                // beats it between .3 and 1, 13 times a second, as an engine putters.
                return Enumerable.Range(1, 9).Sum(n => Math.Sin(Math.Tau * n * phase) / n) * (.65 + .35 * Math.Sin(Math.Tau * 13 * t));
            })
            .LowPass(new Curve((0, 500), (1, 2200), (2, 450)))
            .Shape(t => Math.Pow(Math.Sin(Math.PI * t / 2), 2));
    }
}
