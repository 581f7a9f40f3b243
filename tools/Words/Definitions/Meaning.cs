namespace WordLists;

/// <summary>What a word means as one part of speech.</summary>
/// <param name="Uses">How common it is.</param>
internal sealed record Meaning(string Part, string[] Texts, int Uses);
