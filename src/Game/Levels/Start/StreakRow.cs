/*
 * Shows the streak grade as a bar, a number and a picture, first at the grade last shown and then,
 * if it differs, animated to the present one. SelectLevelPanel awaits TryPlayScoutAnim and holds
 * back its buttons until it ends.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The player's win streak. A change since it was last shown is shown as it happens.</summary>
public sealed class StreakRow : MyBehaviour
{
    [Bound] private readonly Image scoutIcon = null!;
    [Bound] private readonly ProgressBar scoutProgress = null!;
    [Bound("ScoutProgress/Label")] private readonly MyText scoutProgressText = null!;
    [Bound] private readonly Particles scout_eff = null!;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    /// <summary>Ends when the present grade stands there.</summary>
    public async Task TryPlayScoutAnim()
    {
        var shown = Player.lastFullStarLevel;
        var grade = this.GetSystem<ScoutGiftSystem>().GetCurFullStarGrade();
        // The cast keeps the fraction: with a highest grade of 4, a grade of 1 would give 0.25,
        // where whole numbers would give 0.
        scoutProgress.Value = (float)shown / GameData.HighestGrade;
        ShowNumber(shown);
        scoutIcon.SpriteName = StreakGift.GetPicture(shown);
        if (grade == shown) return;

        AudioHelper.PlaySoundByName(grade < shown ? "find_error" : "word_find");
        Player.RefreshLastFullStarLevel();
        await scoutProgress.ValueTo((float)grade / GameData.HighestGrade, 0.6f).SetEase(Ease.InOutExpo).Done;
        ShowNumber(grade);
        scout_eff.Play();
        VibrateHelper.VibrateTest(2);
        // The picture is swapped while the icon is at half size; then it swells to 1.1 and settles
        // at 1.
        await scoutIcon.Node.ScaleTo(0.5f, 0.3f).Done;
        scoutIcon.SpriteName = StreakGift.GetPicture(grade);
        await scoutIcon.Node.ScaleTo(1.1f, 0.3f).Done;
        await scoutIcon.Node.ScaleTo(1, 0.1f).Done;
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private void ShowNumber(int grade) => scoutProgressText.Value = $"{grade}/{GameData.HighestGrade}";
}
