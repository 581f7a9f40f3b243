using ZendaFramework;

namespace MainGame;

/// <summary>Lets whoever designs boards start the game on one of them.</summary>
public sealed class GameEditorConfig : TSingleton<GameEditorConfig>
{
    /// <summary>The start leads into the demo. That rewrites the player's progress and items, so the game itself never sets it.</summary>
    public bool isDemoPlay { get; set; }

    /// <summary>The board to try; without one there is a small sample.</summary>
    public GridData? saveGridData { get; set; }

    /// <summary>Begins an empty board.</summary>
    public void InitAppConfig() => saveGridData = new GridData { name = "New board" };
}
