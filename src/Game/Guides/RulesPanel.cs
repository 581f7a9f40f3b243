using ZendaFramework;

namespace MainGame;

/// <summary>A page that tells in pictures how an event works. It needs the whole window, so the banner makes room.</summary>
public abstract class RulesPanel : AbstractPanel
{
    [Bound] private readonly MyButton gotIt = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        GameAdMgr.S.HideBannerWhileOpen(this);
        RuleExamples.SpellWonWord(Node);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotIt, CloseSelfPanel);
    }
}
