/*
 * Holds the scores of two songs as data. Each song has a table of chord voicings and a list of
 * verses; the chords of a verse name entries of that table and set its number of bars, and its
 * parts turn those bars into notes. Song.Render lays the verses end to end and closes the last
 * onto the first, and SoundBuilder levels and encodes the result. A verse with a melody has eight
 * bars here, so its melodies fill 32 beats in the first song and 24 in the second.
 */
using static Cardwise.Art.Instrument;

namespace Cardwise.Art;

/// <summary>The calm music the game is played to. Each tune goes through its verses twice, the second time in other hands, with a rest between.</summary>
public static class Songs
{
    /// <summary>
    /// The songs are properties with getters, so this initializer can stand above them; static
    /// fields set further down would still be null here. SoundBuilder renders the songs in this
    /// order, which is also the order of their rows in the README.
    /// </summary>
    public static Song[] All { get; } = [CoastRoad, EveningHarbour];

    /// <summary>
    /// Eight verses of eight bars make 64 bars of four beats, 256 beats; at 60 / 76 s a beat one
    /// round lasts about 202 s. The fourth and the eighth verse have no melody, and the Gsus at the
    /// end leads back to the opening C when the loop closes.
    /// </summary>
    private static Song CoastRoad
    {
        get
        {
            // Each name must be a key of Voicings, or the lookup in Song.BarsOf throws; exactly
            // one space parts two names. One name is one bar: a chord added here makes both verses
            // that use the constant a bar longer, and their melodies then need four more beats.
            const string theme = "C G/B Am F C/E Dm Fadd G", answer = "C G/B Am Em F C/E Gsus C", aside = "Am Em F C/E Dm Am F Gsus";
            // The digits pick notes of the current chord, 0 being the bass, so a 4 needs voicings
            // of five notes. Eight steps of half a beat fill the bar: on C the guitar plays C3 C4
            // E4 G4 E4 C4 G3 E4. The strings hold the notes 1 to 3 and leave the bass to its own
            // part.
            Part guitar = new Broken(NylonGuitar, "0 2 3 4 3 2 1 3", .5, .38), strings = new Held(SlowStrings, "1 2 3", .19);
            // The fourth verse plays a copy of this harp with a Strength of .42; the copy leaves
            // this one at .35 for the later verses.
            Part harp = new Broken(Harp, "0 1 2 3 4 3 2 3", .5, .35), pad = new Held(WarmPad, "1 2 3", .3);
            // These numbers are beats within the bar, not notes of the chord: 2.5 lies 2.5 × 60 /
            // 76, about 1.97 s, after the bar begins.
            Part bass = new Bass(AcousticBass, "0 2.5", .40);
            return new("bgm_1", "the player's first choice of music", Tempo: 76, Beats: 4)
            {
                Voicings = new()
                {
                    ["C"] = "C3 G3 C4 E4 G4", ["G/B"] = "B2 G3 B3 D4 G4", ["Am"] = "A2 G3 C4 E4 A4", ["F"] = "F2 A3 C4 E4 A4",
                    ["C/E"] = "E2 G3 C4 E4 G4", ["Dm"] = "D3 A3 C4 F4 A4", ["Fadd"] = "F2 A3 C4 G4 A4", ["G"] = "G2 G3 B3 D4 G4",
                    ["Em"] = "E2 G3 B3 D4 G4", ["Gsus"] = "G2 G3 C4 D4 G4",
                },
                Verses =
                [
                    new(theme, guitar, strings, bass, new Melody(Glockenspiel, .36, ".:29 G6:1 D6:1 G6:1"), new Melody(Vibraphone, .70,
                        """
                        E5:1.5 G5:.5 E5:1 D5:1 | D5:3 .:1 | C5:1.5 D5:.5 E5:1 G5:1 | A5:2 G5:1 E5:1
                        G5:1.5 E5:.5 G5:1 C6:1 | A5:3 .:1 | A5:1 G5:1 E5:1 C5:1 | D5:3 .:1
                        """)),
                    new(answer, guitar, strings, bass, new Melody(Glockenspiel, .36, ".:29 G6:1 E6:1 C7:1"), new Melody(Vibraphone, .70,
                        """
                        E5:1.5 G5:.5 E5:1 D5:1 | D5:2 G5:1 D5:1 | E5:1.5 D5:.5 C5:1 E5:1 | G5:2 E5:1 D5:1
                        C5:1.5 E5:.5 G5:1 A5:1 | G5:2 E5:2 | D5:1.5 E5:.5 D5:1 C5:1 | C5:3 .:1
                        """)),
                    new(aside, guitar, strings, bass, new Melody(Glockenspiel, .36, ".:29 C6:1 D6:1 G6:1"), new Melody(Flute, .28,
                        """
                        A5:2 C6:1 A5:1 | G5:2 E5:1 G5:1 | A5:1.5 G5:.5 E5:1 C5:1 | G5:3 .:1
                        F5:2 A5:1 F5:1 | E5:2 C5:1 E5:1 | E5:1 D5:1 C5:1 A4:1 | D5:3 .:1
                        """)),
                    new("C F C/E Dm Am F Dm Gsus", harp with { Strength = .42 }, pad, bass),
                    new(theme, guitar, pad, new Bass(Pizzicato, "0 2 3", .45), new Melody(Piano, .58,
                        """
                        E5:1 G5:.5 A5:.5 G5:1 E5:1 | D5:2 E5:.5 D5:1.5 | C5:1 E5:1 D5:.5 E5:.5 G5:1 | A5:1.5 C6:.5 A5:1 G5:1
                        G5:1 E5:.5 G5:.5 C6:1.5 A5:.5 | A5:2 G5:1 .:1 | A5:1.5 G5:.5 E5:.5 D5:.5 C5:1 | D5:3 .:1
                        """)),
                    new(answer, harp, strings, bass, new Melody(Vibraphone, .66,
                        """
                        G5:1.5 E5:.5 G5:1 C6:1 | D5:2 G5:1 A5:1 | E5:1 G5:.5 E5:.5 D5:1 C5:1 | G5:2 E5:1 G5:1
                        A5:1.5 G5:.5 E5:1 C5:1 | G5:2 E5:1 C5:1 | D5:1 E5:.5 G5:.5 E5:1 D5:1 | C5:3 .:1
                        """)),
                    new(aside, harp, strings, bass, new Melody(Flute, .2, "C5:4 | B4:4 | A4:4 | G4:3 .:1 | A4:4 | C5:4 | A4:4 | D5:3 .:1"),
                        new Melody(Celesta, .62,
                        """
                        A5:1 C6:1 A5:1 E5:1 | G5:2 E5:1 G5:1 | A5:1.5 G5:.5 E5:.5 D5:.5 C5:1 | G5:3 .:1
                        F5:1 A5:1 C6:1 A5:1 | E5:2 C5:1 E5:1 | E5:1 D5:1 C5:1 A4:1 | D5:3 .:1
                        """)),
                    new("C G/B Am F C/E Dm Fadd Gsus", guitar, strings, bass),
                ],
            };
        }
    }

    /// <summary>
    /// Nine verses of eight bars and a last one of sixteen make 88 bars of three beats, 264 beats;
    /// at 60 / 84 s a beat one round lasts about 189 s. The fifth and the last verse have no
    /// melody, and the final Csus leads back to the opening F.
    /// </summary>
    private static Song EveningHarbour
    {
        get
        {
            const string theme = "F Am/E Dm Bb F/A Gm Bbadd C", answer = "F C/E Dm Am Bb F/A Csus F";
            // The close shares its first six chords with the theme but ends in C F instead of
            // Bbadd C, so the tune comes to rest before each verse without a melody.
            const string aside = "Dm Bb F/A C Dm Gm Bb Csus", close = "F Am/E Dm Bb F/A Gm C F";
            // Six steps of half a beat fill the bar of three; on F the harp plays F2 C4 F4 A4 C5
            // A4. A pattern of another length would no longer match the bar.
            Part harp = new Broken(Harp, "0 1 2 3 4 3", .5, .37), strings = new Held(SlowStrings, "1 2 3", .22);
            Part guitar = new Broken(NylonGuitar, "0 2 3 4 3 2", .5, .38), pad = new Held(WarmPad, "1 2 3", .3);
            // Beats again: the pizzicato plucks only the first of the bar, the acoustic bass also
            // the third, 2 × 60 / 84 or about 1.43 s in.
            Part pizzicato = new Bass(Pizzicato, "0", .55), bass = new Bass(AcousticBass, "0 2", .40);
            return new("bgm_2", "the player's second choice of music", Tempo: 84, Beats: 3)
            {
                Voicings = new()
                {
                    ["F"] = "F2 C4 F4 A4 C5", ["Am/E"] = "E2 C4 E4 A4 C5", ["Dm"] = "D3 A3 D4 F4 C5", ["Bb"] = "Bb2 F3 D4 F4 A4",
                    ["F/A"] = "A2 F3 C4 F4 A4", ["Gm"] = "G2 Bb3 D4 F4 Bb4", ["Bbadd"] = "Bb2 F3 C4 D4 F4", ["C"] = "C3 G3 C4 E4 G4",
                    ["C/E"] = "E2 G3 C4 E4 G4", ["Am"] = "A2 G3 C4 E4 A4", ["Csus"] = "C3 G3 C4 F4 G4",
                },
                Verses =
                [
                    new(theme, harp, strings, pizzicato, new Melody(MusicBox, .84,
                        "C5:2 F5:1 | E5:2 C5:1 | D5:1 F5:1 A5:1 | A5:2 F5:1 | C6:2 A5:1 | Bb5:1 A5:1 G5:1 | F5:2 D5:1 | G5:3")),
                    new(answer, harp, strings, pizzicato, new Melody(MusicBox, .84,
                        "C5:2 F5:1 | G5:2 E5:1 | F5:1 E5:1 D5:1 | C5:2 E5:1 | D5:1 F5:1 A5:1 | C6:2 A5:1 | G5:1 F5:1 G5:1 | F5:3")),
                    new(aside, harp, strings, pizzicato, new Melody(Vibraphone, .66,
                        "A5:2 F5:1 | D5:2 F5:1 | A5:1 G5:1 F5:1 | E5:3 | F5:2 A5:1 | Bb5:2 G5:1 | F5:1 D5:1 F5:1 | G5:3")),
                    new(close, harp, strings, pizzicato, new Melody(MusicBox, .84,
                        "C5:2 F5:1 | E5:2 C5:1 | D5:1 F5:1 A5:1 | A5:2 F5:1 | C6:1 A5:1 F5:1 | G5:2 Bb5:1 | G5:2 E5:1 | F5:3")),
                    new("Dm Am Bb F/A Gm Dm Bbadd Csus", guitar with { Strength = .45 }, pad, bass),
                    new(theme, guitar, strings, bass, new Melody(Flute, .19,
                        "C5:1 F5:1 G5:1 | E5:2 G5:1 | F5:1 A5:1 C6:1 | A5:1 F5:1 D5:1 | C6:2 F5:1 | G5:1 Bb5:1 A5:1 | F5:1 G5:1 D5:1 | E5:3")),
                    new(answer, guitar, strings, bass, new Melody(Flute, .19,
                        "A5:2 F5:1 | G5:1 E5:1 C5:1 | F5:2 A5:1 | E5:1 C5:1 E5:1 | F5:1 D5:1 F5:1 | A5:2 C6:1 | G5:1 A5:1 G5:1 | F5:3")),
                    new(aside, harp, pad, bass, new Melody(Piano, .60,
                        "A5:1 G5:1 F5:1 | D5:1 F5:1 Bb5:1 | A5:2 F5:1 | G5:2 E5:1 | F5:1 A5:1 D6:1 | Bb5:2 G5:1 | F5:1 D5:1 F5:1 | G5:3")),
                    new(close, harp, strings, pizzicato, new Melody(Celesta, .56,
                        "C5:2 F5:1 | E5:1 G5:1 C5:1 | D5:1 F5:1 A5:1 | A5:2 F5:1 | C6:1 A5:1 F5:1 | G5:2 Bb5:1 | G5:1 C6:1 E5:1 | F5:3")),
                    new("Dm Am Bb F/A Gm F Bbadd Csus Dm Bb F/A C Dm Gm Bb Csus", harp, strings, pizzicato),
                ],
            };
        }
    }
}
