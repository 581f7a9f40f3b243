using System.Globalization;
using MainGame;

namespace Cardwise.Boards;

/// <summary>The words of a level that count for its bonus goal.</summary>
public sealed class PlayedWords
{
    private readonly List<SelectWordData> words = [];

    /// <summary>Notes the word in the tray.</summary>
    public bool Add(VantleGrid grid)
    {
        words.Add(grid.GetSelectWord());
        return true;
    }

    /// <summary>Whether a bonus goal of a level is met, by its kind and number in the level tables.</summary>
    public bool Meet(int bonusType, string bonusNum, int score)
    {
        var numbers = Array.ConvertAll(bonusNum.Split('_'), text => double.Parse(text, CultureInfo.InvariantCulture));
        return bonusType switch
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
