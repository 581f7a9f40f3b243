namespace TableDataConfig;

/// <param name="type">What the quest counts, 1 to 9.</param>
/// <param name="parameter">The threshold or the number that the type asks for.</param>
/// <param name="word_type">The topic in <see cref="ENWordGroup"/> for types 8 and 9, otherwise 0.</param>
/// <param name="points">What the quest adds to the score of the day.</param>
public sealed record DailyChallengeQuestConfigClass(int id, int type, int parameter, int word_type, int points);

/// <summary>The small goals that run one after the other in the daily challenge.</summary>
public sealed class DailyChallengeQuestConfig : ConfigTable<int, DailyChallengeQuestConfigClass>;
