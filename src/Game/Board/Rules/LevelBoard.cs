namespace MainGame;

/// <summary>
/// One level being played: the board with its tray, the words accepted so far and what they earned. The play screen, the
/// tests and the tool that designs boards all play through it.
/// </summary>
public sealed class LevelBoard(GridData deal, BoardServices services)
{
    public VantleGrid Grid { get; } = new(deal, services);

    public int Score { get; private set; }

    public bool IsWon => Grid.GetRemainCardCount() == 0;

    /// <summary>The cards that a tap would take into the tray now.</summary>
    public List<BaseCard> GetPlayable() => Grid.GetAllItems().FindAll(Grid.CanTake);

    /// <summary>Submits the word in the tray.</summary>
    /// <param name="isWord">Whether the dictionary has the word, whose wild letters stand for any other.</param>
    /// <returns>False when it is no word, or its cards do not go together; the tray then stays as it is.</returns>
    public bool Submit(Func<string, bool> isWord)
    {
        if (Grid.selectCards.Count == 0 || Grid.CanSubmit() != WordRefusal.None || !isWord(Grid.GetSelectWord().word)) return false;
        Score += Grid.GetWordScore();
        Grid.ClearSelect();
        return true;
    }
}
