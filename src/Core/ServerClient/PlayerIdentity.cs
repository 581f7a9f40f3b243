using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The id that the server knows this player by, and the token that proves it. Both travel with a cloud copy. Once the server no longer
/// takes that token nothing proves the id, and the player goes on with this device's.
/// </summary>
public sealed class PlayerIdentity : TSingleton<PlayerIdentity>
{
    private const float Patience = 5;
    private const float PauseAfterFailure = 60;

    private Task? asking;
    private float askedAt;
    private bool isAnswered;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    private static float Now => Engine.Current.Clock.UnscaledTime;

    /// <summary>Asks for both, unless that is under way.</summary>
    public Task Ask() => asking is { IsCompleted: false } ? asking : Begin();

    /// <summary>For what is missing or was refused. An answer holds until the next start: the server would only say the same again.</summary>
    public Task Renew() => asking == null || (asking.IsCompleted && !isAnswered && Now - askedAt >= PauseAfterFailure) ? Begin() : asking;

    private Task Begin()
    {
        askedAt = Now;
        return asking = Fetch();
    }

    private async Task Fetch()
    {
        var url = MirthNetHelper.GetRequestUrl("/api/user/account/deviceid/", null);
        var request = MirthNetHelper.CreatPostRequest(url, new() { ["deviceId"] = Device.Id, ["platform"] = 1 });
        // Whoever knows the device's name gets the token.
        if (await request.WithSecret().GetResult<IdRespond>(Patience) is not { userId.Length: > 0 } result)
        {
            RequestLog.Failed(HTTPRequest.IsPrivateWay(url) ? "The server gave no player id." : "A server on another machine is asked for a player id only by https.");
            return;
        }
        Player.SetUserId(result.userId);
        Player.SetServerToken(result.token ?? "");
        isAnswered = true;
    }

    private sealed record IdRespond(string userId, string? token);
}
