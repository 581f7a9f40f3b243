/*
 * Sends spoiled requests straight to a GameServer in this process and fails at the first that it
 * answers with an error 500. The cases run first: they fill the server's folder and leave one
 * filled-in pattern for each method and path. A second server over the same folder then gets
 * variants of each pattern, with the query, the headers or the body spoiled. At the end the test
 * looks for files that a spoiled path could have made in the wrong place.
 */
using System.Diagnostics;
using System.Text;
using System.Text.Json.Nodes;
using Cardwise.Host;
using Xunit;
using Xunit.Abstractions;

namespace Cardwise.Server.Tests;

/// <summary>
/// Spoils the first good case of every endpoint in many ways, mostly with a right sign and token so that it gets deep. An endpoint
/// that is slow gets fewer, unless the environment sets CARDWISE_THOROUGH.
/// </summary>
public sealed class BrokenRequestTests(ITestOutputHelper output)
{
    private const int Requests = 10_000;

    /// <summary>
    /// Checked before each request beside the count; with the variable set only the count ends the
    /// loop.
    /// </summary>
    private static readonly TimeSpan LongestForOne =
        Environment.GetEnvironmentVariable("CARDWISE_THOROUGH") == null ? TimeSpan.FromSeconds(0.3) : TimeSpan.MaxValue;

    private static readonly string[] Texts =
    [
        "", " ", "0", "-1", "1.5", "1e999", "2147483647", "99999999999999999999", "00010101", "99991231", "20250230", "١٢٣٤٥٦٧٨٩", "\0", "ß,😀,\t",
        "../../escaped", "..\\..\\escaped", "/escaped", "'; DROP TABLE players; --", "%", "null", "[]", "{}", "{\"name\":\"\\ud800\"}",
        "{\"$type\":\"System.IO.FileInfo, System.IO.FileSystem\"}", new string('[', 200), new string('x', 5000),
    ];

    private static readonly string[] Values = ["null", "true", "-1", "1e300", "[]", "{}", "[[1]]"];

    /// <summary>
    /// The fixed seed repeats the same sequence, but all endpoints draw from it, so one that is cut
    /// short by time shifts what the later ones get.
    /// </summary>
    private readonly Random random = new(1);

    [Fact]
    public async Task Nothing_breaks_the_server_or_gets_out_of_its_folder()
    {
        using var asker = new Asker();
        var patterns = new Dictionary<string, (string Method, string Address, string? Body, string? Header, bool IsGood)>();
        foreach (var what in Cases.All)
        {
            var (method, address) = asker.Split(what);
            var name = $"{method} {address.Split('?')[0]}";
            // A pattern is replaced until a case that expects 200 comes, so a path that never
            // succeeds keeps its last case. Names are filled in before the case is asked, thus
            // from the results of earlier ones.
            if (!patterns.TryGetValue(name, out var known) || !known.IsGood)
                patterns[name] = (method.Method, address, Fill(what.Body), Fill(what.Header), what.Code == 200);
            asker.Ask(what);
        }
        var token = Asker.Player.serverToken;
        using var server = new GameServer(asker.Folder, new ServerSettings());

        foreach (var (name, (method, address, body, header, _)) in patterns)
        {
            var (sent, time) = (0, Stopwatch.StartNew());
            for (; sent < Requests && time.Elapsed < LongestForOne; sent++)
            {
                // 0 and 1 spoil the query before it is signed, 2 the query after signing, 3 the
                // headers and 4 to 7 the body. Without a body only the first four can come up.
                var part = random.Next(body == null ? 4 : 8);
                var url = part is 0 or 1 ? SpoilQuery(address) : address;
                if (url.StartsWith("/api/")) url = Asker.Sign(url);
                var query = url.Split('?', 2).ElementAtOrDefault(1) ?? "";
                var bytes = part > 3 ? SpoilBody(body!) : Encoding.UTF8.GetBytes(body ?? "");
                var reply = await server.Answer(new Arrival(method, url.Split('?')[0], part == 2 ? Encoding.UTF8.GetString(SpoilBytes(query)) : query)
                {
                    // A case has at most one header, so its value answers for whatever name is
                    // asked, except that of the token.
                    GetHeader = wanted => part == 3 ? Pick(Texts) : wanted == ServerAccess.TokenHeader ? token : header?.Split(": ")[1],
                    Body = new MemoryStream(bytes),
                });
                if (reply.Status == 500 || reply.Body.AsSpan().StartsWith("{\"code\":500"u8)) Assert.Fail($"{method} {url} {Encoding.UTF8.GetString(bytes)}");
            }
            output.WriteLine($"{name}: {sent} in {time.ElapsedMilliseconds} ms");
        }

        Assert.Empty(Directory.GetFileSystemEntries(PrivateFolder.Path, "*escaped*", SearchOption.AllDirectories));
        Assert.Empty(Directory.GetFileSystemEntries(Path.GetTempPath(), "escaped*"));

        string? Fill(string? text) => text == null ? null : asker.Fill(text);
    }

    private T Pick<T>(IReadOnlyList<T> all) => all[random.Next(all.Count)];

    private string SpoilQuery(string address)
    {
        if (address.Split('?', 2) is not [var path, var query]) return $"{address}?more={Uri.EscapeDataString(Pick(Texts))}";
        var pairs = query.Split('&');
        var i = random.Next(pairs.Length);
        // The name stays and the value changes, or the whole pair goes: 'a=1&b=2' can become
        // '&b=2'.
        pairs[i] = random.Next(8) == 0 ? "" : $"{pairs[i].Split('=')[0]}={Uri.EscapeDataString(Pick(Texts))}";
        return $"{path}?{string.Join('&', pairs)}";
    }

    private byte[] SpoilBody(string body)
    {
        if (!body.StartsWith('{') || random.Next(3) == 0) return SpoilBytes(body);
        var members = JsonNode.Parse(body)!.AsObject();
        // The value is parsed anew each time because a JsonNode can have only one parent.
        members[members.GetAt(random.Next(members.Count)).Key] = random.Next(4) == 0 ? JsonNode.Parse(Pick(Values)) : Pick(Texts);
        return Encoding.UTF8.GetBytes(members.ToJsonString());
    }

    private byte[] SpoilBytes(string text)
    {
        // The added blank gives even an empty text one byte to change. The cut below drops at
        // least the last byte and may leave none.
        var bytes = Encoding.UTF8.GetBytes(text + " ");
        bytes[random.Next(bytes.Length)] = (byte)random.Next(256);
        return random.Next(3) == 0 ? bytes[..random.Next(bytes.Length)] : bytes;
    }
}
