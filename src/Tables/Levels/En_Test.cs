namespace TableDataConfig;

public sealed record En_TestClass(
    int id, string levelConfigName, int autoCreate, string[] words, int wordScoreValue, int bonusType, string bonusNum);

/// <summary>Test levels on another scale. Read by nothing.</summary>
public sealed class En_Test : ConfigTable<int, En_TestClass>;
