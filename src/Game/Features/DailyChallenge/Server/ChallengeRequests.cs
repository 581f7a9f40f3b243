/*
 * Builds the requests for the day's config, its ranking and a score, and sends them all through
 * Send. Pull serves the two reading calls and sets their retries; Push makes its own POST request
 * and signs it with AsPlayer. Callers have to tell three outcomes apart: null, a reply with
 * another code than Success, and a successful one.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>What the daily challenge asks of the server. An empty day is today; a reply is null when none came that can be read.</summary>
internal static class ChallengeRequests
{
    // All players share one board and one ranking.
    public const string Language = "en";
    /// <summary>
    /// ScoreEntry.Own writes Language, Platform and Partition into each score, and GetRanking asks
    /// with the same three. Changing them in one place only would send scores to one ranking and
    /// read another.
    /// </summary>
    public const int Platform = 1;
    public const int Partition = 0;

    public const float PullSeconds = 5;
    public const float PushSeconds = 15;

    private const int PullRetries = 6;
    private const string Api = "/api/game/daily_challenge/";

    public static Task<Respond<DailyChallengeServerConfig>?> GetConfig(string date) =>
        Pull<DailyChallengeServerConfig>("level/", new() { ["language"] = Language, ["platform"] = Platform, ["date"] = date });

    public static Task<Respond<DailyChallengeRankServerData>?> GetRanking(string date) => Pull<DailyChallengeRankServerData>("ranking/pull_v2/", new()
    {
        ["userID"] = SaveDataMgr.S.GetGameData().uid, ["language"] = Language, ["platform"] = Platform, ["partition"] = Partition, ["date"] = date,
    });

    public static Task<Respond<SetScoreServerData>?> Push(ScoreEntry entry)
    {
        // User, score and date stand both in the address and in the body, and both take them from
        // the same entry, so they can't differ.
        var url = MirthNetHelper.GetRequestUrl(Api + "ranking/push/", new()
        {
            ["userID"] = entry.userID, ["score"] = entry.score, ["date"] = entry.date, ["func"] = "pushuserrank",
        });
        var request = MirthNetHelper.CreatPostRequest(url, new()
        {
            ["userID"] = entry.userID, ["userName"] = entry.userName, ["avatarId"] = entry.avatarId, ["avatarUrl"] = entry.avatarUrl,
            ["avatarBoard"] = entry.avatarBoard, ["avatarBG"] = entry.avatarBG, ["language"] = entry.language, ["platform"] = entry.platform,
            ["score"] = entry.score, ["date"] = entry.date, ["playTime"] = 0, ["partition"] = entry.partition,
        });
        return Send<SetScoreServerData>(request.AsPlayer(), PushSeconds);
    }

    private static Task<Respond<T>?> Pull<T>(string path, Dictionary<string, object?> query)
    {
        var request = MirthNetHelper.CreatGetRequest(MirthNetHelper.GetRequestUrl(Api + path, query));
        // Set for reading only; Push leaves the request's own number of retries as it is.
        request.MaxRetries = PullRetries;
        return Send<T>(request, PullSeconds);
    }

    private static async Task<Respond<T>?> Send<T>(HTTPRequest request, float seconds)
    {
        // Without a connection nothing is sent or logged, and the caller gets null at once.
        if (!CustomExtensions.GetInternetState()) return null;
        try
        {
            var reply = (await request.SendWithAwait(seconds)).Read<T>();
            // A refusal is logged but still returned, so a reply that isn't null doesn't yet mean
            // success. A null from Read passes through without a warning.
            if (reply is { code: not MirthNetHelper.Success }) HostLog.Warning($"{typeof(T).Name} was refused: {reply.code} {reply.message}");
            return reply;
        }
        catch (Exception problem) when (problem is HttpRequestException or TimeoutException)
        {
            // Only a failed connection or a timeout becomes null; any other exception reaches the
            // caller.
            HostLog.Warning($"{typeof(T).Name} did not come: {problem.Message}");
            return null;
        }
    }
}
