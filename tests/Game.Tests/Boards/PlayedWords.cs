/*
 * Collects the words of a replayed level while they lie in the tray and afterwards judges them
 * against the bonus goal of a table row.
 */
using System.Globalization;
using MainGame;
using TableDataConfig;

namespace Game.Tests.Boards;

/// <summary>The words of a level that count for its bonus goal.</summary>
internal sealed class PlayedWords
{
    private readonly List<SelectWordData> words = [];

    /// <summary>Notes the word in the tray.</summary>
    public bool Add(VantleGrid grid)
    {
        // Has to run before the word is submitted, while the tray still holds it. The result is
        // true so that the call can end a condition without changing its outcome.
        words.Add(grid.GetSelectWord());
        return true;
    }

    public bool Meet(LevelRow level, int score)
    {
        // The numbers are joined by underscores. For type 2, "4_3" asks for at least three words
        // of four or more cards; types 2 and 8 need both numbers.
        var numbers = Array.ConvertAll(level.bonusNum.Split('_'), text => double.Parse(text, CultureInfo.InvariantCulture));
        // Type 4 measures letters, while 2 and 8 count cards. Types 7 and 10 take a maximum, which
        // throws if no word was added. A type not listed counts as missed.
        return level.bonusType switch
        {
            0 => true,
            1 => score >= numbers[0],
            2 => words.Count(word => word.words.Count >= numbers[0]) >= numbers[1],
            4 => words.TrueForAll(word => word.word.Length != numbers[0]),
            5 => words.Count <= numbers[0],
            6 => words.Sum(word => word.GetGoldNum()) >= numbers[0],
            7 => words.Max(word => word.GetGoldNum()) >= numbers[0],
            8 => words.Count(word => word.HasType(CardType.Head) && word.words.Count >= numbers[0]) >= numbers[1],
            9 => words.Sum(Silver) >= numbers[0],
            10 => words.Max(Silver) >= numbers[0],
            _ => false,
        };
    }

    private static int Silver(SelectWordData word) => word.words.Count(card => card.IsSilverClone());
}
