namespace ZendaFramework;

/// <summary>A request for a text. Exactly one of its two callbacks is called, once, on the main thread.</summary>
public sealed class CustomWebRequest(EngineWebRequest request, Action<string>? success, Action? failed)
{
    public EngineWebRequest web => request;

    public bool isSuccess { get; private set; }

    /// <summary>Sends the request and ends when its callback has run. Network trouble never throws.</summary>
    public async Task SendWebRequest()
    {
        Log.Log_Net("send custom web url:" + web.Address);
        if (await web.Send<string>(async content => await content.ReadAsStringAsync()) is { } body)
        {
            isSuccess = true;
            success?.Invoke(body);
            return;
        }
        Log.ErrorLog_Net($"custom web error:{web.Error},code={web.ResponseCode},url={web.Address}");
        failed?.Invoke();
    }
}
