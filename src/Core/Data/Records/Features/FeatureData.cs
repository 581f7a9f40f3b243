using ZendaFramework;

namespace MainGame;

/// <summary>The features that the player has reached, by name.</summary>
public sealed class FeatureData : IDataClass
{
    public Dictionary<string, FeatureSaveData> featureDic { get; set; } = [];
}
