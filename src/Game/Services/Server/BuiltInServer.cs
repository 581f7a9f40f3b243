using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using ZendaFramework;

namespace MainGame;

/// <summary>Stands in for the server on a machine without one: it goes by this machine's clock and has no newer assets.</summary>
public sealed class BuiltInServer : IGameServer
{
    private const uint FirstId = 100_000_000;
    private const uint Ids = 900_000_000;

    public Task<long?> GetTimestamp() => Task.FromResult<long?>(DateHelper.GetNowTimeStampSec());

    /// <summary>Nine digits, always the same ones for a device.</summary>
    public Task<string?> GetUserId(string deviceId)
    {
        var number = BitConverter.ToUInt32(SHA256.HashData(Encoding.UTF8.GetBytes(deviceId)));
        return Task.FromResult<string?>((FirstId + number % Ids).ToString(CultureInfo.InvariantCulture));
    }

    public Task<string?> GetBundleAddress() => Task.FromResult<string?>(null);
}
