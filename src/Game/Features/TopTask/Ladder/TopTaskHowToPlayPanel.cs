using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the race that runs.</summary>
[UIInfoConfig(nameof(TopTaskHowToPlayPanel))]
public sealed class TopTaskHowToPlayPanel : AbstractPanel
{
    [Bound("Page/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly MyButton gotIt = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        GameAdMgr.S.HideBannerWhileOpen(this);
        title.Value = TopTaskLooks.Title;
        TopTaskLooks.ShowMode(Node);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotIt, CloseSelfPanel);
    }
}
