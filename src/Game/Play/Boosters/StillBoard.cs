using ZendaFramework;

namespace MainGame;

/// <summary>
/// Lets the board stand still, and keeps the player off it, while the rules go ahead and a flight shows why. However that
/// ends, the screen then catches up and can be touched again.
/// </summary>
internal sealed class StillBoard : IDisposable
{
    private readonly GamePanel panel;
    private readonly BoardView board;
    private readonly IDisposable closing;

    public StillBoard(GamePanel panel)
    {
        (this.panel, board, closing) = (panel, panel.Board, panel.Run.Touch.Close());
        board.Pause();
    }

    public void Dispose()
    {
        closing.Dispose();
        if (!board.Cards.IsAlive) return;
        board.Resume();
        panel.RefreshTray();
        // Coins whose flight nobody has shown.
        if (UIMgr.S.FindPanel<EffectPanel>() == null) new ItemNumChangeEffect(ItemId.Coin).Send();
    }
}
