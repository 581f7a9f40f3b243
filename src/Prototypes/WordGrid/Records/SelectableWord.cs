namespace Model.Tessel;

/// <summary>A word and where it lies: from its lowest or leftmost cell on, whichever way it reads.</summary>
public sealed class SelectableWord(string word, int startRow, int startCol, bool isVertical, bool isReversed)
{
    public string word = word;
    public int startRow = startRow;
    public int startCol = startCol;
    public bool isVertical = isVertical;
    public bool isReversed = isReversed;

    public SelectableWord() : this("", 0, 0, false, false)
    {
    }

    public override string ToString() => $"{word} row:{startRow} col{startCol} isVert:{isVertical} isRev:{isReversed}";
}
