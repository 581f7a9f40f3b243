namespace TableDataConfig;

/// <summary>A letter and its accented forms.</summary>
/// <param name="word">The plain letter.</param>
/// <param name="wordList">All its forms, the plain one first.</param>
public abstract record WordVariantRow(string word, string[] wordList);
