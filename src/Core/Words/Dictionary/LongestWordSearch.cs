using Cardwise.Host;

namespace MainGame;

/// <summary>Tries the arrangements of some letters until one is a word, with pauses that let the frames go on.</summary>
public sealed class LongestWordSearch(Func<string, List<string>> getTrueWords)
{
    private const int MostLetters = 9;
    private const int FewestLetters = 3;
    private const int MostArrangements = 15_001;
    private const int MissesBetweenPauses = 102;
    private const float Pause = 0.01f;

    public async Task<string?> Find(List<string> letters, CancellationToken token)
    {
        var misses = 0;
        for (var length = Math.Min(letters.Count, MostLetters); length >= FewestLetters; length--)
            foreach (var arrangement in Arrange("", letters, length).Take(MostArrangements))
            {
                if (getTrueWords(arrangement) is [var word, ..]) return word;
                if (++misses % MissesBetweenPauses != 0) continue;
                await Wait.Seconds(Pause);
                token.ThrowIfCancellationRequested();
            }
        return null;
    }

    /// <summary>All orders in which letters can be put behind a beginning until it has the length, the first letter changing last.</summary>
    public static IEnumerable<string> Arrange(string beginning, IReadOnlyList<string> letters, int length)
    {
        if (beginning.Length == length) return [beginning];
        return letters.SelectMany((letter, i) => Arrange(beginning + letter, [.. letters.Take(i), .. letters.Skip(i + 1)], length));
    }
}
