using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The identity of this installation, and a small store of texts.</summary>
public sealed class MirthAndroidNativeHelper : TSingleton<MirthAndroidNativeHelper>
{
    private const string Prefix = "native_";

    public string GetDeviceId() => Device.Id;

    public void SaveProperty(string key, string value)
    {
        Preferences.SetText(Prefix + key, value);
        Preferences.Save();
    }

    public string? GetProperty(string key) => Preferences.Has(Prefix + key) ? Preferences.GetText(Prefix + key) : null;

    public void ClearProperty(string key)
    {
        Preferences.Remove(Prefix + key);
        Preferences.Save();
    }
}
