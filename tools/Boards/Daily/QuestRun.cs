namespace Cardwise.Boards;

/// <summary>How far one game has come with the quests of its day.</summary>
internal sealed class QuestRun(QuestPlan plan)
{
    private int done;
    private int progress;

    public int Earned { get; private set; }

    public Quest Current => done < plan.Task.Count ? plan.Task[done] : plan.Cycle[(done - plan.Task.Count) % plan.Cycle.Count];

    /// <summary>The share of the quest's points that a word would be good for.</summary>
    public double Worth(Laid word) => Current.Points * Current.Gain(word) / (double)Current.Target;

    public void Count(Laid word)
    {
        progress += Current.Gain(word);
        if (progress < Current.Target)
            return;
        Earned += Current.Points;
        (done, progress) = (done + 1, 0);
    }
}
