using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>What counts for which mission.</remarks>
public sealed partial class DailyTaskSystem
{
    private readonly EventRegister events = new(EnumEventSystem.S);

    public bool CheckWordGroup(string word, string groupIdStr) => int.TryParse(groupIdStr, out var group) && model.IsWordInGroup(word, group);

    /// <summary>Adds to a mission that the player is at, up to its target.</summary>
    public void UpdateSingleTaskProgress(int taskId, int value, bool needPopCard)
    {
        if (!model.IsUnlock() || value <= 0 || !model.IsTaskRunning(taskId) || model.GetSingleTaskConfig(taskId) is not { } task) return;
        var before = model.GetTaskProgress(taskId);
        var now = before + Math.Min(value, task.target - before);
        model.UpdateTaskProgress(taskId, now);
        if (needPopCard) EnqueueTaskPopCard(taskId, before, now);
        if (now == task.target)
        {
            model.CompleteTask(taskId);
            new TaskCompleted(taskId).Send();
        }
        new TaskProgressUpdated(taskId).Send();
    }

    /// <summary>For a daily challenge, which passes no level but may bring lost words all the same.</summary>
    public void CountLostWords(int count)
    {
        CheckDailyLogin();
        Advance(MissionTrigger.LostWords, count);
    }

    /// <summary>A booster has done its work. The hammer says so itself: until it strikes, it can be put back for nothing.</summary>
    public void CountBooster()
    {
        CheckDailyLogin();
        Advance(MissionTrigger.Booster, 1);
        ShowCardsInLevel();
    }

    private void RegisterTaskEvents()
    {
        Listen<LevelPass>(OnLevelPass);
        Listen<CardEvent_WordSubmitSuccess>(OnWordSubmitted);
        Listen(EventID.SpinSuccess, () => Advance(MissionTrigger.Spin, 1));
        Listen<ItemNumChange>(OnItemNumChange);
        Listen<UseItem>(OnItemUse);
        Listen(EventID.TopTaskGetStageReward, () => Advance(MissionTrigger.TopTaskGoal, 1));
    }

    private void UnRegisterTaskEvents() => events.UnRegisterAll();

    private void Listen(EventID id, Action count) => events.Register(id, (_, _) => Count(count));

    private void Listen<T>(Action<T> count) where T : class, IEventContent => events.Register<T>(content => Count(() => count(content)));

    private void Count(Action count)
    {
        if (!model.IsUnlock()) return;
        // A level may last into the next day, whose missions it then counts for.
        CheckDailyLogin();
        count();
    }

    private void OnLevelPass(LevelPass pass)
    {
        if (pass.Result is not { } result) return;
        Advance(task => (MissionTrigger)task.trigger_type switch
        {
            MissionTrigger.LostWords => result.lostWords.Count,
            MissionTrigger.Stars => result.star,
            MissionTrigger.ThreeStars when result.star == LevelStars.All => 1,
            MissionTrigger.BonusGoal when result.bonus => 1,
            _ => 0,
        });
    }

    private void OnWordSubmitted(CardEvent_WordSubmitSuccess submit)
    {
        Advance(task => TryTakeWord(task, submit.Word.ToUpperInvariant()) ? 1 : 0);
        ShowCardsInLevel();
    }

    /// <summary>A word counts once for a mission.</summary>
    private bool TryTakeWord(DailyTaskConfigClass task, string word)
    {
        var fits = (MissionTrigger)task.trigger_type switch
        {
            MissionTrigger.WordWithLetters => word.Contains(task.word_type, StringComparison.Ordinal),
            MissionTrigger.TopicWord => CheckWordGroup(word, task.word_type),
            _ => false,
        };
        if (!fits || model.HasSubmittedWordInThisTask(task.id, word)) return false;
        model.AddSubmittedWord(task.id, word);
        return true;
    }

    /// <summary>One mission's reward does not do the work of another.</summary>
    private void OnItemNumChange(ItemNumChange change)
    {
        if (change is { Item: ItemId.Coin, Reason: not (null or ItemReason.Mission) }) Advance(MissionTrigger.Coins, change.Now - change.Before);
    }

    private void OnItemUse(UseItem use)
    {
        if (use.Item != ItemId.Hammer) CountBooster();
    }

    private void Advance(MissionTrigger trigger, int amount) => Advance(task => task.trigger_type == (int)trigger ? amount : 0);

    /// <summary>What finishes a mission does not also count for the one that it opens.</summary>
    private void Advance(Func<DailyTaskConfigClass, int> amountFor)
    {
        foreach (var task in model.GetAllTasks().Where(task => model.IsTaskRunning(task.id)).ToList())
            UpdateSingleTaskProgress(task.id, amountFor(task), needPopCard: HasCompletedGuide());
    }
}
