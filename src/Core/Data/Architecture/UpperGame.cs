namespace MainGame;

/// <summary>The game that stands on this project.</summary>
public static class UpperGame
{
    /// <summary>Null in a tool that needs only words, boards or records.</summary>
    public static IUpperGame? S { get; set; }
}
