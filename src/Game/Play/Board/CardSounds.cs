using ZendaFramework;

namespace MainGame;

/// <summary>What a level is full of: cards that are tapped, dealt and counted. No two that follow each other sound alike.</summary>
internal static class CardSounds
{
    private const int Tapped = 14;
    private const int Dealt = 46;
    private const int Counted = 40;

    /// <summary>Semitones from the recorded note of a counted card to those that a word climbs through, of the scale that all effects keep to.</summary>
    private static readonly int[] Climb = [-7, -5, -3, 0, 2, 5, 7, 9, 12, 14, 17];

    /// <summary>From 0 to 1. Each step leads far from all the last ones.</summary>
    private static float chance;

    public static void Tap() => Play(Tapped, volume: 1, pitchRange: 0.03f);

    /// <param name="place">In its row, from 0: many cards are not to be louder than one.</param>
    public static void Deal(int place) => Play(Dealt, volume: Math.Max(0.6f, 1 - 0.1f * place), pitchRange: 0.16f);

    /// <param name="place">In its word, from 0. A row that is longer than any word comes down again.</param>
    public static void Count(int place)
    {
        var (top, step) = (Climb.Length - 1, place % (2 * Climb.Length - 2));
        AudioHelper.PlaySound(Counted, volume: 1, pitch: MathF.Pow(2, Climb[top - Math.Abs(top - step)] / 12f));
    }

    private static void Play(int sound, float volume, float pitchRange)
    {
        chance = (chance + 0.618f) % 1;
        AudioHelper.PlaySound(sound, volume * (0.8f + 0.2f * (chance * 3 % 1)), pitch: 1 + pitchRange * (chance - 0.5f));
    }
}
