namespace MainGame;

/// <summary>What one showing of an ad has earned, and from whom.</summary>
public sealed record AdRevenue(string Source, double Revenue, string Currency);
