namespace MainGame;

/// <summary>One sense of a word.</summary>
/// <param name="POS">The part of speech. Empty when it is not known.</param>
public sealed record WordDef(string definition, string POS);
