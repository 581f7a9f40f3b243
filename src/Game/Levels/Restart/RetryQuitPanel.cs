using ZendaFramework;

namespace MainGame;

/// <summary>Asks before a free retry is left.</summary>
[UIInfoConfig(nameof(RetryQuitPanel))]
public sealed class RetryQuitPanel : AbstractPanel
{
    [Bound] private readonly StakesView scoutRoot = null!;
    [Bound] private readonly MyButton keepBtn = null!, quitBtn = null!;

    private bool joinIslandRush;

    /// <param name="streakGrade">The grade of the win streak.</param>
    /// <param name="joinIslandRush">A race counts the level.</param>
    public static void Open(int streakGrade, bool joinIslandRush) => UIMgr.S.OpenPanel<RetryQuitPanel>(streakGrade, joinIslandRush);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        joinIslandRush = ListHelper.TryGet(args, 1, false);
        scoutRoot.Show(ListHelper.TryGet<int>(args, 0), joinIslandRush);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(keepBtn, Close);
        OnClick(quitBtn, Quit);
    }

    private void Quit()
    {
        Close();
        new GameQuit().Send();
        var race = this.GetSystem<IslandRushSystem>();
        if (race.IsAtStake(joinIslandRush)) race.DofaildWithRestart(IslandRushOpenType.Quit, null);
    }

    /// <summary>The pause popup below goes too: the player is back in the level or on the way home.</summary>
    private void Close()
    {
        CloseSelfPanel();
        UIMgr.S.ClosePanel<GameSettingPanel>();
    }
}
