/*
 * Gathers the local player's figures into a display card, pushes that card or the balancing
 * summary to the server, and fetches the cards of others. Both pushes check their conditions,
 * build their body on the spot and hand it to Push without waiting for the answer. The card is
 * built by the same method that the profile screen uses, so what is sent matches what the player
 * sees. Reading and sending both log their network failures instead of passing them on.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The player's profile: shown here, and kept on the server so that others can see it.</summary>
public sealed partial class ProfileSystem : ISystem
{
    private const float PushPatience = 15;
    private const float FetchPatience = 5;
    private const int FetchRetries = 6;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    private static DailyChallengeData Challenge => SaveDataMgr.S.GetData<DailyChallengeData>();

    /// <summary>
    /// A snapshot: later changes of name, picture or level show only after another call, which is
    /// why ProfilePanel asks again on RefreshProfile.
    /// </summary>
    public ProfileDisplayData GetLocalProfileDisplayData()
    {
        var (unlocked, finished) = this.GetSystem<BookShelfSystem>().GetUnlockAndFinishedBookCount();
        // The picture's id becomes text here, because ProfilePanel compares it as text with the
        // Facebook head and otherwise uses it as it is.
        return new()
        {
            bookUnlockNum = unlocked,
            bookFinishedNum = finished,
            landsNum = this.GetModel<LandModel>().GetLandId(Levels.GetCurLevel()),
            dcCompleteNum = Challenge.completeMap.Count,
            dcBestRank = Challenge.bestRank,
            dc1stNum = Challenge.dc1stMap.Count,
            name = Player.userName,
            userid = Player.uid,
            perfectPassNum = this.GetSystem<LevelSystem>().GetMaxLevelCount(),
            level = Levels.GetCurLevel(),
            avatarId = FormattableString.Invariant($"{Player.headId}"),
            avatarUrl = Player.fbheadUrl,
            avatarFrameId = Player.headFrameId,
            wordStatisticalDic = Player.wordStatisticalDic,
        };
    }

    /// <summary>A made-up player, for trying the profile screen.</summary>
    public static ProfileDisplayData GetRandomProfileDisplayData()
    {
        // The id has nine digits, so the screen masks it: 123456789 shows as 123***789. The best
        // rank comes in both forms that BestRank knows, a share such as 55% or a plain place such
        // as 12. Words run from length 1 to 9, although the bars begin at 2, so the longest bar
        // may be measured against a length that has none.
        return new()
        {
            userid = Text(100_000_000, 999_999_999),
            name = Text(5, 11),
            perfectPassNum = RandomHelper.Range(40, 50),
            level = RandomHelper.Range(60, 70),
            avatarId = Text(1, 3),
            avatarFrameId = RandomHelper.Range(1, 3),
            bookUnlockNum = RandomHelper.Range(1, 10),
            bookFinishedNum = RandomHelper.Range(1, 10),
            landsNum = RandomHelper.Range(1, 10),
            dc1stNum = RandomHelper.Range(1, 10),
            dcCompleteNum = RandomHelper.Range(10, 20),
            dcBestRank = RandomHelper.Range(0, 2) != 0 ? Text(40, 70) + "%" : Text(1, 50),
            wordStatisticalDic = Enumerable.Range(1, 9).ToDictionary(length => length, _ => RandomHelper.Range(1, 999)),
        };

        static string Text(int from, int below) => FormattableString.Invariant($"{RandomHelper.Range(from, below)}");
    }

    /// <summary>Sends the profile as others see it. What does not arrive goes with the next one.</summary>
    public void TryPushProfileData()
    {
        // A server id, a name and a picture are all required. A player who has just typed a first
        // name but has no picture yet therefore stops here.
        if (!ApplicationMgr.HasServerId || string.IsNullOrEmpty(Player.userName) || Player.headId == -1)
        {
            Log.i("The profile is not complete enough to be sent.");
            return;
        }
        var card = GetLocalProfileDisplayData();
        // The profile and the word counts are each turned into JSON first and then placed in the
        // body under their own keys. The user id goes into the address as well as the body.
        Push(nameof(TryPushProfileData), "/api/user/userinfo/", new() { ["userid"] = card.userid, ["func"] = "pushuserinfo" }, new()
        {
            ["userid"] = card.userid,
            ["userinfo"] = JsonHelper.ToJson(card.GetServerUserinfo()),
            ["wordDictionary"] = JsonHelper.ToJson(card.GetServerWordDictionary()),
        }).Forget();
    }

    /// <summary>Sends how the player plays.</summary>
    public void TryPushUserInfo()
    {
        if (!ApplicationMgr.HasServerId) return;
        try
        {
            // Built inside the try, since it reads many parts of the save data and any of them may
            // throw. What fails during sending ends up in the task of Push instead.
            var summary = JsonHelper.ToJson(GetUserInfo());
            Push(nameof(TryPushUserInfo), "/api/user/info-record/", new() { ["userid"] = Player.uid }, new() { ["userInfo"] = summary }).Forget();
        }
        // The start of the game and its timer call this, and neither may fail over a statistic.
        catch (Exception exception)
        {
            Log.e("TryPushUserInfo error: " + exception.Message);
        }
    }

    /// <summary>Another player's profile; null when it does not come.</summary>
    public async Task<ProfileDisplayData?> TryGetProfileData(string userId)
    {
        var url = MirthNetHelper.GetRequestUrl("/api/user/userinfo_v2/", new() { ["userid"] = userId, ["func"] = "pushuserinfo" });
        var request = MirthNetHelper.CreatGetRequest(url);
        request.MaxRetries = FetchRetries;
        try
        {
            // A missing answer gives null through the null check. GetData runs inside the try too,
            // so an answer that cannot be converted also ends as null.
            return (await request.GetResult<ProfileDisplayServerData>(FetchPatience))?.GetData();
        }
        catch (Exception exception)
        {
            Log.e($"The profile of {userId} cannot be read: {exception.Message}");
            return null;
        }
    }

    /// <summary>
    /// Does the sending for both pushes; the name handed in as what only serves the log.
    /// </summary>
    private static async Task Push(string what, string api, Dictionary<string, object?> query, Dictionary<string, object?> body)
    {
        // Only network errors and timeouts are swallowed, as there is no second attempt here;
        // other exceptions stay in the returned task.
        try
        {
            await MirthNetHelper.CreatPostRequest(MirthNetHelper.GetRequestUrl(api, query), body).AsPlayer().SendWithAwait(PushPatience);
        }
        catch (Exception exception) when (exception is HttpRequestException or TimeoutException)
        {
            Log.i(exception is TimeoutException ? $"{what} timeout" : $"{what} fail {exception.Message}");
        }
    }
}
