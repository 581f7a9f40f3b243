using ZendaFramework;

namespace MainGame;

/// <summary>The service that the settings file's section "geolocation" names, if it names one.</summary>
public sealed class WebGeolocation : IGeolocation
{
    /// <summary>Scheme and host.</summary>
    public string address { get; set; } = "";

    public string key { get; set; } = "";

    /// <summary>The key travels in the query, so an address that is not secured counts as none.</summary>
    public bool IsSetUp
    {
        get
        {
            if (address.Length == 0) return false;
            if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme == Uri.UriSchemeHttps) return true;
            Log.e("The geolocation address is not used: it must begin with https://.");
            return false;
        }
    }

    public async Task<string?> Ask(int timeOut)
    {
        string? answer = null;
        var request = NetHelper.GetWebRequestStr($"{address.TrimEnd('/')}/json/?key={Uri.EscapeDataString(key)}", timeOut, text => answer = text, null);
        request.web.MostBytes = LocationMgr.LongestAnswer;
        await request.SendWebRequest();
        return answer;
    }
}
