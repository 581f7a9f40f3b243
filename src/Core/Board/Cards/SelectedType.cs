namespace MainGame;

/// <summary>The ways into the tray.</summary>
public enum SelectedType
{
    /// <summary>Tossed in an arc, turning over.</summary>
    Normal = 0,

    /// <summary>Drawn by its partner, facing it all the way.</summary>
    Magnet = 1,
}
