namespace MainGame;

/// <summary>A gift with what it says, as the game's server sends it.</summary>
/// <param name="minBundleId">Read by nothing.</param>
/// <param name="reward">Items and their counts.</param>
public sealed record CompensationInfo(string id, string userId, int minBundleId, string title, string des, Dictionary<int, int> reward);
