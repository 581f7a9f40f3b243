/*
 * Builds the table of sounds for praise, stars, coins and rewards, which Effects joins with the
 * other tables. Entries chain calls on a Layers object, and each call adds to that same object and
 * returns it. Wheel, Pick and Step make the Layers for sounds that need a loop or come in a
 * series; each call creates a new one, so an entry can add to its result without changing its
 * neighbours.
 */
using static Cardwise.Art.Instrument;

namespace Cardwise.Art;

/// <summary>Praise, stars, coins and rewards: the better the news, the more notes.</summary>
public static class PrizeEffects
{
    /// <summary>
    /// Layers meet by arithmetic, not by any link between them, so a changed step or rest in one
    /// has to be followed in the others. In competition_win the strings change chord at 0, .75 and
    /// 1.2 seconds. The bass line has a step of .15 and its dots count as steps, so its F3 in sixth
    /// place falls on 5 * .15 = .75 and its last C3 on 8 * .15 = 1.2. The vibraphone's closing
    /// chord, in ninth place, also falls on 1.2, where the harp and the glockenspiel come in.
    /// </summary>
    public static Effect[] All { get; } =
    [
        new("sound_34", "praise for a word of 31 to 50 points", -4, new Layers()
            .Play(Marimba, "E5 G5 C6", step: .07, strength: .7, length: .4).Play(Vibraphone, "C5", .14, strength: .4)),
        new("sound_35", "praise, 51 to 70 points", -3, new Layers()
            .Play(Marimba, "C5 E5 G5 C6", step: .065, strength: .7, length: .4).Play(Vibraphone, "E5+G5", .2, strength: .45)),
        new("sound_36", "praise, 71 to 90 points", -2, new Layers()
            .Play(Marimba, "C5 E5 G5 C6 E6", step: .06, strength: .75, length: .4).Play(Vibraphone, "G5+C6", .24, strength: .5)
            .Play(Glockenspiel, "E6", .24, strength: .3)),
        new("sound_37", "praise, 91 to 120 points", -1, new Layers()
            .Play(Marimba, "C5 E5 G5 C6 E6 G6", step: .055, strength: .75, length: .4)
            .Play(Harp, "C4 G4 C5 E5 G5", step: .055, strength: .5, length: 1.2)
            .Play(Glockenspiel, "G6 C7", .28, .09, .35).Play(Vibraphone, "C5+E5+G5", .28, strength: .5)),
        new("sound_38", "praise for more than 120 points", 0, new Layers()
            .Play(Harp, "C4 E4 G4 A4 C5 D5 E5 G5 A5 C6", step: .04, strength: .6, length: 1.5)
            .Play(Marimba, "C5 E5 G5 C6 E6 G6 C7", step: .055, strength: .75, length: .4)
            .Play(Choir, "C4+G4+E5", .3, strength: .4, length: 1.1).Play(Glockenspiel, "C7 G6 C7", .36, .1, .4)
            .Play(Vibraphone, "C5+E5+G5+C6", .36, strength: .55)),
        new("sound_8", "a lost word is found", -1, new Layers()
            .Play(Celesta, "C5 D5 E5 G5 A5 C6 E6", step: .06, strength: .55).Play(Vibraphone, "C5+G5+E6", .42, strength: .5)
            .Play(Glockenspiel, "G6 C7", .48, .1, .3)),
        new("sound_47", "newly found words light up in their book", -4, new Layers()
            .Play(WarmPad, "C5+G5", strength: .3, length: 1).Play(Celesta, "E6 G6 C7 G6 A6 E7", .1, .13, .4, .9)),
        new("sound_30", "the bonus goal is reached", 0, new Layers()
            .Play(Harp, "C4 G4 C5 E5 G5 C6", step: .05, strength: .6, length: 1.4).Play(Vibraphone, "G5 . C6 E6 G6", .1, .085, .65)
            .Play(SlowStrings, "C4+E4+G4", .1, strength: .4, length: 1).Play(Glockenspiel, "G6+C7", .45, strength: .4)),
        new("sound_31", "something is complete: the board, a goal, an offer", -3, new Layers()
            .Play(Marimba, "C6 E6", step: .07, strength: .6, length: .3).Play(Vibraphone, "G5+C6+G6", .14, strength: .55)
            .Play(Glockenspiel, "G6", .14, strength: .3)),
        new("sound_32", "the bonus goal is missed", -7, new Layers()
            .Play(Marimba, "E5 D5 A4", step: .14, strength: .55, length: .5)),
        new("sound_19", "a star flies to the score bar", -5, new Layers()
            .Swish(0, 1.25, 500, 4400, .2, .85).Play(Celesta, "C5 E5 G5 C6 E6 G6 C7", .02, .17, .4)),
        new("sound_26", "a star lands; a reward is doubled", -3, new Layers()
            .Play(Vibraphone, "E5+G5+C6", strength: .6).Play(Glockenspiel, "G6 C7", step: .07, strength: .35).Metal(0, 2093, .2, .04)),
        new("sound_26_1", "the first star of a result", -3, new Layers()
            .Knock(0, 190, .05, .4).Play(Vibraphone, "C5+E5+G5", strength: .6).Play(Glockenspiel, "C6", strength: .35)),
        new("sound_26_2", "the second star", -2, new Layers()
            .Knock(0, 200, .05, .4).Play(Vibraphone, "E5+G5+C6", strength: .65).Play(Glockenspiel, "E6", strength: .4)),
        new("sound_26_3", "the third star", 0, new Layers()
            .Knock(0, 210, .06, .45).Play(Vibraphone, "C5+G5+C6+E6", strength: .7).Play(Glockenspiel, "G6 C7 E7", step: .07, strength: .4)
            .Play(Harp, "C4 G4 C5 E5 G5 C6", step: .035, strength: .55, length: 1.4)),
        new("competition_win", "a new land is reached, a streak is rewarded", 1, new Layers()
            .Play(SlowStrings, "C4+G4+E5", strength: .45, length: .7).Play(SlowStrings, "F4+A4+C5", .75, strength: .45, length: .4)
            .Play(SlowStrings, "C4+G4+E5+G5", 1.2, strength: .5, length: 1.1)
            .Play(Vibraphone, "C6 E6 G6 . A6 G6 A6 . C7+G6+E6", step: .15, strength: .65, length: .9)
            .Play(Glockenspiel, "C7", 1.2, strength: .4).Play(Harp, "C4 E4 G4 C5 E5 G5 C6 E6", 1.2, .045, .55, 1.5)
            .Play(AcousticBass, "C3 . . . . F3 . . C3", step: .15, strength: .6, length: .6)),
        new("add_coins", "coins reach the counter", -7, new Layers()
            .Metal(0, 1568, .13, .2).Metal(.045, 2093, .16, .2).Play(Glockenspiel, "G5", .045, strength: .2, length: .3)) { Echo = .2 },
        new("sound_3_1", "a star or photo reaches its entry on the home screen", -6, new Layers()
            .Knock(0, 700, .014, .15).Play(Celesta, "C6 G6", step: .05, strength: .5)) { Echo = .3 },
        new("sound_3_3", "a counter takes in what flew to it", -6, new Layers()
            .Play(Celesta, "E6 A6", step: .06, strength: .5).Play(Kalimba, "A5", .06, strength: .4)),
        new("add_one_camera", "a camera is added", -5, new Layers()
            .Knock(0, 1200, .008, .3).Play(Celesta, "E6 G6", .04, .06, .5)) { Echo = .25 },
        new("sound_4", "a reward is shown", -1, new Layers()
            .Swish(0, .35, 700, 3800, .2, .5).Play(Harp, "C4 G4 C5 E5 G5 C6", step: .045, strength: .6, length: 1.3)
            .Play(Vibraphone, "C5+E5+G5", .25, strength: .5).Play(Glockenspiel, "E6 G6 C7", .25, .07, .35)),
        new("awardCi_full", "the points bar is full and its chest opens", 0, new Layers()
            .Knock(0, 150, .06, .5).Play(Harp, "G4 C5 E5 G5 C6 E6 G6", .05, .045, .6, 1.3).Play(Vibraphone, "C5+G5+E6", .35, strength: .55)
            .Play(Glockenspiel, "G6 E7", .38, .09, .4)),
        new("endless_unlock", "the next box unlocks", -3, new Layers()
            .Metal(0, 1175, .035, .2).Knock(0, 480, .02, .4).Knock(.1, 600, .018, .35).Play(Vibraphone, "E5 A5 C6", .14, .07, .55)),
        new("get_theme_bonus_sound", "the picture of a journey is complete", 0, new Layers()
            .Play(WarmPad, "C4+G4+E5", strength: .4, length: 1.4).Play(Celesta, "G5 C6 D6 E6 G6 C7", .1, .09, .5, 1)
            .Play(Harp, "C4 G4 E5 G5", .1, .09, .5, 1.5)),
        new("sound_10", "the lucky wheel turns", -5, Wheel()) { Echo = .2 },
        new("sound_continuous1", "the second pick of a bundle", -5, Pick("C5+C6")),
        new("sound_continuous2", "the third pick", -5, Pick("D5+D6")),
        new("sound_continuous3", "the fourth pick", -4, Pick("E5+E6")),
        new("sound_continuous4", "the fifth pick", -4, Pick("G5+G6")),
        new("sound_continuous5", "the last pick: the bundle is full", -3, Pick("A5+A6").Play(Glockenspiel, "C7 E7", .08, .07, .35)),
        new("shell_fly", "the streak's shell flies off", -5, new Layers()
            .Swish(0, .7, 400, 2600, .25, .6, .7).Play(Kalimba, "G4 C5 E5 G5", .1, .1, .5, .7)),
        new("disolve", "points come off the reward and fly to the bar", -6, new Layers()
            .Swish(0, .5, 4800, 1500, .25, .2, .7).Play(Celesta, "C7 A6 G6 E6", .02, .07, .35)),
        new("sound_dc_3", "the third of the ranking appears", -4, Step(140, "C4+G4", "G5")),
        new("sound_dc_2", "the second", -3, Step(155, "E4+C5", "C6")),
        new("sound_dc_1", "the first", -1, Step(170, "G4+E5+C6", "E6 G6 C7")),
        new("sound_dc_reward", "yesterday's ranking and its reward", 0, new Layers()
            .Play(SlowStrings, "C4+G4+E5", strength: .45, length: 1.3).Play(Vibraphone, "G5 C6 E6 . G6+C7", step: .12, strength: .6, length: .9)
            .Play(Harp, "C4 E4 G4 C5 E5 G5 C6", .48, .045, .5, 1.4)),
        new("sound_dc_settle", "the day's challenge is done", 0, new Layers()
            .Play(Harp, "C4 E4 G4 C5 E5 G5", step: .05, strength: .55, length: 1.4).Play(Vibraphone, "E5+G5 . G5+C6 . C6+E6", .1, .11, .6, .9)
            .Play(AcousticBass, "C3 . . . C3", .1, .11, .6, .7).Play(Glockenspiel, "G6+C7", .54, strength: .35)),
    ];

    /// <summary>The pegs pass the pointer during five and a half turns in three seconds, ever slower.</summary>
    private static Layers Wheel()
    {
        // Five and a half turns with 55 pegs passing make ten pegs a turn.
        const int pegs = 55;
        var layers = new Layers();
        // Solves steady braking for the time at which each peg passes: after i of 55 pegs, 3 * (1
        // - sqrt(1 - i / 55)) seconds have gone. The second knock comes at .03 seconds, the last,
        // with i = 54, at about 2.60, and the wheel would stand still at 3. Without the cast the
        // division would give 0 and all the knocks would fall together at the start. The pitch
        // sinks from 900 to 684, which Knock tunes to A5, then G5, then E5, while the volume grows
        // from .25 to about .47 as the knocks thin out.
        for (var i = 0; i < pegs; i++)
            layers.Knock(3 * (1 - Math.Sqrt(1 - i / (double)pegs)), 900 - i * 4, .008, .25 + .004 * i);
        return layers;
    }

    /// <summary>
    /// One tap and one stroke of the kalimba; a plus in the notes makes them sound together,
    /// whereas a space would play them .08 seconds apart. The picks of a bundle climb the scale C,
    /// D, E, G, A, each doubled an octave higher, so a new pick in between has to keep that rise.
    /// The knock is the same for each of them: 500 is tuned to C5.
    /// </summary>
    private static Layers Pick(string notes) => new Layers().Knock(0, 500, .016, .2).Play(Kalimba, notes, strength: .6);

    /// <summary>
    /// A thud with a chord on it, then the top notes, which start .02 seconds later and follow each
    /// other every .06: "E6 G6 C7" comes at .02, .08 and .14. The places differ mostly by chord and
    /// top, which grow from two notes and one for the third place to three and three for the first.
    /// The thud's pitch is tuned by Knock, so small changes may not be heard: 140 and 155 both
    /// become D3, and 170 becomes E3.
    /// </summary>
    private static Layers Step(double pitch, string chord, string top) => new Layers()
        .Knock(0, pitch, .07, .6).Play(Vibraphone, chord, strength: .6).Play(Glockenspiel, top, .02, .06, .3);
}
