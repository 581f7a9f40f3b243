namespace MainGame;

/// <summary>Filled in by support.</summary>
public sealed class ShelfRepairSettings
{
    /// <summary>The ids of the players whose book shelf was lost once.</summary>
    public List<string> players { get; set; } = [];
}
