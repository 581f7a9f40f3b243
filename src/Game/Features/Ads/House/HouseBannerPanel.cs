using ZendaFramework;

namespace MainGame;

/// <summary>The game's own strip in the room that panels leave for a banner.</summary>
[UIInfoConfig(nameof(HouseBannerPanel), isPermanent: true)]
public sealed class HouseBannerPanel : AbstractPanel
{
    /// <summary>Over the screens and their popups, under a house card and the notices.</summary>
    public override int sortIndex => UIRoot.TOP_PANEL_INDEX;
}
