namespace MainGame;

/// <summary>How the player has come to the map of the island race.</summary>
public enum IslandRushOpenType
{
    Plain = 0,
    Result = 1,

    /// <summary>He has left a level, or come back too late.</summary>
    Quit = 2,

    /// <summary>The level goes on below the map.</summary>
    Restart = 3,
}
