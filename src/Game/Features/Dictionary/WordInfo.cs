namespace MainGame;

/// <summary>What a word means.</summary>
/// <param name="exist">1 when there are definitions to show.</param>
/// <param name="gender">1 for a masculine word, 2 for a feminine one, 0 for any other.</param>
public sealed record WordInfo(string word, int exist, int gender, List<WordDef>? content);
