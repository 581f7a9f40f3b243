using ZendaFramework;

namespace MainGame;

/// <remarks>The cards that tell of progress, each waiting for a scene that its mission allows.</remarks>
public sealed partial class DailyTaskSystem
{
    private readonly OrderedDictionary<int, (int Last, int New)> cardQueue = [];

    /// <summary>Several steps of one mission become one card.</summary>
    public void EnqueueTaskPopCard(int taskId, int lastProgress, int newProgress)
    {
        if (model.GetSingleTaskConfig(taskId) == null) return;
        cardQueue[taskId] = (cardQueue.TryGetValue(taskId, out var waiting) ? waiting.Last : lastProgress, newProgress);
    }

    /// <summary>Shows the first card that waits for this scene. The others that do are dropped: one card is enough.</summary>
    public void TriggerToShowTaskPopCard(TaskPopScene scene)
    {
        foreach (var (taskId, card) in cardQueue.ToList())
        {
            var scenes = model.GetSingleTaskConfig(taskId)!.pop_up;
            if (scenes[0] != (int)TaskPopScene.All && !scenes.Contains((int)scene)) continue;
            ShowTaskCompleteCard(taskId, card.Last, card.New);
            cardQueue.Remove(taskId);
        }
    }

    /// <summary>A card that is on the screen stays as it is.</summary>
    public static void ShowTaskCompleteCard(int taskId, int lastProgress, int newProgress)
    {
        if (!UIMgr.S.IsOpenOrLoading<TaskPopPanel>()) TaskPopPanel.Open(taskId, lastProgress, newProgress);
    }

    private void ShowCardsInLevel()
    {
        if (cardQueue.Count == 0 || UIMgr.S.FindPanel<GamePanel>() is not { } play) return;
        TriggerToShowTaskPopCard(play.Run.gamePlayType == GamePlayType.Normal ? TaskPopScene.LevelGame : TaskPopScene.DailyGame);
    }

    private void DropCards(TaskType type)
    {
        foreach (var taskId in cardQueue.Keys.Where(id => model.GetSingleTaskConfig(id)!.task_type == (int)type).ToList()) cardQueue.Remove(taskId);
    }
}
