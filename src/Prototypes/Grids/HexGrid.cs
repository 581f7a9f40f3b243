namespace GridUtils;

/// <summary>Columns that interlock, every odd one raised by half a cell. A cell is the ellipse inside its tile.</summary>
public class HexGrid : GridBase
{
    public override Vector2 GetCellPosition_Center(int row, int col) => PlaceAbove(gridrows == 1 ? 0 : -gridrows * tileHeight / 2, row, col);

    public override Vector2 GetCellPosition_Bottom(int row, int col) => PlaceAbove(tileHeight / 2 - height / 2, row, col);

    public Vector2 GetTopNodePos<T>(List<T> lastRowsNodes) where T : UIViewBehaviour => TopOfRaised(lastRowsNodes);

    protected override bool IsInCell(Vector2 point, Vector2 centre) => ((centre - point) / HalfTile).LengthSquared() < 1;

    private Vector2 PlaceAbove(float firstRow, int row, int col)
    {
        var left = gridcols == 1 ? 0 : -(3 * gridcols + 1) * tileWidth / 8;
        return new(left + tileWidth / 2 + 0.75f * col * tileWidth, firstRow + row * tileHeight + (col % 2 == 1 ? tileHeight / 2 : 0));
    }
}
