using System.Collections.Concurrent;
using Cardwise.Host;

namespace MainGame.Playing;

/// <remarks>What the game has logged in all its runs.</remarks>
public sealed partial class PlayedGame
{
    private readonly ConcurrentQueue<(HostLogLevel Level, string Text)> log = new();
    private readonly List<string> allowedErrors = [];

    public IEnumerable<string> LogLines => log.Select(line => line.Text);

    /// <summary>Those that were not allowed.</summary>
    public IEnumerable<string> Errors =>
        log.Where(line => line.Level == HostLogLevel.Error && !allowedErrors.Exists(line.Text.Contains)).Select(line => line.Text);

    /// <summary>Errors with that text in them are meant to happen, or to have happened.</summary>
    public void AllowError(string text) => allowedErrors.Add(text);

    public void ThrowIfErrors()
    {
        if (Errors.Any()) throw new PlayException(string.Join('\n', ["The game has logged errors:", .. Errors.Distinct()]));
    }

    private void Note(HostLogLevel level, string text) => log.Enqueue((level, text));
}
