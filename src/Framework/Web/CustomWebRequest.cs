namespace ZendaFramework;

/// <summary>One request. Exactly one of its two callbacks is called, once, on the main thread.</summary>
public sealed class CustomWebRequest(HttpRequestMessage request, int timeOut, Action<string>? success, Action? failed)
{
    public bool isSuccess { get; private set; }

    /// <summary>A longer answer is a failure.</summary>
    public int MostBytes { get; set; } = int.MaxValue;

    /// <summary>The address without its query, which may carry keys.</summary>
    private string Address => request.RequestUri is { IsAbsoluteUri: true } uri ? uri.GetLeftPart(UriPartial.Path) : "";

    /// <summary>Sends the request and ends when its callback has run. Network trouble never throws.</summary>
    public async Task SendWebRequest()
    {
        Log.Log_Net("send custom web url:" + Address);
        var body = await Fetch();
        isSuccess = body != null;
        if (body != null) success?.Invoke(body);
        else failed?.Invoke();
    }

    private async Task<string?> Fetch()
    {
        using var time = timeOut > 0 ? new CancellationTokenSource(TimeSpan.FromSeconds(timeOut)) : new CancellationTokenSource();
        try
        {
            using (request)
            using (var response = await NetHelper.Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, time.Token))
            {
                await response.Content.LoadIntoBufferAsync(MostBytes, time.Token);
                if (response.IsSuccessStatusCode) return await response.Content.ReadAsStringAsync(time.Token);
                LogFailure(response.ReasonPhrase, (int)response.StatusCode);
            }
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or InvalidOperationException or IOException)
        {
            LogFailure(exception.Message, 0);
        }
        return null;
    }

    private void LogFailure(string? error, int code) => Log.ErrorLog_Net($"custom web error:{error},code={code},url={Address}");
}
