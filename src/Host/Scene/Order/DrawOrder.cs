using System.Runtime.InteropServices;

namespace Cardwise.Host;

/// <summary>
/// All graphics that are awake, in the order in which they are drawn; taps look at them from the end. The list is made anew
/// only after the tree has changed.
/// </summary>
public sealed class DrawOrder(Node root)
{
    private readonly List<DrawItem> items = [];
    private readonly List<DrawScope> scopes = [];
    private int usedScopes;
    private bool isStale = true;

    public Node Root => root;

    /// <summary>Valid until the tree changes. Nodes on <see cref="Node.UnseenLayer"/> are included, as they take taps.</summary>
    public ReadOnlySpan<DrawItem> Items
    {
        get
        {
            if (isStale) Refresh();
            return CollectionsMarshal.AsSpan(items);
        }
    }

    /// <summary>Grows whenever the list was made anew.</summary>
    public int Version { get; private set; }

    internal void MarkChanged() => isStale = true;

    private void Refresh()
    {
        isStale = false;
        Version++;
        items.Clear();
        usedScopes = 0;
        Collect(root, NewScope(null, null, null, null), 0);
        items.Sort();
    }

    private void Collect(Node node, DrawScope scope, int order)
    {
        if (!node.ActiveInHierarchy) return;
        Group? group = null;
        ClipMask? mask = null;
        Canvas? canvas = null;
        foreach (var component in node.ComponentList)
        {
            if (component is Canvas { Enabled: false }) return;
            if (!component.IsRunning) continue;
            if (component is Group ownGroup) group = ownGroup;
            else if (component is ClipMask ownMask) mask = ownMask;
            else if (component is Canvas ownCanvas) canvas = ownCanvas;
        }

        if (canvas is { OverridesOrder: true }) order = canvas.Order;
        // A node's own graphics are faded and dimmed by its group, but not cut by its mask.
        var own = group == null && canvas == null ? scope : NewScope(scope, group, null, canvas);
        foreach (var component in node.ComponentList)
            if (component is Graphic { IsRunning: true } graphic) items.Add(new(graphic, own, order, items.Count));
        var below = mask == null ? own : NewScope(own, null, mask, null);
        foreach (var child in node.ChildList) Collect(child, below, order);
    }

    /// <summary>Scopes are used again after a refresh, so that moving things about leaves no garbage.</summary>
    private DrawScope NewScope(DrawScope? parent, Group? group, ClipMask? mask, Canvas? canvas)
    {
        if (usedScopes == scopes.Count) scopes.Add(new());
        var scope = scopes[usedScopes++];
        scope.Set(parent, group, mask, canvas);
        return scope;
    }
}
