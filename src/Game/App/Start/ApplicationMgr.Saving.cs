using Cardwise.Host;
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
        if (!hasWarnedOfSaving && (SaveDataMgr.S.HasFailed || PrivateFolder.IsTemporary)) hasWarnedOfSaving = TryWarn(LanguageDefine.Save_Failed);
    }

    /// <summary>As long as nothing is saved, each level that he brings home is one more to lose. A popup would lie under the words.</summary>
    private async Task WarnAgainAtHome()
    {
        await Wait.Until(
            () => UIMgr.S.FindPanel<HomePanel>() is { noTouch: false } && (UIMgr.S.IsBackHomePanel() || UIMgr.S.IsOpenOrLoading<SelectLevelPanel>()), Node);
        hasWarnedOfSaving = false;
    }

    private bool TryWarn(LanguageDefine words, params object?[] args)
    {
        if (logoPanel != null || UIMgr.S.FindPanel<DialogPanel>() is not { hasOpen: true, IsShowing: false }) return false;
        new DialogTxt(I18NMgr.GetCurStr(words, args), WarningSeconds).Send();
        return true;
    }
}
