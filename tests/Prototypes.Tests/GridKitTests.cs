/*
 * Checks grid layouts by building grids of pooled nodes on a 1000 by 1000 node and comparing
 * positions, names and cell lookups with fixed numbers. The constructor registers the "cell" pool
 * that GenerateGrid names, so it must run before Create's grids are filled. The last test samples
 * a node's scale and alpha as time runs.
 */
using GridUtils;
using ZendaFramework;

namespace Cardwise.Prototypes.Tests;

public sealed class GridKitTests : PrototypeTest
{
    public GridKitTests() => GameObjectPoolMgr.S.AddPool("cell", new Node().Add<SquareNode>().Node, 0, 0);

    /// <summary>
    /// Row 0 is the lowest. Four rows and three columns of squares lie 100 apart around the origin,
    /// so cell 0,0 is at (-1 * 100, -1.5 * 100). Twenty columns in a width of 1000 shrink the step
    /// to 50.
    /// </summary>
    [Theory]
    [InlineData(typeof(SquareGrid), 4, 3, 0, 0, -100, -150, -400)]
    [InlineData(typeof(SquareGrid), 4, 3, 3, 2, 100, 150, -100)]
    [InlineData(typeof(SquareGrid), 2, 20, 1, 0, -475, 25, -400)]
    [InlineData(typeof(HexGrid), 4, 3, 2, 1, 0, 50, -200)]
    [InlineData(typeof(HexGrid), 1, 1, 0, 0, 50, 0, -450)]
    [InlineData(typeof(StandardHexGrid), 4, 3, 1, 2, 150, -100, -350)]
    public void A_node_stands_in_its_cell_and_is_found_there(Type layout, int rows, int cols, int row, int col, float x, float y, float fromBottom)
    {
        var grid = Create(layout);
        var node = grid.GenerateGrid<SquareNode>("cell", rows, cols)[row][col].Node;
        AssertNear(new(x, y), node.LocalPosition);
        AssertNear(new(x, fromBottom), grid.GetCellPosition_Bottom(row, col));
        Assert.Equal(($"{row}-{col}", (row, col)), (node.Name, grid.GetTouchNodeV2(grid.GetLocalPosition(node.Position))));
    }

    /// <summary>
    /// For squares, y = -100 is halfway between rows 0 (-150) and 1 (-50); the lower row is
    /// expected.
    /// </summary>
    [Theory]
    [InlineData(typeof(SquareGrid), -100, -100, 0, 0)]
    [InlineData(typeof(StandardHexGrid), -100, -150, -1, -1)]
    [InlineData(typeof(HexGrid), -120, -245, -1, -1)]
    public void Each_layout_has_its_own_idea_of_an_edge(Type layout, float x, float y, int row, int col)
    {
        var grid = Create(layout);
        grid.GenerateGrid<NodeBase>("cell", 4, 3);
        Assert.Equal((row, col), grid.GetGridCellAt(new(x, y)));
    }

    [Fact]
    public void A_second_grid_takes_the_old_nodes_and_knows_none_of_the_old_cells()
    {
        var grid = Create(typeof(SquareGrid));
        var old = grid.GenerateGrid<NodeBase>("cell", 4, 3).SelectMany(row => row).ToList();
        old.ForEach(node => node.ShowCanvasTop());
        grid.Recycle();
        var node = grid.GenerateGrid<NodeBase>("cell", 1, 1)[0][0];
        Assert.Contains(node, old);
        // The point lay within the earlier grid, so finding a cell here would mean stale data.
        Assert.Equal((0, null, GridBase.NoCell), (node.CG.Alpha, node.Get<Canvas>(), grid.GetGridCellAt(new(100, 100))));
    }

    [Fact]
    public void A_node_bounces_about_its_own_size_and_hides_after_its_wait()
    {
        var node = AddNode(100, 100).Add<HexNode>();
        // A scale other than 1 tells a return to the node's own size from a return to 1.
        node.Node.Scale = new(2);
        node.DapShow();
        node.DoHiddle(1);
        foreach (var scale in new[] { 2.1f, 1.9f, 2 })
        {
            Host.Run(0.25f);
            Assert.Equal(scale, node.Node.Scale.X, tolerance: 0.03f);
        }
        Assert.Equal(1, node.CG.Alpha);
        Host.Run(0.4f);
        Assert.Equal(0, node.CG.Alpha);
    }

    private GridBase Create(Type layout) => AddNode(1000, 1000).Add((GridBase)Activator.CreateInstance(layout)!);
}
