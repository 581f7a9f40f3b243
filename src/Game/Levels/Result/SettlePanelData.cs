namespace MainGame;

/// <summary>How a level went, for the result screen and for everything that counts won levels.</summary>
/// <param name="oldStar">The level's stars before this run.</param>
/// <param name="star">The stars of this run.</param>
/// <param name="bonus">The bonus goal was reached.</param>
/// <param name="bonusValue">The coins for the bonus goal.</param>
/// <param name="bonusType">The kind of the bonus goal; 0 for none.</param>
/// <param name="bonusNum">What the goal asks for, as it is shown.</param>
/// <param name="joinScoutGiftGrade">The grade of the win streak when the run began.</param>
/// <param name="isRetry">The run was the free retry after a broken win streak.</param>
/// <param name="joinIslandRush">The level counts for a running island race.</param>
/// <param name="lostWords">Words that books were missing.</param>
/// <param name="submitWords">The dictionary words found, in order.</param>
/// <param name="dcData">Only for a daily challenge.</param>
public sealed record SettlePanelData(
    int level, int score, int oldStar, int star, bool bonus, int bonusValue, int bonusType, string bonusNum,
    int joinScoutGiftGrade, bool isRetry, bool joinIslandRush, IReadOnlyList<string> lostWords,
    IReadOnlyList<string> submitWords, DailyChallenageSettleData? dcData = null)
{
    public GamePlayType gamePlayType => dcData == null ? GamePlayType.Normal : GamePlayType.DailyChallenage;

    /// <summary>The coins that were paid for the bonus goal; 0 when it was missed, or paid for an earlier run.</summary>
    public int paidCoins { get; internal set; }
}
