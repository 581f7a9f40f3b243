/*
 * Turns the server's answer back into a ProfileDisplayData. GetData parses userinfo into a
 * dictionary and picks the members out by the same property names that GetServerUserinfo writes,
 * so renaming a property there changes both sides and orphans cards already stored. The userid and
 * the word counts come from their own fields, not from the card.
 */
using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>A profile as the server sends it: texts that hold JSON.</summary>
/// <param name="userinfo">The members of <see cref="ProfileDisplayData.GetServerUserinfo"/>.</param>
/// <param name="wordDictionary">Word counts by word length.</param>
public sealed record ProfileDisplayServerData(string? userid, string? userinfo, string? wordDictionary)
{
    /// <summary>Throws for texts that are no profile.</summary>
    public ProfileDisplayData GetData()
    {
        var card = JsonHelper.GetDictionary(userinfo);
        return new()
        {
            userid = userid,
            bookUnlockNum = Number(nameof(ProfileDisplayData.bookUnlockNum)),
            bookFinishedNum = Number(nameof(ProfileDisplayData.bookFinishedNum)),
            landsNum = Number(nameof(ProfileDisplayData.landsNum)),
            dcCompleteNum = Number(nameof(ProfileDisplayData.dcCompleteNum)),
            dcBestRank = Words(nameof(ProfileDisplayData.dcBestRank)) ?? "",
            dc1stNum = Number(nameof(ProfileDisplayData.dc1stNum)),
            name = Words(nameof(ProfileDisplayData.name)),
            perfectPassNum = Number(nameof(ProfileDisplayData.perfectPassNum)),
            level = Number(nameof(ProfileDisplayData.level)),
            avatarId = Words(nameof(ProfileDisplayData.avatarId)),
            avatarUrl = Words(nameof(ProfileDisplayData.avatarUrl)),
            avatarFrameId = Number(nameof(ProfileDisplayData.avatarFrameId)),
            wordStatisticalDic = JsonHelper.GetDictionary(wordDictionary).ToDictionary(entry => ToNumber(entry.Key), entry => ToNumber(entry.Value)),
        };

        // A missing or null member gives null, and a JSON number becomes text: an avatarId of 12
        // is read as "12".
        string? Words(string key) => card.TryGetValue(key, out var value) && value != null ? Convert.ToString(value, CultureInfo.InvariantCulture) : null;

        // A missing member counts as 0, but one that is present and holds no whole number makes
        // GetData throw.
        int Number(string key) => card.TryGetValue(key, out var value) ? ToNumber(value) : 0;
    }

    /// <summary>
    /// Goes by way of text, so 7 and "7" both give 7. Only a leading sign is allowed: "-1" passes,
    /// while "7.5", " 7", an empty text or a number too big for an int throws.
    /// </summary>
    private static int ToNumber(object? value) =>
        int.Parse(Convert.ToString(value, CultureInfo.InvariantCulture) ?? "", NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);
}
