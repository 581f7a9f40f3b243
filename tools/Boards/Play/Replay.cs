using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// Writes down solutions, and plays written ones on the rules of the game. The cards of a layout are numbered in the order in which its solution
/// clears them, so the words are all that is written: a capital letter is the next card, a small one is the copy that a
/// stacked card gives.
/// </summary>
public static class Replay
{
    internal static IEnumerable<string> SolutionWords(this Board board) =>
        from play in board.Solution
        let letters = play.Word.Cards.Zip(play.Taps, (letter, tap) => tap.Copy ? letter.ToLowerInvariant() : letter)
        select string.Concat(letters);

    /// <returns>Null when every word was accepted, else what went wrong.</returns>
    public static string? Play(LevelBoard level, IEnumerable<string> words, Func<string, bool> isWord)
    {
        var cards = new Queue<BaseCard>(level.Grid.GetAllItems().OrderBy(card => card.data.cardId));
        foreach (var word in words)
        {
            while (Said(level).Length < word.Length)
            {
                var letter = word[Said(level).Length];
                var card = char.IsLower(letter) ? FindStack(level, char.ToUpperInvariant(letter)) : NextCard(cards);
                if (card == null || !level.Tap(card))
                    return $"{word}: the letter after {Said(level)} cannot be played";
            }

            if (!level.Submit(isWord))
                return $"{word} is refused; the tray says {Said(level)}";
        }

        return null;
    }

    private static string Said(LevelBoard level) => level.Grid.GetSelectWord().word;

    /// <summary>The second card of a magnet pair has followed the first already.</summary>
    private static BaseCard? NextCard(Queue<BaseCard> cards)
    {
        while (cards.TryDequeue(out var card))
        {
            if (card is { selected: false, cleared: false })
                return card;
        }

        return null;
    }

    private static BaseCard? FindStack(LevelBoard level, char letter) =>
        level.GetPlayable().Where(card => card.remain > 1 && card.data.word[0] == letter).MinBy(card => card.remain);
}
