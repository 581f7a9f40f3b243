namespace MainGame;

/// <summary>How a level went: the best of all its finishes, save where a member says otherwise.</summary>
public sealed record LevelData
{
    public int Level { get; set; }

    public int Star { get; set; }

    /// <summary>The bonus goal was reached.</summary>
    public bool Bonus { get; set; }

    /// <summary>The reward for the bonus goal was taken.</summary>
    public bool ReceiveBonus { get; set; }

    /// <summary>The last finish was a win.</summary>
    public bool Win { get; set; }

    /// <summary>How often it was won, not counting retries.</summary>
    public int Wins { get; set; }

    public bool ReportNewStart { get; set; }

    public bool ReportNewSuccess { get; set; }

    public DateTime startTime { get; set; }

    public int maxScore { get; set; }

    /// <summary>New starts since it was last won.</summary>
    public int remakeTimes { get; set; }

    /// <summary>Cards of the extra pile used in the last finish; -1 before one.</summary>
    public int CostExtraNum { get; set; } = -1;

    public bool StarMax => Star > 2;

    public bool IsMax() => StarMax && Bonus;
}
