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
        RegisterEvent(EventID.UseItem, (id, args) => boosters.OnUseItem(id, args));
        RegisterEvent(EventID.ItemNumChange, OnItemNumChange);
        RegisterEvent(EventID.BonusGoalCompleteAnim, (_, _) => Bonus.PlayBonusAnim(true));
        RegisterEvent(EventID.GamePanelScoreRefresh, (_, _) => RefreshScore());
        RegisterEvent(EventID.GridInfoRefresh, (_, _) => Remain.RefreshRemain(Run.Board.Grid.GetRemainCardCount()));
        RegisterEvent(EventID.LeftScoreRefresh, (_, args) => Remain.CountDown(ListHelper.TryGet(args, 0, 0)));
        foreach (var change in TrayChanges) RegisterEvent(change, (_, _) => RefreshTray());
        RegisterEvent(EventID.BonusRefresh, (_, _) => RefreshBonusProgress(isAnim: true));
        RegisterEvent(EventID.GamePanel_AddUseTime, (_, args) => addUseTime = ListHelper.TryGet(args, 0, false));
        AppBehaviour.S.AddAppPauseListener(OnPause);
        AppBehaviour.S.AddAppQuitListener(OnQuit);
        RegisterEvent(EventID.GameRestart, (key, args) => Restarter.OnGameRestart(key, args));
        RegisterEvent(EventID.GameQuit, OnGameQuit);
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

    internal bool TryGameOver()
    {
        if (!Run.Board.IsWon) return false;
        finisher.GameOver();
        return true;
    }

    /// <summary>Arguments: the item, its old number, its new one.</summary>
    private void OnItemNumChange(int key, object?[] args)
    {
        if (Run == null! || ListHelper.TryGet(args, 0, 0) != ItemId.Coin) return;
        Run.Progress.costCoinNum += Math.Max(0, ListHelper.TryGet(args, 1, 0) - ListHelper.TryGet(args, 2, 0));
        PileButtons.Refresh();
    }

    private void OnSumitBtn()
    {
        AudioHelper.PlaySound(1);
        if (CanTouch() && Run.Submits.IsOpen) submitter.Submit().Forget();
    }

    private void TapStock()
    {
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
        Reports.ReportTakeBack();
        Run.Board.Grid.UnselectAll();
    }
}
