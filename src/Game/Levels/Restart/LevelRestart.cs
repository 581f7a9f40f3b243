using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The two ways to begin a level anew: for coins, or for a film, which brings a wild card. Each popup that offers them has one of
/// these; it begins at most one new start.
/// </summary>
internal sealed class LevelRestart(AbstractPanel popup, LevelModel.LevelRestartInfo info)
{
    private const float PaySeconds = 0.25f;

    /// <summary>The new start is decided.</summary>
    public bool IsUnderWay { get; private set; }

    /// <summary>What begins anew: the level, or the day of a challenge.</summary>
    public string Title => info.gamePlayType == GamePlayType.DailyChallenage && UIMgr.S.FindPanel<GamePanel>() is { Run.gridData.name: { } day }
        ? DateHelper.ConvertToMonthDayFormat(day)
        : I18NMgr.GetCurStr(LanguageDefine.LevelN, info.level);

    public int Cost { get; } = info.restartCost < 1 ? 0 : GetNumber("game_restartCost");

    public bool OffersWildCard { get; } = info.gamePlayType != GamePlayType.DailyChallenage
        && SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() >= GetNumber("gameAds_UnlockRstartLevel");

    /// <summary>The race counts this level, so a new start ends it.</summary>
    public bool EndsRace => popup.GetSystem<IslandRushSystem>().IsAtStake(info.joinIslandRush);

    public bool EndsStreakOrRace => info.fullStarGrade > 0 || EndsRace;

    /// <summary>The player would lose something that the level has earned, or would have.</summary>
    public bool LosesSomething => info.lostWords.Count > 0 || EndsStreakOrRace;

    /// <summary>Grey is what the player has too few coins for. An offer beside the button may bring him some. What he has paid for keeps its colour.</summary>
    public void Paint(MyButton button)
    {
        if (!IsUnderWay) button.SetColor(popup.GetModel<ItemModel>().ItemEnough(ItemId.Coin, Cost) ? "blue" : "grey");
    }

    /// <summary>Pays and begins anew; false when the player has too few coins. The popup answers no tap from then on and closes.</summary>
    public async Task<bool> ForCoins(MyButton button)
    {
        if (IsUnderWay) return true;
        var items = popup.GetModel<ItemModel>();
        if (!items.ItemEnough(ItemId.Coin, Cost)) return false;
        IsUnderWay = true;
        popup.Node.GetOrAdd<Group>().Interactable = false;
        if (Cost > 0) new NumFly(button.Node.Position, "−" + Figures.Write(Cost)).Send();
        await Wait.Seconds(PaySeconds, popup.Node);
        // Coins and level change in one frame, so that nobody pays for a level that goes on.
        items.RemoveItem(ItemId.Coin, Cost, ItemReason.Restart);
        UIMgr.S.FindPanel<GamePanel>()?.Reports.ReportRestartConfirmed(GameReportEvents.game_restart_confirm_coins);
        Begin(new(RestartTerms.ForCoins));
        return true;
    }

    /// <summary>The player has too few coins: offers some, or says so.</summary>
    /// <param name="position">Where he was, for reports.</param>
    public void OfferCoins(int position) => popup.GetSystem<ShopSystem>().TryShowShopPopPanel(position, isInGame: true);

    /// <summary>The questions are answered and close before the film; only the pause popup waits for its end.</summary>
    public void ForFilm()
    {
        if (IsUnderWay) return;
        CloseQuestions();
        var reports = UIMgr.S.FindPanel<GamePanel>()?.Reports;
        reports?.ReportRestartFilm(GameReportEvents.wild_card_restart_click, ("type", 3));
        if (GameAdMgr.S.ShowReward(OnWatched)) reports?.ReportRestartFilm(GameReportEvents.wild_card_restart_click_show_succeed);
    }

    /// <summary>The film stands in for coins that the player lacks, and brings no wild card.</summary>
    public void ForFilmWithoutGift()
    {
        if (IsUnderWay) return;
        PlayReports.Report(GameReportEvents.Game_Restart_Ad_Click, []);
        if (GameAdMgr.S.ShowReward(OnWatchedWithoutGift)) PlayReports.Report(GameReportEvents.Game_Restart_Ad_Watch, []);
    }

    /// <summary>The pause popup that has led to the question closes with it.</summary>
    public void BackToLevel()
    {
        UIMgr.S.ClosePanel<GameSettingPanel>();
        popup.CloseSelfPanel("Close", 0);
    }

    private void OnWatchedWithoutGift(bool isEarned)
    {
        if (!TakeFilm(isEarned)) return;
        UIMgr.S.FindPanel<GamePanel>()?.Reports.ReportRestartConfirmed(GameReportEvents.game_restart_confirm_ad);
        Begin(new(RestartTerms.ForAd));
    }

    private bool TakeFilm(bool isEarned)
    {
        if (!isEarned || IsUnderWay) return false;
        IsUnderWay = true;
        SaveDataMgr.S.GetGameData().AddWatchRewardAdRestart();
        return true;
    }

    private void OnWatched(bool isEarned)
    {
        if (!TakeFilm(isEarned)) return;
        UIMgr.S.FindPanel<GamePanel>()?.Reports.ReportRestartFilm(GameReportEvents.wild_card_restart_click_reward);
        Begin(new(RestartTerms.ForAd, GivesWildCard: true));
    }

    /// <summary>The other popups close on the event. A running race shows its end first.</summary>
    private void Begin(GameRestart restart)
    {
        CloseQuestions();
        if (!EndsRace)
        {
            restart.Send();
            return;
        }
        UIMgr.S.FindPanel<GamePanel>()?.Restarter.Prepare(restart);
        popup.GetSystem<IslandRushSystem>().DofaildWithRestart(IslandRushOpenType.Restart, () => restart.Send());
    }

    private static void CloseQuestions()
    {
        UIMgr.S.ClosePanel<RestartScoutPanel>();
        UIMgr.S.ClosePanel<RestartGamePanel>();
    }

    private static int GetNumber(string name) => TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt(name);
}
