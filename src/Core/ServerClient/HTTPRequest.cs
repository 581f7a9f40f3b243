using System.Net.Http.Headers;
using Cardwise.Server;
using ZendaFramework;

namespace MainGame;

/// <summary>One request to a server. Its callback runs once, on the main thread, with the response if there is one.</summary>
public sealed class HTTPRequest(HttpMethod method, string url, Action<HTTPRequest, HTTPResponse?>? callback = null)
{
    private const int LongestReply = 32 * 1024 * 1024;
    private const int LargeBody = 1024 * 1024;
    private const int BadToken = 401;

    private static readonly Uri BuiltIn = new("http://localhost");

    private readonly CancellationTokenSource abort = new();
    private readonly Dictionary<string, string> headers = [];
    private bool showsToken;
    private bool hasSecret;

    /// <summary>Answers the requests whose address has no host.</summary>
    public static HttpMessageHandler OwnServer { get => InUse.S.Server; set => InUse.S.Server = value; }

    /// <summary>Carries all other requests.</summary>
    public static HttpMessageInvoker Network { get => InUse.S.Network; set => InUse.S.Network = value; }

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
    private HttpMessageInvoker Way => url.StartsWith('/') ? new HttpMessageInvoker(OwnServer, disposeHandler: false) : Network;

    public void SetHeader(string name, string value) => headers[name] = value;

    /// <summary>Sends the player's token with it, for what only he may ask of the game's server.</summary>
    public HTTPRequest AsPlayer()
    {
        showsToken = true;
        return WithSecret();
    }

    /// <summary>For a request with a password, a token or a ticket: it fails rather than travel in the clear.</summary>
    public HTTPRequest WithSecret()
    {
        hasSecret = true;
        return this;
    }

    /// <summary>Nobody on the way can read what is sent there.</summary>
    public static bool IsPrivateWay(string url) =>
        url.StartsWith('/') || (Uri.TryCreate(url, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttps || address.IsLoopback));

    public void Abort() => abort.Cancel();

    /// <summary>Ends when the callback has run. Whatever happens on the way is no exception here.</summary>
    public async Task Send()
    {
        State = HTTPRequestStates.Processing;
        var response = showsToken ? await TryAsPlayer() : await TryAgainAndAgain();
        Callback?.Invoke(this, response);
    }

    private async Task<HTTPResponse?> TryAsPlayer()
    {
        var player = SaveDataMgr.S.GetGameData();
        if (player.serverToken.Length == 0) await PlayerIdentity.S.Renew();
        var (id, shown) = (player.uid, headers[ServerAccess.TokenHeader] = player.serverToken);
        var response = await TryAgainAndAgain();
        if (response is not { IsSuccess: true } || response.GetCode() != BadToken) return response;
        await PlayerIdentity.S.Renew();
        // The request names the id that the player had, which the token of another id does not open.
        if (player.serverToken == shown || player.uid != id) return response;
        headers[ServerAccess.TokenHeader] = player.serverToken;
        return await TryAgainAndAgain();
    }

    private async Task<HTTPResponse?> TryAgainAndAgain()
    {
        var response = await Try();
        for (var retry = 0; State == HTTPRequestStates.Error && retry < MaxRetries; retry++) response = await Try();
        return response;
    }

    private async Task<HTTPResponse?> Try()
    {
        using var time = CancellationTokenSource.CreateLinkedTokenSource(abort.Token);
        time.CancelAfter(Timeout);
        try
        {
            using var message = CreateMessage();
            ServerSilence.S.OnAsked();
            using var response = await SendForHeaders(message, time.Token);
            ServerSilence.S.OnAnswered();
            await response.Content.LoadIntoBufferAsync(LongestReply, time.Token);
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
            ServerSilence.S.OnAnswered();
        }
        return null;
    }

    /// <summary>Left to itself a client would read a reply of any length first.</summary>
    private Task<HttpResponseMessage> SendForHeaders(HttpRequestMessage message, CancellationToken token) =>
        Way is HttpClient client ? client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, token) : Way.SendAsync(message, token);

    private HttpRequestMessage CreateMessage()
    {
        if (hasSecret && !IsPrivateWay(url)) throw new HttpRequestException("A secret goes only to this machine or by https.");
        var message = new HttpRequestMessage(method, new Uri(BuiltIn, url));
        foreach (var (name, value) in headers) message.Headers.TryAddWithoutValidation(name, value);
        if (Body == null) return message;
        message.Content = new ByteArrayContent(Body);
        // Who is sent more than he takes hangs up, and on a slow line his refusal is lost with that. So he is asked first.
        message.Headers.ExpectContinue = Body.Length > LargeBody;
        if (ContentType != null) message.Content.Headers.ContentType = MediaTypeHeaderValue.Parse(ContentType);
        return message;
    }

    /// <summary>It goes with the other singletons, so every run of the game begins with the shipped server.</summary>
    private sealed class InUse : TSingleton<InUse>
    {
        private readonly BuiltInServer builtIn = new();

        public HttpMessageHandler Server { get => field ?? builtIn; set; }

        public HttpMessageInvoker Network { get => field ?? NetHelper.Client; set; }

        /// <summary>Also when another one has taken its place: it may have answered before, and its files are still open.</summary>
        public override void OnSingletonRelease() => builtIn.Dispose();
    }
}
