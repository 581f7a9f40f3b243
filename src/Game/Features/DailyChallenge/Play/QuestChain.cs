using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The quests of a daily challenge, one after the other: first those of the day, then its cycle over and over.</summary>
public sealed class QuestChain(DailyChallengeServerConfig day, ChallengeSaveData? saved = null)
{
    private const int Unreachable = 999;

    public string date => day.date;

    public bool inTaskCycle { get; private set; } = saved?.inTaskCycle ?? false;

    public int taskIndex { get; private set; } = saved?.taskIndex ?? 0;

    public int taskProgress { get; private set; } = saved?.taskProgress ?? 0;

    /// <summary>The first quest was announced.</summary>
    public bool inited { get; set; } = saved?.inited ?? false;

    /// <summary>For the debug tools: when not empty, it is taken for every word where a topic is asked for.</summary>
    public string testWord { get; set; } = "";

    /// <summary>Null when the chain is over.</summary>
    public DailyChallengeQuestConfigClass? Current => TableMgr.S.tableCfg.GetDataConfig<DailyChallengeQuestConfig>().Get(GetTaskId());

    public bool IsDone => Current is { } quest && taskProgress >= GetTargetParameter(quest);

    private List<int> Tasks => inTaskCycle ? day.taskCycle : day.task;

    public static int GetTargetParameter(DailyChallengeQuestConfigClass quest) => (QuestType)quest.type switch
    {
        QuestType.WildCards or QuestType.GoldenCards => quest.parameter,
        QuestType.TwoLongWords => 2,
        var type => Enum.IsDefined(type) ? 1 : Unreachable,
    };

    /// <summary>How often the most frequent letter occurs.</summary>
    public static int GetMostWordCount(IEnumerable<string> letters) => letters.CountBy(letter => letter).Max(letter => (int?)letter.Value) ?? 0;

    /// <summary>0 without a quest.</summary>
    public int GetTaskId() => Tasks.ElementAtOrDefault(taskIndex);

    /// <summary>Whether this reading of wild letters has what the quest asks for. Most quests care for the cards only.</summary>
    public bool Wants(string word) => Current is { } quest && ((QuestType)quest.type == QuestType.RepeatedLetter
        ? GetMostWordCount(word.ToSplitList()) >= quest.parameter
        : quest.word_type > 0 && IsOfTopic(word, quest.word_type));

    /// <summary>Counts a submitted word; false when it does nothing for the quest.</summary>
    /// <param name="word">What the dictionary took the cards for.</param>
    public bool Count(SelectWordData tray, string word, int points)
    {
        if (Current is not { } quest) return false;
        var gain = (QuestType)quest.type switch
        {
            QuestType.WildCards => tray.words.Count(card => card.letter == CardData.Wild),
            QuestType.GoldenCards => tray.GetGoldNum(),
            _ => Measure(quest, tray, word, points) >= quest.parameter ? 1 : 0,
        };
        taskProgress += gain;
        return gain > 0;
    }

    /// <summary>Goes on to the next quest.</summary>
    public void Advance()
    {
        taskProgress = 0;
        if (++taskIndex >= Tasks.Count) (inTaskCycle, taskIndex) = (true, 0);
    }

    /// <summary>How much one word has of what the quest asks for.</summary>
    private int? Measure(DailyChallengeQuestConfigClass quest, SelectWordData tray, string word, int points) => (QuestType)quest.type switch
    {
        QuestType.LongWord or QuestType.TwoLongWords => tray.words.Count,
        QuestType.RepeatedLetter => GetMostWordCount(word.ToSplitList()),
        QuestType.GoldenWord => tray.GetGoldNum(),
        QuestType.Points => points,
        QuestType.TopicWord or QuestType.LongTopicWord when IsOfTopic(word, quest.word_type) => tray.words.Count,
        _ => null,
    };

    private bool IsOfTopic(string word, int topic) => PlayerArchitecture.S.GetModel<DailyTaskModel>().IsWordInGroup(testWord == "" ? word : testWord, topic);
}
