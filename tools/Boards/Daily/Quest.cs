using MainGame;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>A quest of the daily challenge.</summary>
/// <param name="Points">What it earns, which also tells how hard it is.</param>
/// <param name="Topic">The words that it asks for, if it asks for any.</param>
internal sealed record Quest(int Id, QuestType Kind, int Number, int Points, HashSet<string> Topic)
{
    /// <summary>All but those that need a wild card, which a player may not have.</summary>
    public static List<Quest> All { get; } = Read();

    public int Target => Kind switch { QuestType.GoldenCards => Number, QuestType.TwoLongWords => 2, _ => 1 };

    /// <summary>How much nearer to its target a word brings it.</summary>
    public int Gain(Laid word) => Kind == QuestType.GoldenCards ? word.Golden : Measure(word) >= Number ? 1 : 0;

    private int Measure(Laid word) => Kind switch
    {
        QuestType.RepeatedLetter => word.Text.Select(letter => word.Text.Count(other => other == letter)).DefaultIfEmpty().Max(),
        QuestType.GoldenWord => word.Golden,
        QuestType.Points => word.Points,
        QuestType.TopicWord or QuestType.LongTopicWord => Topic.Contains(word.Text) ? word.Cards : 0,
        _ => word.Cards,
    };

    private static List<Quest> Read()
    {
        var topics = new ENWordGroup().data.Values.ToLookup(row => row.group, row => row.words);
        return [.. new DailyChallengeQuestConfig().data.Values
            .Select(row => new Quest(row.id, (QuestType)row.type, row.parameter, row.points, [.. topics[row.word_type]]))
            .Where(quest => quest.Kind != QuestType.WildCards).OrderBy(quest => quest.Id)];
    }
}
