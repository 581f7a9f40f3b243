/*
 * Offers the hour's free coins and coins for a film in a panel of its own. Opening stores the
 * source and writes amounts and captions; after that the timer, the new-day event and the free
 * button lead to Refresh, which switches the free row between its button and the time left. Both
 * payouts go through CoinBox, and each is reported from here once it has been made.
 */
using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>The coin box, for a player who lacked coins and bought none. Its films have no daily limit.</summary>
[UIInfoConfig(nameof(DailyRewardPanel))]
public sealed class DailyRewardPanel : AbstractPanel
{
    // How the coins were had, and where the film was watched, for reports.
    private const int ForFree = 1, ForFilm = 2;
    private const int FilmAtHome = 2, FilmInLevel = 3;

    [Bound] private readonly DailyRewardItem connectItemFree = null!, connectItemAds = null!;
    [Bound] private readonly MyButton moreBtn = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    /// <summary>
    /// Kept from the opening until a film ends, when OnWatched takes the level and progress from
    /// it; null when the opener named none.
    /// </summary>
    private string? source;

    /// <param name="source">For reports: "GamePanel_12_0.5" when it opens over level 12, half cleared.</param>
    public static void Open(string? source = null) => UIMgr.S.OpenPanel<DailyRewardPanel>(source);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        source = ListHelper.TryGet<string?>(args, 0, null);
        connectItemFree.SetTxt($"X{CoinBox.FreeCoins}");
        connectItemFree.SetBtnTxt(I18NMgr.GetCurStr(LanguageDefine.Home_Coinbox_Pop_Collect));
        connectItemAds.SetTxt($"X{CoinBox.AdCoins}");
        connectItemAds.SetBtnTxt(I18NMgr.GetCurStr(LanguageDefine.Home_Coinbox_Pop_Free));
        TweenHelper.AddTimer(-1, 1, Refresh, Node);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        connectItemFree.AddBtnListener(OnFreeBtn);
        connectItemAds.AddBtnListener(OnAdsBtn);
        OnClick(moreBtn, OnShopBtn);
        OnClick(closeBtn, OnCloseBtn);
        RegisterEvent(EventID.NewDayByLocal, (_, _) => Refresh());
    }

    private void Refresh()
    {
        // Comes first because TimeLeft below counts one hour from the stored time.
        CoinBox.Data.TryFixLastReviewFreeTime();
        if (CoinBox.Data.HasFreeCoins())
        {
            connectItemFree.HideTime();
            connectItemFree.ShowBtn();
            return;
        }
        connectItemFree.HideBtn();
        connectItemFree.ShowTime();
        connectItemFree.SetTimeTxt(CoinBox.TimeLeft);
    }

    private void OnFreeBtn()
    {
        AudioHelper.PlaySound(1);
        // The callback waits for the reward popup to close, while the report goes out at once.
        // Neither happens when the hour still runs and nothing was given.
        if (CoinBox.TryTakeFreeCoins(static () => PlayerArchitecture.S.GetSystem<NotificationSystem>().TryShowPrePanel(3))) ReportTaken(ForFree);
        Refresh();
    }

    private void OnAdsBtn()
    {
        EventReportMgr.Report(GameReportEvents.Home_Coinbox_Ad_Click);
        AudioHelper.PlaySound(1);
        if (GameAdMgr.S.ShowReward(OnWatched)) EventReportMgr.Report(GameReportEvents.Home_Coinbox_Ad_Watch);
    }

    private void OnWatched(bool isWatched)
    {
        if (!isWatched) return;
        CoinBox.PayForFilm();
        ReportTaken(ForFilm);
        var language = WordHelper.GetConfigLanguage();
        // "GamePanel_12_0.5" splits into three parts and reports level 12, progress 0.5 and
        // FilmInLevel. A null source, fewer than three parts, another screen or an unreadable
        // number reports level 0 and FilmAtHome. The invariant culture keeps the dot a decimal
        // point whatever the device's language.
        if (source?.Split('_') is [var screen, var levelText, var progressText, ..] && screen.Contains(nameof(GamePanel))
            && int.TryParse(levelText, out var level) && float.TryParse(progressText, CultureInfo.InvariantCulture, out var progress))
            GamePanelHelper.ReportEventADByGamePanel(level, language, FilmInLevel, progress, dc: false);
        else GamePanelHelper.ReportEventADByGamePanel(0, language, FilmAtHome, 0, dc: false);
    }

    /// <summary>
    /// Free coins and films share this one event, so only the method, 1 or 2, tells them apart.
    /// </summary>
    private static void ReportTaken(int method) => EventReportMgr.Report(GameReportEvents.Home_Coinbox_Free_Collect, "Method", method);

    private static void OnShopBtn()
    {
        UIMgr.S.OpenPanel<ShopPanel>();
        AudioHelper.PlaySound(1);
    }

    private void OnCloseBtn()
    {
        CloseSelfPanel("Close", 0);
        AudioHelper.PlaySound(2);
    }
}
