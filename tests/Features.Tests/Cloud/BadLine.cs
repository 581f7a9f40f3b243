using ZendaFramework;

namespace MainGame.Tests;

/// <summary>
/// Stands before the server, the built-in one or another, notes what is asked, and loses or delays what a test names by a piece of
/// "METHOD path".
/// </summary>
public sealed class BadLine
{
    private readonly List<TaskCompletionSource> held = [];

    public string? Loses { get; set; }

    /// <summary>Only the next one is lost.</summary>
    public string? LosesOnce { get; set; }

    /// <summary>The request arrives, and only its answer is lost.</summary>
    public string? LosesAnswer { get; set; }

    /// <summary>The program is killed while the request is on its way: nothing reaches the disk any more.</summary>
    public string? Kills { get; set; }

    public string? Holds { get; set; }

    public List<string> Asked { get; } = [];

    public int Uploads => Asked.Count(line => line == "PUT /files/copy/");

    public void Install()
    {
        OutsideServices.Server = new Handler(this, new(OutsideServices.Server));
        HTTPRequest.Network = new(new Handler(this, HTTPRequest.Network));
    }

    public void LetGo()
    {
        Holds = null;
        held.ForEach(request => request.SetResult());
        held.Clear();
    }

    private sealed class Handler(BadLine line, HttpMessageInvoker way) : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            var what = $"{request.Method} {request.RequestUri!.AbsolutePath}";
            line.Asked.Add(what);
            if (line.Loses != null && what.Contains(line.Loses)) throw new HttpRequestException("The line is down.");
            if (line.LosesOnce != null && what.Contains(line.LosesOnce))
            {
                line.LosesOnce = null;
                throw new HttpRequestException("The line was down for a moment.");
            }
            if (line.Holds != null && what.Contains(line.Holds))
            {
                line.held.Add(new());
                await line.held[^1].Task;
            }
            if (line.Kills != null && what.Contains(line.Kills)) SaveDataMgr.S.Abandon();
            var response = await way.SendAsync(request, cancellationToken);
            return line.LosesAnswer == null || !what.Contains(line.LosesAnswer) ? response : throw new HttpRequestException("The line went down.");
        }
    }
}
