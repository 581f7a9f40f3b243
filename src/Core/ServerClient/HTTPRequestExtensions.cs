using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public static class HTTPRequestExtensions
{
    /// <summary>Sends the request, whose callback it takes, and gives its response. Throws when there is none in time or it is no success.</summary>
    public static async Task<HTTPResponse> SendWithAwait(this HTTPRequest request, float timeoutSeconds)
    {
        var answer = new TaskCompletionSource<HTTPResponse>();
        request.Callback = (_, response) =>
        {
            if (response is { IsSuccess: true }) answer.TrySetResult(response);
            else answer.TrySetException(new HttpRequestException("HTTP request failed or timed out"));
        };
        request.Send().Forget();
        try
        {
            return await answer.Task.WaitAsync(TimeSpan.FromSeconds(timeoutSeconds));
        }
        catch (TimeoutException)
        {
            request.Callback = null;
            request.Abort();
            throw new TimeoutException(FormattableString.Invariant($"HTTP request exceeded timeout of {timeoutSeconds}s"));
        }
    }

    /// <summary>Sends the request, whose callback it takes, and gives its response, whatever that says; null when there is none in time.</summary>
    public static async Task<HTTPResponse?> GetResponse(this HTTPRequest request, float? timeoutSeconds = null)
    {
        HTTPResponse? answer = null;
        request.Callback = (_, response) => answer = response;
        if (timeoutSeconds is { } seconds) request.Timeout = TimeSpan.FromSeconds(seconds);
        await request.Send();
        return answer;
    }

    /// <summary>The envelope of a reply of the game's server; null when the response is none.</summary>
    public static Respond<T>? Read<T>(this HTTPResponse response) => JsonHelper.ToObject<Respond<T>>(response.DataAsText);

    /// <summary>Sends the request and gives the result that the game's server replies with; null when that fails in any way, which is logged.</summary>
    public static async Task<T?> GetResult<T>(this HTTPRequest request, float timeoutSeconds) where T : class
    {
        try
        {
            var reply = (await request.SendWithAwait(timeoutSeconds)).Read<T>();
            if (reply?.code == MirthNetHelper.Success) return reply.result;
            Log.ErrorLog_Net($"The server refused: {reply?.code} {reply?.message}");
        }
        catch (Exception exception) when (exception is HttpRequestException or TimeoutException)
        {
            Log.ErrorLog_Net(exception.Message);
        }
        return null;
    }
}
