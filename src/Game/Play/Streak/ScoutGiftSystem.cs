namespace MainGame;

/// <summary>
/// The grade of the win streak, which decides on the gift at the start of a level. Anybody may ask for it. It rises with each
/// level passed with full stars, and whatever gives up a level puts it back. It stands still while the feature is off.
/// </summary>
public sealed class ScoutGiftSystem : ISystem
{
    /// <summary>Winning a later level unlocks the gift.</summary>
    public const int LastLevelWithout = 54;

    private GameData gameData = null!;

    private bool IsOn => this.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.ScoutGift);

    public void OnInit() => gameData = SaveDataMgr.S.GetGameData();

    public int GetCurFullStarGrade() => gameData.fullStarLevels;

    public void SetFullStarLevels(int grade)
    {
        if (IsOn) gameData.SetFullStarLevels(grade);
    }

    public void AddFullStarLevels()
    {
        if (IsOn) gameData.AddFullStarLevels();
    }

    public void ResetFullStarLevels()
    {
        if (IsOn) gameData.ResetFullStarLevels();
    }

    /// <summary>Remembers that this level has had its free retry.</summary>
    public void ReCoverFullStarLevels(int level)
    {
        if (IsOn) gameData.SetRecoverScoutGiftGradeLevel(level);
    }
}
