namespace Cardwise.Host;

/// <summary>The face of a button sinks into its edge. Shapes without an edge stay still.</summary>
public sealed class PressMotion : Component, IPressMotion
{
    /// <summary>What stays to be seen of the edge.</summary>
    private const float EdgeLeft = 2;

    private Tween? motion;

    public void Press() => SinkTo(1, 0.06f, Ease.OutQuad);

    public void Release() => SinkTo(0, 0.12f, Ease.OutBack);

    protected internal override void OnDisable()
    {
        motion?.Kill();
        Show(0);
    }

    private void SinkTo(float share, float seconds, Ease ease)
    {
        if (Get<Shape>() is not { } shape || shape.Style.Edge <= EdgeLeft) return;
        motion?.Kill();
        motion = Tween.Float(() => -Node.Shift.Y / (shape.Style.Edge - EdgeLeft), share, seconds, Show).SetEase(ease).SetUnscaled().SetTarget(this);
    }

    private void Show(float share)
    {
        if (Get<Shape>() is not { } shape) return;
        var depth = Math.Max(0, shape.Style.Edge - EdgeLeft);
        Node.Shift = new(0, -depth * share);
        // Each depth is a picture of its own, so there are only a few.
        shape.Sunk = depth * MathF.Round(Math.Clamp(share, 0, 1) * 2) / 2;
    }
}
