/*
 * Tells the player what is at stake, with two icons, their counts and a sentence. OnCreate binds
 * the fields, and Show then derives two flags, one from the grade and one from IslandRushSystem.
 * These flags pick the visible icons, the sentence and the number that goes back to the caller.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Shows the win streak and the race that the player is about to lose.</summary>
public sealed class StakesView : MyBehaviour
{
    [Bound] private readonly Node musselIcon = null!, islandRushIcon = null!;
    [Bound("Pictures/MusselIcon/Count/Label")] private readonly MyText streak = null!;
    [Bound("Pictures/IslandRushIcon/Count/Label")] private readonly MyText race = null!;
    [Bound] private readonly MyText desc = null!;

    /// <returns>What is at stake, for reports: 1 the streak, 2 the race, 3 both, 0 nothing.</returns>
    public int Show(int grade, bool joinIslandRush)
    {
        // A grade of 0 or below counts as no streak: the icon goes, and the sentence is the one
        // for the race alone, or empty.
        var hasStreak = grade > 0;
        var rush = this.GetSystem<IslandRushSystem>();
        var hasRace = rush.IsAtStake(joinIslandRush);
        musselIcon.Active = hasStreak;
        musselIcon.Find<Image>("Icon")!.SpriteName = StreakGift.GetPicture(grade);
        islandRushIcon.Active = hasRace;
        // Both counts are written even if their icon is hidden, so a later call leaves no old
        // numbers behind.
        streak.Value = $"{grade}/{GameData.HighestGrade}";
        race.Value = rush.GetActivityStatusInfo().ProgressText;
        desc.Value = (hasStreak, hasRace) switch
        {
            (true, true) => I18NMgr.GetCurStr(LanguageDefine.island_rush_restart2),
            (true, false) => I18NMgr.GetCurStr(LanguageDefine.star_bonus_restart_text),
            (false, true) => I18NMgr.GetCurStr(LanguageDefine.island_rush_restart1),
            _ => "",
        };
        return (hasStreak ? 1 : 0) + (hasRace ? 2 : 0);
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
