using System.Globalization;

namespace MainGame;

/// <summary>What a profile shows, the player's own or another one's.</summary>
public sealed class ProfileDisplayData
{
    public int bookUnlockNum { get; set; }

    public int bookFinishedNum { get; set; }

    /// <summary>The land that the player is in.</summary>
    public int landsNum { get; set; }

    public int dcCompleteNum { get; set; }

    /// <summary>A place such as "7", or a share of all players such as "40%".</summary>
    public string? dcBestRank { get; set; }

    public int dc1stNum { get; set; }

    public string? name { get; set; }

    public string? userid { get; set; }

    public int perfectPassNum { get; set; }

    public int level { get; set; }

    /// <summary>The number of one of the game's pictures; "999" for the one at <see cref="avatarUrl"/>.</summary>
    public string? avatarId { get; set; }

    public string? avatarUrl { get; set; }

    public int avatarFrameId { get; set; }

    /// <summary>By word length: how many words of it the player has submitted.</summary>
    public Dictionary<int, int> wordStatisticalDic { get; set; } = [];

    /// <summary>The card as the server keeps it. Who it belongs to and the words travel beside it.</summary>
    public Dictionary<string, object?> GetServerUserinfo() => new()
    {
        [nameof(bookUnlockNum)] = bookUnlockNum,
        [nameof(bookFinishedNum)] = bookFinishedNum,
        [nameof(landsNum)] = landsNum,
        [nameof(dcCompleteNum)] = dcCompleteNum,
        [nameof(dcBestRank)] = dcBestRank,
        [nameof(dc1stNum)] = dc1stNum,
        [nameof(name)] = name,
        [nameof(perfectPassNum)] = perfectPassNum,
        [nameof(level)] = level,
        [nameof(avatarId)] = avatarId,
        [nameof(avatarUrl)] = avatarUrl,
        [nameof(avatarFrameId)] = avatarFrameId,
    };

    public Dictionary<string, int> GetServerWordDictionary() =>
        wordStatisticalDic.ToDictionary(entry => entry.Key.ToString(CultureInfo.InvariantCulture), entry => entry.Value);
}
