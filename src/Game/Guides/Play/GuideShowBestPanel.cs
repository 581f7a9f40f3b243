/*
 * Gives the shared booster lesson its subject, the play screen's ShowBest item.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about the magic wand.</summary>
[UIInfoConfig(nameof(GuideShowBestPanel))]
public sealed class GuideShowBestPanel : BoosterGuide
{
    protected override GamePropItemBase Booster => Screen.ShowBest;

    /// <summary>
    /// Completion sets this flag; no guide name is completed here.
    /// </summary>
    protected override void OnCompleted() => Guides.SetOldPlayerNeedMagic(true);
}
