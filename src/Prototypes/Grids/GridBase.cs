using MainGame;
using TesselUtility.Utility;

namespace GridUtils;

/// <summary>
/// Lays pooled nodes out in rows and columns and finds the cell under a point. Places count from the middle of the grid's
/// rectangle; row 0 is the lowest. The layouts below this class say where a cell lies.
/// </summary>
public partial class GridBase : UIViewBehaviour
{
    public static readonly (int row, int col) NoCell = (-1, -1);

    public int gridcols { get; private set; } = 3;

    public int gridrows { get; private set; } = 3;

    public float height { get; private set; }

    public float width { get; private set; }

    public float tileHeight { get; private set; }

    public float tileWidth { get; private set; }

    /// <summary>The scale of every node.</summary>
    public float tilesize { get; private set; } = 1;

    public List<List<(int row, int col)>> nodeList { get; } = [];

    public List<NodeBase> _baseNodes { get; } = [];

    public string poolName { get; private set; } = "";

    public PlayerArchitecture GetArchitecture() => PlayerArchitecture.S;

    /// <summary>The nodes by row and column. The pool must exist, and its template carry a <see cref="NodeBase"/> and a T.</summary>
    public virtual List<List<T>> GenerateGrid<T>(string poolName, int rows, int cols) where T : class
    {
        (this.poolName, gridrows, gridcols, width, height) = (poolName, rows, cols, RectT.Width, RectT.Height);
        var sample = TakeNode();
        tilesize = GameBoardUtility.GetActiveTileScaleByHeight(RectT, sample, cols, rows);
        (tileWidth, tileHeight) = (sample.Width * tilesize, sample.Height * tilesize);
        GameObjectPoolMgr.S.Recycle(poolName, sample);

        nodeList.Clear();
        var made = new List<List<T>>();
        for (var row = 0; row < gridrows; row++)
        {
            nodeList.Add([]);
            made.Add([]);
            for (var col = 0; col < gridcols; col++) made[row].Add(Require<T>(AddNode(row, col)));
        }
        return made;
    }

    /// <summary>The first cell, from the lower left on, that holds the point; else <see cref="NoCell"/>.</summary>
    public virtual (int row, int col) GetGridCellAt(Vector2 localPosition) =>
        nodeList.SelectMany(cells => cells).FirstOrDefault(cell => IsInCell(localPosition, GetCellPosition_Center(cell.row, cell.col)), NoCell);

    public (int row, int col) GetTouchNodeV2(Vector2 localPosition) => GetGridCellAt(localPosition);

    public Vector2 GetLocalPosition(Vector2 screenPosition) => RectT.ToLocal(screenPosition);

    public virtual void Recycle()
    {
        foreach (var node in _baseNodes)
        {
            node.Reset();
            GameObjectPoolMgr.S.Recycle(poolName, node.Node);
        }
        _baseNodes.Clear();
    }

    /// <summary>Where a cell lies in a grid that stands on the lower edge.</summary>
    public virtual Vector2 GetCellPosition_Bottom(int row, int col) => Vector2.Zero;

    public virtual Vector2 GetCellPosition_Center(int row, int col) => Vector2.Zero;

    protected Vector2 HalfTile => new Vector2(tileWidth, tileHeight) / 2;

    protected virtual bool IsInCell(Vector2 point, Vector2 centre) => false;

    /// <summary>The middle of a node's upper edge, seen from the parent of its grid.</summary>
    protected static Vector2 TopOf(Node node) => node.LocalPosition + node.Parent!.LocalPosition + new Vector2(0, node.Height / 2 * node.Scale.X);

    /// <summary>The top of the first node that is raised above the first one; where none is, the first one's own place.</summary>
    protected static Vector2 TopOfRaised<T>(List<T> nodes) where T : UIViewBehaviour
    {
        var first = nodes[0].Node.LocalPosition;
        return nodes.Find(view => view.Node.LocalPosition.Y > first.Y)?.Node is { } raised ? TopOf(raised) * raised.Parent!.Scale.X : first;
    }

    private Node AddNode(int row, int col)
    {
        var node = TakeNode();
        _baseNodes.Add(Require<NodeBase>(node));
        node.SetParent(Node);
        (node.Name, node.LocalPosition, node.Scale) = ($"{row}-{col}", GetCellPosition_Center(row, col), new(tilesize));
        nodeList[row].Add((row, col));
        return node;
    }

    private Node TakeNode() => GameObjectPoolMgr.S.Allocate(poolName) ?? throw new InvalidOperationException($"The pool '{poolName}' gives no node.");

    private T Require<T>(Node node) where T : class =>
        node.Get<T>() ?? throw new InvalidOperationException($"The nodes of '{poolName}' have no {typeof(T).Name}.");
}
