using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public sealed partial class GamePanel
{
    protected override void AddEvent()
    {
        base.AddEvent();
        RegisterEvent(EventID.GameLevelSave, OnSaveEvent);
        RegisterEvent(EventID.BonusGoalCompleteAnim, (_, _) => Bonus.PlayBonusAnim(true));
        RegisterEvent(EventID.GamePanel_AddUseTime, (_, args) => addUseTime = ListHelper.TryGet(args, 0, false));
        AppBehaviour.S.AddAppPauseListener(OnPause);
        AppBehaviour.S.AddAppQuitListener(SaveIfKept);
        submitBtn.AddListener(OnSumitBtn);
        clearBtn.AddListener(OnClearBtnClick);
    }

    protected override void RemoveEvent()
    {
        base.RemoveEvent();
        AppBehaviour.S.RemoveAppPauseListener(OnPause);
        AppBehaviour.S.RemoveAppQuitListener(SaveIfKept);
    }

    internal bool TryGameOver()
    {
        if (!Run.Board.IsWon) return false;
        finisher.GameOver();
        return true;
    }


    private void OnSumitBtn()
    {
        AudioHelper.PlaySound(1);
        if (CanTouch()) submitter.Submit().Forget();
    }

    private void OnClearBtnClick()
    {
        if (!CanTouch()) return;
        AudioHelper.PlaySound(1);
        Run.Board.Grid.UnselectAll();
    }
}
