namespace TableDataConfig;

/// <summary>How a level table goes on after the end of its file.</summary>
/// <param name="File">The table whose file holds the levels.</param>
/// <param name="Levels">The number of the last level.</param>
/// <param name="First">The first of the levels that come round again.</param>
/// <param name="Length">How many levels come round again.</param>
public sealed record LevelCycle(string File, int Levels, int First, int Length)
{
    /// <summary>The level whose board and goals a later level repeats.</summary>
    public int SourceOf(int level) => First + (level - First) % Length;
}
