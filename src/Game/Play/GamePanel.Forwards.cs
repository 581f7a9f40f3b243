namespace MainGame;

/// <remarks>What is asked of the screen and answered by the run or by one of its parts.</remarks>
public sealed partial class GamePanel
{
    /// <inheritdoc cref="LevelEntry.Method"/>
    public int _method => Run.Entry.Method;

    /// <inheritdoc cref="LevelRun.retryInfo"/>
    public RetryInfo retryInfo => Run.retryInfo;

    /// <inheritdoc cref="LevelRun.joinIslandRush"/>
    public bool joinIslandRush => Run.joinIslandRush;

    /// <inheritdoc cref="LevelRun.CanSave"/>
    public bool CanSave => Run.CanSave;

    /// <inheritdoc cref="LevelRun.Stars"/>
    public int GetStar() => Run.Stars;

    /// <summary>The score as a share of what three stars take.</summary>
    public float GetProgress() => (float)Run.score / Run.scoreSum;

    public bool IsHaveBonus() => Run.Goal != null;

    /// <inheritdoc cref="GamePanel_Bonus.RefreshProgress"/>
    public void RefreshBonusProgress(bool isAnim) => Bonus.RefreshProgress(isAnim);

    /// <inheritdoc cref="LandSystem.IsNeedBgAnim"/>
    public bool IsNeedPlayBgUnlockAnim() => Lands.IsNeedBgAnim();

    /// <inheritdoc cref="AdMagicRoot.ShowMagicGift"/>
    public void ShowAdMagicBtn() => adMagicRoot.ShowMagicGift();

    /// <inheritdoc cref="LevelRun.BoosterWorth"/>
    public int GetCost_Value() => Run.BoosterWorth;

    public bool IsActiveProp(int propId) => Run.Progress.activeProps.Contains(propId);

    /// <inheritdoc cref="LevelRun.AddMultiplier"/>
    public void ActiveProp(int propId) => Run.AddMultiplier(propId);

    /// <summary>The same for the multiplier of a grade of the win streak, from 1 to 3.</summary>
    public void ActivePropByGarde(int garde)
    {
        if (garde is >= 1 and <= GameData.HighestGrade) ActiveProp(ItemId.HalfMore + garde - 1);
    }

    /// <summary>False when no such multiplier was waiting.</summary>
    public bool CostProp(int propId) => Run.Progress.activeProps.Remove(propId);

    /// <inheritdoc cref="LevelRun.GetMultiplier"/>
    public float TryGetSubmitMul(bool costProp) => Run.GetMultiplier(costProp);
}
