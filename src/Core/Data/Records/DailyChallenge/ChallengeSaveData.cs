namespace MainGame;

/// <summary>A daily challenge in progress.</summary>
public sealed class ChallengeSaveData
{
    public LevelSaveData? levelSaveData { get; set; }

    /// <summary>The chain of tasks runs.</summary>
    public bool inTaskCycle { get; set; }

    public int taskIndex { get; set; }

    public int taskProgress { get; set; }

    /// <summary>The board's day.</summary>
    public string? date { get; set; }

    public bool inited { get; set; }
}
