namespace UI.Tessel;

/// <remarks>A selection starts on a letter, runs straight along a row or a column, and ends before the first empty cell.</remarks>
public sealed partial class GridHandler : IPressHandler, IDragHandler, IReleaseHandler
{
    private List<GridCell> selectedGridCells = [];
    private GridCell? selectStart;
    private bool m_HorizontalWord, m_ForwardWord;

    public enum SelectState { None, Selecting }

    public event Action<string>? OnSelectedWordChanged;

    /// <summary>The letters, their positions, whether they lie in one row, and whether they run to the right or upwards.</summary>
    public event Action<string, List<int[]>, bool, bool>? OnWordSelected;

    public SelectState selectState => selectStart == null ? SelectState.None : SelectState.Selecting;

    public string selectedWord => string.Concat(selectedGridCells.Select(cell => cell.letter));

    public void OnPress(PointerEvent pointer) => OnDrag(pointer);

    public void OnDrag(PointerEvent pointer)
    {
        if (ready) UpdateSelected(pointer.Position);
    }

    public void OnRelease(PointerEvent pointer)
    {
        if (!ready) return;
        UpdateSelected(pointer.Position);
        if (selectState == SelectState.Selecting) NotifyGuidePointerUp();
        else ClearSelection();
    }

    void IDragHandler.OnDragBegin(PointerEvent pointer) { }

    void IDragHandler.OnDragEnd(PointerEvent pointer) { }

    /// <summary>Lets a lesson select without the pointer.</summary>
    public void UpdateNoviceGuideTiles(GridCell? start, GridCell? end)
    {
        if (start != null && end != null) SetSelectedTiles(start, end);
    }

    /// <summary>Reports the selection and lets go of it.</summary>
    public void NotifyGuidePointerUp()
    {
        DeselectTiles(selectedGridCells);
        OnWordSelected?.Invoke(selectedWord, GetGridCellPositions(selectedGridCells), m_HorizontalWord, m_ForwardWord);
        ClearSelection();
    }

    public void DeselectTiles(List<GridCell>? gridCells)
    {
        foreach (var tile in TilesOf(gridCells ?? [])) tile.SetSelected(false, false);
    }

    public void ResetClickState()
    {
        DeselectTiles(selectedGridCells);
        ClearSelection();
        m_NumTilesMoving = m_NumTileHitting = 0;
    }

    private void UpdateSelected(Vector2 screenPosition)
    {
        var point = GetLocalPosition(screenPosition);
        selectStart ??= GetGridCellAt(point) is { isBlank: false } touched ? touched : null;
        if (selectStart is { } start) SetSelectedTiles(start, InLineWith(start, GetClosestGridCell(point)!));
    }

    /// <summary>The cell that is as far along the row or the column of the start, whichever way is longer.</summary>
    private GridCell InLineWith(GridCell start, GridCell cell) =>
        Math.Abs(cell.row - start.row) > Math.Abs(cell.col - start.col) ? grid[cell.row][start.col] : grid[start.row][cell.col];

    private void SetSelectedTiles(GridCell start, GridCell end)
    {
        var before = selectedGridCells;
        DeselectTiles(before);
        selectedGridCells = [];
        m_ForwardWord = end.row >= start.row && end.col >= start.col;
        foreach (var cell in Steps(start.row, end.row).SelectMany(row => Steps(start.col, end.col).Select(col => grid[row][col])))
        {
            m_HorizontalWord = cell.row == start.row;
            if (cell.letterTile is not { } tile) break;
            tile.SetSelected(true, justSelected: !before.Contains(cell));
            selectedGridCells.Add(cell);
        }
        OnSelectedWordChanged?.Invoke(selectedWord);
    }

    /// <summary>Both ends included, upwards or downwards.</summary>
    private static IEnumerable<int> Steps(int from, int to) => Enumerable.Range(0, Math.Abs(to - from) + 1).Select(i => to < from ? from - i : from + i);

    private void ClearSelection()
    {
        (selectStart, m_HorizontalWord, m_ForwardWord) = (null, false, false);
        selectedGridCells.Clear();
    }
}
