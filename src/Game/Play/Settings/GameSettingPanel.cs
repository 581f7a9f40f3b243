using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Stops the level for a moment: sounds, a new start, the rules, the way home.</summary>
[UIInfoConfig(nameof(GameSettingPanel))]
public sealed class GameSettingPanel : AbstractPanel
{
    private const int ShopPosition = 4;
    private const float PaySeconds = 0.25f;

    [Bound] private readonly MyButton reStartWildBtn = null!, reStartBtn = null!, returnBtn = null!, howBtn = null!, close = null!;
    [Bound("Sheet/Buttons/+ReStartBtn/Label")] private readonly MyText restartTxt = null!;
    [Bound("Sheet/Buttons/+ReStartBtn/Price/Amount")] private readonly MyText restartTitle = null!;

    private LevelRestartInfo info = null!;
    private int restartCost;
    private bool isPaid;

    private ItemModel Items => this.GetModel<ItemModel>();

    private static GlobalVarConfig Numbers => TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>();

    private static PlayReports? Reports => UIMgr.S.FindPanel<GamePanel>()?.Reports;

    /// <summary>Starting anew would cost the player something that he has won.</summary>
    private bool IsMuchAtStake => info.lostWords.Count > 0
        || !info.isRetry && (info.fullStarGrade > 0 || this.GetSystem<IslandRushSystem>().IsParticipating(info.joinIslandRush));

    /// <summary>Argument: the <see cref="LevelRestartInfo"/> of the run.</summary>
    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        info = ListHelper.TryGet<LevelRestartInfo>(args, 0) ?? new(0, [], 0, GamePlayType.Normal, 0, false, false);
        restartCost = info.restartCost < 1 ? 0 : Numbers.GetInt("game_restartCost");
        restartTitle.Value = "−" + restartCost.ToString(CultureInfo.InvariantCulture);
        restartTitle.Node.Parent!.Active = restartCost > 0;
        var isDaily = info.gamePlayType == GamePlayType.DailyChallenage;
        restartTxt.Value = I18NMgr.GetCurStr(isDaily ? LanguageDefine.btn_retry : LanguageDefine.Game_Restart_AdFreeRestart);
        reStartWildBtn.Node.Active = !isDaily && GamePanel.Levels.GetCurLevel() >= Numbers.GetInt("gameAds_UnlockRstartLevel");
        SendEvent(EventID.GamePanel_AddUseTime, false);
        PlayReports.Report("settings_icon_click", [("type", 1)]);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        reStartBtn.AddListener(() => OnReStartBtn().Forget());
        reStartWildBtn.AddListener(OnReStartWildBtn);
        returnBtn.AddListener(OnBackBtn);
        howBtn.AddListener(OnHowToPlayBtn);
        close.AddListener(() => CloseSelfPanel("Close", 0));
        RegisterEvent(EventID.GameRestart, (_, _) => CloseSelfPanel());
    }

    protected override void OnClose()
    {
        base.OnClose();
        SendEvent(EventID.GamePanel_AddUseTime, true);
    }

    private async Task OnReStartBtn()
    {
        if (isPaid || Warns(isForAd: false)) return;
        Reports?.ReportRestartClick(2);
        if (!Items.ItemEnough(ItemId.Coin, restartCost))
        {
            this.GetSystem<ShopSystem>().TryShowShopPopPanel(ShopPosition, isInGame: true);
            return;
        }
        isPaid = true;
        Items.RemoveItem(ItemId.Coin, restartCost, ItemReason.Restart);
        if (restartCost > 0) SendEvent(EventID.NumFly, reStartBtn.Node.Position, restartTitle.Value);
        Reports?.ReportPaidRestart();
        await Wait.Seconds(PaySeconds, Node);
        Restart(0, restartCost);
    }

    /// <summary>A new start for a film, with a wild card on top of the extra pile.</summary>
    private void OnReStartWildBtn()
    {
        if (isPaid || Warns(isForAd: true)) return;
        Reports?.ReportRestartClick(1);
        Reports?.SendShort("wild_card_restart_click", ("type", 3));
        if (GameAdMgr.S.ShowReward(OnWatched)) Reports?.SendShort("wild_card_restart_click_show_succeed");
    }

    private void OnWatched(bool isEarned)
    {
        if (!isEarned || isPaid) return;
        isPaid = true;
        SaveDataMgr.S.GetGameData().AddWatchRewardAdRestart();
        Reports?.SendShort("wild_card_restart_click_reward");
        Restart(1, "Wild");
    }

    private void Restart(int kind, object gift)
    {
        if (info.isRetry) this.GetSystem<IslandRushSystem>().DofaildWithRestart(3, Send);
        else Send();

        void Send() => SendEvent(EventID.GameRestart, kind, gift);
    }

    /// <summary>Asks first when much is at stake; the question then does the rest.</summary>
    private bool Warns(bool isForAd)
    {
        var (way, position) = isForAd ? (0, 1) : (1, 2);
        if (!IsMuchAtStake || !FeaturePanels.Open("RestartScoutPanel", way, position, info)) return false;
        Reports?.RePortRestartConfirmPop(position);
        return true;
    }

    private void OnBackBtn()
    {
        if (isPaid || info.isRetry && FeaturePanels.Open("RetryQuitPanel", info.fullStarGrade, info.joinIslandRush)) return;
        CloseSelfPanel();
        SendEvent(EventID.GameQuit, info.gamePlayType == GamePlayType.DailyChallenage);
    }

    private void OnHowToPlayBtn()
    {
        UIMgr.S.OpenPanel<HowToPlayPanel>();
        Reports?.Send("play_guide_click");
    }
}
