namespace MainGame;

/// <summary>What a quest of the daily challenge asks for, by the numbers of its table.</summary>
public enum QuestType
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
