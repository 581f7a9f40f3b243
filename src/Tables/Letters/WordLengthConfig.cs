namespace TableDataConfig;

/// <param name="wordLength">The number of cards; "QU" is one.</param>
public sealed record WordLengthConfigClass(int wordLength, int multiple);

/// <summary>What the length of a word multiplies its score by, for two to nine cards.</summary>
public sealed class WordLengthConfig : ConfigTable<int, WordLengthConfigClass>;
