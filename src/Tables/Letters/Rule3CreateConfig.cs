namespace TableDataConfig;

/// <param name="letter_exist">The letter that is counted on the board.</param>
/// <param name="letter_usable">Its partners.</param>
public sealed record Rule3CreateConfigClass(int id, string letter_exist, string[] letter_usable);

/// <summary>Letters that go together: a board with more of one than of its partners is offered the partners.</summary>
public sealed class Rule3CreateConfig : ConfigTable<int, Rule3CreateConfigClass>;
