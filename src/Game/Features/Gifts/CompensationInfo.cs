namespace MainGame;

/// <summary>A gift from the game's server, with what it says.</summary>
/// <param name="reward">Items and their counts.</param>
public sealed record CompensationInfo(string id, string title, string des, Dictionary<int, int> reward);
