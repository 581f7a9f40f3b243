namespace TableDataConfig;

/// <param name="words">One word, despite the name.</param>
/// <param name="group">1 fruits, 2 containers, 3 drinks, 4 countries, 5 occupations, 6 vehicles.</param>
/// <param name="deform">Forms of the word that count as well.</param>
public sealed record ENWordGroupClass(int id, string words, int group, string[] deform);

/// <summary>English words by topic.</summary>
public sealed class ENWordGroup : ConfigTable<int, ENWordGroupClass>;
