using ZendaFramework;

namespace MainGame;

/// <summary>What a level is full of: cards that are tapped, dealt and counted. No two that follow each other sound alike.</summary>
internal static class CardSounds
{
    private const int Tapped = 14;
    private const int Dealt = 46;

    /// <summary>From 0 to 1. Each step leads far from all the last ones.</summary>
    private static float chance;

    public static void Tap() => Play(Tapped, volume: 1, pitchRange: 0.03f);

    /// <param name="place">In its row, from 0: many cards are not to be louder than one.</param>
    public static void Deal(int place) => Play(Dealt, volume: Math.Max(0.6f, 1 - 0.1f * place), pitchRange: 0.16f);

    /// <param name="place">In its word, from 0.</param>
    public static void Count(int place) => AudioHelper.PlayInRow("sound_40", place);

    private static void Play(int sound, float volume, float pitchRange)
    {
        chance = (chance + 0.618f) % 1;
        AudioHelper.PlaySound(sound, volume * (0.8f + 0.2f * (chance * 3 % 1)), pitch: 1 + pitchRange * (chance - 0.5f));
    }
}
