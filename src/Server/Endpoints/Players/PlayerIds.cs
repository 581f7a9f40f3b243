using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Cardwise.Server;

/// <summary>Gives each device a player id of nine digits, always the same one, and the token that goes with it.</summary>
internal sealed class PlayerIds() : Endpoint(HttpMethod.Post, "/api/user/account/deviceid/")
{
    private const uint First = 100_000_000;
    private const uint Count = 900_000_000;
    private const int LongestDevice = 128;

    public override object Answer(ServerRequest request)
    {
        var device = request.Body.GetText("deviceId", LongestDevice);
        if (device.Length == 0) throw new Refusal(Refusal.BadRequest, "deviceId is empty");
        request.Body.Require("platform");
        var userId = request.Database.Write(sql =>
        {
            if (sql.One<string>("SELECT id FROM players WHERE device = ?1", device) is { } known) return known;
            request.CountNewPlayer();
            return Add(sql, device);
        });
        return new { userId, token = PlayerTokens.Of(request.Database, userId) };
    }

    public override void Forget(GameServer server, string player) =>
        server.Database.Write(sql => sql.Run("DELETE FROM players WHERE id = ?1", player));

    /// <summary>The id follows from the device's name, so that it comes back even when the list is lost.</summary>
    public static string Add(Sql sql, string device)
    {
        for (var number = BitConverter.ToUInt32(SHA256.HashData(Encoding.UTF8.GetBytes(device))) % Count; ; number = (number + 1) % Count)
        {
            var id = (First + number).ToString(CultureInfo.InvariantCulture);
            if (sql.Run("INSERT INTO players VALUES (?1, ?2) ON CONFLICT (id) DO NOTHING", id, device) > 0) return id;
        }
    }
}
