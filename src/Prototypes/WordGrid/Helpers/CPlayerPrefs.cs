/*
 * Numbers become culture-independent text, are encrypted while that is switched on, and go to
 * Preferences; the getters take the same way back through Read. Read gives null for a value that
 * is absent or fails to decrypt, and the getters turn that null into the caller's default.
 */
using System.Globalization;

namespace TesselUtility.Utility;

/// <summary>Small values in the preferences, kept as hidden text. One that cannot be read gives the caller's default.</summary>
public static class CPlayerPrefs
{
    /// <summary>
    /// Not stored with a value, so a read needs the setting that was in force at the write. A plain
    /// "12" read while this is true fails to decrypt and gives the default.
    /// </summary>
    private static bool m_EncryptEnable = true;

    public static void SetEncryptEnable(bool open) => m_EncryptEnable = open;

    public static bool HasKey(string key) => Preferences.Has(key);

    public static string GetString(string key, string defaultValue) => Read(key) ?? defaultValue;

    /// <summary>
    /// EncryptString returns null for an empty text, which is therefore stored empty; Read
    /// recognises that before it tries to decrypt.
    /// </summary>
    public static void SetString(string key, string value) =>
        Preferences.SetText(key, m_EncryptEnable ? CryptoUtility.EncryptString(value, CryptoUtility.cryptoKey) ?? "" : value);

    public static int GetInt(string key, int defaultValue) => GetNumber(key, defaultValue);

    public static void SetInt(string key, int value) => SetNumber(key, value);

    public static long GetLong(string key, long defaultValue) => GetNumber(key, defaultValue);

    public static void SetLong(string key, long value) => SetNumber(key, value);

    public static float GetFloat(string key, float defaultValue) => GetNumber(key, defaultValue);

    public static void SetFloat(string key, float value) => SetNumber(key, value);

    /// <summary>
    /// Only a stored 1 is true; 0 and other numbers are false.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue) => GetInt(key, defaultValue ? 1 : 0) == 1;

    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    /// <summary>An empty text counts as 0.</summary>
    public static double GetDouble(string key, double defaultValue) => Read(key) is { } text ? Parse(text, text == "" ? 0 : defaultValue) : defaultValue;

    public static void SetDouble(string key, double value) => SetString(key, DoubleToString(value));

    public static string DoubleToString(double target) => target.ToString("R", CultureInfo.InvariantCulture);

    /// <summary>
    /// Throws on a text that is no number, where GetDouble falls back to its default.
    /// </summary>
    public static double StringToDouble(string? target) => string.IsNullOrEmpty(target) ? 0 : double.Parse(target, CultureInfo.InvariantCulture);

    public static void Save() => Preferences.Save();

    private static string? Read(string key)
    {
        // What is absent, or no text, answers with whatever it is offered.
        var text = Preferences.GetText(key);
        // A stored empty text and a missing key look the same so far. Asked again with "-" on
        // offer, the stored one is still empty, while the missing one answers "-" and becomes
        // null.
        if (text == "") return Preferences.GetText(key, whenMissing: "-") == "" ? "" : null;
        return m_EncryptEnable ? CryptoUtility.DecryptString(text, CryptoUtility.cryptoKey) : text;
    }

    private static T GetNumber<T>(string key, T defaultValue) where T : struct, IParsable<T> => Parse(Read(key), defaultValue);

    private static T Parse<T>(string? text, T otherwise) where T : struct, IParsable<T> =>
        T.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    private static void SetNumber(string key, IFormattable value) => SetString(key, value.ToString(null, CultureInfo.InvariantCulture));
}
