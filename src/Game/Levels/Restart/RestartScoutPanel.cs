/*
 * Warns in up to two pages of what a new start costs the player: the lost words, then the streak
 * and race. OnPanelOpen picks the first page, and RestartGame either turns to the second or hands
 * over to LevelRestart for the film or the coins. Which page is open is not kept in a field but
 * read from lostWordRoot.Active. Keeping the level closes this popup together with those that led
 * to it.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Asks before a new start takes away what the level has earned: first the words for the books, then streak and race.</summary>
[UIInfoConfig(nameof(RestartScoutPanel))]
public sealed class RestartScoutPanel : AbstractPanel
{
    public const int ForFilm = 0;
    public const int ForCoins = 1;

    /// <summary>
    /// Tell the shop's reports which page the player was on when his coins ran out.
    /// </summary>
    private const int WordsOffer = 10;
    private const int StakesOffer = 11;
    private const int FilmClick = 3;
    private const int CoinClick = 4;

    [Bound] private readonly Node lostWordRoot = null!;
    [Bound] private readonly LostWordInfo lostWordInfo = null!;
    [Bound] private readonly StakesView scoutRoot = null!;
    [Bound] private readonly OfferBanner offer = null!;
    [Bound] private readonly MyButton keepBtn = null!, restartBtn = null!;

    private LevelModel.LevelRestartInfo info = null!;
    private LevelRestart restart = null!;
    private int openType;
    private int openPosition;
    /// <summary>
    /// What scoutRoot.Show returned, kept for the reports; 0 until the stakes have been shown.
    /// </summary>
    private int restartType;

    private static PlayReports? Reports => UIMgr.S.FindPanel<GamePanel>()?.Reports;

    /// <param name="openType">How the player wants to begin anew: <see cref="ForFilm"/> or <see cref="ForCoins"/>.</param>
    /// <param name="position">The button that he pressed, for reports.</param>
    public static void Open(int openType, int position, LevelModel.LevelRestartInfo info) =>
        UIMgr.S.OpenPanel<RestartScoutPanel>(openType, position, info);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        openType = ListHelper.TryGet<int>(args, 0);
        openPosition = ListHelper.TryGet<int>(args, 1);
        info = ListHelper.TryGet<LevelModel.LevelRestartInfo>(args, 2) ?? LevelModel.LevelRestartInfo.Nothing;
        restart = new LevelRestart(this, info);
        restartBtn.Node.Get<RestartButton>()!.Show(restart.Cost, isForFilm: openType == ForFilm);
        // Without lost words the first page is skipped.
        if (info.lostWords.Count > 0) ShowWords();
        else ShowStakes();
        offer.AutoRefresh();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        foreach (var change in new[] { EventID.OnIAPPurchaseSuccess, EventID.RefreshTodayTourGift, EventID.ShoppingCartChargeSuccess })
            RegisterEvent(change, (_, _) => offer.AutoRefresh());
        OnClick(keepBtn, OnReturnBtn);
        OnClick(restartBtn, () => RestartGame().Forget());
        RegisterEvent(EventID.GameRestart, (_, _) => CloseSelfPanel());
    }

    protected override void OnFrame()
    {
        // Only the coin button depends on the player's coins; the one for the film keeps its
        // colour.
        if (openType == ForCoins) restart.Paint(restartBtn);
    }

    private void ShowWords()
    {
        LetRead(Node);
        lostWordRoot.Active = true;
        scoutRoot.Node.Active = false;
        lostWordInfo.Init(info.lostWords, 0);
    }

    private void ShowStakes()
    {
        LetRead(Node);
        lostWordRoot.Active = false;
        scoutRoot.Node.Active = true;
        restartType = scoutRoot.Show(info.fullStarGrade, info.joinIslandRush);
    }

    private async Task RestartGame()
    {
        // The first tap only turns the page if there is more to lose. With lost words and a streak
        // grade of 2 it takes two taps to begin anew, with lost words alone just one. Nothing is
        // reported or paid before the last tap.
        if (lostWordRoot.Active && restart.EndsStreakOrRace)
        {
            ShowStakes();
            return;
        }
        // The 1 stands for going on; OnReturnBtn sends 0 for keeping the level.
        Reports?.RePortRestartConfirmClick(openPosition, 1, restartType);
        Reports?.ReportRestartClick(openType == ForFilm ? FilmClick : CoinClick);
        if (openType == ForFilm)
        {
            restart.ForFilm();
            return;
        }
        // False only for too few coins; then this popup makes way for the shop.
        if (await restart.ForCoins(restartBtn)) return;
        CloseSelfPanel();
        restart.OfferCoins(lostWordRoot.Active ? WordsOffer : StakesOffer);
    }

    private void OnReturnBtn()
    {
        Reports?.RePortRestartConfirmClick(openPosition, 0, restartType);
        // RestartGamePanel may still wait below and would otherwise stay over the level.
        // BackToLevel then closes the pause popup and this one.
        UIMgr.S.ClosePanel<RestartGamePanel>();
        restart.BackToLevel();
    }
}
