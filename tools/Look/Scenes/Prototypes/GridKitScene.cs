/*
 * Fills the three grids of one layout with cells, each grid bringing its cells in by a different
 * animation. The base Build has to run first, because it sets Screen, where Fill finds the
 * templates and the grids.
 */
using Cardwise.Host;
using GridUtils;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class GridKitScene() : PrototypeScene("grid-kit", typeof(GridBase))
{
    public override string About => "prototype: the three grids, whose cells come in three ways (--at 0.2)";

    public override float Seconds => 1;

    public override void Build(Node root, LookOptions options)
    {
        base.Build(root, options);
        Fill("Square", "SquareCell", node => node.RotateShow());
        Fill("Hex", "HexCell", node => node.DapShow());
        Fill("Wall", "HexCell", node => node.Fade(0, 1, 0));
    }

    private void Fill(string grid, string template, Action<NodeBase> show)
    {
        // The pool is named after the grid, and GenerateGrid below gets the same name. Hex and
        // Wall can therefore share the HexCell template and still have a pool each.
        GameObjectPoolMgr.S.AddPool(grid, Screen.Find(template)!, maxCount: 0, initCount: 0);
        foreach (var node in Screen.Find<GridBase>(grid)!.GenerateGrid<NodeBase>(grid, 4, 5).SelectMany(row => row))
        {
            node.Node.Active = true;
            show(node);
        }
    }
}
