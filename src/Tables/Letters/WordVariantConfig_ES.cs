namespace TableDataConfig;

public sealed record WordVariantConfig_ESClass(string word, string[] wordList) : WordVariantRow(word, wordList);

/// <summary>The Spanish letters that also come with accents.</summary>
public sealed class WordVariantConfig_ES : ConfigTable<string, WordVariantConfig_ESClass>;
