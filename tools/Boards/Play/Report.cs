/*
 * Plays levels with simulated players and prints the results to the console, along with summaries
 * of boards and days that callers hand in. Both PrintPlay methods get their games from
 * PlayedLevel.Play and pass groups of levels to the private Print, which makes one row of
 * averages. All output ends in Write.
 */
using System.Globalization;

namespace Cardwise.Boards;

/// <summary>Prints how the boards play.</summary>
internal static class Report
{
    private const int WorstLevels = 10;

    private static readonly (int First, int Last)[] Stretches = [(5, 20), (21, 100), (101, 300), (301, 600), (1001, 1340)];

    /// <summary>How many players get stuck: by stretches of levels, then on ordinary and hard levels, and where most do.</summary>
    /// <param name="step">Plays only every so manieth level, which is quicker.</param>
    public static void PrintPlay(WordPools pools, int step)
    {
        foreach (var language in Stage.Languages)
        {
            // All stretches are played in one go and only filtered afterwards. The step must not
            // be zero, as it divides the level number.
            var levels = PlayedLevel.Play(Stretches.SelectMany(s => Stage.Range(language, s.First, s.Last)).Where(s => s.Level % step == 0), pools);
            Write($"{language}: stuck, three stars when won, and for one word: {string.Join(", ", Habit.All.Select(habit => habit.Name))}");
            foreach (var (first, last) in Stretches)
                Print($"{first}-{last}", levels.FindAll(level => level.Stage.Level >= first && level.Stage.Level <= last));
            // The index ^2 is the last stretch but one, so levels after 600 stay out of the groups
            // and the worst list. A stretch added at the end would move that limit.
            var written = levels.FindAll(level => level.Stage.Level <= Stretches[^2].Last);
            // Whole-number division rounds down to the hundred: level 257 goes to 200, level 57 to
            // 0.
            foreach (var grade in written.GroupBy(level => (Hundred: level.Stage.Level / 100 * 100, level.Stage.Kind)).OrderBy(group => group.Key))
                Print($"from {grade.Key.Hundred} {grade.Key.Kind}", [.. grade]);
            Write($"worst: {string.Join(", ", written.OrderByDescending(level => level.Casual.Stuck).Take(WorstLevels).Select(l => $"{l.Stage.Level} {l.Casual.Stuck:P0}"))}");
        }
    }

    /// <summary>How each level plays.</summary>
    public static void PrintPlay(WordPools pools, string language, int first, int last)
    {
        foreach (var level in PlayedLevel.Play(Stage.Range(language, first, last), pools))
            Print($"{level.Stage.Level} {level.Stage.Layout} {level.Cards}", [level]);
    }

    private static void Print(string title, List<PlayedLevel> levels)
    {
        // An average of nothing would throw, and a large step can empty a stretch: a step of 50
        // leaves no level in 5-20.
        if (levels.Count == 0)
            return;
        // Trials stand in the order of Habit.All, so the index finds the right player. Each level
        // weighs the same, however many games it had.
        var players = Habit.All.Select((_, i) => $"{levels.Average(l => l.Trials[i].Stuck),5:P0} {levels.Average(l => l.Trials[i].Tripled),4:P0} {levels.Average(l => l.Trials[i].Lucky),4:P0}");
        Write($"{title,-22} {string.Join("  ", players)}");
    }

    /// <summary>How many players come to letters without an everyday word on a first board.</summary>
    public static void Print(Wish wish, Prospects[] players) =>
        Write($"{wish.Language} {wish.FirstLevel} lost: {string.Join(", ", players.Select(player => $"{player.Name} {player.Lost(wish):P0}"))}");

    public static void Print(List<Day> days)
    {
        Write($"{days.Count} days on {days.DistinctBy(d => d.Board.Shape.Figure).Count()} figures, won {days.Average(d => d.Wins):P0}");
        Write($"scores: weak {days.Average(d => d.Weak):0}, middling {days.Average(d => d.Middling):0}, best {days.Average(d => d.Best):0}");
    }

    /// <summary>
    /// Needs at least one day, since the average of an empty list throws.
    /// </summary>
    public static void Print(List<(double Won, double Placed)> firstTries) => Write(
        $"a good player's first try wins {firstTries.Average(day => day.Won):P0} of {firstTries.Count} days, and is mostly among the best fifty on {firstTries.Count(day => day.Placed > 0.5)}");

    /// <summary>
    /// Taking a FormattableString puts off formatting, so that the line's own numbers come out the
    /// same under any system culture.
    /// </summary>
    private static void Write(FormattableString line) => Console.WriteLine(line.ToString(CultureInfo.InvariantCulture));
}
