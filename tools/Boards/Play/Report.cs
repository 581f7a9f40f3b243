using System.Globalization;

namespace Cardwise.Boards;

/// <summary>Prints how the boards play: each one, then every hundred levels together.</summary>
internal static class Report
{
    public static void Print(IReadOnlyCollection<(Wish Wish, int Cards, Trial Trial)> boards)
    {
        foreach (var (wish, cards, trial) in boards)
            Write($"{wish.FirstLevel,4} {wish.Name,-18} {cards,3} cards  {Describe([trial])}");
        var stretches = boards.GroupBy(b => (b.Wish.Language, Hundred: b.Wish.FirstLevel / 100 * 100, b.Wish.Grade));
        foreach (var group in stretches.OrderBy(g => g.Key))
        {
            var language = group.Key.Language.Length > 0 ? group.Key.Language : "ES PT";
            var grade = group.Key.Grade switch { 1 => "hard", 2 => "very hard", _ => "" };
            var trials = group.Select(b => b.Trial).ToList();
            var least = trials.Min(t => t.Wins);
            var stretch = $"{language,-5} from {group.Key.Hundred,3} {grade,-9} {trials.Count,3} boards";
            Write($"{stretch}  {Describe(trials)}, least {least:P0}");
        }
    }

    public static void Print(Wish wish, Outlook outlook)
    {
        var (all, afterLongest, alwaysLongest, least) = outlook;
        var level = $"{wish.Language} {wish.FirstLevel}";
        Write($"{level} stuck: {all,4:P0} of all, {afterLongest,4:P0} after the longest word, {alwaysLongest,4:P0} of only longest ones ({least} of {wish.Target} points)");
    }

    public static void Print(List<Day> days)
    {
        Write($"{days.Count} days on {days.DistinctBy(d => d.Board.Shape.Figure).Count()} figures, won {days.Average(d => d.Wins):P0}");
        Write($"scores: weak {days.Average(d => d.Weak):0}, middling {days.Average(d => d.Middling):0}, best {days.Average(d => d.Best):0}");
    }

    private static string Describe(List<Trial> trials) => string.Create(
        CultureInfo.InvariantCulture,
        $"won {trials.Average(t => t.Wins):P0}, {trials.Average(t => t.Stars):0.00} stars, {trials.Average(t => t.Length):0.0} letters a word");

    private static void Write(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));
}
