using System.Net;

namespace MainGame.Tests;

/// <summary>Stands in for the game's server and answers as a test wants, by the path that is asked for.</summary>
public sealed class ScriptedServer(Func<string, Task<HttpResponseMessage>> answer) : HttpMessageHandler
{
    /// <summary>Every address that was asked for.</summary>
    public List<Uri> Asked { get; } = [];

    public static Task<HttpResponseMessage> Say(string text, int status = 200) =>
        Task.FromResult(new HttpResponseMessage((HttpStatusCode)status) { Content = new StringContent(text) });

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        Asked.Add(request.RequestUri!);
        return answer(request.RequestUri!.AbsolutePath).WaitAsync(cancellationToken);
    }
}
