using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Offers one free retry of a level that ends a win streak or an island race. Closing it takes the result as it is.
/// </summary>
[UIInfoConfig(nameof(FreeRetryPanel))]
public sealed class FreeRetryPanel : AbstractPanel
{
    private const int HighestGrade = 3;
    private const int RetryScene = 3;

    [Bound] private readonly StarRow stars = null!;
    [Bound] private readonly Node streak = null!, island = null!;
    [Bound] private readonly MyText txtDesc = null!;
    [Bound] private readonly MyButton tryBtn = null!, close = null!;

    private int level;
    private int passedLevels;

    private static GamePanel? Game => UIMgr.S.FindPanel<GamePanel>();

    /// <summary>Arguments: the level, its stars, the grade of the streak at stake, the levels passed in the streak.</summary>
    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        level = ListHelper.TryGet(args, 0, 0);
        passedLevels = ListHelper.TryGet(args, 3, 0);
        stars.Show(ListHelper.TryGet(args, 1, 0));
        var grade = ListHelper.TryGet(args, 2, 0);
        var isRacing = this.GetSystem<IslandRushSystem>().IsParticipating();
        var race = SaveDataMgr.S.GetData<IslandRushData>();
        ShowStake(streak, grade > 0, $"{grade}/{HighestGrade}");
        ShowStake(island, isRacing, $"{race.currentProgress}/{race.totalRequiredLevels}");
        txtDesc.Value = (isRacing, grade > 0) switch
        {
            (true, true) => I18NMgr.GetCurStr(LanguageDefine.island_rush_restart2),
            (true, false) => I18NMgr.GetCurStr(LanguageDefine.island_rush_restart1),
            (false, true) => I18NMgr.GetCurStr(LanguageDefine.star_bonus_restart_text),
            _ => "",
        };
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        tryBtn.AddListener(OnRetryBtn);
        close.AddListener(OnCloseBtn);
    }

    private static void ShowStake(Node stake, bool isShown, string progress)
    {
        stake.Active = isShown;
        stake.Find<MyText>("Progress/Label")!.Value = progress;
    }

    private void OnCloseBtn()
    {
        this.GetSystem<ScoutGiftSystem>().ResetFullStarLevels();
        CloseSelfPanel();
        Game?.TakeResult();
    }

    private void OnRetryBtn()
    {
        CloseSelfPanel();
        if (Game is not { } game) return;
        GameAdMgr.S.ShowInter(RetryScene, level);
        SaveDataMgr.S.GetGameData().AddWatchInterGameOver();
        game.Reports.ReportEvent_RetryConfirm();
        SendEvent(EventID.GameRestart, RestartTerms.FreeRetry);
        if (passedLevels > 0) SaveDataMgr.S.GetGameData().ModifyScoutGiftPassLevelNum(passedLevels);
    }
}
