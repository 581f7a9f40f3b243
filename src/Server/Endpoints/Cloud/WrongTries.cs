namespace Cardwise.Server;

/// <summary>The passwords that were tried in the last minute. A try counts as wrong until it proves right, so that many at once gain nothing.</summary>
internal sealed class WrongTries
{
    private const int MostOfSender = 5;

    /// <summary>So many take at least ten senders: one alone keeps no owner out of his account.</summary>
    private const int MostOfAll = 50;

    private static readonly TimeSpan Memory = TimeSpan.FromMinutes(1);

    private readonly List<Try> tries = [];

    /// <summary>Refuses the try that is one too many.</summary>
    public void Count(Try next)
    {
        lock (tries)
        {
            tries.RemoveAll(old => (next.Time - old.Time).Duration() >= Memory);
            var others = tries.FindAll(other => other.Account == next.Account);
            if (others.Count >= MostOfAll || others.Count(other => other.Sender == next.Sender) >= MostOfSender)
                throw new Refusal(Refusal.TooMany, "too many wrong passwords");
            tries.Add(next);
        }
    }

    public void TakeBack(Try right)
    {
        lock (tries) tries.Remove(right);
    }

    public sealed record Try(string Account, string Sender, DateTimeOffset Time);
}
