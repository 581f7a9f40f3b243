using System.Net;
using System.Text;

namespace ZendaFramework;

/// <summary>Plain web requests, unsent. The time-out is in seconds; 0 means none.</summary>
public static class NetHelper
{
    /// <summary>The one way out to the network, with its connections kept open. It sets no time-out of its own.</summary>
    public static readonly HttpClient Client = new(new SocketsHttpHandler
    {
        AutomaticDecompression = DecompressionMethods.GZip | DecompressionMethods.Deflate,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    public static EngineWebRequest GetEngineWebRequest(string url, int timeOut) => new(new HttpRequestMessage(HttpMethod.Get, url), timeOut);

    /// <summary>For a <see cref="CustomWebRequestTexture"/>.</summary>
    public static EngineWebRequest GetWebRequestTexture(string url, int timeOut)
    {
        var request = GetEngineWebRequest(url, timeOut);
        Log.i(request.Address);
        return request;
    }

    public static CustomWebRequest GetWebRequestStr(string url, int timeOut, Action<string>? success, Action? failed) =>
        new(GetEngineWebRequest(url, timeOut), success, failed);

    /// <summary>Posts a JSON text.</summary>
    public static CustomWebRequest GetWebPost(string url, string body, int timeOut, Action<string>? success, Action? failed)
    {
        var request = new HttpRequestMessage(HttpMethod.Post, url) { Content = new StringContent(body, Encoding.UTF8, "application/json") };
        return new CustomWebRequest(new(request, timeOut), success, failed);
    }
}
