using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Keeps a piece of interface over something in the world, as long as that is in view.</summary>
public abstract class WorldUI : Component
{
    /// <summary>What is this share of the window beyond its edge still counts as seen.</summary>
    private const float Margin = 0.2f;

    private bool isDirty;

    public Node? targetUI { get; set => Rebind(ref field, value); }

    public Vector2 worldOffset { get; set => Rebind(ref field, value); }

    public Vector2 uiOffset { get; set => Rebind(ref field, value); }

    protected WorldUIBinding binding { get; private set; } = new();

    public static bool IsWorldPositionInView(Vector2 position)
    {
        var reach = Engine.Current.Root.Size * (0.5f + Margin);
        return MathF.Abs(position.X) <= reach.X && MathF.Abs(position.Y) <= reach.Y;
    }

    public void UpdateBinding()
    {
        SetDirty();
        OnWorldUIBinding();
    }

    /// <summary>It is placed once more, in view or not.</summary>
    public void SetDirty()
    {
        isDirty = true;
        binding.SetDirty();
    }

    protected abstract void OnWorldUIBinding();

    protected abstract bool IsNeedUpdate();

    protected void Rebind<T>(ref T field, T value)
    {
        field = value;
        UpdateBinding();
    }

    protected override void OnCopied(Component original)
    {
        binding = new();
        UpdateBinding();
    }

    protected override void OnLateFrame()
    {
        if (!isDirty && !IsNeedUpdate()) return;
        isDirty = false;
        binding.ApplyBinding();
    }
}
