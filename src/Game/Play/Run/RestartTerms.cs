namespace MainGame;

/// <summary>How the player came to begin the level anew.</summary>
/// <param name="GivesWildCard">The extra pile begins with a wild card.</param>
public sealed record RestartTerms(int Kind, bool GivesWildCard = false)
{
    public const int ForCoins = 0;
    public const int ForAd = 1;

    /// <summary>After a level that broke a win streak.</summary>
    public const int FreeRetry = 2;

    /// <summary>The multipliers that go on waiting for a word.</summary>
    public IReadOnlyList<int> KeptProps { get; init; } = [];

    /// <summary>The grade of the win streak that has given them.</summary>
    public int KeptGrade { get; init; }
}
