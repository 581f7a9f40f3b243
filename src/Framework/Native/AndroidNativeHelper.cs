using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Facts about the player's machine. The name is older than the desktop version.</summary>
public sealed class AndroidNativeHelper : TSingleton<AndroidNativeHelper>
{
    private const float ShortToastSeconds = 2;
    private const float LongToastSeconds = 3.5f;

    public void ShowToast(string msg) => ShowAndroidToast(msg, 0);

    /// <summary>Says it in the game's own notice.</summary>
    /// <param name="longStr">0 for a short while, 1 for a long one.</param>
    public void ShowAndroidToast(string msg, int longStr) =>
        new DialogTxt(msg, longStr == 0 ? ShortToastSeconds : LongToastSeconds).Send();

    /// <summary>The version as one rising number: 1.4.2 is 10402.</summary>
    public int GetAppVersionCode()
    {
        var version = Version.Parse(Device.Version);
        return version.Major * 10000 + version.Minor * 100 + Math.Max(version.Build, 0);
    }

    /// <summary>The country of the machine's language setting in upper case; empty when it names none.</summary>
    public string GetCountryFormResources() => Device.Country.ToUpperInvariant();

    /// <summary>The machine's language in upper case, such as "PT".</summary>
    public string GetLanguageFromResources() => Device.Locale.TwoLetterISOLanguageName.ToUpperInvariant();

    /// <summary>Empty: a desktop machine has no mobile network.</summary>
    public string GetCountryFromSim() => "";
}
