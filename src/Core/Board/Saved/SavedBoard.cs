namespace MainGame;

/// <summary>A level in progress, without its deal.</summary>
public sealed record SavedBoard(List<BaseCardData> Cards, ExtraSaveData Pile, int Score);
