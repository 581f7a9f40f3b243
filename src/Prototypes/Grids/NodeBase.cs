namespace GridUtils;

/// <summary>A cell of a <see cref="GridBase"/>, with its ways to come and go.</summary>
public class NodeBase : UIViewBehaviour
{
    private const float ShowSeconds = 0.5f, BounceSeconds = 0.25f, HideSeconds = 0.1f;
    private const int TopOrder = 20;

    private Canvas? _canvas;

    public void Show() => Fade(0, 1, ShowSeconds);

    /// <param name="duration">Without one each node takes a time of its own.</param>
    public void Fade(float startValue, float endValue, float duration)
    {
        CG.Alpha = startValue;
        CG.FadeTo(endValue, duration > 0 ? duration : RandomHelper.Range(0.2f, 1f));
    }

    public void ScaleShow()
    {
        var scale = Node.Scale;
        Show();
        Node.Scale = scale * 0.8f;
        TweenHelper.DoScale(Node, scale.X, ShowSeconds);
    }

    public void RotateShow()
    {
        ScaleShow();
        Rotate();
    }

    public void Rotate()
    {
        Node.Rotation = 30;
        Node.RotateTo(0, ShowSeconds);
    }

    public void DapShow()
    {
        Show();
        Dap();
    }

    public void Dap()
    {
        var (scale, bounce) = (Node.Scale.X, new Sequence());
        foreach (var share in new[] { 1.05f, 0.95f, 1 }) bounce.Append(TweenHelper.DoScale(Node, scale * share, BounceSeconds));
    }

    public void DoHiddle(float dealy) => Hide(dealy).Forget();

    /// <summary>Draws the node above its neighbours.</summary>
    public void ShowCanvasTop()
    {
        if (_canvas is not { IsAlive: true }) _canvas = Node.Add(new Canvas { OverridesOrder = true, Order = TopOrder });
    }

    /// <summary>Makes it ready for its pool.</summary>
    public virtual void Reset()
    {
        CG.Alpha = 0;
        _canvas?.Remove();
    }

    private async Task Hide(float delay)
    {
        await Wait.Seconds(delay, Node);
        await CG.FadeTo(0, HideSeconds).Done;
    }
}
