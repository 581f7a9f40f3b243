namespace Cardwise.Host;

public sealed partial class Node
{
    /// <summary>
    /// Copies the node with all below it and all components. References inside the copied tree lead to the copies,
    /// listeners are not taken over. Without a parent the copy sleeps, so that it can be filled before it wakes.
    /// </summary>
    public Node Copy(Node? parent = null, string? name = null)
    {
        var twins = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(twins);
        foreach (var (original, twin) in twins)
            if (twin is Component component) ComponentFields.Adopt(component, twins);
        foreach (var (original, twin) in twins)
            if (twin is Component component) component.OnCopied((Component)original);
        if (name != null) copy.Name = name;
        if (parent != null) copy.SetParent(parent, keepPlace: false);
        return copy;
    }

    private Node CopyTree(Dictionary<object, object> twins)
    {
        var copy = new Node(Name) { Tag = Tag, Layer = Layer, active = active };
        copy.TakePlacement(this);
        twins[this] = copy;
        foreach (var component in components)
        {
            var twin = component.CopyTo(copy);
            copy.components.Add(twin);
            twins[component] = twin;
        }
        foreach (var child in children)
        {
            var twin = child.CopyTree(twins);
            twin.Parent = copy;
            copy.children.Add(twin);
        }
        return copy;
    }
}
