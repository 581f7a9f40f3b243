using ZendaFramework;

namespace MainGame;

/// <summary>The gifts of the game's server that the player has received.</summary>
public sealed class CompensationData : IDataClass
{
    public Dictionary<string, bool> compensationMaps { get; set; } = [];

    public bool CompensationRecived(string id) => compensationMaps.GetValueOrDefault(id);

    public void SetCompensationRecived(string id) => compensationMaps[id] = Changed(true);
}
