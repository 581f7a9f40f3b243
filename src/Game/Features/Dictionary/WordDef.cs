namespace MainGame;

/// <summary>One sense of a word.</summary>
/// <param name="POS">The part of speech.</param>
public sealed record WordDef(string definition, string POS);
