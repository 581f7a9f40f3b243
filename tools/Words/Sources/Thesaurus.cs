using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace WordLists;

/// <summary>
/// A thesaurus of the MyThes packages. Its first line names the encoding. Then each entry says <c>word|lines</c>, and each of these lines
/// <c>part|word|word…</c>: words that share one of its meanings.
/// </summary>
internal sealed partial class Thesaurus
{
    /// <param name="Part">What the thesaurus says of the kind of word, such as "(s.)"; often nothing that helps.</param>
    public sealed record Line(string Part, string[] Words);

    private readonly Dictionary<string, List<Line>> entries = new(StringComparer.Ordinal);

    public Thesaurus(string name)
    {
        var path = $"/usr/share/mythes/{name}.dat";
        using var text = new StreamReader(path, File.ReadLines(path).First() == "UTF-8" ? Encoding.UTF8 : Encoding.Latin1);
        text.ReadLine();
        while (text.ReadLine()?.Split('|') is [var word, var count])
        {
            if (!entries.TryGetValue(word, out var lines)) entries.Add(word, lines = []);
            for (var i = int.Parse(count, CultureInfo.InvariantCulture); i > 0; i--)
            {
                var columns = text.ReadLine()!.Split('|');
                var line = new Line(columns[0].Trim(), [.. columns[1..].Select(column => Remark().Replace(column, "").Trim()).Distinct()]);
                if (!lines.Exists(other => other.Words.ToHashSet().SetEquals(line.Words))) lines.Add(line);
            }
        }
    }

    public IEnumerable<string> Words => entries.Keys;

    public IReadOnlyList<Line> LinesOf(string word) => entries.GetValueOrDefault(word, []);

    [GeneratedRegex(@" *\(.*?\)")]
    private static partial Regex Remark();
}
