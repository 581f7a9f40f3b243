using System.Globalization;
using Newtonsoft.Json;

namespace MainGame;

/// <summary>The ranking of one day.</summary>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public sealed record DailyChallengeRankServerData
{
    public RankingInfo rankingInfo { get; init; } = new();

    /// <summary>The best players, beginning with the first.</summary>
    public List<RankingItem?> rankingList { get; init; } = [];

    /// <summary>Null when the player has no score on that day.</summary>
    public CurrentUserRankData? currentUser { get; init; }

    /// <summary>Null for a player without a rank, which the server may also write as 0.</summary>
    [JsonIgnore]
    public int? OwnRank => currentUser is { ranking: > 0 } own ? own.ranking : null;

    public RankingItem? GetRankingItem(int index) => rankingList.ElementAtOrDefault(index);
}

[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public sealed record RankingInfo
{
    public string date { get; init; } = "";

    public string language { get; init; } = "";

    public string platform { get; init; } = "";

    public int partition { get; init; }

    public int rankingLength { get; init; }

    /// <summary>The day as reports name it.</summary>
    [JsonIgnore]
    public int DayNumber => int.TryParse(date, CultureInfo.InvariantCulture, out var day) ? day : 0;
}

/// <summary>A player in the list.</summary>
public sealed record RankingItem(
    int ranking, string? userName, string? userId, string? userIdMd5, int avatarId, string? avatarUrl, int avatarBoard, int avatarBG, int score)
{
    /// <summary>The number of one of the game's pictures, or the address of his own.</summary>
    public string GetAvatarId() => avatarId == GameData.FacebookHead ? avatarUrl ?? "" : avatarId.ToString(CultureInfo.InvariantCulture);
}

public sealed record CurrentUserRankData(int ranking, int score, string? userId = null, string? userIdMd5 = null);

/// <summary>The reply to a score that was sent.</summary>
public sealed record SetScoreServerData(int ranking, long timestamp);
