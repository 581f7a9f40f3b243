/*
 * Fetches the device's push token and posts it to the server. Init has GetToken run through
 * FirebaseMgr; the first fetch and later token events both move to the main thread and meet in
 * CheckToken. That saves a token that differs from the stored one, and PostData sends what is
 * stored.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Tells the game's server where remote notifications reach this device. A desktop has no such address, so nothing starts it.</summary>
public sealed class FirebaseMessageMgr : TSingleton<FirebaseMessageMgr>
{
    private ThreadMgr threads = null!;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    public void Init() => FirebaseMgr.S.TryAddInitAction(GetToken);

    public void GetToken()
    {
        try
        {
            // Taken before the callbacks are set up, because both of them go through this field.
            threads = ThreadMgr.S;
            var service = OutsideServices.PushMessages;
            // The continuation runs on whichever thread finishes the fetch, so the result is
            // passed to the main thread before player data is touched.
            service.GetToken().ContinueWith(fetch => threads.RunOnMainThread(() => OnAsyncFetchFinish(fetch)), TaskContinuationOptions.ExecuteSynchronously);
            service.TokenReceived += OnTokenReceived;
            service.MessageReceived += OnMessageReceived;
        }
        catch (Exception exception)
        {
            // Only errors in the setup land here. A fetch that fails later is logged in
            // OnAsyncFetchFinish.
            Log.e("push message error:" + exception.Message);
        }
    }

    /// <summary>Each new token is sent once, whatever becomes of the request.</summary>
    public void CheckToken(string token)
    {
        if (token == Player.fcmToken) return;
        // Saving comes first because PostData takes the token from the player's data, not from an
        // argument.
        Player.SetFCMToken(token);
        PostData();
    }

    /// <summary>
    /// Sends the stored token even if it has not changed, which also carries the current push_flag
    /// to the server.
    /// </summary>
    public void UpdateFCMToken() => PostData();

    public void PostData()
    {
        var url = MirthNetHelper.GetRequestUrl("/api/fcm/collect/", null);
        MirthNetHelper.CreatPostRequest(url, GetPostBodyDic(Player.fcmToken), OnAnswer).Send().Forget();
    }

    /// <summary>
    /// The utc_offset leaves out daylight saving: a zone at UTC+1 gives 01:00:00 in summer too.
    /// </summary>
    public Dictionary<string, object?> GetPostBodyDic(string? token) => new()
    {
        ["uuid"] = NativeHelper.GetDeviceId(),
        ["fcm_token"] = token,
        ["utc_offset"] = Engine.Current.Clock.WallClock.LocalTimeZone.BaseUtcOffset.ToString(),
        ["location_info"] = LocationMgr.S.ipInfo,
        ["platform"] = "android",
        ["push_flag"] = SaveDataMgr.S.GetData<SettingData>().isReminders ? "1" : "0",
    };

    public string GetPostBody(string? token) => JsonHelper.ToJson(GetPostBodyDic(token));

    private void OnAsyncFetchFinish(Task<string?> fetch)
    {
        // A cancelled fetch has no exception, so its message stays blank. An empty token is passed
        // over without a log.
        if (!fetch.IsCompletedSuccessfully) Log.e("push token was not fetched: " + fetch.Exception?.GetBaseException().Message);
        else if (fetch.Result is { Length: > 0 } token) CheckToken(token);
    }

    private void OnTokenReceived(string token) => threads.RunOnMainThread(() => CheckToken(token));

    private static void OnMessageReceived(string sender) => Log.i("push message from " + sender);

    private static void OnAnswer(HTTPRequest request, HTTPResponse? response)
    {
        var reply = response is { IsSuccess: true } ? response.Read<string>() : null;
        // A good HTTP status is not enough; the reply's own code must agree. Otherwise the log
        // takes the first reason at hand: the reply's message, the response's, or the request's
        // state when no response came.
        if (reply?.code == MirthNetHelper.Success) Log.i("push token sent: " + reply.message);
        else RequestLog.Failed("push token was not sent: " + (reply?.message ?? response?.Message ?? request.State.ToString()));
    }
}
