using System.Net;
using Cardwise.Server;
using ZendaFramework;

namespace MainGame;

/// <summary>What the transfers of copies and logs have in common. A failure is a line in the log and never an exception.</summary>
internal static class CloudRequests
{
    /// <summary>The server's reply, whatever its code; null when there is none.</summary>
    public static async Task<Respond<T>?> Ask<T>(this HTTPRequest request, string what, float seconds, Action<object?, Log.LogFlag> log)
    {
        try
        {
            return (await request.SendWithAwait(seconds)).Read<T>() ?? throw new HttpRequestException("the reply cannot be read");
        }
        catch (Exception exception) when (exception is HttpRequestException or TimeoutException)
        {
            log(exception is TimeoutException ? $"{what} timeout" : $"{what} fail {exception.Message}", Log.LogFlag.Normal);
            return null;
        }
    }

    /// <summary>The address at which a player may put a file; empty when the server gives none.</summary>
    public static async Task<string> AskWhereToPut(HTTPRequest request) =>
        await request.Ask<UploadPreRequest>("UpLoadPre", 15, GameLog.log_SaveBack) is { code: MirthNetHelper.Success, result.url: { } url } ? url : "";

    /// <summary>No problem when the bytes have arrived, else what went wrong, beginning with the HTTP status.</summary>
    /// <param name="replaced">The mark of the copy that it may replace; null for whatever lies there.</param>
    public static async Task<(string? Problem, CopyAnswer Answer)> Put(
        string url, byte[] data, string contentType = "binary/octet-stream", string? replaced = null)
    {
        var request = new HTTPRequest(HttpMethod.Put, url) { Body = data, ContentType = contentType }.WithSecret();
        if (replaced != null) request.SetHeader(CopyMark.Header, replaced);
        var response = await request.GetResponse();
        var problem = response is { IsSuccess: true } ? null : $"{(int?)response?.StatusCode ?? 0} {response?.Message ?? request.Exception?.Message}";
        return (problem, response?.StatusCode switch
        {
            _ when problem == null => CopyAnswer.Kept,
            HttpStatusCode.Conflict => CopyAnswer.OtherCopy,
            HttpStatusCode.RequestEntityTooLarge or HttpStatusCode.InsufficientStorage => CopyAnswer.Refused,
            _ => CopyAnswer.None,
        });
    }

    /// <summary>An address as it may be logged: its query holds the ticket.</summary>
    public static string? WithoutQuery(string? url) => url?.Split('?')[0];
}
