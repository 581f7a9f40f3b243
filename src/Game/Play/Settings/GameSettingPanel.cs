using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Stops the level for a moment: sounds, a new start, the rules, the way home.</summary>
[UIInfoConfig(nameof(GameSettingPanel))]
public sealed class GameSettingPanel : AbstractPanel
{
    private const int FilmPosition = 1;
    private const int CoinPosition = 2;
    private const int ShopPosition = 4;

    [Bound] private readonly MyButton reStartWildBtn = null!, reStartBtn = null!, returnBtn = null!, howBtn = null!, close = null!;
    [Bound("Sheet/Buttons/+ReStartBtn/Label")] private readonly MyText restartTxt = null!;
    [Bound("Sheet/Buttons/+ReStartBtn/Price/Amount")] private readonly MyText restartTitle = null!;

    private LevelRestartInfo info = null!;
    private LevelRestart restart = null!;

    private static PlayReports? Reports => UIMgr.S.FindPanel<GamePanel>()?.Reports;

    /// <summary>Argument: the <see cref="LevelRestartInfo"/> of the run.</summary>
    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        info = ListHelper.TryGet<LevelRestartInfo>(args, 0) ?? LevelRestartInfo.Nothing;
        restart = new LevelRestart(this, info);
        restartTitle.Value = "−" + restart.Cost.ToString(CultureInfo.InvariantCulture);
        restartTitle.Node.Parent!.Active = restart.Cost > 0;
        reStartWildBtn.Node.Active = restart.OffersWildCard;
        restartTxt.Value = I18NMgr.GetCurStr(
            info.gamePlayType == GamePlayType.DailyChallenage ? LanguageDefine.btn_retry : LanguageDefine.Game_Restart_AdFreeRestart);
        SendEvent(EventID.GamePanel_AddUseTime, false);
        PlayReports.Report("settings_icon_click", [("type", 1)]);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(reStartBtn, () => OnReStartBtn().Forget());
        OnClick(reStartWildBtn, OnReStartWildBtn);
        OnClick(returnBtn, OnBackBtn);
        OnClick(howBtn, OnHowToPlayBtn);
        OnClick(close, () => CloseSelfPanel("Close", 0));
        RegisterEvent(EventID.GameRestart, (_, _) => CloseSelfPanel());
    }

    protected override void OnClose()
    {
        base.OnClose();
        SendEvent(EventID.GamePanel_AddUseTime, true);
    }

    private async Task OnReStartBtn()
    {
        if (Warns(RestartScoutPanel.ForCoins, CoinPosition)) return;
        Reports?.ReportRestartClick(CoinPosition);
        if (!await restart.ForCoins(reStartBtn)) restart.OfferCoins(ShopPosition);
    }

    private void OnReStartWildBtn()
    {
        if (Warns(RestartScoutPanel.ForFilm, FilmPosition)) return;
        Reports?.ReportRestartClick(FilmPosition);
        restart.ForFilm();
    }

    /// <summary>Asks first when much is at stake, and then does the rest. What a free retry risks is the player's already.</summary>
    private bool Warns(int openType, int position)
    {
        if (info.isRetry ? info.lostWords.Count == 0 : !restart.IsMuchAtStake) return false;
        Reports?.RePortRestartConfirmPop(position);
        UIMgr.S.OpenPanel<RestartScoutPanel>(openType, position, info);
        return true;
    }

    private void OnBackBtn()
    {
        if (info.isRetry)
        {
            UIMgr.S.OpenPanel<RetryQuitPanel>(info.fullStarGrade, info.joinIslandRush);
            return;
        }
        CloseSelfPanel();
        SendEvent(EventID.GameQuit, info.gamePlayType == GamePlayType.DailyChallenage);
    }

    private void OnHowToPlayBtn()
    {
        UIMgr.S.OpenPanel<HowToPlayPanel>();
        Reports?.Send("play_guide_click");
    }
}
