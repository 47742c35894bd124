/*
 * Holds the recipes for the numbered effects of everyday play, and the building blocks behind
 * them. Each entry gives Effect one or more functions, which run only when a sound is made; they
 * join clips from Matter, Cat and Instruments with the helpers after the table. Spring, Coconut
 * and Fall are also used by the recipes in Games, so a change to one of them is heard there too.
 * Spring and Fall compute a wave sample by sample, while the other helpers layer ready-made clips.
 */
using Mewbay.Sounds.Synth;
using static Mewbay.Sounds.Effects.Effect;
using static Mewbay.Sounds.Effects.Matter;
using static Mewbay.Sounds.Synth.Instruments;

namespace Mewbay.Sounds.Effects;

/// <summary>Buttons, staff, guests and rooms.</summary>
static class Resort
{
    /// <summary>
    /// These are numbers 0 to 11, 16 to 36 and 39; Games.Effects fills the gaps. Times are in
    /// seconds from the start of the clip that is added to, so a changed length often needs a
    /// changed start. In Speech_Box the mews last .09, .08 and .1 and start at 0, .1 and .19, which
    /// leaves .01 s of silence between them. In Get_Dictionary marimba and glockenspiel must keep
    /// the same rhythm and the same 1 s, because they play one tune together and the closing chord
    /// starts at 1.
    /// </summary>
    public static readonly Effect[] Effects =
    [
        new(0, "Touch", Softly, "a paw on a button: a soft wooden tap", () => Knock(587, .06).Add(Drop(440, .05, 1.5), 0, .25)),
        new(
            1,
            "Service_Start",
            Aloud,
            "a service starts: two warm notes up",
            () => Play(Kalimba, .18, "D5 A5").Add(Hit(Shaker, .5), 0, .3),
            () => Play(Kalimba, .18, "E5 G5").Add(Hit(Shaker, .5), .18, .3),
            () => Play(Kalimba, .18, "C5 [E5 G5]").Add(Hit(Shaker, .5), 0, .3)
        ),
        new(2, "Service_Speed", Softly, "a quick pat on a furry back", () =>
            Thud(190, .08).Add(Gust(.1, new Curve((0, 900), (.1, 1700))), .02, .9).Add(Play(Marimba, .1, "E5", .5), .02, .45)
        ),
        new(3, "Staff_Rest", Aloud, "down on the cushion, with a purr", () =>
            Gust(.3, new Curve((0, 900), (.3, 350))).Add(Thud(120, .13), .16, .8).Add(Play(Marimba, .3, "E4 C4", .5), .1, .5).Add(Cat.Purr(.9), .3, .7)
        ),
        new(4, "Facility_Buy", Aloud, "furniture is put down and shines", () =>
            Thud(120, .14).Add(Knock(330, .08), .01, .8).Add(Knock(392, .08), .1, .6).Add(Play(Celesta, .2, "G5+D6 A5+E6"), .16, .6)
        ),
        new(5, "Get_Apple", Aloud, "money lands on its counter; sounds well again and again, each time higher", () =>
            Play(Kalimba, .05, "E5 A5", .6).Add(Play(Glockenspiel, .05, ". A6", .45), 0, .3).Swell(.001, .55)
        ),
        new(6, "Employee_Staff", Aloud, "a candidate's card slides in and says hello", () =>
            Paper(.14).Gain(2).Add(Gust(.16, new Curve((0, 900), (.16, 2400))), 0, .5).Add(Cat.Mew(760, .2), .14, .5)
        ),
        new(7, "Pc_Open", Aloud, "the office computer wakes up", () =>
            Knock(880, .03).At(0, .07).Gain(.6).Add(Play(Ocarina, .3, ". [E5 A5] [D6 -]", .5), .05, .5).Add(Gust(.5, 420), .05, .12)
        ),
        new(8, "Cleaning", Aloud, "two strokes of the broom and a twinkle", () =>
            Gust(.2, new Curve((0, 1100), (.2, 2000)), .9).At(0, .21).Add(Play(Glockenspiel, .12, "D6 A6", .4), .38, .35)
        ),
        new(9, "ScreenMove", Softly, "a breeze carries you to the next room", () =>
            Gust(.55, new Curve((0, 350), (.25, 1500), (.55, 600)), .9).Add(Gust(.45, new Curve((0, 1200), (.3, 2600), (.45, 1500)), 2, 2), .08, .3)
        ),
        new(10, "Get_Report", Aloud, "a report arrives: paper and a reception bell", () =>
            Paper(.2, 2200, 3).Gain(1.6).Add(Play(Vibraphone, .1, "A5+E6"), .12, .6).Add(Hit(Triangle, .4), .12, .12)
        ),
        new(11, "End_Report", Aloud, "a report is stamped and filed", () =>
            Thud(170, .08).Add(Knock(260, .06)).Add(Play(Marimba, .27, "G4+C5 C5+E5 E5+G5"), .1, .7)
        ),
        new(16, "Get_MassageSkill", Aloud, "something new is yours", () =>
            Play(Kalimba, .3, "C5 E5 G5 A5").Add(Play(Celesta, .1, "C6+G6"), .3, .7).Add(Jingle(3, 9, .25), .3, .12)
        ),
        new(17, "Open_MassageSkill", Aloud, "the shop's door and its little bell", () =>
            Knock(210, .1).Add(Play(Glockenspiel, .26, "E6 C6 E6? C6?", .5), .04, .5).Add(Hit(Sleigh, .5), .05, .25)
        ),
        new(18, "Hair_Perm_Start", Aloud, "the perm machine hums up", () =>
            Play(Concertina, .5, "C4+G4", .4)
                .Shape(t => Math.Min(1, t / .3))
                .Add(Gust(.6, new Curve((0, 300), (.6, 1500)), 2), 0, .8)
                .Add(Play(Celesta, .1, "E5 A5", .5), .45, .3)
        ),
        new(19, "Hair_Perm_Speed", Softly, "a curl springs up", () => Spring(240, 620, .16)),
        new(20, "Hair_Shampoo_Start", Aloud, "a squeeze of shampoo and a heap of foam", () =>
            Gust(.2, new Curve((0, 500), (.2, 1300)), 3).Add(Drops(22, .5, 500, 1500, 5), .15, .6)
        ),
        new(21, "Hair_Shampoo_Speed", Softly, "paws rub the foam", () =>
            Gust(.07, new Curve((0, 1000), (.07, 1700)), 2).At(0, .1).Add(Drops(7, .2, 600, 1400, 8), 0, .6)
        ),
        new(22, "Hair_Craft_Wig", Aloud, "three snips and the wig is done", () => Snip().At(0, .13, .26).Add(Play(Kalimba, .18, "G5 C6"), .42, .8)),
        new(23, "Waterpark_Palmtree_01", Softly, "somebody shakes the palm tree", () => Leaves(1.5, 9)),
        new(24, "Waterpark_Palmtree_02", Aloud, "a coconut drops: whistle, bonk", () => Fall(.32).Add(Coconut(), .34, 1.4).Add(Coconut(), .52, .5)),
        new(25, "Waterpark_Parasol_01", Aloud, "the parasol opens", () =>
            Gust(.2, new Curve((0, 300), (.2, 1100)), .8).Add(Thud(140, .1), .15, 1.2).Add(Knock(523, .05), .17, .4)
        ),
        new(26, "Waterpark_Parasol_02", Aloud, "the parasol folds", () =>
            Knock(440, .05).Gain(.5).Add(Gust(.3, new Curve((0, 1200), (.3, 280)), .8), .03).Add(Thud(105, .08), .27, .6)
        ),
        new(27, "Waterpark_Pool_01", Aloud, "splash!", () =>
            Gust(.5, new Curve((0, 1800), (.1, 900), (.5, 500)), .6)
                .Swell(.01, .6)
                .Add(Thud(130, .15), 0, .6)
                .Add(Drops(26, .6, 350, 1300, 4), .05, .5)
        ),
        new(28, "Special_Visit", Aloud, "a special guest is here", () =>
            Play(Harp, .3, "C4 G4 A4 D5 E5 A5").Add(Play(Celesta, .3, "E6+A5 D6+G5"), .3, .8).Add(Cat.Chirrup(), .55, .35)
        ),
        new(29, "Speech_Box", Softly, "staff chatter in three small syllables", () =>
            Cat.Mew(640, .09).Add(Cat.Mew(800, .08), .1).Add(Cat.Mew(700, .1), .19)
        ),
        new(30, "Object_Train", Aloud, "toot toot! and the wheels begin to roll", () =>
            Play(Concertina, .9, "E4+G4+C5 . E4+G4+C5 - -").Add(Puff().At(.85, 1.08, 1.28, 1.45), 0, .7)
        ),
        new(31, "Object_Pond", Aloud, "a carp turns in the pond", () =>
            Drop(330, .14, 1.8).Add(Drop(520, .1, 1.7), .13, .6).Add(Drop(440, .1, 1.7), .3, .4).Add(Gust(.35, 700, 1.5), .02, .25)
        ),
        new(32, "Get_Dictionary", Aloud, "hooray: the resort's tune in one breath", () =>
            Play(Marimba, 1, "C5 - - A4 - - C5 D5")
                .Add(Play(Glockenspiel, 1, "C6 - - A5 - - C6 D6", .5), 0, .5)
                .Add(Play(Kalimba, .1, "E5+G5+C6"), 1)
                .Add(Play(Harp, .12, "C4 G4 C5"), 1, .8)
                .Add(Hit(Sleigh, .5), 1, .2)
        ),
        new(
            33,
            "Prepare_Guest",
            Aloud,
            "a towel is spread and a guest lies down on it",
            () => Towel(new Curve((0, 1500), (.08, 700), (.22, 1000)), "G4 D5", 1),
            () => Towel(new Curve((0, 1100), (.1, 1800), (.22, 800)), "A4 E5", 2),
            () => Towel(new Curve((0, 1700), (.14, 900), (.22, 1300)), "E5 C5", 3)
        ),
        new(34, "Rest_SpeechBox", Aloud, "a thought pops up", () => Drop(390, .08, 2.2).Add(Play(Ocarina, .12, "A5", .4), .07, .35)),
        new(35, "Waterpark_Wave", Softly, "a wave runs up the beach", () =>
            Gust(1.5, new Curve((0, 350), (.6, 1300), (1.5, 600)), .6).Add(Drops(20, .8, 700, 1900, 6), .6, .12)
        ),
        new(36, "Waterpark_Fountain", Softly, "the fountain plays", () =>
            Drops(90, 1.1, 500, 1900, 7).Add(Gust(1.3, 1500, .7), 0, .35).Add(Play(Harp, .5, "D5 G5 A5 D6", .4), .1, .25)
        ),
        new(39, "UI_Close", Softly, "a lid closes: two taps down", () =>
            Knock(784, .05).Gain(.6).Add(Knock(587, .07), .07).Add(Drop(392, .06, .7), .07, .2)
        ),
    ];

    /// <summary>
    /// The gust lasts .22 s, so the air curve should end there too, as those in the table do. The
    /// guest lands at .17, while the towel still moves, and the notes come at .25, just after it.
    /// The seed changes only the noise of the gust.
    /// </summary>
    static Clip Towel(Curve air, string notes, int seed) =>
        Gust(.22, air, .8, seed).Gain(1.6).Add(Thud(130, .11), .17, .8).Add(Play(Kalimba, .2, notes, .55), .25, .8);

    /// <summary>A spring or a curl: the pitch bounces as it settles.</summary>
    public static Clip Spring(double from, double to, double seconds)
    {
        // Counts cycles from sample to sample. Taking hz * t instead would make the wave jump
        // about as the pitch moves.
        double phase = 0;
        // The sound goes on for .6 of seconds after the pitch has arrived, which leaves time to
        // hear it wobble: Spring(240, 620, .16) lasts .256 s.
        return Clip.Of(seconds * 1.6, t =>
            {
                // The wobble multiplies the way already gone, so it is nothing at the start and
                // largest on arrival. From 240 to 620 Hz the pitch then swings by .12 * 380, about
                // 46 Hz, to either side of 620, 22 times a second. A target below the start works
                // the same way, downwards.
                phase += (from + (to - from) * Math.Min(1, t / seconds) * (1 + .12 * Math.Sin(Math.Tau * 22 * t))) / Clip.Rate;
                // The overtones are taken from the same phase, so they stay in tune with the
                // ground note however it bounces.
                return Math.Sin(Math.Tau * phase) + .3 * Math.Sin(Math.Tau * 2 * phase) + .12 * Math.Sin(Math.Tau * 3 * phase);
            })
            .Swell(.004, seconds * 1.8);
    }

    /// <summary>
    /// 294 and 440 Hz are D and A, which keeps the knock within the five notes that effects may
    /// use. All three layers start together and are heard as one hollow thing. Recipes may call
    /// Gain on the result, since each call builds its own clip.
    /// </summary>
    public static Clip Coconut() => Knock(294, .09).Add(Knock(440, .05), 0, .5).Add(Thud(150, .07), 0, .7);

    /// <summary>
    /// The strokes share seconds - .24, the time left when one gust is taken off, so the last one
    /// ends in time. seconds must be more than .24, or the starts would not move forward.
    /// Leaves(1.5, 9) starts a stroke every .14 s, the last at 1.12, and as each lasts .24 they run
    /// into each other.
    /// </summary>
    public static Clip Leaves(double seconds, int strokes)
    {
        var leaves = new Clip();
        // i also varies the strokes: the pitch goes round 1300, 1700 and 2100 Hz, the seeds
        // differ, and the gain sinks from 1 to about .38 at the last of nine. Without strokes the
        // loop does not run, and the division by strokes is not reached.
        for (int i = 0; i < strokes; i++)
            leaves.Add(
                Gust(.24, 1300 + 400 * (i % 3), .8, i + 1).Add(Paper(.2, 2200, i + 2), 0, .5),
                i * (seconds - .24) / strokes,
                1 - .7 * i / strokes
            );
        // The strokes have been added into this one clip, which was empty at first and grew with
        // them.
        return leaves;
    }

    /// <summary>Something falls: a whistle down.</summary>
    public static Clip Fall(double seconds)
    {
        double phase = 0;
        // The pitch falls by equal ratios in equal times, which the ear takes as an even slide:
        // from 1100 Hz through about 696 halfway to 440 at the end. The gain comes last, so that
        // callers mix in a whistle that is already soft.
        return Clip.Of(seconds, t => Math.Sin(Math.Tau * (phase += 1100 * Math.Pow(.4, t / seconds) / Clip.Rate))).Fade(.04, .05).Gain(.3);
    }

    /// <summary>
    /// The blades are noise that rises from 2600 to 3800 Hz, and the metal rings at .035, just
    /// before they close at .05. Key 93 is two octaves above key 69, so 1760 Hz by the count that
    /// Matter.Knock uses.
    /// </summary>
    static Clip Snip() =>
        Clip.Noise(.05, 3)
            .Band(new Curve((0, 2600), (.05, 3800)), 2)
            .Swell(.008, .05)
            .Add(new Struck((1, 1, .06), (1.6, .6, .05)) { Mallet = 4000 }.Play(93), .035, .35);

    /// <summary>
    /// The seed is fixed, so all puffs are alike. The train gets faster only through the times in
    /// its recipe, where the gaps go from .23 to .2 to .17 s.
    /// </summary>
    static Clip Puff() => Gust(.16, new Curve((0, 900), (.16, 500)), .8, 4).Add(Thud(100, .08), 0, .4);
}
