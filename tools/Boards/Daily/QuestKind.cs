namespace Cardwise.Boards;

/// <summary>The kinds of quests, by the numbers of their table.</summary>
internal enum QuestKind
{
    LongWord = 1,
    WildCards = 2,
    RepeatedLetter = 3,
    GoldenCards = 4,
    GoldenWord = 5,
    TwoLongWords = 6,
    Points = 7,
    TopicWord = 8,
    LongTopicWord = 9,
}
