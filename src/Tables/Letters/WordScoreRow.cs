namespace TableDataConfig;

/// <summary>What one letter is worth in a language. Accented capitals have rows of their own.</summary>
/// <param name="id">The text on the card, in capitals: mostly one letter, "QU" in English.</param>
/// <param name="score">The points of one card with this letter.</param>
/// <param name="diff">How readily the letter is drawn by difficulty, against the others. Read in English only.</param>
public abstract record WordScoreRow(string id, int score, int diff);
