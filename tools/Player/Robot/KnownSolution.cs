namespace MainGame.Playing;

/// <summary>
/// The words that clear a board, as somebody remembers them who has played it. It ends where a lesson or a booster has changed
/// the cards.
/// </summary>
public sealed class KnownSolution
{
    private static readonly Dictionary<string, string[]> ByLayout = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Robot"), "*solutions.tsv")
        .SelectMany(File.ReadLines).Select(line => line.Split('\t')).ToDictionary(line => line[0], line => line[1].Split(' '));

    private readonly LevelRun run;
    private readonly List<List<(char Letter, int? Place)>> words = [];

    /// <param name="written">The words as the board designer writes them; without them those of the level's or the day's board, if it has any.</param>
    public KnownSolution(LevelRun run, IEnumerable<string>? written = null)
    {
        this.run = run;
        var cards = new Queue<(int Index, BaseCard Item)>(run.Board.Grid.GetAllItems().Index().OrderBy(card => card.Item.data.cardId));
        written ??= ByLayout.GetValueOrDefault(run.gridData.uid ?? "", []);
        foreach (var word in written) words.Add([.. Read(word, cards)]);
    }

    /// <summary>The cards of the next word; null when nothing is known any more.</summary>
    public List<BaseCard>? FindNext() => FindPlaces()?.Select(place => BoardCopy.CardAt(run.Board, place)!).ToList();

    internal int[]? FindPlaces()
    {
        if (words.ElementAtOrDefault(run.Progress.submitWordList.Count) is not { } word) return null;
        var board = new BoardCopy(run).Board;
        foreach (var (letter, place) in word)
        {
            var card = place is { } known ? BoardCopy.CardAt(board, known) : FindStack(board, letter);
            if (card is { selected: false }) board.Tap(card);
        }
        var places = BoardCopy.PlacesInTray(board);
        if (places.Length == word.Count && new BoardCopy(run).TryPlay(places)) return places;
        words.Clear();
        return null;
    }

    /// <summary>Cards are numbered in the order in which the solution takes them; a small letter is a copy from a stack.</summary>
    private static IEnumerable<(char Letter, int? Place)> Read(string word, Queue<(int Index, BaseCard Item)> cards)
    {
        for (var i = 0; i < word.Length; i++)
        {
            if (char.IsLower(word[i]) || !cards.TryDequeue(out var card))
            {
                yield return (char.ToUpperInvariant(word[i]), null);
                continue;
            }
            yield return (word[i], card.Index);
            if (card.Item.data.word == "QU") i++;
        }
    }

    private static BaseCard? FindStack(LevelBoard board, char letter) =>
        board.GetPlayable().Where(card => card.remain > 1 && card.data.word[0] == letter).MinBy(card => card.remain);
}
