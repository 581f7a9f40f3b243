using Cardwise.Boards;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// The words that clear a board, as somebody remembers them who has played it. It ends where a lesson or a booster has changed
/// the cards.
/// </summary>
public sealed class KnownSolution
{
    private readonly LevelRun run;
    private readonly List<int[]> words = [];

    /// <param name="written">The words as the board designer writes them; without them those of the level's or the day's board, if it has any.</param>
    public KnownSolution(LevelRun run, IEnumerable<string>? written = null)
    {
        this.run = run;
        var lastUid = 0L;
        var services = new BoardServices(PlayerArchitecture.S.GetModel<WordMapModel>(), () => ++lastUid, new Random(1));
        var board = new LevelBoard(run.gridData.Clone(services.NewUid), services);
        Replay.Play(board, written ?? SolutionFiles.ByBoard.GetValueOrDefault(run.gridData.uid ?? "", []), Note);

        bool Note(string word)
        {
            words.Add(BoardCopy.PlacesInTray(board));
            return true;
        }
    }

    /// <summary>The cards of all words.</summary>
    public IEnumerable<List<BaseCard>> Words => words.Select(CardsAt);

    /// <summary>The cards of the next word; null when nothing is known any more.</summary>
    public List<BaseCard>? FindNext() => FindPlaces() is { } places ? CardsAt(places) : null;

    internal int[]? FindPlaces()
    {
        if (words.ElementAtOrDefault(run.Progress.submitWordList.Count) is not { } word) return null;
        if (new BoardCopy(run).TryPlay(word)) return word;
        words.Clear();
        return null;
    }

    private List<BaseCard> CardsAt(int[] places) => [.. places.Select(place => BoardCopy.CardAt(run.Board, place)!)];
}
