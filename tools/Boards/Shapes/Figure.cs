namespace Cardwise.Boards;

/// <summary>
/// A drawing in text: one line a row of cards, two columns a card, every line centred on the middle axis.
/// "o" is a card, "^" one that sits higher, "v" one that sits lower.
/// Rows that end in "*" may stand more than once: so a figure grows.
/// </summary>
internal sealed class Figure(string name, IReadOnlyList<string> rows, IReadOnlyList<int> repeatable)
{
    private const int Nudge = 36;
    private const int MaxHalfHeight = 412;

    public string Name { get; } = name;
    public int Rows => rows.Count;
    public int Columns { get; } = rows.Max(r => r.Length);

    /// <summary>Lays the cards out.</summary>
    public Shape Lay(Relief relief, int cardStep, int rowStep)
    {
        var places =
            from row in Enumerable.Range(0, rows.Count)
            from column in Enumerable.Range(0, rows[row].Length)
            let card = rows[row][column]
            where card is 'o' or '^' or 'v'
            let x = (2 * column - rows[row].Length + 1) * cardStep / 4
            let y = (rows.Count - 1 - 2 * row) * rowStep / 2 + card switch { '^' => Nudge, 'v' => -Nudge, _ => 0 }
            select new Place(x, y, relief.Height(row, Math.Abs((double)x) / cardStep, rows.Count));
        return new Shape(Name, $"{rows.Count} {relief.Name}", relief.Run, Layering.Stack(places));
    }

    /// <summary>The largest step between rows, up to the wished one, with which the figure fits the board.</summary>
    public int FittingRowStep(int wished) => rows.Count < 2 ? wished : Math.Min(wished, 2 * MaxHalfHeight / (rows.Count - 1));

    /// <summary>The figure with its repeatable rows standing once more for each of the given times.</summary>
    public Figure Stretched(int times)
    {
        if (repeatable.Count == 0 || times == 0)
            return this;
        var block = repeatable.Select(r => rows[r]).ToList();
        var after = repeatable[^1] + 1;
        var more = Enumerable.Repeat(block, times).SelectMany(b => b);
        return new Figure(Name, [.. rows.Take(after), .. more, .. rows.Skip(after)], []);
    }
}
