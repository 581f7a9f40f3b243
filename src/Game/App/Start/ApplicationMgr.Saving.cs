using ZendaFramework;

namespace MainGame;

/// <remarks>
/// What a player has to know of his save: that a part of it was lost, and, before he has played for an hour, that his disk takes
/// nothing.
/// </remarks>
public sealed partial class ApplicationMgr
{
    private const float WarningSeconds = 8;

    private bool hasWarnedOfLoss;
    private bool hasWarnedOfSaving;

    private void WatchSaving()
    {
        if (!hasWarnedOfLoss && SaveDataMgr.S.HasLostRecord) hasWarnedOfLoss = TryWarn(LanguageDefine.Save_Damaged, SaveDataMgr.DamagedFolder);
        if (!hasWarnedOfSaving && SaveDataMgr.S.HasFailed) hasWarnedOfSaving = TryWarn(LanguageDefine.Save_Failed);
    }

    private bool TryWarn(LanguageDefine words, params object?[] args)
    {
        if (logoPanel != null || UIMgr.S.FindPanel<DialogPanel>() is not { hasOpen: true }) return false;
        new DialogTxt(I18NMgr.GetCurStr(words, args), WarningSeconds).Send();
        return true;
    }
}
