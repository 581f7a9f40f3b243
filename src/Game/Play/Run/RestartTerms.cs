namespace MainGame;

/// <summary>How the player came to begin the level anew.</summary>
/// <param name="Kind">0 for coins, 1 for an ad, 2 for a free retry after a broken win streak.</param>
/// <param name="GivesWildCard">The extra pile begins with a wild card.</param>
public sealed record RestartTerms(int Kind, bool GivesWildCard = false);
