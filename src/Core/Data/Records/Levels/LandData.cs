using ZendaFramework;

namespace MainGame;

/// <summary>The lands that the player has travelled.</summary>
public sealed class LandData : IDataClass
{
    /// <summary>By land: whether its reward box was taken.</summary>
    public Dictionary<int, bool> levelMap { get; set; } = [];

    /// <summary>The land whose landscape lies behind the levels.</summary>
    public int curBgId { get; set; }

    /// <summary>A land that was never asked for joins the record as not taken.</summary>
    public bool GetLandReceive(int landId)
    {
        if (levelMap.TryGetValue(landId, out var isTaken)) return isTaken;
        return levelMap[landId] = Changed(false);
    }

    public void SetReceive(int landId) => levelMap[landId] = Changed(true);

    public void SetCurBg(int landId) => curBgId = Changed(landId);
}
