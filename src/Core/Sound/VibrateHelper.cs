/*
 * Turns named game events, preset numbers and raw values into pulses, all of which pass through
 * one private method that asks for the player's setting before the device is reached.
 */
using Cardwise.Host;

namespace MainGame;

/// <summary>Lets the device tremble for a moment, if the player wants it.</summary>
public static class VibrateHelper
{
    /// <summary>
    /// The order counts: VibrateTest(2) plays the entry at index 1, which SlotCardVib borrows too.
    /// </summary>
    private static readonly Vibration[] Presets =
    [
        new(0.4f, 1, 0.05f), new(0.2f, 1, 0.05f), new(0.2f, 1, 0.1f), new(0.1f, 1, 0.4f), new(0.1f, 1, 0.4f), new(0.4f, 1, 0.4f), new(0.1f, 1, 0.8f),
    ];

    private static readonly Vibration Tick = new(0.5f, 0.1f, 0.015f);

    public static bool GetHapticSetting() => SaveDataMgr.S.GetData<SettingData>().isVibrate;

    public static void Vibrate(float amplitude, float frequency, float duration) => Play(new(amplitude, frequency, duration));

    /// <param name="id">The number of a preset, from 1 to 7; any other is taken for the first.</param>
    public static void VibrateTest(int id) => Play(id >= 1 && id <= Presets.Length ? Presets[id - 1] : Presets[0]);

    /// <summary>
    /// Keeps amplitude 0.2 and frequency 1 of the second preset; "with" makes a copy, so the shared
    /// entry retains its own 0.05.
    /// </summary>
    public static void SlotCardVib(float time) => Play(Presets[1] with { Seconds = time });

    public static void TipVibrate() => Vibrate(0.5f, 0.5f, 0.05f);

    public static void BtnVibrate() => Vibrate(0.1f, 0, 0.04f);

    public static void HomePanelItemVibrate() => Play(Tick);

    public static void SubGameItemVibrate() => Play(Tick);

    public static void BuyItemVibrate() => Play(Tick);

    public static void FeedBackVibrate() => Play(Tick);

    public static void FeedBackEmojiVibrate() => Play(Tick);

    private static void Play(Vibration pulse)
    {
        // Read at every pulse, so a changed setting holds from the next one.
        if (GetHapticSetting()) Device.Vibrate(pulse);
    }
}
