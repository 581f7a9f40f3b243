/*
 * Builds the table of card sounds that Effects joins with the other tables. Each entry chains
 * calls on a Layers object, which stores notes and noise recipes; no sound is computed until
 * AddNoises and the reader of Notes use them. The helpers below return such a Layers for sounds
 * made of many small strokes, and an entry may chain further layers onto the result.
 */
using static Cardwise.Art.Instrument;

namespace Cardwise.Art;

/// <summary>What cards sound like: paper and wood, and a colour of its own for each special kind.</summary>
public static class CardEffects
{
    /// <summary>
    /// Bare numbers after a line of notes are start, step, strength and length: "E5 G5 C6", .12,
    /// .09, .6 strikes at .12, .21 and .30 seconds with strength .6. Layers sound together unless
    /// their start times part them, so a changed step may need a changed start in the layer that
    /// follows. Knock moves its pitch to the nearest note of the scale, but Metal takes it as
    /// given: a ring on D6 has to be written as 1175.
    /// </summary>
    public static Effect[] All { get; } =
    [
        new("sound_14", "a card is tapped", -6, new Layers()
            .Knock(0, 523, .022, .3).Play(Marimba, "C5", strength: .45, length: .2)) { Echo = .12 },
        // Dealt in a row, each is over before the next begins: one hears cards.
        new("sound_46", "a card is dealt or moves by itself", -8, new Layers()
            .Swish(0, .05, 1100, 2200, .5, .2, .6).Knock(.008, 659, .006, .3)) { Echo = 0 },
        new("sound_40", "a played card reaches the counter; higher or lower for its place in the word", -10, new Layers()
            .Knock(0, 784, .016, .2).Play(Kalimba, "G5", strength: .5, length: .2)) { Echo = .12 },
        new("sound_23", "the extra pile is used: recall, buy, restart", -6, new Layers()
            .Swish(0, .2, 800, 2800, .5, .35, .8).Knock(.13, 420, .02, .25).Play(Marimba, "G4", .12, strength: .35, length: .2)) { Echo = .15 },
        new("add_theme", "cards are added to the extra pile", -4, new Layers()
            .Swish(0, .14, 900, 3000, .45, .3, .8).Swish(.09, .14, 1000, 3300, .45, .3, .8).Swish(.18, .16, 1100, 3700, .45, .3, .8)
            .Play(Kalimba, "E5 G5 C6", .12, .09, .6)),
        new("sound_44", "an enchanted card lands in the tray; the extra pile appears", -4, new Layers()
            .Play(Celesta, "C6 E6 G6 C7", step: .05, strength: .5).Swish(0, .3, 1500, 5000, .12, .6)),
        new("sound_43", "a wild card lands in the tray", -4, new Layers()
            .Play(Vibraphone, "G5 C6 E6", step: .055, strength: .6).Play(Glockenspiel, "G6", .165, strength: .3)),
        new("sound_magnet1", "a magnet card lands in the tray", -4, new Layers()
            .Glide(0, .2, 170, 470, .35).Metal(.17, 1175, .07, .22).Knock(.17, 290, .03, .4)),
        new("sound_mirror", "a mirror card takes on a letter", -5, new Layers()
            .Metal(0, 2637, .4, .05).Play(Celesta, "E6 A6", step: .07, strength: .5).Play(Glockenspiel, "E7", .14, strength: .2)),
        new("shutter_open", "a shutter rolls up", -6, Ratchet(480, 60)) { Echo = .15 },
        new("shutter_close", "a shutter comes down", -6, Ratchet(840, -60).Knock(.2, 210, .035, .5)) { Echo = .15 },
        new("envelope", "a seal breaks and its envelope opens", -3, new Layers()
            .Knock(0, 230, .03, .6).Metal(.01, 1500, .02, .08).Swish(.08, .34, 1300, 4600, .4, .5, .9)
            .Play(Celesta, "G5 C6 E6", .3, .07, .5)),
        new("silver_break", "a silver card breaks", -4, new Layers()
            .Knock(0, 260, .04, .5).Swish(0, .22, 5200, 2400, .35, .05, .9)
            .Metal(0, 2093, .14, .16).Metal(.035, 2637, .12, .13).Metal(.075, 3136, .1, .11).Metal(.13, 2349, .1, .08)),
        new("sorcery_add", "a sorcery card gains a play", -6, new Layers()
            .Play(Celesta, "A5 D6", step: .06, strength: .55).Play(Glockenspiel, "A6", .12, strength: .2)),
        new("ad_card_multiple", "a card becomes a multiplier", -3, new Layers()
            .Knock(0, 330, .03, .35).Play(Marimba, "C5 G5", step: .07, strength: .6, length: .25)
            .Play(Celesta, "C6 G6 C7", .16, .07, .55).Play(Glockenspiel, "E7", .36, strength: .25)),
        new("sound_slot_card_spin", "a slot card's reel turns and stops", -5, Reel()),
        new("sound_22", "the hammer strikes", -1, new Layers()
            .Knock(0, 118, .09, .9).Knock(0, 760, .02, .35).Swish(0, .16, 3200, 700, .4, .04, 1).Metal(0, 980, .05, .08)),
        new("sound_45", "a lock springs open", -4, new Layers()
            .Metal(0, 1175, .035, .2).Knock(0, 520, .018, .35).Metal(.09, 1568, .06, .2).Knock(.09, 640, .018, .35)
            .Play(Vibraphone, "G5 C6", .13, .07, .6)) { Echo = .3 },
        new("shakechain", "something locked is tapped", -7, Chain()) { Echo = .2 },
        new("glovesound1", "the gloves gather the cards", -4, Swishes(7, .06, 900, 2600).Knock(.5, 300, .03, .3)) { Echo = .2 },
        new("glovesound2", "the gloves shuffle them, heard twice in a row", -5, Swishes(15, .05, 2400, 1500)) { Echo = 0 },
        new("glovesound3", "the cards go back to their places", -4, Swishes(8, .06, 1200, 3200).Play(Kalimba, "C5 E5 G5", .42, .07, .5)),
        new("head_index0", "the leading card's multiplier starts", -6, new Layers()
            .Play(Marimba, "C4 G4", step: .09, strength: .6, length: .25)),
        new("head_index1", "the leading card's multiplier grows", -5, new Layers()
            .Play(Marimba, "C4 G4 C5 E5", step: .075, strength: .65, length: .25)),
        new("head_index2", "the leading card's multiplier is at its best", -4, new Layers()
            .Play(Marimba, "C4 G4 C5 E5 G5 C6", step: .06, strength: .7, length: .25).Play(Glockenspiel, "C6 G6", .3, .06, .35)),
        new("head_submit", "a word with a leading card leaves", -3, new Layers()
            .Play(Marimba, "C5 D5 E5 G5 A5 C6 D6 E6", step: .05, strength: .65, length: .25).Swish(0, .6, 700, 3600, .3, .8, .7)),
        new("magicwand_use", "the magic wand finds the best word", -1, new Layers()
            .Play(Harp, "C4 E4 G4 A4 C5 D5 E5 G5 A5 C6 D6 E6 G6", step: .055, strength: .6, length: 1.5)
            .Play(Celesta, "C6 G6 E6 C7 A6 E7", .7, .11, .4, 1).Play(Glockenspiel, "G6 . C7", 1.1, .14, .25)
            .Swish(0, 1.3, 500, 5000, .22, .6)),
    ];

    /// <summary>Slats that click by.</summary>
    private static Layers Ratchet(double pitch, double step)
    {
        // The paper noise runs an octave above the slats and ends at twice the last one's pitch:
        // 960 to 1680 for Ratchet(480, 60). Swapping the ends and the sign, as in Ratchet(840,
        // -60), plays the same slats downwards.
        var layers = new Layers().Swish(0, .22, pitch * 2, (pitch + step * 6) * 2, .2, .5, .9);
        // The last slat clicks at .168 seconds, before the closing shutter's thud at .2. Knock
        // tunes each pitch, so neighbours can fall on one note: 480 and 540 both become C5, 600
        // becomes D5.
        for (var i = 0; i < 7; i++) layers.Knock(i * .028, pitch + i * step, .009, .35);
        return layers;
    }

    /// <summary>Ten letters pass in 1.25 seconds, ever slower; the last one stays.</summary>
    private static Layers Reel()
    {
        const double seconds = 1.25;
        var layers = new Layers();
        // The power .25 stretches the gaps towards the end: the first tick comes at about .04
        // seconds, the eighth at .53 and the ninth at exactly 1.25, together with the closing
        // chord. The divisor must stay 9.0, since whole numbers would divide to 0 for the first
        // eight ticks and put them all at the start.
        for (var i = 1; i <= 9; i++) layers.Knock(seconds * (1 - Math.Pow(1 - i / 9.0, .25)), 560 + i * 14, .012, .4);
        return layers.Play(Glockenspiel, "E6+G6", seconds, strength: .4).Play(Vibraphone, "C6", seconds, strength: .5);
    }

    private static Layers Chain()
    {
        var layers = new Layers();
        // Uneven gaps and pitches that jump up and down keep the links from sounding like a rhythm
        // or a tune. Each link is a ring at the given pitch with a dull tap below it, at three
        // tenths of that pitch before Knock tunes it.
        foreach (var (at, pitch) in new[] { (0, 900), (.05, 1250), (.085, 1050), (.16, 1400), (.2, 980), (.29, 1180), (.34, 860) })
            layers.Metal(at, pitch, .035, .2).Knock(at, pitch * .3, .012, .12);
        return layers;
    }

    /// <summary>
    /// A row of equal strokes, each a little higher than the one before.
    /// </summary>
    private static Layers Swishes(int count, double step, double from, double to)
    {
        var layers = new Layers();
        // A stroke lasts .12 seconds, so with a step of .05 or .06 it overlaps the next and the
        // row has no holes. Seven strokes at .06 end at .48, just before the gloves' knock at .5.
        // Both ends rise by 6 percent of the first stroke's pitch each time, which keeps the
        // direction of the sweep.
        for (var i = 0; i < count; i++) layers.Swish(i * step, .12, from * (1 + i * .06), to * (1 + i * .06), .4, .3, .8);
        return layers;
    }
}
