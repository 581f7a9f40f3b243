namespace MainGame;

public sealed partial class GamePanel
{
    protected override void AddEvent()
    {
        base.AddEvent();
        submitBtn.AddListener(OnSumitBtn);
        clearBtn.AddListener(OnClearBtnClick);
    }

    internal bool TryGameOver()
    {
        if (!Run.Board.IsWon) return false;
        finisher.GameOver();
        return true;
    }

    internal void ImmediateSave() => Levels.SetSaveData(Run.CreateSave());

    private void OnSumitBtn()
    {
        AudioHelper.PlaySound(1);
        if (CanTouch()) submitter.Submit();
    }

    private void OnClearBtnClick()
    {
        if (!CanTouch()) return;
        AudioHelper.PlaySound(1);
        Run.Board.Grid.UnselectAll();
    }
}
