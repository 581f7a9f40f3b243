/*
 * Ties the game screen to the events, app signals and buttons that drive a level, and answers the
 * submit, clear and stock buttons. AddEvent routes each signal to a handler here or straight to a
 * part such as Bonus, Remain or Restarter. The handlers look up Run when they fire, so they still
 * hold after GameStart has put another run in its place. Submitting and clearing also wait for
 * CanTouch.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public sealed partial class GamePanel
{
    /// <summary>After these the tray's word may be worth something else, and the buttons may allow something else.</summary>
    private static readonly EventID[] TrayChanges = [EventID.CardMoveYouCanRefresh, EventID.RefreshScoutMulProp];

    protected override void AddEvent()
    {
        base.AddEvent();
        RegisterEvent(EventID.GameLevelSave, OnSaveEvent);
        RegisterEvent<UseItem>(use => boosters.OnUseItem(use));
        RegisterEvent<ItemNumChange>(OnItemNumChange);
        RegisterEvent(EventID.BonusGoalCompleteAnim, (_, _) => Bonus.PlayBonusAnim(true));
        RegisterEvent(EventID.GamePanelScoreRefresh, (_, _) => RefreshScore());
        RegisterEvent(EventID.GridInfoRefresh, (_, _) => Remain.RefreshRemain(Run.Board.Grid.GetRemainCardCount()));
        RegisterEvent<LeftScoreRefresh>(left => Remain.CountDown(left.Remaining));
        foreach (var change in TrayChanges) RegisterEvent(change, (_, _) => RefreshTray());
        RegisterEvent(EventID.BonusRefresh, (_, _) => RefreshBonusProgress(isAnim: true));
        RegisterEvent<GamePanel_AddUseTime>(time => addUseTime = time.Counts);
        // These two sit on AppBehaviour itself, so RemoveEvent must take off the same two methods.
        AppBehaviour.S.AddAppPauseListener(OnPause);
        AppBehaviour.S.AddAppQuitListener(OnQuit);
        RegisterEvent<GameRestart>(restart => Restarter.OnGameRestart(restart));
        RegisterEvent<GameQuit>(OnGameQuit);
        bg.Get<MyButton>()!.AddListener(LostWords.HideLostPanel);
        settingBtn.AddListener(OnSettingBtn);
        dicBtn.AddListener(OnDicBtn);
        howToPlayBtn.AddListener(OnHowToPlayBtn);
        Remain.Get<MyButton>()!.AddListener(OnLevelTipBtn);
        Score.Get<MyButton>()!.AddListener(OnScoreTipBtn);
        submitBtn.AddListener(OnSumitBtn);
        clearBtn.AddListener(OnClearBtnClick);
        stock.AddListener(TapStock);
    }

    protected override void RemoveEvent()
    {
        base.RemoveEvent();
        AppBehaviour.S.RemoveAppPauseListener(OnPause);
        AppBehaviour.S.RemoveAppQuitListener(OnQuit);
    }

    /// <summary>
    /// True means that the finisher has already been started, so the caller must not go on with the
    /// level.
    /// </summary>
    internal bool TryGameOver()
    {
        if (!Run.Board.IsWon) return false;
        finisher.GameOver();
        return true;
    }

    private void OnItemNumChange(ItemNumChange change)
    {
        // Coins can change before the first run exists.
        if (Run == null! || change.Item != ItemId.Coin) return;
        // Only spending counts: 500 to 400 adds 100, while 400 to 500 adds 0.
        Run.Progress.costCoinNum += Math.Max(0, change.Before - change.Now);
        PileButtons.Refresh();
    }

    private void OnSumitBtn()
    {
        AudioHelper.PlaySound(1);
        LostWords.HideLostPanel();
        if (CanTouch() && Run.Submits.IsOpen) submitter.Submit().Forget();
    }

    private void TapStock()
    {
        // The last card of the stack is the top one; an empty stock ignores the tap.
        if (Run.Board.Extra.leftCardStack.LastOrDefault() is { } card) Board.FindMono(card)?.Click();
    }

    private void OnClearBtnClick()
    {
        if (!CanTouch()) return;
        if (Run.Board.Grid.selectCards.Count == 0)
        {
            PlayTips.Show(clearBtn.Node, I18NMgr.GetCurStr(LanguageDefine.clear_tray_toast), above: true);
            return;
        }
        // Reported while the cards are still selected, as for a single card in OnCardTapped.
        Reports.ReportTakeBack();
        Run.Board.Grid.UnselectAll();
    }
}
