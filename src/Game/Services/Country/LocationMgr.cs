using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>In which country the player is: by the geolocation service's last good answer, else by what the machine says.</summary>
public sealed partial class LocationMgr : TSingleton<LocationMgr>
{
    public const string IpInfoKey = "save_location";
    public const int LongestAnswer = 4096;

    private const int FirstTimeOut = 3;
    private const int RetryTimeOut = 20;
    private const int Retries = 3;

    private Lazy<IpInfo?> known = new(() => Parse(Preferences.GetText(IpInfoKey)));

    /// <summary>The last good answer, of this run or an earlier one.</summary>
    public IpInfo? ipInfo => known.Value;

    public void Init()
    {
        if (!CheckHasLanguage(I18NMgr.S.language)) I18NMgr.S.language = AllLanguage.English;
        Locate().Forget();
    }

    public bool CheckNeedLoadLocal() => ipInfo == null;

    /// <summary>Two letters in the case of their source; empty when nobody knows.</summary>
    public string GetCountryCode() =>
        From("ip", ipInfo?.countryCode)
        ?? From("sim card", AndroidNativeHelper.S.GetCountryFromSim())
        ?? From("resource", AndroidNativeHelper.S.GetCountryFormResources())
        ?? From("region", RegionInfo.CurrentRegion.Name is not "IV" and var region ? region : "") // "IV" is the invariant culture's.
        ?? "";

    private static string? From(string source, string? country)
    {
        Log.Log_Game($"GetCountryCode {source}:{country}");
        return string.IsNullOrEmpty(country) ? null : country;
    }

    private static IpInfo? Parse(string? text) =>
        text is { Length: > 0 and <= LongestAnswer } && JsonHelper.ToObject<IpInfo>(text) is { status: "success" } info ? info : null;

    /// <summary>Every start asks once. Only a player of whom nothing is known is worth more tries.</summary>
    private async Task Locate()
    {
        await Wait.NextFrame();
        if (!OutsideServices.Geolocation.IsSetUp) return;
        await GetLocation(FirstTimeOut);
        for (var retry = 0; retry < Retries && ipInfo == null; retry++) await GetLocation(RetryTimeOut);
    }

    private async Task GetLocation(int timeOut)
    {
        var asking = OutsideServices.Geolocation.Ask(timeOut);
        await Wait.Until(() => asking.IsCompleted, timeOut);
        if (asking.IsCompletedSuccessfully && asking.Result is { } text) OnLoadLocalSuccess(text);
        Log.Log_Net("location init");
    }

    private void OnLoadLocalSuccess(string text)
    {
        Log.Log_Net("net location info:" + text);
        if (Parse(text) is not { } info) return;
        known = new(info);
        Preferences.SetText(IpInfoKey, text);
        Preferences.SaveInBackground();
    }

    /// <summary>The service's answer, under its own names.</summary>
    /// <param name="query">The network address that was looked up.</param>
    public sealed record IpInfo(string? city, string? country, string? countryCode, string? query, string? region, string? status, string? timezone);
}
