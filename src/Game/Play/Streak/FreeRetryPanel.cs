using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Offers one free retry of a level that ends a win streak or an island race. Its cross takes the result as it is.
/// </summary>
[UIInfoConfig(nameof(FreeRetryPanel))]
public sealed class FreeRetryPanel : AbstractPanel
{
    private const int RetryScene = 3;

    [Bound] private readonly StarRow stars = null!;
    [Bound] private readonly StakesView scoutRoot = null!;
    [Bound] private readonly MyButton tryBtn = null!, close = null!;

    private int level;

    private static GamePanel? Game => UIMgr.S.FindPanel<GamePanel>();

    /// <param name="grade">Of the streak at stake.</param>
    public static void Open(int level, int stars, int grade) => UIMgr.S.OpenPanel<FreeRetryPanel>(level, stars, grade);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        level = ListHelper.TryGet(args, 0, 0);
        stars.Show(ListHelper.TryGet(args, 1, 0));
        scoutRoot.Show(ListHelper.TryGet(args, 2, 0), Game is { joinIslandRush: true });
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
    }
}
