/*
 * Checks the daily challenge's reward, rank text and rank bar rules without starting a game. Each
 * test is a table of inputs with the exact text or flag expected. Read turns the JSON of a row
 * into the config that GetReward and GetRankShowType then work on.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>What a rank earns and how it is written, by what the server says.</summary>
public sealed class RewardTierTests
{
    /// <summary>
    /// Each rewardRank is the last rank of its tier: ranks 2 and 3 share the 300, ranks 4 to 10 the
    /// 50.
    /// </summary>
    private const string Tiers = """
        { "rewardRank": [1, 3, 10], "rankshowType": [0, 0, 0.15],
          "rewardValue": [[[1001, 900], [2001, 2]], [[1001, 300]], [[1001, 50]]], "pearlReward": [[6001, 9], []] }
        """;

    /// <summary>
    /// Pearls are added only in a deep dive and only where the tier lists some. A rank past the
    /// last tier, a tier without a list, and a list of null, short or negative entries fall back to
    /// one 1001.
    /// </summary>
    [Theory]
    [InlineData(Tiers, 0, false, "1001x900 2001x2")]
    [InlineData(Tiers, 1, true, "1001x900 2001x2 6001x9")]
    [InlineData(Tiers, 2, true, "1001x300")]
    [InlineData(Tiers, 3, false, "1001x300")]
    [InlineData(Tiers, 10, true, "1001x50")]
    [InlineData(Tiers, 11, true, "1001x1")]
    [InlineData("""{ "rewardRank": [1, 3], "rewardValue": [[[1001, 900]]], "pearlReward": null }""", 2, true, "1001x1")]
    [InlineData("""{ "rewardRank": [1], "rewardValue": [[]] }""", 1, false, "1001x1")]
    [InlineData("""{ "rewardRank": [1], "rewardValue": [[null, [2001], [1001, -5]]] }""", 1, false, "1001x1")]
    [InlineData("""{ "$type": "System.IO.FileInfo, System.IO.FileSystem", "rewardRank": null }""", 1, false, "1001x1")]
    public void A_rank_earns_the_reward_of_its_tier_and_at_least_a_coin(string day, int rank, bool isDeepDive, string reward) =>
        Assert.Equal(reward, string.Join(' ', Read(day).GetReward(rank, isDeepDive).Select(gift => $"{gift.Item}x{gift.Count}")));

    /// <summary>
    /// Rank 4 lies in the tier with share 0.15 and becomes 15%. Rank 11 is past the tiers and stays
    /// a number. The kept form has no thousands separator.
    /// </summary>
    [Theory]
    [InlineData(0, "-", "-", "-", "-")]
    [InlineData(3, "3", "3", "#3", "3")]
    [InlineData(4, "15%", "TOP\n15%", "Top 15%", "15%")]
    [InlineData(11, "11", "11", "#11", "11")]
    [InlineData(28946, "28,946", "28,946", "#28,946", "28946")]
    public void A_rank_is_written_as_its_tier_says(int rank, string plain, string onBar, string onCard, string kept)
    {
        var share = Read(Tiers).GetRankShowType(rank);
        Assert.Equal(
            (plain, onBar, onCard, kept),
            (RankText.Plain(rank, share), RankText.OnBar(rank, share), RankText.OnCard(rank, share), RankText.ToKeep(rank, share)));
    }

    /// <summary>
    /// The rows show ranks 10 to 12, so rank 9, further up, needs no bar either.
    /// </summary>
    [Theory]
    [InlineData(null, true)]
    [InlineData(2, false)]
    [InlineData(9, false)]
    [InlineData(12, false)]
    [InlineData(13, true)]
    public void The_bar_stands_in_for_a_row_that_is_further_down(int? rank, bool isShown) =>
        Assert.Equal(isShown, OwnRankBar.CanShowCurRank(rank, [10, 11, 12]));

    private static DailyChallengeServerConfig Read(string json) => JsonHelper.ToObject<DailyChallengeServerConfig>(json)!;
}
