namespace Cardwise.Boards;

/// <summary>
/// A drawing in text: one line a row of cards, two columns a card, every line centred on the middle axis.
/// "o" is a card, "^" one that sits higher, "v" one that sits lower, a digit one with a fixed layer.
/// Rows that end in "*" may stand more than once: so a figure grows.
/// </summary>
sealed class Figure(string name, IReadOnlyList<string> rows, IReadOnlyList<int> repeatable)
{
    const int Nudge = 36;
    const int MaxHalfHeight = 412;

    public string Name { get; } = name;
    public int Rows => rows.Count;
    public int Columns { get; } = rows.Max(r => r.Length);
    public bool HasFixedLayers { get; } = rows.Any(r => r.Any(char.IsAsciiDigit));
    public int CardsIn(int row) => rows[row].Count(IsCard);

    /// <summary>Lays the cards out. The order tells for two cards that meet which one is the lower.</summary>
    public Shape Lay(string variant, int cardStep, int rowStep, Func<int, double, double> order)
    {
        var places = new List<(int X, int Y, double Height, int Fixed)>();
        for (var row = 0; row < rows.Count; row++)
        {
            var line = rows[row];
            for (var column = 0; column < line.Length; column++)
            {
                if (!IsCard(line[column]))
                    continue;
                var half = column - (line.Length - 1) / 2.0;
                var y = (rows.Count - 1) * rowStep / 2 - row * rowStep + line[column] switch { '^' => Nudge, 'v' => -Nudge, _ => 0 };
                var layer = char.IsAsciiDigit(line[column]) ? line[column] - '0' : 0;
                places.Add(((int)Math.Round(half * cardStep / 2), y, order(row, half), layer));
            }
        }

        return new Shape(Name, variant, HasFixedLayers ? places.Select(p => new Spot(p.Fixed, p.X, p.Y)) : Stack(places));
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

    static bool IsCard(char c) => c is 'o' or '^' or 'v' || char.IsAsciiDigit(c);

    /// <summary>Gives every card the lowest layer above all cards it lies on.</summary>
    static List<Spot> Stack(List<(int X, int Y, double Height, int Fixed)> places)
    {
        var laid = new List<Spot>();
        foreach (var place in places.OrderBy(p => p.Height))
        {
            var spot = new Spot(0, place.X, place.Y);
            var below = laid.Where(s => s.Meets(spot)).Select(s => s.Layer).DefaultIfEmpty(0).Max();
            laid.Add(spot with { Layer = below + 1 });
        }

        return laid;
    }
}
