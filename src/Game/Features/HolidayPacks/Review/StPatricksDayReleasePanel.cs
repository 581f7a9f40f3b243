using ZendaFramework;

namespace MainGame;

/// <summary>The voyage packs for a reviewer.</summary>
[UIInfoConfig(nameof(StPatricksDayReleasePanel))]
public sealed class StPatricksDayReleasePanel : ReviewPacksPanel
{
    protected override int FirstShopId => 75;
}
