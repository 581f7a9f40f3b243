namespace MainGame;

/// <summary>
/// One level being played: the board with its tray, the extra pile and the score. The play screen, the tests and the tool
/// that designs boards all play through it.
/// </summary>
public sealed class LevelBoard
{
    /// <param name="deal">The deal, whose cards have their ids. It changes with every letter that play gives.</param>
    /// <param name="extra">The level's extra pile, if it has one.</param>
    /// <param name="saved">What <see cref="Save"/> gave, to go on with a level.</param>
    public LevelBoard(GridData deal, BoardServices services, ExtraTerms? extra = null, SavedBoard? saved = null)
    {
        Grid = new VantleGrid(deal, services, saved?.Cards);
        Extra = new VantleExtraGrid(Grid, extra ?? ExtraTerms.None, deal.wordExtraDatas, saved?.Pile);
        Score = saved?.Score ?? 0;
        // A pile card in the tray is the open one.
        if (saved == null || !IsWon && !Grid.selectCards.Exists(card => card.isExtra)) Extra.SubmitTryNext();
    }

    public VantleGrid Grid { get; }

    public VantleExtraGrid Extra { get; }

    public int Score { get; private set; }

    public bool IsWon => Grid.GetRemainCardCount() == 0;

    /// <summary>The cards that a tap would take into the tray now, the pile's open card included.</summary>
    public List<BaseCard> GetPlayable()
    {
        var cards = Grid.GetAllItems().FindAll(Grid.CanClick);
        if (Extra.rightCardStack is [.., var top] && !Grid.Tray.Max()) cards.Add(top);
        return cards;
    }

    /// <summary>The tap on any card.</summary>
    /// <returns>Whether anything changed.</returns>
    public bool Tap(BaseCard card) => card.isExtra ? Extra.OnCardClick(card) : Grid.OnCardClick(card);

    /// <summary>Submits the word in the tray.</summary>
    /// <param name="isWord">Whether the dictionary has the word, whose wild letters stand for any other.</param>
    /// <returns>False when it is no word, or its cards do not go together; the tray then stays as it is.</returns>
    public bool Submit(Func<string, bool> isWord)
    {
        var word = Grid.GetSelectWord().word;
        if (word.Length == 0 || Grid.CanSubmit() != WordRefusal.None || !isWord(word)) return false;
        Accept(Grid.GetWordScore());
        return true;
    }

    /// <summary>Lets the word in the tray earn its points and go, and everything answer it.</summary>
    public void Accept(int points)
    {
        var hasGloves = Grid.GetSelectWord().HasType(CardType.Gloves);
        Score += points;
        Grid.ClearSelect();
        if (IsWon) return;
        Extra.SubmitTryNext();
        if (hasGloves) Grid.GlovesShuffle();
    }

    /// <summary>Points that no word earned, such as those for cards left over.</summary>
    public void AddPoints(int points) => Score += points;

    public SavedBoard Save() => new(Grid.GetBaseCardDataList(), Extra.GetExtraSaveData(), Score);
}
