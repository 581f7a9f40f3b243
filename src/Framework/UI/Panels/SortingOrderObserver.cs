using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Keeps an effect at a fixed distance from a canvas in the drawing order, however its panel is stacked.</summary>
public class SortingOrderObserver : Component
{
    public Canvas? TargetCanvas { get; set; }

    public int OrderOffset { get; set; }

    /// <summary>What is drawn in that order.</summary>
    public Node? Renderer { get; set; }

    /// <summary>So is every graphic below this node.</summary>
    public bool allChild { get; set; }

    /// <summary>The panel's canvases have got new orders.</summary>
    public virtual void OnSortingOrderUpdate()
    {
        if (Renderer == null || TargetCanvas == null) return;
        var order = TargetCanvas.Order + OrderOffset;
        UITools.SetDrawingOrder(Renderer, order);
        if (!allChild) return;
        foreach (var graphic in Node.AllBelow<Graphic>(includeInactive: true)) UITools.SetDrawingOrder(graphic.Node, order);
    }
}
