namespace MainGame;

/// <remarks>What the run has earned, and the boosters that multiply its next word. Each word uses up one of them.</remarks>
public sealed partial class GamePanel
{
    private static readonly (int Item, float Factor)[] Multipliers = [(ItemId.HalfMore, 1.5f), (ItemId.DoubleScore, 2), (ItemId.StreakDouble, 2)];

    public int GetStar() => LevelStars.Count(Run.level, Run.score, Run.scoreSum);

    /// <summary>The score as a share of what three stars take.</summary>
    public float GetProgress() => (float)Run.score / Run.scoreSum;

    public bool IsHaveBonus() => Run.Goal != null;

    /// <summary>What the boosters used in the run are worth in coins.</summary>
    public int GetCost_Value() => (Run.Progress.costHammerNum + Run.Progress.shuffleNum) * 200 + Run.Board.Extra.costCoin
        + Run.Progress.costWildNum * 400 + Run.Progress.showBestNum * 300 + Run.Progress.multipleNum * 150;

    public bool IsActiveProp(int propId) => Run.Progress.activeProps.Contains(propId);

    /// <summary>Lets a multiplier wait for the next word.</summary>
    public void ActiveProp(int propId)
    {
        if (IsActiveProp(propId)) return;
        Run.Progress.activeProps.Add(propId);
        ImmediateSave();
    }

    /// <summary>The same for the multiplier of a grade of the win streak, from 1 to 3.</summary>
    public void ActivePropByGarde(int garde)
    {
        if (garde >= 1 && garde <= Multipliers.Length) ActiveProp(Multipliers[garde - 1].Item);
    }

    /// <summary>False when no such multiplier was waiting.</summary>
    public bool CostProp(int propId) => Run.Progress.activeProps.Remove(propId);

    /// <summary>The factor of the next word; 1 when no multiplier waits.</summary>
    /// <param name="costProp">Uses the multiplier up.</param>
    public float TryGetSubmitMul(bool costProp)
    {
        foreach (var (item, factor) in Multipliers)
            if (costProp ? CostProp(item) : IsActiveProp(item)) return factor;
        return 1;
    }
}
