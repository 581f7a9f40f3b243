using MainGame;

namespace Cardwise.Boards;

/// <summary>The quests of a day. One that is not finished blocks the rest, so they are read off the board's solution.</summary>
/// <param name="Cycle">What comes over and over after the others.</param>
internal sealed record QuestPlan(List<Quest> Task, List<Quest> Cycle)
{
    private const int Fewest = 4;
    private const int Most = 6;
    private const int Tries = 300;

    /// <summary>The first quest earns no more, so that everybody gets going.</summary>
    private const int EasyPoints = 50;

    /// <summary>Those of the cycle earn no more: they have to be done with whatever cards are left.</summary>
    private const int CyclePoints = 60;

    /// <param name="topic">The quest that the solution's first word was chosen for.</param>
    /// <returns>Null when the solution finishes too few.</returns>
    public static QuestPlan? Find(List<Laid> solution, Quest? topic, Random random)
    {
        var wished = random.Next(Fewest, Most + 1);
        // Each day has its own taste, or the quests that fit best would come on all.
        var taste = Quest.All.ToDictionary(quest => quest, quest => 4 * random.NextDouble() - 2.5 + (IsGolden(quest) ? 1.5 : 0));
        var task = Enumerable.Range(0, Tries).Select(_ => Chain(solution, topic, wished, random)).Where(chain => chain.Count >= Fewest)
            .MaxBy(chain => 3 * chain.Count + chain.Sum(quest => taste[quest]));
        if (task == null)
            return null;
        var cycle = Quest.All.Where(q => q.Topic.Count == 0 && q.Points <= CyclePoints && q != task[^1] && End(q, solution, 0) != null)
            .OrderBy(_ => random.Next()).DistinctBy(quest => quest.Kind).Take(random.Next(2, 4)).OrderBy(quest => quest.Points).ToList();
        return cycle.Count < 2 ? null : new QuestPlan(task, cycle);
    }

    private static bool IsGolden(Quest quest) => quest.Kind is QuestType.GoldenCards or QuestType.GoldenWord;

    /// <summary>A topic only comes first: later on its word is there for those alone who have followed the solution.</summary>
    private static List<Quest> Chain(List<Laid> solution, Quest? topic, int wished, Random random)
    {
        var chain = new List<Quest>();
        for (var step = 0; chain.Count < wished;)
        {
            var open = Quest.All.FindAll(quest => MayFollow(quest) && End(quest, solution, step) != null);
            if (open.Count == 0)
                break;
            chain.Add(open[random.Next(open.Count)]);
            step = End(chain[^1], solution, step)!.Value;
        }

        return chain;

        bool MayFollow(Quest quest) => chain switch
        {
            [] when topic != null => quest == topic,
            _ when quest.Topic.Count > 0 => false,
            [] => quest.Points <= EasyPoints,
            [.., var last] => quest.Points >= last.Points && quest.Kind != last.Kind && !chain.Contains(quest),
        };
    }

    /// <summary>The step after the one that finishes a quest; null when none does.</summary>
    private static int? End(Quest quest, List<Laid> solution, int step)
    {
        for (var progress = 0; step < solution.Count; step++)
        {
            if ((progress += quest.Gain(solution[step])) >= quest.Target)
                return step + 1;
        }

        return null;
    }
}
