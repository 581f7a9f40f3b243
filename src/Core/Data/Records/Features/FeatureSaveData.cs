namespace MainGame;

public sealed class FeatureSaveData
{
    public string id { get; set; } = "";

    /// <summary>The player has reached the feature.</summary>
    public bool isUnlocked { get; set; }

    /// <summary>The feature is on now.</summary>
    public bool isEnabled { get; set; }

    public DateTime unlockTime { get; set; }

    public DateTime enableTime { get; set; }

    /// <summary>When the feature goes off; the smallest date for never.</summary>
    public DateTime expireTime { get; set; }
}
