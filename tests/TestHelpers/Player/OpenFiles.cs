using Xunit;

namespace MainGame.Tests;

/// <summary>Windows does not delete a file that somebody has open, so a test that leaves one would fail there alone.</summary>
internal static class OpenFiles
{
    /// <summary>Linux lists there what this process has open.</summary>
    private const string List = "/proc/self/fd";

    private static readonly string Folders = Path.Combine(Path.GetTempPath(), "cardwise-");

    /// <summary>They stay open, but are the fault of one test and not of all that follow.</summary>
    private static readonly HashSet<string> Told = [];

    /// <summary>To be called when all games of a test are gone, with their folders.</summary>
    public static void AssertNone()
    {
        if (!Directory.Exists(List)) return;
        var open = Directory.GetFiles(List).Select(file => new FileInfo(file).LinkTarget).OfType<string>();
        string[] left = [.. open.Where(file => file.StartsWith(Folders, StringComparison.Ordinal) && Told.Add(file))];
        Assert.True(left.Length == 0, $"Nobody has closed {string.Join(", ", left)}.");
    }
}
