using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Ends a level whose last countable card has left the board.</summary>
internal sealed class LevelFinisher(GamePanel panel)
{
    public void GameOver()
    {
        if (panel.Run.TryEnd()) End(panel.Run).Forget();
    }

    private async Task End(LevelRun run)
    {
        var stars = LevelStars.Count(run.level, run.score, run.scoreSum);
        GamePanel.Levels.SetData(run.level, stars, false, true, run.Progress.costExtraNum);
        GamePanel.Levels.ClearLevelSaveData();
        await panel.WaitForSeconds(1);
        panel.Remain.SetRemainFinish(true);
        await panel.WaitForSeconds(1.5f);
        Log.i($"Level {run.level} is won with {run.score} points and {stars} stars.");
        EnumEventSystem.S.Send(EventID.LevelPass, run.level);
    }
}
