namespace MainGame;

public sealed class UpdateSettings
{
    /// <summary>Where newer versions are offered; nothing is opened without it.</summary>
    public string StoreAddress { get; set; } = "";
}
