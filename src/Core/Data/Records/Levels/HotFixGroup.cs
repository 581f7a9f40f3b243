namespace MainGame;

/// <summary>The test groups of players; each has its own English level table.</summary>
public enum HotFixGroup
{
    A = 0,
    B = 1,
    C = 2,
    D = 3,
}
