namespace MainGame;

/// <summary>From where the player shares a result.</summary>
public enum ShareOpenWhere
{
    /// <summary>After a level of the daily challenge.</summary>
    DCPass = 0,

    /// <summary>With the reward for the ranking.</summary>
    DCSettle = 1,

    Other = 2,
}
