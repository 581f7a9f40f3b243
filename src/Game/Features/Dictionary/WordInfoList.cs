namespace MainGame;

/// <summary>The server's answer to a question for words. The property names are those of its text.</summary>
public sealed record WordInfoList(List<WordInfo>? data);
