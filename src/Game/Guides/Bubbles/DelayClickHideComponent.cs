using Cardwise.Host;

namespace MainGame;

/// <summary>A hint that a hasty click cannot send away: at first only one on its target goes through.</summary>
public sealed class DelayClickHideComponent : ClickThroughBubble
{
    private float since;

    public float delayTime { get; set; } = 0.5f;

    protected override void OnEnable() => since = Engine.Current.Clock.UnscaledTime;

    protected override void OnClick(Node? beneath)
    {
        if (IsTarget(beneath) || Engine.Current.Clock.UnscaledTime - since >= delayTime) GiveWayTo(beneath);
    }
}
