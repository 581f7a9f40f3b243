namespace TableDataConfig;

/// <summary>The levels of a word language or test group, whichever table holds them.</summary>
public interface ILevelTable
{
    int Count { get; }

    /// <summary>Null beyond the last level.</summary>
    LevelRow? Find(int level);
}
