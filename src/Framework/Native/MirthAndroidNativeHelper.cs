using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The identity of this installation, and a small store of texts.</summary>
public sealed class MirthAndroidNativeHelper : TSingleton<MirthAndroidNativeHelper>
{
    private const string Prefix = "native_";

    public string GetDeviceId() => GetAndroidDeviceId();

    public string GetAndroidDeviceId() => Device.Id;

    /// <summary>Null: a desktop machine has no advertising id.</summary>
    public string? GetAdId() => null;

    public void SaveProperty(string key, string value)
    {
        Preferences.SetText(Prefix + key, value);
        Preferences.Save();
    }

    /// <summary>Kept as its digits, which is how <see cref="GetProperty"/> gives it back.</summary>
    public void SaveProperty(string key, int value)
    {
        Log.i($"android save:key={key},value={value}");
        SaveProperty(key, value.ToString(CultureInfo.InvariantCulture));
    }

    public string? GetProperty(string key) => Preferences.Has(Prefix + key) ? Preferences.GetText(Prefix + key) : null;

    public void ClearProperty(string key)
    {
        Preferences.Remove(Prefix + key);
        Preferences.Save();
    }
}
