using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Closes and opens the hole of the sheet beside it.</summary>
public sealed class SwitchAnimShaderEffect : Component
{
    public float FadeInDuration { get; set; } = 1;

    public float FadeOutDuration { get; set; } = 1;

    /// <summary>A hole that leaves nothing of the sheet.</summary>
    private float Reach => Node.Size.Length();

    public void FadeIn(Action finished) => MoveHole(Reach, 0, FadeInDuration).OnComplete(finished);

    public void FadeOut(Action finished) => MoveHole(0, Reach, FadeOutDuration).SetEase(Ease.InQuad).OnComplete(finished);

    private Tween MoveHole(float from, float to, float seconds)
    {
        var sheet = Node.GetOrAdd<DimWithHole>();
        sheet.HoleSize = new(from);
        return Tween.Float(from, to, seconds, width => sheet.HoleSize = new(width)).BindTo(Node);
    }
}
