namespace TableDataConfig;

/// <summary>The letter scores that a new extra card may get in a level.</summary>
/// <param name="id">The level.</param>
/// <param name="chance">How readily each score is drawn, against the others.</param>
public abstract record ExtraCardRow(int id, int[] scores, int[] chance);
