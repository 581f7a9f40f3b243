namespace Cardwise.Host;

/// <summary>
/// One rectangle in the tree of everything that can be seen, touched or run. A node without a parent is asleep:
/// templates are kept that way. Siblings are drawn in their order, later ones on top.
/// </summary>
public sealed partial class Node
{
    private readonly List<Node> children = [];
    private readonly List<Component> components = [];
    private bool isRoot;
    private bool active = true;

    public Node(string name = "Node", Node? parent = null)
    {
        Name = name;
        if (parent != null) SetParent(parent, keepPlace: false);
    }

    /// <summary>Any text. Marks in front of it ("+", "++") or around it ("#..#") do not count when a path is looked up.</summary>
    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>Nodes on <see cref="UnseenLayer"/> are not drawn but still take taps.</summary>
    public int Layer { get; set; }

    public const int UnseenLayer = 10;

    public Node? Parent { get; private set; }

    public IReadOnlyList<Node> Children => children;

    public IReadOnlyList<Component> Components => components;

    internal List<Node> ChildList => children;

    internal List<Component> ComponentList => components;

    /// <summary>False from the moment of <see cref="Destroy"/> on. Code that goes on using a dead node does no harm.</summary>
    public bool IsAlive { get; private set; } = true;

    /// <summary>The node's own switch; see <see cref="ActiveInHierarchy"/> for whether it is in effect.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            RefreshActivity();
        }
    }

    /// <summary>This node and all above it are active, up to the root of the scene.</summary>
    public bool ActiveInHierarchy { get; private set; }

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null || !IsAlive) return;
            var siblings = Parent.children;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Parent.MarkTreeChanged();
        }
    }

    public void MoveToFront() => SiblingIndex = int.MaxValue;

    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>Names from the top of the tree down to this node, for messages.</summary>
    public string PathName => Parent == null ? Name : $"{Parent.PathName}/{Name}";

    public bool IsBelow(Node other)
    {
        for (var node = this; node != null; node = node.Parent)
            if (node == other) return true;
        return false;
    }

    /// <summary>
    /// Hangs the node under another one, as its last child. With <paramref name="keepPlace"/> it stays where it is on the
    /// screen, otherwise its local values stay. Without a parent it sleeps.
    /// </summary>
    public void SetParent(Node? parent, bool keepPlace = true)
    {
        if (parent == Parent || !IsAlive || isRoot) return;
        if (parent != null && parent.IsBelow(this)) throw new InvalidOperationException($"{parent.PathName} is below {Name}.");
        var place = keepPlace ? WorldPlace : default;
        Parent?.children.Remove(this);
        Parent?.MarkTreeChanged();
        Parent = parent;
        parent?.children.Add(this);
        parent?.MarkTreeChanged();
        MarkMoved();
        if (keepPlace) WorldPlace = place;
        RefreshActivity();
    }

    /// <summary>Takes the node and all below it out of every look-up at once; they are freed at the end of the frame.</summary>
    public void Destroy()
    {
        if (!IsAlive) return;
        Parent?.children.Remove(this);
        Parent?.MarkTreeChanged();
        MarkDead();
        if (Engine.IsRunning) Engine.Current.Condemn(this);
        else Free();
    }

    public void DestroyChildren()
    {
        for (var i = children.Count - 1; i >= 0; i--) children[i].Destroy();
    }

    internal static Node CreateRoot(string name) => new(name) { isRoot = true, ActiveInHierarchy = true };

    internal void Free()
    {
        foreach (var component in components.ToArray()) component.Free();
        foreach (var child in children.ToArray()) child.Free();
    }

    private void MarkDead()
    {
        IsAlive = ActiveInHierarchy = false;
        foreach (var child in children) child.MarkDead();
    }

    /// <summary>Children came, went or changed places.</summary>
    private void MarkTreeChanged()
    {
        if (ActiveInHierarchy) Engine.Current.DrawOrder.MarkChanged();
    }

    private void RefreshActivity()
    {
        var now = isRoot ? active : active && IsAlive && Parent is { ActiveInHierarchy: true };
        if (now == ActiveInHierarchy) return;
        ActiveInHierarchy = now;
        // Components may add or remove others, or switch nodes, while they wake: work on what was there, and check anew.
        foreach (var component in components.ToArray())
        {
            if (ActiveInHierarchy != now) return;
            component.RefreshState();
        }

        foreach (var child in children.ToArray())
        {
            if (ActiveInHierarchy != now) return;
            if (child.Parent == this) child.RefreshActivity();
        }
    }
}
