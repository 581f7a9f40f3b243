/*
 * Describes the race's sounds as data: a file name, a meaning for the README, a level relative to
 * the common one, and the layers that make the sound. SoundBuilder plays the notes of such
 * effects, adds their noises, then levels and encodes them. Bubbles lays the same run of glides
 * over two of the entries.
 */
using static Cardwise.Art.Instrument;

namespace Cardwise.Art;

/// <summary>The race from island to island.</summary>
public static class RaceEffects
{
    /// <summary>
    /// In the last entry the vibraphone's eleventh step falls at 10 × .15 = 1.5 s, together with
    /// the last string chord, the harp and the glockenspiel; whoever moves one has to move the
    /// others.
    /// </summary>
    public static Effect[] All { get; } =
    [
        new("ir_jump_next", "a racer lands on the next island", -4, new Layers()
            .Glide(0, .26, 300, 620, .3).Knock(.25, 180, .045, .6).Swish(.25, .12, 1800, 900, .2, .1, .9)
            .Play(Kalimba, "G5 C6", .26, .06, .5)),
        new("ir_jump_to_sea", "a racer falls into the sea", -4, Bubbles(new Layers()
            .Swish(0, .6, 2600, 600, .7, .06, 1).Knock(0, 110, .07, .5), .2)),
        new("ir_island_down", "an island sinks", -3, Bubbles(new Layers()
            .Swish(0, 1.6, 260, 900, .5, .4, 1).Glide(0, 1.3, 120, 62, .4), .5)),
        new("ir_number_add", "the race's numbers count up", -6, new Layers()
            .Play(Kalimba, "C5 D5 E5 G5 A5 C6", step: .08, strength: .5, length: .4)),
        new("ir_settle_success", "the race is won", 1, new Layers()
            .Play(SlowStrings, "C4+G4+E5", strength: .45, length: .8).Play(SlowStrings, "C4+A4+F5", .9, strength: .45, length: .5)
            .Play(SlowStrings, "C4+G4+E5+G5", 1.5, strength: .5, length: 1.2)
            .Play(Vibraphone, "G5 C6 E6 . F6 E6 F6 . . . G6+C7", step: .15, strength: .65, length: .9)
            .Play(Harp, "C4 E4 G4 C5 E5 G5 C6 E6", 1.5, .045, .55, 1.6).Play(Glockenspiel, "C7 G6 C7", 1.5, .12, .35)),
    ];

    /// <summary>
    /// Adds to the layers it is given and returns the same object, so it can wrap a whole chain.
    /// With at = .2 the last glide begins at .7 s; the first rises from 320 to 544.
    /// </summary>
    private static Layers Bubbles(Layers layers, double at)
    {
        foreach (var (after, pitch) in new[] { (0, 320), (.11, 410), (.18, 360), (.3, 480), (.37, 430), (.5, 560) })
            layers.Glide(at + after, .07, pitch, pitch * 1.7, .16);
        return layers;
    }
}
