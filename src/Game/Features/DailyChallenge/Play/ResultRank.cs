/*
 * Fills the best score and rank lines of a daily challenge's result. Show can be called again,
 * since it stops a running count and sets each text and arrow anew. Without a posted rank a dash
 * is written and both rank arrows are off.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>How a daily challenge changed the player's best score and rank.</summary>
public sealed class ResultRank : MyBehaviour
{
    private const float CountSeconds = 0.2f;
    private const float CountDelay = 0.6f;

    [Bound("BestScore/SucNum")] private readonly MyText best = null!;
    [Bound("BestScore/Arrow")] private readonly Node isNewBest = null!;
    [Bound("Rank/SucNum")] private readonly MyText rank = null!;
    [Bound("Rank/Better")] private readonly Node isBetter = null!;
    [Bound("Rank/Worse")] private readonly Node isWorse = null!;

    /// <param name="counts">The numbers run to their values; otherwise they stand there at once.</param>
    public void Show(DailyChallenageSettleData result, bool counts)
    {
        var rose = result.oldHistoryScore < result.newHistoryScore;
        best.Node.KillTweens();
        // A new best runs up from the old one, such as 1200 to 1500. An unchanged best of 1500
        // runs from 0, and without counting the start is already the final value.
        var from = !counts ? result.newHistoryScore : rose ? result.oldHistoryScore : 0;
        best.Value = Figures.Write(from);
        if (counts) TweenHelper.DoNum(best, from, result.newHistoryScore, time: CountSeconds).SetDelay(CountDelay);
        isNewBest.Active = rose;
        rank.Value = result.IsRanked ? GetRankText(result.newRank) : "–";
        // A smaller number is the better rank. NoRank is so high that a first rank below it counts
        // as better; an equal rank shows neither arrow.
        isBetter.Active = result.IsRanked && result.newRank < result.oldRank;
        isWorse.Active = result.IsRanked && result.newRank > result.oldRank;
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private string GetRankText(int place) => RankText.Plain(place, this.GetSystem<DailyChallengeSystem>().todayChallengeConfig?.GetRankShowType(place) ?? 0);
}
