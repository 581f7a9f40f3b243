using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about the hammer. It counts when the hammer has struck, so that it can still be put back.</summary>
[UIInfoConfig(nameof(GuideHammerPanel))]
public sealed class GuideHammerPanel : BoosterGuide
{
    protected override GamePropItemBase Booster => Screen.HammerButton;

    protected override void OnUsed() => NextGuide();
}
