using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Shrinks a content that no longer fits when a banner takes room from its panel.</summary>
public sealed class BannerPanelAdapterTool : Component
{
    /// <summary>What shrinks.</summary>
    public Node? needAdapterPanel { get; set; }

    /// <summary>Where it must fit.</summary>
    public Node? contentPanel { get; set; }

    /// <summary>Takes the place of the shrinking.</summary>
    public Action? onScreenChange { get; set; }

    protected override void OnEnable() => EnumEventSystem.S.Register(EventID.OnBannerChange, OnBannerChange);

    protected override void OnDisable() => EnumEventSystem.S.UnRegister(EventID.OnBannerChange, OnBannerChange);

    private void OnBannerChange(int id, object?[] args) => Fit().Forget();

    private async Task Fit()
    {
        // The panel takes the banner's room first.
        await Wait.NextFrame(Node);
        if (onScreenChange != null)
        {
            onScreenChange();
            return;
        }
        if (needAdapterPanel is not { } content || contentPanel is not { } room) return;
        var share = Math.Min(room.Width / content.Width, room.Height / content.Height);
        if (share < 1) content.Scale = new(share);
    }
}
