namespace TableDataConfig;

public sealed record WordVariantConfig_PTClass(string word, string[] wordList) : WordVariantRow(word, wordList);

/// <summary>The Portuguese letters that also come with accents.</summary>
public sealed class WordVariantConfig_PT : ConfigTable<string, WordVariantConfig_PTClass>;
