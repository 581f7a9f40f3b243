/*
 * Centres a plain grid on the middle of its rectangle and tests whether a cell holds a point. The
 * base class uses the same centres to lay nodes out and to find a cell, so placing and hit testing
 * stay in step.
 */
namespace GridUtils;

/// <summary>Plain rows and columns. The edges belong to the cells.</summary>
public class SquareGrid : GridBase
{
    /// <summary>
    /// With 3 columns 10 wide the centres lie at -10, 0 and 10; with 2 they lie at -5 and 5.
    /// </summary>
    public static Vector2 GetCellPosition_Center(int row, int col, int gridrows, int gridcols, float tileHeight, float tileWidth) =>
        new(col * tileWidth - (gridcols - 1) * tileWidth / 2, tileHeight / 2 + row * tileHeight - gridrows * tileHeight / 2);

    public Vector2 GetCellPosition_Center(int row, int col, float tileHeight, float tileWidth) =>
        GetCellPosition_Center(row, col, gridrows, gridcols, tileHeight, tileWidth);

    public override Vector2 GetCellPosition_Center(int row, int col) => GetCellPosition_Center(row, col, tileHeight, tileWidth);

    /// <summary>Row 0 lies a whole tile above the edge here.</summary>
    public override Vector2 GetCellPosition_Bottom(int row, int col) =>
        GetCellPosition_Center(row, col) with { Y = (row + 1) * tileHeight - height / 2 };

    public Vector2 GetNodePosition(int row, int col) => GetCellPosition_Center(row, col);

    public Vector2 GetTopNodePos<T>(List<T> lastRowsNodes) where T : UIViewBehaviour => TopOf(lastRowsNodes[0].Node);

    /// <summary>
    /// A point on a shared edge fits both cells; GetGridCellAt then takes the lower or left one,
    /// which comes first.
    /// </summary>
    protected override bool IsInCell(Vector2 point, Vector2 centre) =>
        Vector2.LessThanOrEqualAll(centre - HalfTile, point) && Vector2.LessThanOrEqualAll(point, centre + HalfTile);
}
