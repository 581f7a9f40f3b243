namespace Cardwise.Host;

public sealed partial class Node
{
    /// <summary>
    /// The node at a path of names such as "+SafeArea/Top/Coins", inactive ones included. An exact name wins over one that
    /// differs in its marks only.
    /// </summary>
    public Node? Find(string path)
    {
        var node = this;
        foreach (var range in path.AsSpan().Split('/'))
        {
            node = node.Child(path.AsSpan(range));
            if (node == null) return null;
        }
        return node;
    }

    /// <summary>The component at a path, or null when the node or the component is missing.</summary>
    public T? Find<T>(string path) where T : class => Find(path)?.Get<T>();

    /// <summary>The first node of that name below this one, depth first; with <paramref name="activeOnly"/> as a global search sees it.</summary>
    public Node? FindBelow(string name, bool activeOnly = false)
    {
        foreach (var child in children)
        {
            if (activeOnly && !child.ActiveInHierarchy) continue;
            if (child.Name == name) return child;
            if (child.FindBelow(name, activeOnly) is { } found) return found;
        }
        return null;
    }

    private Node? Child(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
            if (name.SequenceEqual(child.Name)) return child;
        var bare = WithoutMarks(name);
        foreach (var child in children)
            if (bare.SequenceEqual(WithoutMarks(child.Name))) return child;
        return null;
    }

    private static ReadOnlySpan<char> WithoutMarks(ReadOnlySpan<char> name)
    {
        var bare = name.TrimStart('+');
        if (bare.Length > 2 && bare[0] == '#' && bare[^1] == '#') bare = bare[1..^1];
        return bare.TrimStart('+');
    }
}
