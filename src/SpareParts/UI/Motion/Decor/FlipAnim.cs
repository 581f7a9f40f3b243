using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Turns a thing with two faces over.</summary>
public sealed class FlipAnim : Component
{
    public Node? FrontPage { get; set; }

    public Node? BackPage { get; set; }

    /// <param name="duration">Seconds for each of the two halves.</param>
    public void FlipPage(Ease easeType = Ease.OutQuad, float duration = 0.3f)
    {
        if (FrontPage is not { } front || BackPage is not { } back) return;
        front.Scale = new(1);
        back.Scale = new(0, 1);
        front.ScaleXTo(0, duration).SetEase(easeType);
        back.ScaleXTo(1, duration).SetEase(easeType).SetDelay(duration);
        (FrontPage, BackPage) = (back, front);
    }
}
