/*
 * Cheat buttons that open a daily challenge by its day, post scores for today or yesterday, and
 * mark days as finished. Days travel as text in DayFormat, and the date in todayChallengeConfig
 * must have that form for the step back to yesterday to parse. Both score buttons do nothing while
 * that config is null, and both end in PostScore.
 */
using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <remarks>The daily challenge.</remarks>
public sealed partial class UniversalTest
{
    private const string DayFormat = "yyyyMMdd";

    private DailyChallengeSystem Challenges => this.GetSystem<DailyChallengeSystem>();

    /// <summary>Plays the challenge of the typed day.</summary>
    [ABTestBtn(BtnColor.Green)]
    private void DC测() => Challenges.TryGetTodayConfigTest(inputField.Value, _ =>
    {
        if (Challenges.GetTodayGridData() is { } deal)
            GameUIHelper.OpenGamePanel(ChallengeBoard.CreateLevelConfig(), deal, method: 99, GamePlayType.DailyChallenage);
    });

    [ABTestBtn]
    private void DC昨()
    {
        if (Challenges.todayChallengeConfig is not { } today) return;
        // Goes through a real date so that month ends come out right: the first of a month gives
        // the last day of the one before.
        var day = DateTime.ParseExact(today.date, DayFormat, CultureInfo.InvariantCulture).AddDays(-1).ToString(DayFormat, CultureInfo.InvariantCulture);
        Data<DailyChallengeData>().SetRewardClaimed(day, false);
        PostScore(day, RandomHelper.Range(500, 1000));
    }

    [ABTestBtn]
    private void DC今()
    {
        if (Challenges.todayChallengeConfig is { } today) PostScore(today.date, RandomHelper.Range(500, 4000));
    }

    /// <summary>Four days finished once, and four twice.</summary>
    [ABTestBtn]
    private static void DCT()
    {
        // Each number must be a single digit, as it completes the eight characters of DayFormat.
        foreach (var day in new[] { 1, 2, 3, 4, 5, 5, 6, 6, 7, 7, 8, 8 }) Data<DailyChallengeData>().SetCompleteMap($"2025060{day}");
    }

    [ABTestBtn("分享1")]
    private void Share1() => this.GetSystem<ShareSystem>().TryOpenDCShare(ShareOpenWhere.DCSettle, score: 100, rank: 1, displayRank: "#1");

    private void PostScore(string day, int score)
    {
        Data<DailyChallengeData>().SetLastChallengeDate(day);
        Challenges.TrySetScore(ScoreEntry.Own(day, score), null, null);
    }
}
