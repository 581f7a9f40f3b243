using Newtonsoft.Json;

namespace MainGame;

/// <summary>The challenge of one day, as the server hands it out. The last four lists have an entry for each tier of ranks.</summary>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public sealed record DailyChallengeServerConfig
{
    /// <summary>As in "20250806".</summary>
    public string date { get; init; } = "";

    public string gridDataJson { get; init; } = "";

    /// <summary>The kinds of card that the board features.</summary>
    public List<int> specialCards { get; init; } = [];

    /// <summary>The quests of the day, in their order.</summary>
    public List<int> task { get; init; } = [];

    /// <summary>The quests that follow them, over and over.</summary>
    public List<int> taskCycle { get; init; } = [];

    /// <summary>The last rank of each tier, ascending.</summary>
    public List<int> rewardRank { get; init; } = [];

    public List<float> rankshowType { get; init; } = [];

    /// <summary>Pairs of item and count.</summary>
    public List<List<List<int>?>?> rewardValue { get; init; } = [];

    /// <summary>One more pair, for a player who is on a deep dive.</summary>
    public List<List<int>?> pearlReward { get; init; } = [];

    /// <summary>Never empty: a rank for which nothing is named gets a coin.</summary>
    public List<(int Item, int Count)> GetReward(int rank, bool isDeepDive)
    {
        var tier = GetTier(rank);
        List<(int, int)> reward = [];
        rewardValue.ElementAtOrDefault(tier)?.ForEach(Add);
        if (reward.Count == 0) reward.Add((ItemId.Coin, 1));
        if (isDeepDive) Add(pearlReward.ElementAtOrDefault(tier));
        return reward;

        void Add(List<int>? pair)
        {
            if (pair is [var item, > 0 and var count, ..]) reward.Add((item, count));
        }
    }

    /// <summary>The share of all players among which a rank lies, 0 to 1; 0 for ranks that are shown as they are.</summary>
    public float GetRankShowType(int rank) => rankshowType.ElementAtOrDefault(GetTier(rank));

    private int GetTier(int rank) => rewardRank.FindIndex(last => last >= rank);
}
