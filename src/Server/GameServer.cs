using System.Security.Cryptography;
using System.Text;
using Cardwise.Host;
using ZendaFramework;

namespace Cardwise.Server;

/// <summary>The game's own server: takes signed requests and replies with texts, however they travel.</summary>
/// <param name="folder">Where it keeps what it has to remember.</param>
public sealed class GameServer(string folder)
{
    private readonly Lock oneAtATime = new();

    private readonly Endpoint[] endpoints =
    [
        new ServerTime(),
        new PlayerIds(folder),
        new BundleAddress(),
        new HotFixLevels(),
        new WordMeanings(),
        new TakeProfile(folder),
        new GiveProfile(folder),
        new PlayerSummaries(),
    ];

    public async Task<string> Answer(ServerRequest request)
    {
        try
        {
            CheckSign(request);
            var endpoint = endpoints.FirstOrDefault(endpoint => endpoint.Serves(request)) ?? throw new Refusal(Refusal.Unknown, "no such path");
            await endpoint.Prepare();
            lock (oneAtATime) return Write(Reply.Success, "", endpoint.Answer(request));
        }
        catch (Refusal refusal)
        {
            return Write(refusal.Code, refusal.Message, null);
        }
        catch (Exception exception)
        {
            HostLog.Error($"The server cannot answer {request.Path}", exception);
            return Write(Refusal.Fault, "the server has a fault", null);
        }
    }

    private static string Write(int code, string message, object? result) => JsonHelper.ToJson(new Reply(code, "", message, result));

    private static void CheckSign(ServerRequest request)
    {
        var right = Encoding.UTF8.GetBytes(ServerAccess.Current.GetSign(request.Query));
        var given = Encoding.UTF8.GetBytes(request.Query.GetValueOrDefault("sign", ""));
        if (!CryptographicOperations.FixedTimeEquals(right, given)) throw new Refusal(Refusal.BadSign, "the request is not signed by the game");
    }
}
