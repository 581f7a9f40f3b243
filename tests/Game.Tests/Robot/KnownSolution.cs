namespace MainGame.Tests.Robot;

/// <summary>
/// The words that clear a board, as somebody remembers them who has played it. It ends where a lesson or a booster has changed
/// the cards.
/// </summary>
internal sealed class KnownSolution
{
    private readonly LevelBoard board;
    private readonly Queue<List<(string Letter, BaseCard? Card)>> words = [];

    public KnownSolution(LevelRun run)
    {
        board = run.Board;
        var cards = new Queue<BaseCard>(board.Grid.GetAllItems().OrderBy(card => card.data.cardId));
        foreach (var word in WrittenSolutions.ByLayout.GetValueOrDefault(run.config.levelConfigName, [])) words.Enqueue([.. Read(word, cards)]);
    }

    /// <summary>Cards are numbered in the order in which the solution takes them; a small letter is a copy from a stack.</summary>
    private static IEnumerable<(string Letter, BaseCard? Card)> Read(string word, Queue<BaseCard> cards)
    {
        for (var i = 0; i < word.Length;)
        {
            var card = char.IsLower(word[i]) ? null : cards.Dequeue();
            var length = Math.Min(card?.data.word.Length ?? 1, word.Length - i);
            yield return (word.Substring(i, length).ToUpperInvariant(), card);
            i += Math.Max(1, length);
        }
    }

    /// <summary>The cards of the next word, some of which may lie in the tray; null when nothing is known any more.</summary>
    public List<BaseCard>? FindNext()
    {
        while (words.TryPeek(out var played) && played.TrueForAll(letter => letter.Card is { cleared: true })) words.Dequeue();
        if (!words.TryPeek(out var word)) return null;
        var cards = word.ConvertAll(letter => letter.Card ?? FindStack(letter.Letter));
        var open = board.GetPlayable();
        var isAsKnown = cards.Zip(word).All(pair => pair.First is { } card && (card.selected || open.Contains(card)) && card.data.word == pair.Second.Letter);
        if (isAsKnown && board.Grid.selectCards.TrueForAll(cards.Contains)) return cards!;
        words.Clear();
        return null;
    }

    private BaseCard? FindStack(string letter) =>
        board.GetPlayable().Where(card => card.remain > 1 && card.data.word == letter).MinBy(card => card.remain);
}
