using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// The board of a run as the robot imagines it: the same rules, an empty tray and no stock. A word is given by the places of
/// its cards, which are the same on every copy.
/// </summary>
internal sealed class BoardCopy
{
    /// <summary>The place of the pile's open card.</summary>
    public const int Pile = -1;

    private const int Nowhere = -2;

    private readonly WordMapModel words = PlayerArchitecture.S.GetModel<WordMapModel>();

    public BoardCopy(LevelRun run)
    {
        var saved = run.Board.Save();
        saved.Pile.leftCardData.Clear();
        var uids = new Queue<long>(run.gridData.data.Select(card => card.UID));
        var lastUid = 0L;
        Board = new LevelBoard(run.gridData.Clone(uids.Dequeue), new BoardServices(words, () => --lastUid, new Random(1)), saved: saved);
        Board.Grid.UnselectAll();
    }

    public LevelBoard Board { get; }

    /// <summary>Where the cards in the tray came from.</summary>
    public static int[] PlacesInTray(LevelBoard board)
    {
        var cards = board.Grid.GetAllItems();
        return [.. board.Grid.selectCards.Select(card => card switch
        {
            { isExtra: true } => Pile,
            { isWild: true } => Nowhere,
            _ => cards.IndexOf((card as CloneCard)?.cloneCard ?? card),
        })];
    }

    public static BaseCard? CardAt(LevelBoard board, int place) =>
        place == Pile ? board.Extra.rightCardStack.LastOrDefault() : board.Grid.GetAllItems()[place];

    /// <summary>Lays the word and submits it; false when the rules or the dictionary refuse.</summary>
    public bool TryPlay(int[] word)
    {
        // A magnet brings the next card along.
        while (Board.Grid.selectCards.Count < word.Length)
            if (CardAt(Board, word[Board.Grid.selectCards.Count]) is not { selected: false } card || !Board.Tap(card)) return false;
        return PlacesInTray(Board).SequenceEqual(word) && Board.Submit(said => words.GetTrueWords(said).Count > 0);
    }
}
