using System.Diagnostics;

namespace Cardwise.Strangers;

/// <summary>Somebody at another address who asks for nothing but the time, with a new connection for each answer.</summary>
internal static class Neighbour
{
    /// <summary>A program's first answer takes longer, which is no stranger's doing.</summary>
    public static async Task WarmUp(string server)
    {
        using var client = Sender.CreateClient(Sender.Neighbour, server);
        await client.AskTime();
    }

    /// <summary>An answer that takes longer than the longest wait counts as none.</summary>
    public static async Task<(int Asked, int Unanswered, TimeSpan Longest)> Ask(string server, TimeSpan longestWait, TimeSpan pause, CancellationToken end)
    {
        using var client = Sender.CreateClient(Sender.Neighbour, server, keepsLines: false);
        var (asked, unanswered, longest) = (0, 0, TimeSpan.Zero);
        while (!end.IsCancellationRequested)
        {
            var time = Stopwatch.StartNew();
            asked++;
            try
            {
                await client.AskTime().WaitAsync(longestWait);
            }
            catch (Exception problem) when (problem is HttpRequestException or TimeoutException)
            {
                unanswered++;
            }
            if (time.Elapsed > longest) longest = time.Elapsed;
            await Task.Delay(pause, CancellationToken.None);
        }
        return (asked, unanswered, longest);
    }
}
