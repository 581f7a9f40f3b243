using Cardwise.Host;

namespace ZendaFramework;

public abstract partial class AbstractPanel
{
    public void SetSortingOrderDirty() => isOrderDirty = true;

    /// <summary>Draws the panel in an order of its own from now on, whatever is stacked around it.</summary>
    public void ForceSetSortingOrder(int order)
    {
        canvas.OverridesOrder = true;
        canvas.Order = order;
        hasForcedOrder = true;
    }

    internal void SetSiblingIndexAndSortingOrder(int siblingIndex, int order)
    {
        if (!isOrderDirty && sortingOrder == order) return;
        sortingOrder = order;
        Node.SiblingIndex = siblingIndex;
        UpdateCanvasSortingOrder();
    }

    /// <summary>Gives the panel's canvases consecutive blocks of orders. Those that something else has lifted keep their own.</summary>
    private void UpdateCanvasSortingOrder()
    {
        if (hasForcedOrder) return;
        var order = sortingOrder;
        Node.GetOrAdd<Canvas>();
        foreach (var part in Node.AllBelow<Canvas>(includeInactive: true))
        {
            if (part.IsLifted) continue;
            part.OverridesOrder = true;
            part.Order = order;
            order += UIMgr.CANVAS_OFFSET;
        }
        maxSortingOrder = order;
        isOrderDirty = false;
        SendViewEvent(ViewEvent.OnSortingLayerUpdate);
        foreach (var observer in Node.AllBelow<SortingOrderObserver>(includeInactive: true)) observer.OnSortingOrderUpdate();
    }
}
