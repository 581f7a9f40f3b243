using ZendaFramework;

namespace MainGame;

/// <summary>The way to the lands on a home screen without tabs. Its red dot tells of a land's box that waits.</summary>
public sealed class HomePanel_CheckPoint : FootEntry
{
    public override void Refresh()
    {
        Show(true);
        ShowLabel(I18NMgr.GetCurStr(LanguageDefine.landscapes_icon));
        ShowRedPoint(this.GetSystem<LandSystem>().HomeBtnRedPoint());
    }

    protected override void Listen() => RefreshOn(EventID.LevelPass, EventID.BoxOpen, EventID.ChangeConfigLanguage);
}
