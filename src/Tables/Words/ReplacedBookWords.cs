namespace TableDataConfig;

/// <param name="word">It stood in a book once.</param>
/// <param name="newWords">What stands in its place, in one language or another.</param>
public sealed record ReplacedBookWordsClass(string word, string[] newWords);

/// <summary>Whoever takes a word out of a book for another one adds a row here: players who have found it keep their find.</summary>
public sealed class ReplacedBookWords : ConfigTable<string, ReplacedBookWordsClass>;
