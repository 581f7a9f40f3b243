using ZendaFramework;

namespace MainGame;

/// <summary>The pumpkin packs for a reviewer.</summary>
[UIInfoConfig(nameof(EasterBasketReleasePanel))]
public sealed class EasterBasketReleasePanel : ReviewPacksPanel
{
    protected override int FirstShopId => 89;
}
