using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Shows a share by the width of another node, which keeps its distance to the bar's rim.</summary>
public sealed class ProgressBar : Component
{
    private float share;
    private Node? fill;

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => share;
        set
        {
            share = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    public Node? Fill
    {
        get => fill;
        set
        {
            fill = value;
            Show();
        }
    }

    public Tween ValueTo(float to, float seconds) => Tween.Float(() => share, to, seconds, value => Value = value).SetTarget(this);

    protected override void OnStart() => Show();

    private void Show()
    {
        if (fill is not { IsAlive: true }) return;
        fill.Active = share > 0;
        var rim = fill.OffsetMin.X;
        var room = Node.Width - 2 * rim;
        // Never narrower than high, or the round ends would break.
        fill.AnchorMax = fill.AnchorMax with { X = 0 };
        fill.OffsetMax = fill.OffsetMax with { X = rim + Math.Max(Math.Min(fill.Height, room), room * share) };
    }
}
