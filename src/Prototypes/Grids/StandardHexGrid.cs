namespace GridUtils;

/// <summary>Rows like those of a wall, every odd one pushed right by half a cell. The edges belong to no cell.</summary>
public class StandardHexGrid : GridBase
{
    public override Vector2 GetCellPosition_Center(int row, int col) => PlaceAbove(-gridrows * tileHeight / 2, row, col);

    public override Vector2 GetCellPosition_Bottom(int row, int col) => PlaceAbove(tileHeight / 2 - height / 2, row, col);

    public Vector2 GetTopNodePos<T>(List<T> lastRowsNodes) where T : UIViewBehaviour => TopOfRaised(lastRowsNodes);

    protected override bool IsInCell(Vector2 point, Vector2 centre) =>
        Vector2.LessThanAll(centre - HalfTile, point) && Vector2.LessThanAll(point, centre + HalfTile);

    private Vector2 PlaceAbove(float firstRow, int row, int col) =>
        new(-(gridcols - 1) * tileWidth / 2 + (row % 2 == 1 ? tileWidth / 2 : 0) + col * tileWidth, firstRow + row * tileHeight);
}
