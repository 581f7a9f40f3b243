namespace MainGame;

/// <summary>Web addresses of the game's legal pages; empty ones open nothing.</summary>
public sealed class PageSettings
{
    public string privacyPolicy { get; set; } = "";

    public string termsOfService { get; set; } = "";

    public string subscriptionTerms { get; set; } = "";
}
