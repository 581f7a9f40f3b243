namespace MainGame;

/// <summary>What a level says about its extra pile.</summary>
/// <param name="Count">The cards of a fresh pile.</param>
/// <param name="Level">The level being played.</param>
/// <param name="CurrentLevel">The player's current level, which may be a later one.</param>
public sealed record ExtraTerms(int Count, int Level, int CurrentLevel)
{
    public static ExtraTerms None { get; } = new(0, 1, 1);

    public bool IsDailyChallenge { get; init; }

    public bool IsDemoPlay { get; init; }

    /// <summary>The last of the levels that are begun anew for nothing.</summary>
    public int LastEarlyLevel { get; init; } = Switches.IsNewGuide ? 10 : 5;

    internal bool IsEarlyLevel => CurrentLevel >= 2 && CurrentLevel <= LastEarlyLevel;

    /// <summary>Cards are not sold in the first levels, which have no pile, nor in the one that explains it.</summary>
    internal bool SellsCards => CurrentLevel switch
    {
        5 => false,
        >= 1 and <= 4 => IsDemoPlay,
        _ => true,
    };
}
