namespace TableDataConfig;

/// <param name="letter">The text on the card; "$" is the wild card.</param>
/// <param name="group">How frequent the letter is, from 1 (most) to 7.</param>
/// <param name="probability">How readily the letter is drawn, against the others of its group.</param>
public sealed record AutoCreateDataConfigClass(string letter, int group, float probability);

/// <summary>The letters of boards that are lettered by frequency. Draws walk them in table order.</summary>
public sealed class AutoCreateDataConfig : ConfigTable<string, AutoCreateDataConfigClass>;
