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

    private Task? asking;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    /// <summary>Asks for both, unless that is under way.</summary>
    public Task Ask() => asking is { IsCompleted: false } ? asking : asking = Fetch();

    /// <summary>For a token that is missing or was refused. The server is asked once a start: it would only say the same again.</summary>
    public Task Renew() => asking ??= Fetch();

    private static async Task Fetch()
    {
        var url = MirthNetHelper.GetRequestUrl("/api/user/account/deviceid/", null);
        var request = MirthNetHelper.CreatPostRequest(url, new() { ["deviceId"] = Device.Id, ["platform"] = 1 });
        // Whoever knows the device's name gets the token.
        if (await request.WithSecret().GetResult<IdRespond>(Patience) is not { userId.Length: > 0 } result)
        {
            Log.e(HTTPRequest.IsPrivateWay(url) ? "The server gave no player id." : "A server on another machine is asked for a player id only by https.");
            return;
        }
        Player.SetUserId(result.userId);
        Player.SetServerToken(result.token ?? "");
    }

    private sealed record IdRespond(string userId, string? token);
}
