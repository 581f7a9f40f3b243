namespace Cardwise.Host;

/// <summary>
/// Behaviour or looks of a node. The calls come in this order: <see cref="OnCreate"/> once, inside the first activation
/// of the node, parents before children; <see cref="OnEnable"/>; <see cref="OnStart"/> before the first frame; then the
/// per-frame calls while the node is active and the component enabled; <see cref="OnDisable"/>; <see cref="OnDestroy"/>,
/// which also comes to a component that was never created.
/// </summary>
public abstract class Component
{
    private bool enabled = true;

    public Node Node { get; private set; } = null!;

    public bool IsAlive => Node is { IsAlive: true } && !IsRemoved;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (Node != null!) RefreshState();
        }
    }

    /// <summary>Enabled, created and on an active node.</summary>
    public bool IsRunning { get; private set; }

    internal bool IsCreated { get; private set; }

    internal bool IsStarted { get; set; }

    internal bool IsRemoved { get; private set; }

    public T? Get<T>() where T : class => Node.Get<T>();

    /// <summary>Takes this component off its node; the node stays.</summary>
    public void Remove()
    {
        if (IsRemoved) return;
        Node.Detach(this);
        Free();
    }

    protected internal virtual void OnCreate() { }

    protected internal virtual void OnEnable() { }

    protected internal virtual void OnStart() { }

    protected internal virtual void OnFrame() { }

    protected internal virtual void OnLateFrame() { }

    protected internal virtual void OnFixedStep() { }

    protected internal virtual void OnDisable() { }

    protected internal virtual void OnDestroy() { }

    /// <summary>Called on the copy when a node is copied, after all fields were copied and before it can become active.</summary>
    protected internal virtual void OnCopied(Component original) { }

    internal void AttachTo(Node node) => Node = node;

    internal Component CopyTo(Node node)
    {
        var copy = (Component)MemberwiseClone();
        copy.IsRunning = copy.IsCreated = copy.IsStarted = copy.IsRemoved = false;
        copy.Node = node;
        return copy;
    }

    internal void RefreshState()
    {
        var shouldRun = enabled && !IsRemoved && Node.ActiveInHierarchy;
        if (Node.ActiveInHierarchy && !IsCreated && !IsRemoved)
        {
            IsCreated = true;
            Guard(OnCreate);
            shouldRun = enabled && !IsRemoved && Node.ActiveInHierarchy;
        }

        if (shouldRun == IsRunning) return;
        IsRunning = shouldRun;
        if (shouldRun) Engine.Current.Components.Add(this);
        Engine.Current.DrawOrder.MarkChanged();
        Guard(shouldRun ? OnEnable : OnDisable);
    }

    internal void Free()
    {
        if (IsRemoved) return;
        IsRemoved = true;
        if (IsRunning)
        {
            IsRunning = false;
            if (Engine.IsRunning) Engine.Current.DrawOrder.MarkChanged();
            Guard(OnDisable);
        }
        Guard(OnDestroy);
    }

    internal void Guard(Action call)
    {
        try
        {
            call();
        }
        catch (Exception exception)
        {
            HostLog.Error($"{GetType().Name} on {Node.PathName}", exception);
        }
    }
}
