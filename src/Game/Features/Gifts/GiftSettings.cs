namespace MainGame;

/// <summary>The settings file's section "gifts".</summary>
public sealed class GiftSettings
{
    /// <summary>Where players may write to.</summary>
    public string supportAddress { get; set; } = "support@cardwise.example";
}
