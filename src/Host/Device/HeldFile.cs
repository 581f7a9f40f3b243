using System.Diagnostics;

namespace Cardwise.Host;

/// <summary>A backup, a search or a virus scanner may hold a file for a moment, which is nobody's concern.</summary>
public static class HeldFile
{
    private const float Patience = 5;

    private static readonly TimeSpan BetweenTries = TimeSpan.FromSeconds(0.5);

    /// <summary>Tries until it works; false when it does not in all that time.</summary>
    public static bool Outwait(Func<bool> work, float seconds = Patience)
    {
        for (var time = Stopwatch.StartNew(); !work(); Thread.Sleep(BetweenTries))
            if (time.Elapsed.TotalSeconds >= seconds) return false;
        return true;
    }
}
