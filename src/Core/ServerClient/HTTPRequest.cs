using System.Net.Http.Headers;
using Cardwise.Server;
using ZendaFramework;

namespace MainGame;

/// <summary>One request to a server. Its callback runs once, on the main thread, with the response if there is one.</summary>
public sealed class HTTPRequest(HttpMethod method, string url, Action<HTTPRequest, HTTPResponse?>? callback = null)
{
    private static readonly Uri BuiltIn = new("http://localhost");

    private readonly CancellationTokenSource abort = new();
    private readonly Dictionary<string, string> headers = [];

    /// <summary>Answers the requests whose address has no host.</summary>
    public static HttpMessageHandler OwnServer { get => InUse.S.Server; set => InUse.S.Server = value; }

    public Action<HTTPRequest, HTTPResponse?>? Callback { get; set; } = callback;

    /// <summary>How often it is sent again when the server cannot be reached.</summary>
    public int MaxRetries { get; set; }

    public TimeSpan Timeout { get; set; } = TimeSpan.FromSeconds(60);

    public byte[]? Body { get; set; }

    public string? ContentType { get; set; }

    public HTTPRequestStates State { get; private set; }

    /// <summary>Why there is no response.</summary>
    public Exception? Exception { get; private set; }

    /// <summary>An address without a host is for the server that stands in this program.</summary>
    private HttpMessageInvoker Way => url.StartsWith('/') ? new HttpMessageInvoker(OwnServer, disposeHandler: false) : NetHelper.Client;

    public void SetHeader(string name, string value) => headers[name] = value;

    public void Abort() => abort.Cancel();

    /// <summary>Ends when the callback has run. Whatever happens on the way is no exception here.</summary>
    public async Task Send()
    {
        State = HTTPRequestStates.Processing;
        var response = await Try();
        for (var retry = 0; State == HTTPRequestStates.Error && retry < MaxRetries; retry++) response = await Try();
        Callback?.Invoke(this, response);
    }

    private async Task<HTTPResponse?> Try()
    {
        using var time = CancellationTokenSource.CreateLinkedTokenSource(abort.Token);
        time.CancelAfter(Timeout);
        try
        {
            using var message = CreateMessage();
            using var response = await Way.SendAsync(message, time.Token);
            var data = await response.Content.ReadAsByteArrayAsync(time.Token);
            State = HTTPRequestStates.Finished;
            return new HTTPResponse(response.StatusCode, response.ReasonPhrase ?? "", data);
        }
        catch (OperationCanceledException exception)
        {
            State = abort.IsCancellationRequested ? HTTPRequestStates.Aborted : HTTPRequestStates.TimedOut;
            Exception = exception;
        }
        catch (Exception exception) when (exception is HttpRequestException or IOException or InvalidOperationException or FormatException)
        {
            State = HTTPRequestStates.Error;
            Exception = exception;
        }
        return null;
    }

    private HttpRequestMessage CreateMessage()
    {
        var message = new HttpRequestMessage(method, new Uri(BuiltIn, url));
        foreach (var (name, value) in headers) message.Headers.TryAddWithoutValidation(name, value);
        if (Body == null) return message;
        message.Content = new ByteArrayContent(Body);
        if (ContentType != null) message.Content.Headers.ContentType = MediaTypeHeaderValue.Parse(ContentType);
        return message;
    }

    /// <summary>It goes with the other singletons, so every run of the game begins with the shipped server.</summary>
    private sealed class InUse : TSingleton<InUse>
    {
        public HttpMessageHandler Server { get; set; } = new BuiltInServer();
    }
}
