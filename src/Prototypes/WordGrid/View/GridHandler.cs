/*
 * Keeps a board as rows of cells that hold pooled letter tiles below one container node, and
 * converts between cells, container places and screen points. Initialize makes the container and
 * has to run before Setup, which gives the old tiles back, works out the tile size and builds new
 * cells. Lookups and animations go through the cells, while Clear searches the container.
 */
using MainGame;
using Model.Tessel;
using TesselUtility.Utility;

namespace UI.Tessel;

/// <summary>
/// Shows a <see cref="BoardData"/> as tiles that stand on the node's lower edge, and reports the runs that are dragged out. Its
/// owner judges them and says what is to happen. Positions are pairs of row and column.
/// </summary>
public sealed partial class GridHandler : UIViewBehaviour
{
    /// <summary>
    /// CreateTile adds to it and RecycleTile removes, so a tile stays listed after its cell has let
    /// go of it.
    /// </summary>
    private readonly List<GridLetterTile> m_AllGrids = [];
    private readonly List<GridCell> m_GridCellsTemp = [];
    /// <summary>
    /// Indexed by row and then column like the board, with row 0 at the lower edge.
    /// </summary>
    private List<List<GridCell>> grid = [];

    /// <summary>Its node's name is that of the pool from which the tiles come.</summary>
    public GridLetterTile letterTilePrefab { get; set; } = null!;

    public Node gridContainer { get; private set; } = null!;

    public BoardData boardData { get; private set; } = new();

    /// <summary>
    /// Relative to the prefab's own size: a prefab 200 wide at scale 0.5 gives an activeTileWidth
    /// of 100.
    /// </summary>
    public float activeTileScale { get; private set; }

    public float activeTileWidth { get; private set; }

    public float activeTileHeight { get; private set; }

    public int gridRow { get; private set; }

    public int gridCol { get; private set; }

    /// <summary>Nothing moves or is about to, so the pointer counts.</summary>
    public bool ready => m_NumTilesMoving < 1 && m_NumTileHitting < 1 && m_ShiftMoving < 1 && !m_WaitingEffect;

    private IEnumerable<GridCell> Cells => grid.SelectMany(row => row);

    private IEnumerable<GridLetterTile> Tiles => TilesOf(Cells);

    public void Initialize()
    {
        CreateGridContainer();
        grid.Clear();
        selectedGridCells.Clear();
    }

    public void CreateGridContainer()
    {
        gridContainer = new("grid_container", Node);
        gridContainer.Fill();
    }

    public void Setup(BoardData boardData)
    {
        this.boardData = boardData;
        Clear();
        SetupGrid();
    }

    /// <summary>Gives all tiles back, also those that belong to no cell any more.</summary>
    public void Clear()
    {
        AbandonFall();
        ClearSelection();
        foreach (var tile in gridContainer.AllBelow<GridLetterTile>(includeInactive: true)) RecycleTile(tile);
        grid.Clear();
    }

    public void SetupGrid()
    {
        // Has to come before BuildCells, which derives the tile size from it.
        activeTileScale = GameBoardUtility.GetActiveTileScale(RectT, letterTilePrefab.RectT, boardData.cols, boardData.rows);
        Log.Log_Game("grid item scale:" + activeTileScale);
        BuildCells((row, col, letter) => new(row, col, letter) { letterTile = letter == BoardData.Empty ? null : CreateTile(row, col, letter) });
    }

    public List<List<GridCell>> GetGrid() => grid;

    /// <summary>
    /// Columns are centred on zero and rows are counted up from the lower edge. With 5 columns and
    /// tiles 100 wide and high in a container 800 high, row 0, column 0 lies at (-200, -350), and
    /// column 4 at x = 200.
    /// </summary>
    public Vector2 GetCellPosition(int row, int col) =>
        new(activeTileWidth * (col - (boardData.cols - 1) / 2f), activeTileHeight * (row + 0.5f) - gridContainer.Height / 2);

    public Vector2 GetLocalPosition(Vector2 screenPosition) => gridContainer.ToLocal(screenPosition);

    /// <summary>Empty cells and edges count.</summary>
    public GridCell? GetGridCellAt(Vector2 localPosition) => Cells.FirstOrDefault(cell => Vector2.LessThanOrEqualAll(
        Vector2.Abs(GetCellPosition(cell.row, cell.col) - localPosition), new Vector2(activeTileWidth, activeTileHeight) / 2));

    /// <summary>
    /// Null only when the grid has no cells; of equally near ones the first in grid order wins.
    /// </summary>
    public GridCell? GetClosestGridCell(Vector2 localPosition) => Cells.MinBy(cell => Vector2.Distance(GetCellPosition(cell.row, cell.col), localPosition));

    /// <summary>The list is used again by the next call.</summary>
    public List<GridCell> GetGridCellsAtPositions(List<int[]> gridCellPositions)
    {
        m_GridCellsTemp.Clear();
        m_GridCellsTemp.AddRange(gridCellPositions.Select(position => grid[position[0]][position[1]]));
        return m_GridCellsTemp;
    }

    public List<int[]> GetGridCellPositions(List<GridCell> gridCells) => gridCells.ConvertAll(cell => new[] { cell.row, cell.col });

    /// <summary>
    /// ConvertAll makes a list of its own, which outlasts the next call, but the shared list is
    /// refilled on the way. Empty cells stay in as null, so each index still matches its position.
    /// </summary>
    public List<GridLetterTile?> GetLetterTiles(List<int[]> gridCellPositions) =>
        GetGridCellsAtPositions(gridCellPositions).ConvertAll(cell => cell.letterTile);

    public void PlayWordNotValidAnim(List<int[]> gridCellPositions) => GetLetterTiles(gridCellPositions).ForEach(tile => tile?.Shake(0));

    public void NotifyWordAlreadyFound(List<int[]> gridCellPositions) => GetLetterTiles(gridCellPositions).ForEach(tile => tile?.Twist());

    public void ResetTileScale()
    {
        foreach (var tile in Tiles) tile.Node.Scale = new(activeTileScale);
    }

    /// <summary>
    /// The smaller ratio keeps the node's proportions and fits it in a cell: 200 by 160 in a cell
    /// of 100 by 100 gives min(0.5, 0.625) = 0.5.
    /// </summary>
    public void SetLetterTileScale(Node letterTileRectT) =>
        letterTileRectT.Scale = new(Math.Min(activeTileWidth / letterTileRectT.Width, activeTileHeight / letterTileRectT.Height));

    /// <summary>Each tile is drawn over those below it and on its left.</summary>
    public void UpdateCellHierarchy()
    {
        // Cells come row by row from the first, and each tile moves in front of those before it,
        // so this order decides the overlap.
        foreach (var cell in Cells) SetLetterTileOnTop(cell);
    }

    public void SetLetterTileOnTop(GridCell gridCell) => gridCell.letterTile?.Node.MoveToFront();

    public void StopAllGridCellAnim()
    {
        foreach (var tile in Tiles) tile.StopAllAnim();
    }

    public void UpdateTileTheme()
    {
        foreach (var tile in Tiles) tile.OnThemeChanged();
    }

    public void RecycleAllGrid()
    {
        foreach (var tile in m_AllGrids) tile.Reset();
        m_AllGrids.Clear();
    }

    private static IEnumerable<GridLetterTile> TilesOf(IEnumerable<GridCell> cells) => cells.Select(cell => cell.letterTile).OfType<GridLetterTile>();

    private static void Report(string text, Exception exception)
    {
        HostLog.Error(text);
        FirebaseMgr.S.FirebaseLog(text);
        FirebaseMgr.S.LogException(exception);
    }

    /// <summary>Gives the grid the size of the board, with a cell for each of its places.</summary>
    private void BuildCells(Func<int, int, char, GridCell> cellFor)
    {
        (gridRow, gridCol) = (boardData.rows, boardData.cols);
        (activeTileWidth, activeTileHeight) = (letterTilePrefab.RectT.Width * activeTileScale, letterTilePrefab.RectT.Height * activeTileScale);
        // The sizes are set above because cellFor may place a tile, which reads them. The new rows
        // replace the old only when all cells exist, so during the build the field still holds the
        // former grid.
        grid = [.. Enumerable.Range(0, gridRow).Select(row => Enumerable.Range(0, gridCol).Select(col => cellFor(row, col, boardData.board[row][col])).ToList())];
    }

    private GridLetterTile CreateTile(int row, int col, char letter)
    {
        var (pools, prefab) = (GameObjectPoolMgr.S, letterTilePrefab.Node);
        if (!pools.HasPool(prefab.Name)) pools.AddPool(prefab.Name, prefab, maxCount: 0, initCount: 0);
        var node = pools.Allocate(prefab.Name)!;
        node.SetParent(gridContainer, keepPlace: false);
        (node.Active, node.Rotation, node.Scale, node.AnchoredPosition) = (true, 0, new(activeTileScale), GetCellPosition(row, col));

        // It may have left its last grid hinted, or without its letter.
        var tile = node.Get<GridLetterTile>()!;
        tile.HideHint(false);
        tile.LetterText.Node.Active = true;
        // Setup records the node's present place as the home of later shakes, so the place has to
        // be set by now.
        tile.Setup(letter, new(activeTileScale));
        m_AllGrids.Add(tile);
        return tile;
    }

    private void RecycleTile(GridLetterTile tile)
    {
        // Stops running tweens before the pool takes the node, or they could go on moving it for
        // its next user.
        tile.Reset();
        m_AllGrids.Remove(tile);
        GameObjectPoolMgr.S.Recycle(tile.Node);
    }

    /// <summary>
    /// Carries its own row and column beside its place in the grid, so a cell that changes place
    /// needs both brought in line.
    /// </summary>
    public sealed class GridCell(int row, int col, char letter)
    {
        public int row { get; internal set; } = row;

        public int col { get; internal set; } = col;

        public char letter { get; internal set; } = letter;

        public GridLetterTile? letterTile { get; internal set; }

        public bool isBlank => letterTile == null;

        /// <summary>
        /// Clears tile and letter together, since isBlank looks only at the tile. The tile's node
        /// is not recycled here.
        /// </summary>
        public void SetBlank() => (letterTile, letter) = (null, BoardData.Empty);
    }
}
