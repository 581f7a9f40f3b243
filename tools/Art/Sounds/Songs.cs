using static Cardwise.Art.Instrument;

namespace Cardwise.Art;

/// <summary>The calm music the game is played to.</summary>
public static class Songs
{
    public static Song[] All { get; } = [CoastRoad, EveningHarbour];

    private static Song CoastRoad => new("bgm_1", "the player's first choice of music", Tempo: 76, Beats: 4)
    {
        Chords =
            """
            C G/B Am F  C/E Dm Fadd G
            C G/B Am Em F C/E Gsus C
            Am Em F C/E Dm Am F Gsus
            """,
        Voicings = new()
        {
            ["C"] = "C3 G3 C4 E4 G4", ["G/B"] = "B2 G3 B3 D4 G4", ["Am"] = "A2 G3 C4 E4 A4", ["F"] = "F2 A3 C4 E4 A4",
            ["C/E"] = "E2 G3 C4 E4 G4", ["Dm"] = "D3 A3 C4 F4 A4", ["Fadd"] = "F2 A3 C4 G4 A4", ["G"] = "G2 G3 B3 D4 G4",
            ["Em"] = "E2 G3 B3 D4 G4", ["Gsus"] = "G2 G3 C4 D4 G4",
        },
        Parts =
        [
            new Broken(NylonGuitar, "0 2 3 4 3 2 1 3", .5, .38),
            new Held(SlowStrings, "1 2 3", .19),
            new Bass(AcousticBass, "0 2.5", .40),
            new Melody(Vibraphone, .70,
                """
                E5:1.5 G5:.5 E5:1 D5:1 | D5:3 .:1 | C5:1.5 D5:.5 E5:1 G5:1 | A5:2 G5:1 E5:1
                G5:1.5 E5:.5 G5:1 C6:1 | A5:3 .:1 | A5:1 G5:1 E5:1 C5:1 | D5:3 .:1
                E5:1.5 G5:.5 E5:1 D5:1 | D5:2 G5:1 D5:1 | E5:1.5 D5:.5 C5:1 E5:1 | G5:2 E5:1 D5:1
                C5:1.5 E5:.5 G5:1 A5:1 | G5:2 E5:2 | D5:1.5 E5:.5 D5:1 C5:1 | C5:3 .:1
                .:32
                """),
            new Melody(Flute, .38,
                """
                .:64
                A5:2 C6:1 A5:1 | G5:2 E5:1 G5:1 | A5:1.5 G5:.5 E5:1 C5:1 | G5:3 .:1
                F5:2 A5:1 F5:1 | E5:2 C5:1 E5:1 | E5:1 D5:1 C5:1 A4:1 | D5:3 .:1
                """),
            new Melody(Glockenspiel, .36, ".:29 G6:1 D6:1 G6:1 | .:29 G6:1 E6:1 C7:1 | .:29 C6:1 D6:1 G6:1"),
        ],
    };

    private static Song EveningHarbour => new("bgm_2", "the player's second choice of music", Tempo: 84, Beats: 3)
    {
        Chords =
            """
            F Am/E Dm Bb  F/A Gm Bbadd C
            F C/E Dm Am Bb F/A Csus F
            Dm Bb F/A C Dm Gm Bb Csus
            F Am/E Dm Bb F/A Gm C F
            """,
        Voicings = new()
        {
            ["F"] = "F2 C4 F4 A4 C5", ["Am/E"] = "E2 C4 E4 A4 C5", ["Dm"] = "D3 A3 D4 F4 C5", ["Bb"] = "Bb2 F3 D4 F4 A4",
            ["F/A"] = "A2 F3 C4 F4 A4", ["Gm"] = "G2 Bb3 D4 F4 Bb4", ["Bbadd"] = "Bb2 F3 C4 D4 F4", ["C"] = "C3 G3 C4 E4 G4",
            ["C/E"] = "E2 G3 C4 E4 G4", ["Am"] = "A2 G3 C4 E4 A4", ["Csus"] = "C3 G3 C4 F4 G4",
        },
        Parts =
        [
            new Broken(Harp, "0 1 2 3 4 3", .5, .37),
            new Held(SlowStrings, "1 2 3", .22),
            new Bass(Pizzicato, "0", .55),
            new Melody(MusicBox, .84,
                """
                C5:2 F5:1 | E5:2 C5:1 | D5:1 F5:1 A5:1 | A5:2 F5:1 | C6:2 A5:1 | Bb5:1 A5:1 G5:1 | F5:2 D5:1 | G5:3
                C5:2 F5:1 | G5:2 E5:1 | F5:1 E5:1 D5:1 | C5:2 E5:1 | D5:1 F5:1 A5:1 | C6:2 A5:1 | G5:1 F5:1 G5:1 | F5:3
                .:24
                C5:2 F5:1 | E5:2 C5:1 | D5:1 F5:1 A5:1 | A5:2 F5:1 | C6:1 A5:1 F5:1 | G5:2 Bb5:1 | G5:2 E5:1 | F5:3
                """),
            new Melody(Vibraphone, .66,
                """
                .:48
                A5:2 F5:1 | D5:2 F5:1 | A5:1 G5:1 F5:1 | E5:3 | F5:2 A5:1 | Bb5:2 G5:1 | F5:1 D5:1 F5:1 | G5:3
                .:24
                """),
        ],
    };
}
