namespace MainGame;

/// <summary>One card of a saved extra pile.</summary>
public sealed class ExtraCardSaveData
{
    public CardType cardType { get; set; }
    public string extraValue { get; set; } = "";
    public string word { get; set; } = "";

    /// <summary>The card was face up before, so its letter stands.</summary>
    public bool rule3Showed { get; set; }
}
