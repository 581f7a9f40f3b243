using System.Buffers;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Cardwise.Server;

/// <summary>What somebody asks of the server. Whatever is missing or wrong in it is refused when it is read.</summary>
internal sealed class ServerRequest(GameServer server, Arrival arrival)
{
    private const int Portion = 16 * 1024;

    /// <summary>How many stalls long a whole body may take. With the usual ones that is the game's own patience.</summary>
    private const int MostStalls = 6;

    private const long DayInMilliseconds = 24 * 60 * 60 * 1000;

    public GameServer Server => server;

    public Database Database => server.Database;

    public string Sender => arrival.Sender;

    public Fields Query { get; } = Fields.FromQuery(arrival.Query);

    /// <summary>The members of the JSON object that was sent.</summary>
    public Fields Body => field ??= Fields.FromJson(Bytes);

    /// <summary>The body as it was sent.</summary>
    public byte[] Bytes { get; private set; } = [];

    private static Refusal TooLarge => new(Refusal.TooLarge, "the body is too large");

    public string? GetHeader(string name) => arrival.GetHeader(name);

    /// <summary>Refuses a body that says something else than the address, which alone is signed.</summary>
    public void CheckAgreement(params string[] names)
    {
        foreach (var name in names)
        {
            if (Body.GetText(name) != Query.GetText(name)) throw new Refusal(Refusal.BadRequest, $"body and address disagree on {name}");
        }
    }

    public void CheckSign()
    {
        if (!IsSame(Query.Find("sign"), ServerAccess.Current.GetSign(Query.All)))
            throw new Refusal(Refusal.Forbidden, "the request is not signed by the game");
    }

    public void CheckStamp()
    {
        if (!long.TryParse(Query.GetText("timestamp"), NumberStyles.None, CultureInfo.InvariantCulture, out var stamp)
            || Math.Abs(stamp - server.Now.ToUnixTimeMilliseconds()) > DayInMilliseconds)
            throw new Refusal(Refusal.Forbidden, "the request is not of this day");
    }

    public void CountNewPlayer()
    {
        if (!arrival.TryCountNewPlayer()) throw new Refusal(Refusal.TooMany, "too many new players");
    }

    /// <summary>Compares secrets in a time that does not tell how much of one was right.</summary>
    public static bool IsSame(string? given, string right) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(given ?? ""), Encoding.UTF8.GetBytes(right));

    /// <summary>A body that stalls, dawdles or breaks off cancels the request.</summary>
    public async Task ReadBody(int longest)
    {
        if (arrival.Method == HttpMethod.Get.Method) return;
        if (arrival.Length > longest) throw TooLarge;
        using var body = new MemoryStream();
        using var portion = MemoryPool<byte>.Shared.Rent(Portion);
        var longestStall = TimeSpan.FromSeconds(server.Settings.StallSeconds);
        using var end = new CancellationTokenSource(longestStall * MostStalls);
        using var stall = CancellationTokenSource.CreateLinkedTokenSource(end.Token);
        try
        {
            int count;
            do
            {
                stall.CancelAfter(longestStall);
                count = await arrival.Body.ReadAsync(portion.Memory, stall.Token).ConfigureAwait(false);
                if (body.Length + count > longest) throw TooLarge;
                body.Write(portion.Memory.Span[..count]);
            }
            while (count > 0);
        }
        catch (IOException exception)
        {
            throw new OperationCanceledException("The body broke off.", exception);
        }
        Bytes = body.ToArray();
    }
}
