using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Cardwise.Host;

namespace Cardwise.Server;

/// <summary>Gives each device a player id of nine digits, always the same one.</summary>
internal sealed class PlayerIds(string folder) : Endpoint(HttpMethod.Post, "/api/user/account/deviceid/")
{
    private const uint First = 100_000_000;
    private const uint Count = 900_000_000;

    private readonly string path = Path.Combine(folder, "player-ids.json");

    private Dictionary<uint, string>? devices;

    public override object Answer(ServerRequest request)
    {
        if (request.ReadBody<Question>().DeviceId is not { Length: > 0 } device) throw new Refusal(Refusal.BadRequest, "deviceId is missing");
        return new { userId = GetId(device).ToString(CultureInfo.InvariantCulture) };
    }

    /// <summary>The id follows from the device's name, so that it comes back even when the list is lost.</summary>
    private uint GetId(string device)
    {
        devices ??= JsonFile.Read(path, file => JsonSerializer.Deserialize<Dictionary<uint, string>>(file));
        var number = BitConverter.ToUInt32(SHA256.HashData(Encoding.UTF8.GetBytes(device))) % Count;
        while (devices.TryGetValue(First + number, out var owner) && owner != device) number = (number + 1) % Count;
        if (devices.TryAdd(First + number, device)) JsonFile.Write(path, file => JsonSerializer.Serialize(file, devices));
        return First + number;
    }

    private sealed record Question(string? DeviceId);
}
