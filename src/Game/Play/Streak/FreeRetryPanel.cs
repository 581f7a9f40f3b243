using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Offers one free retry of a level that ends a win streak or an island race. Closing it takes the result as it is.
/// </summary>
[UIInfoConfig(nameof(FreeRetryPanel))]
public sealed class FreeRetryPanel : AbstractPanel
{
    private const int RetryScene = 3;

    [Bound] private readonly StarRow stars = null!;
    [Bound] private readonly StakesView scoutRoot = null!;
    [Bound] private readonly MyButton tryBtn = null!, close = null!;

    private int level;
    private int grade;
    private int passedLevels;

    private static GamePanel? Game => UIMgr.S.FindPanel<GamePanel>();

    /// <param name="grade">Of the streak at stake.</param>
    /// <param name="passedLevels">In the streak.</param>
    public static void Open(int level, int stars, int grade, int passedLevels) =>
        UIMgr.S.OpenPanel<FreeRetryPanel>(level, stars, grade, passedLevels);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        level = ListHelper.TryGet(args, 0, 0);
        grade = ListHelper.TryGet(args, 2, 0);
        passedLevels = ListHelper.TryGet(args, 3, 0);
        stars.Show(ListHelper.TryGet(args, 1, 0));
        scoutRoot.Show(grade, Game is { joinIslandRush: true });
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(tryBtn, RetryBtn);
        OnClick(close, OnCloseBtn);
    }

    private void OnCloseBtn()
    {
        CloseSelfPanel();
        Game?.TakeResult();
    }

    private void RetryBtn()
    {
        CloseSelfPanel();
        if (Game is not { } game) return;
        GamePanelHelper.ShowFilmAfterRun(RetryScene, level);
        game.Reports.ReportEvent_RetryConfirm();
        new GameRestart(RestartTerms.FreeRetry).Send();
        this.GetSystem<ScoutGiftSystem>().SetFullStarLevels(grade);
        if (passedLevels > 0) SaveDataMgr.S.GetGameData().ModifyScoutGiftPassLevelNum(passedLevels);
    }
}
