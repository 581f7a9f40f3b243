using Model.Tessel;

namespace UI.Tessel;

/// <remarks>A tip holds the grid, one count for each letter, until the owner takes the counts back.</remarks>
public sealed partial class GridHandler
{
    private const float SecondsPerHint = 0.05f;

    private int m_NumTileHitting;
    private Sequence? m_TipsCoroutine;

    /// <summary>The turn of one letter in a tip. The grid shows nothing of it by itself.</summary>
    public event Action<SelectableWord, int, bool>? HintPlayed;

    public void AddHintNum(int delta) => m_NumTileHitting += delta;

    public void PlayTipsWordAnim(SelectableWord selectableWord)
    {
        if (!ready) return;
        StopTipAnim();
        m_TipsCoroutine = TipsWordAnim(selectableWord);
    }

    public void StopTipAnim() => m_TipsCoroutine?.Kill();

    public void PlayHintAnim(SelectableWord selectableWord, int letterIndex, bool animate) => HintPlayed?.Invoke(selectableWord, letterIndex, animate);

    public void CleanAllHints() => UpdateCellHierarchy();

    public int[] GetHintTileRowCol(SelectableWord selectableWord, int letterIndex)
    {
        var along = selectableWord.isReversed ? selectableWord.word.Length - 1 - letterIndex : letterIndex;
        var (row, col) = (selectableWord.startRow, selectableWord.startCol);
        return selectableWord.isVertical ? [row + along, col] : [row, col + along];
    }

    /// <summary>The cells of a word in the order of its letters.</summary>
    public List<GridCell> GetNoviceGuideCells(SelectableWord word) =>
        GetGridCellsAtPositions([.. Enumerable.Range(0, word.word.Length).Select(index => GetHintTileRowCol(word, index))]);

    private Sequence TipsWordAnim(SelectableWord word)
    {
        AddHintNum(word.word.Length);
        var tip = new Sequence();
        foreach (var index in Enumerable.Range(0, word.word.Length)) tip.AppendCall(() => PlayHintAnim(word, index, true)).AppendInterval(SecondsPerHint);
        tip.BindTo(Node);
        return tip;
    }
}
