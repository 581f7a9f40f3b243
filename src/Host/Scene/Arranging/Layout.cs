namespace Cardwise.Host;

/// <summary>Sizes and places that follow from content. They settle once a frame before it is drawn, or at once on request.</summary>
public static class Layout
{
    /// <summary>Settles a node and all below it, so that sizes and places can be read right after the call.</summary>
    public static void RebuildNow(Node node)
    {
        Arrange(node, 0);
        Arrange(node, 1);
        MarkArranged(node);
    }

    /// <summary>The room a node wants: what its <see cref="LayoutItem"/> says, else what its content needs.</summary>
    internal static AxisSize Measure(Node node, int axis)
    {
        var size = ContentSize(node, axis);
        return node.Get<LayoutItem>() is { IsRunning: true } item ? item.Change(size, axis) : size;
    }

    private static AxisSize ContentSize(Node node, int axis)
    {
        AxisSize largest = default;
        foreach (var component in node.ComponentList)
        {
            if (!component.IsRunning) continue;
            var size = component switch
            {
                Arranger arranger => arranger.Measure(axis),
                IPreferredSize content => new(0, content.PreferredSizeFor(axis == 0 ? float.PositiveInfinity : node.Width)[axis], 0),
                _ => (AxisSize?)null,
            };
            if (size is { } found && found.Preferred >= largest.Preferred) largest = found;
        }
        return largest;
    }

    private static void Arrange(Node node, int axis)
    {
        if (!node.ActiveInHierarchy) return;
        foreach (var component in node.ComponentList)
            if (component is FitContent { IsRunning: true } fit) fit.Arrange(axis);
        foreach (var component in node.ComponentList)
            if (component is LayoutGroup { IsRunning: true } group) group.Arrange(axis);
        foreach (var child in node.ChildList) Arrange(child, axis);
    }

    private static void MarkArranged(Node node)
    {
        if (!node.ActiveInHierarchy) return;
        foreach (var component in node.ComponentList)
            if (component is Arranger { IsRunning: true } arranger) arranger.MarkArranged();
        foreach (var child in node.ChildList) MarkArranged(child);
    }
}
