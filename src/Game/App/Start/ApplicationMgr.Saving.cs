using ZendaFramework;

namespace MainGame;

/// <remarks>A player whose disk takes nothing is to know it before he has played for an hour.</remarks>
public sealed partial class ApplicationMgr
{
    private const float WarningSeconds = 8;

    private bool hasWarnedOfSaving;

    private void WatchSaving()
    {
        if (hasWarnedOfSaving || logoPanel != null || !SaveDataMgr.S.HasFailed || UIMgr.S.FindPanel<DialogPanel>() is not { hasOpen: true }) return;
        hasWarnedOfSaving = true;
        EnumEventSystem.S.Send(EventID.DialogTxt, I18NMgr.GetCurStr(LanguageDefine.Save_Failed), WarningSeconds);
    }
}
