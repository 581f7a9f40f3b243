namespace MainGame;

/// <summary>What a board is played for.</summary>
public enum GamePlayType
{
    Normal = 0,
    DailyChallenage = 1,
    Demo = 99,
}
