using System.Text.RegularExpressions;
using Newtonsoft.Json;

namespace MainGame;

/// <summary>Downloaded levels, read and checked as a whole before any of them is kept.</summary>
/// <param name="Rows">By level.</param>
/// <param name="Boards">By name.</param>
internal sealed partial record HotFixLevelData(Dictionary<int, LevelConfig_HotFix> Rows, Dictionary<string, GridData> Boards)
{
    private const int MostCards = 400;
    private const int MostRows = 20000;
    private const int MostLetters = 1024 * 1024;

    /// <summary>Throws <see cref="InvalidDataException"/> or what the parser throws when anything in it is wrong.</summary>
    /// <param name="decipher">Makes the plain text of one entry.</param>
    public static HotFixLevelData Read(IReadOnlyCollection<string> rows, IReadOnlyDictionary<string, string> boards, Func<string, string> decipher)
    {
        Require(rows.Count <= MostRows && boards.Count <= MostRows, "there are too many entries");
        var levels = new HotFixLevelData([], []);
        foreach (var text in rows)
        {
            var row = Parse<LevelConfig_HotFix>(text, decipher);
            Require(row.id > 0 && row.wordScoreValue > 0 && Name().IsMatch(row.levelConfigName), $"the row of level {row.id} is wrong");
            levels.Rows[row.id] = row;
        }
        foreach (var (name, text) in boards)
        {
            var board = Parse<GridData>(text, decipher);
            Require(Name().IsMatch(name) && board.data is { Count: > 0 and <= MostCards } cards && !cards.Contains(null!), $"the board {name} is wrong");
            board.Fix();
            levels.Boards[name] = board;
        }
        return levels;
    }

    private static T Parse<T>(string text, Func<string, string> decipher) where T : class
    {
        Require(text.Length <= MostLetters, "an entry is too large");
        return JsonConvert.DeserializeObject<T>(decipher(text)) ?? throw new InvalidDataException("An entry is empty.");
    }

    private static void Require(bool isSo, string problem)
    {
        if (!isSo) throw new InvalidDataException($"New levels are not taken: {problem}.");
    }

    /// <summary>Names of boards are no paths.</summary>
    [GeneratedRegex(@"^[\w-]{1,64}\z", RegexOptions.CultureInvariant)]
    private static partial Regex Name();
}
