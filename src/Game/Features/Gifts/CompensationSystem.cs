namespace MainGame;

/// <summary>Gifts of the game's server, which has none yet.</summary>
public sealed class CompensationSystem : ISystem
{
    public List<CompensationInfo> GetCompensationInfos() => [];
}
