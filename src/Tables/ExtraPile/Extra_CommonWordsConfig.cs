namespace TableDataConfig;

/// <param name="letter_usable">How hard the word is, or "FORMS". Read by nothing.</param>
/// <param name="length">The number of cards, with "QU" as one. Read by nothing.</param>
public sealed record Extra_CommonWordsConfigClass(int id, string word, string letter_usable, int length);

/// <summary>The common English words that the extra pile helps to find.</summary>
public sealed class Extra_CommonWordsConfig : ConfigTable<int, Extra_CommonWordsConfigClass>;
