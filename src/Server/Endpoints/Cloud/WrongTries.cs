namespace Cardwise.Server;

/// <summary>The passwords that were tried in the last minute. A try counts as wrong until it proves right, so that many at once gain nothing.</summary>
internal sealed class WrongTries
{
    private const int Most = 5;

    private static readonly TimeSpan Memory = TimeSpan.FromMinutes(1);

    private readonly List<(string Account, DateTimeOffset Time)> tries = [];

    /// <summary>Refuses the try that is one too many.</summary>
    public void Count(string account, DateTimeOffset now)
    {
        lock (tries)
        {
            tries.RemoveAll(old => (now - old.Time).Duration() >= Memory);
            if (tries.Count(other => other.Account == account) >= Most) throw new Refusal(Refusal.TooMany, "too many wrong passwords");
            tries.Add((account, now));
        }
    }

    public void TakeBack(string account, DateTimeOffset time)
    {
        lock (tries) tries.Remove((account, time));
    }
}
