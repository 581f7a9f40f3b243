/*
 * Turns the text files in the "figures" folder beside the program into figures, one after another
 * as they are asked for. The first character of a line decides what it is, so rows must be
 * indented.
 */
namespace Cardwise.Boards;

/// <summary>Reads the drawings: a name in a line of its own, the rows under it, an empty line between two figures.</summary>
internal static class FigureFile
{
    /// <summary>
    /// Ordinal order keeps the sequence of figures independent of the machine's culture.
    /// </summary>
    public static IEnumerable<Figure> ReadAll() =>
        Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "figures"), "*.txt").Order(StringComparer.Ordinal).SelectMany(Read);

    private static IEnumerable<Figure> Read(string path)
    {
        string? name = null;
        var rows = new List<string>();
        var repeatable = new List<int>();
        // The added empty line closes a last figure that has none after it.
        foreach (var line in File.ReadLines(path).Append(""))
        {
            if (line.Length > 0 && line[0] != ' ')
            {
                name = line.Trim();
            }
            else if (line.Trim().Length > 0)
            {
                // Noted before the row is added, so the count is that row's index.
                if (line.EndsWith('*'))
                    repeatable.Add(rows.Count);
                rows.Add(line.TrimEnd('*').Trim());
            }
            else if (name != null && rows.Count > 0)
            {
                // Copied, since both lists are cleared for the next figure.
                yield return new Figure(name, [.. rows], [.. repeatable]);
                name = null;
                rows.Clear();
                repeatable.Clear();
            }
        }
    }
}
