namespace MainGame;

/// <summary>The music of the lands. A land's tune is open to the player once he has reached the land.</summary>
public sealed class BGMSystem : ISystem
{
    public HashSet<int> GetUnlockBGMLands()
    {
        var lands = this.GetModel<LandModel>();
        return [.. Enumerable.Range(1, lands.GetLandMap().Count).Where(lands.LandIsUnlock)];
    }
}
