namespace ZendaFramework;

/// <summary>A request that is not sent yet, with its limits. It can be sent once.</summary>
/// <param name="timeOut">Seconds for the whole exchange; 0 means none.</param>
public sealed class EngineWebRequest(HttpRequestMessage message, int timeOut)
{
    /// <summary>The address without its query, which may carry keys.</summary>
    public string Address { get; } = message.RequestUri is { IsAbsoluteUri: true } uri ? uri.GetLeftPart(UriPartial.Path) : "";

    /// <summary>A longer answer is a failure.</summary>
    public int MostBytes { get; set; } = int.MaxValue;

    /// <summary>The status of the answer; 0 while there is none.</summary>
    public int ResponseCode { get; private set; }

    /// <summary>Why it failed.</summary>
    public string? Error { get; private set; }

    /// <summary>What is read from the answer, or null after a failure. Network trouble never throws.</summary>
    public async Task<T?> Send<T>(Func<HttpContent, Task<T?>> read) where T : class
    {
        using var time = timeOut > 0 ? new CancellationTokenSource(TimeSpan.FromSeconds(timeOut)) : new CancellationTokenSource();
        try
        {
            using (message)
            using (var response = await NetHelper.Client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, time.Token))
            {
                ResponseCode = (int)response.StatusCode;
                await response.Content.LoadIntoBufferAsync(MostBytes, time.Token);
                if (response.IsSuccessStatusCode && await read(response.Content) is { } result) return result;
                Error = response.IsSuccessStatusCode ? "The answer cannot be read." : response.ReasonPhrase;
            }
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or InvalidOperationException or IOException)
        {
            Error = exception.Message;
        }
        return null;
    }
}
