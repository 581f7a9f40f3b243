using Cardwise.Host;

namespace MainGame;

/// <summary>A part of another screen that is shown above a lesson's dim, until it is put back.</summary>
internal sealed class LiftedPart
{
    private readonly Canvas canvas;
    private readonly bool isOwn;
    private readonly (bool IsLifted, bool OverridesOrder, int Order, bool TakesTaps) before;

    /// <param name="takesTaps">Off: it is seen, and taps go past it.</param>
    public LiftedPart(Node node, int order, bool takesTaps)
    {
        isOwn = node.Get<Canvas>() == null;
        canvas = node.GetOrAdd<Canvas>();
        before = (canvas.IsLifted, canvas.OverridesOrder, canvas.Order, canvas.TakesTaps);
        GameHelper.TryAddCanvas(node, order, takesTaps);
    }

    public int Order { set => canvas.Order = value; }

    public void PutBack()
    {
        if (!canvas.IsAlive) return;
        if (isOwn) canvas.Remove();
        else (canvas.IsLifted, canvas.OverridesOrder, canvas.Order, canvas.TakesTaps) = before;
    }
}
