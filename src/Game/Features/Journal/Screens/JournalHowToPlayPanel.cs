using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the travel journal in three pictures.</summary>
[UIInfoConfig(nameof(JournalHowToPlayPanel))]
public sealed class JournalHowToPlayPanel : AbstractPanel
{
    [Bound] private readonly MyButton gotIt = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        GameAdMgr.S.HideBannerWhileOpen(this);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotIt, CloseSelfPanel);
    }
}
