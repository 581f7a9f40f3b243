using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the deep dive in three pictures.</summary>
[UIInfoConfig(nameof(DeepDiveJourneyHowToPlayPanel))]
public sealed class DeepDiveJourneyHowToPlayPanel : AbstractPanel
{
    [Bound] private readonly MyButton gotIt = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        GameAdMgr.S.HideBannerWhileOpen(this);
    }

    protected override void AddEvent() => OnClick(gotIt, CloseSelfPanel);
}
