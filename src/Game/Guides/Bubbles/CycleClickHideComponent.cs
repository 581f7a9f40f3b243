using Cardwise.Host;

namespace MainGame;

/// <summary>A hint that goes after a while. A click on its target keeps it longer; any other sends it away and goes through.</summary>
public sealed class CycleClickHideComponent : ClickThroughBubble
{
    private float since;

    public float stayTime { get; set; } = 2.5f;

    protected override void OnEnable() => since = Engine.Current.Clock.UnscaledTime;

    protected override void OnFrame()
    {
        if (Engine.Current.Clock.UnscaledTime - since >= stayTime) Node.Active = false;
    }

    protected override void OnClick(Node? beneath)
    {
        if (!IsTarget(beneath))
        {
            GiveWayTo(beneath);
            return;
        }
        since = Engine.Current.Clock.UnscaledTime;
        AudioHelper.PlaySound(1);
    }
}
