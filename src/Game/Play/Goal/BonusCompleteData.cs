namespace MainGame;

/// <summary>The verdict on a bonus goal.</summary>
public readonly record struct BonusCompleteData(bool isWin);
