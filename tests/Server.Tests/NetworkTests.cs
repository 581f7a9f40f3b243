/*
 * Starts a real server on a loopback port for nearly every test and checks limits, refusals and
 * handed-out addresses. Tests that need control of the bytes write them through a Line, whose
 * empty answer means that the server hung up; the others send cases through an Asker. Each test
 * has its own server with its own settings, so that used-up limits do not reach the next.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using MainGame.Tests;
using Xunit;

namespace Cardwise.Server.Tests;

/// <summary>What only a socket can do to the server.</summary>
public sealed class NetworkTests
{
    private const string Register = "/api/user/account/deviceid/";

    private static string TimeRequest => Head("GET", Asker.Sign("/api/common/timestamp/"));

    [Fact]
    public void One_connection_carries_chunked_bodies_up_to_the_limit_and_stays_open()
    {
        using var server = new LoopbackServer();
        using var line = new Line(server);
        var head = Head("POST", Asker.Sign(Register), "Transfer-Encoding: chunked");

        Assert.Contains("\"token\"", line.Ask(head + Chunk("{\"deviceId\":\"a\",") + Chunk("\"platform\":1}") + Chunk("")));
        // The blanks just fill the limit of 256 KiB and the two bytes after them exceed it. The
        // request below uses the same connection, so it is answered only if the refused body does
        // not get in its way.
        Assert.StartsWith("HTTP/1.1 413", line.Ask(head + Chunk(new string(' ', 256 * 1024)) + Chunk("{}") + Chunk("")));
        Assert.Contains("\"timestamp\"", line.Ask(TimeRequest));
    }

    [Theory]
    [InlineData(Register, false, 200_000, "\"code\":403")]
    [InlineData("/api/user/userinfo/?userid=111111111&func=push", true, 200_000, "\"code\":401")]
    [InlineData(Register, true, 2_000_000_000, "HTTP/1.1 413")]
    public void A_refusal_does_not_wait_for_the_body(string address, bool isSigned, int length, string refusal)
    {
        using var server = new LoopbackServer();
        using var line = new Line(server);
        // Only the head is sent. A server that waited for the body would let the Line run into its
        // timeout, which fails the test.
        Assert.Contains(refusal, line.Ask(Head("POST", isSigned ? Asker.Sign(address) : address, $"Content-Length: {length}")));
    }

    [Fact]
    public async Task A_refusal_of_a_large_body_reaches_the_game_though_the_server_hangs_up()
    {
        using var server = new LoopbackServer();
        using var asker = new Asker(server);
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var refusal = Task.Run(async () =>
        {
            using var line = await listener.AcceptSocketAsync();
            // Takes at most 1 KB of the 16 MB and then pauses, so that the refusal comes while the
            // sender is still busy with its body.
            await line.ReceiveAsync(new byte[1024]);
            await Task.Delay(300);
            await line.SendAsync("HTTP/1.1 413 Too Large\r\nContent-Length: 0\r\n\r\n"u8.ToArray());
        });
        Assert.Equal(413, asker.Send(new(HttpMethod.Put, $"http://{listener.LocalEndpoint}/") { Body = new byte[16 * 1024 * 1024] }).Code);
        await refusal;
    }

    [Fact]
    public void Stalled_requests_are_ended_and_connections_are_capped()
    {
        using var server = new LoopbackServer(new() { StallSeconds = 1, MostConnections = 2 });
        using Line inBody = new(server), inHead = new(server);
        // Both connections get an answer first, which makes sure that they hold the two places
        // before the third comes.
        Assert.All([inBody, inHead], line => Assert.Contains("\"timestamp\"", line.Ask(TimeRequest)));
        using var third = new Line(server);
        Assert.Equal("", third.Ask(TimeRequest));

        // Without its last line break the head never ends. It stalls while the other connection
        // stalls halfway through its body; that one is closed without a word, this one gets a 408.
        inHead.Send(TimeRequest[..^2]);
        Assert.Equal("", inBody.Ask(Head("POST", Asker.Sign(Register), "Content-Length: 200000") + new string(' ', 100_000)));
        Assert.StartsWith("HTTP/1.1 408", inHead.Ask(""));
    }

    [Fact]
    public async Task A_body_that_never_stalls_and_never_ends_is_ended()
    {
        using var server = new LoopbackServer(new() { StallSeconds = 0.5 });
        using var line = new Line(server);
        line.Send(Head("POST", Asker.Sign(Register), "Content-Length: 200000") + new string(' ', 100_000));
        var answer = Task.Run(() => line.Ask(" "));
        // A blank every 100 ms keeps each pause below the half second allowed, and some hundred
        // blanks come nowhere near the 100,000 bytes still missing. So only a limit on the whole
        // body can end this.
        for (var i = 0; i < 100 && !answer.IsCompleted; i++)
        {
            await Task.Delay(100);
            if (!answer.IsCompleted) line.Send(" ");
        }
        Assert.Equal("", await answer);
    }

    [Fact]
    public void One_sender_gets_only_so_many_ids_and_answers()
    {
        using var server = new LoopbackServer(new() { NewPlayersAnHour = 2, RequestsAMinute = 4 });
        using var asker = new Asker(server);

        // The expected codes leave room for one new id and three requests, one less than each
        // setting. So 'b' is refused as a new device, the second 'a' passes as a known one, and
        // the third is one request too many.
        Assert.Equal([200, 429, 200, 429], "abaa".Select(device => asker.Ask(new($"POST {Register}", $"{{'deviceId':'{device}','platform':1}}")).Code));
    }

    [Theory]
    [InlineData(true, 200)]
    [InlineData(false, 429)]
    public void Only_a_proxy_may_say_whose_wrong_passwords_they_are(bool isBehindProxy, int code)
    {
        using var server = new LoopbackServer(isBehindProxy ? new ServerSettings().BehindProxy() : new());
        using var asker = new Asker(server);
        Enter("open sesame", "198.51.100.1", isNew: 1);
        for (var guess = 0; guess < 5; guess++) Assert.Equal(401, Enter($"guess no. {guess}", $"198.51.100.{guess}, 198.51.100.2"));
        Assert.Equal(429, Enter("open sesame", "198.51.100.1, 198.51.100.2"));
        Assert.Equal(code, Enter("open sesame", "198.51.100.1"));

        int Enter(string password, string sender, int isNew = 0) => EnterAs(asker, password, sender, isNew);
    }

    /// <summary>
    /// The first pair shares its leading 64 bits and counts as one sender, the second differs in
    /// them. The third shares them too, but these are IPv4 addresses in IPv6 form and must stay
    /// apart.
    /// </summary>
    [Theory]
    [InlineData("2001:db8:0:1::1", "2001:db8:0:1:ffff::2", 429)]
    [InlineData("2001:db8:0:1::1", "2001:db8:0:2::1", 200)]
    [InlineData("::ffff:198.51.100.1", "::ffff:198.51.100.2", 200)]
    public void All_addresses_of_one_machine_are_one_sender(string first, string second, int code)
    {
        using var server = new LoopbackServer(new ServerSettings().BehindProxy());
        using var asker = new Asker(server);
        Enter("open sesame", second, isNew: 1);
        for (var guess = 0; guess < 5; guess++) Assert.Equal(401, Enter($"guess no. {guess}", first));
        Assert.Equal(code, Enter("open sesame", second));

        int Enter(string password, string sender, int isNew = 0) => EnterAs(asker, password, sender, isNew);
    }

    [Theory]
    [InlineData("")]
    [InlineData("https://cards.example")]
    public void Addresses_that_are_handed_out_never_follow_the_host_header(string publicAddress)
    {
        using var server = new LoopbackServer(new() { PublicAddress = publicAddress });
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(server.Folder, "levels/rows")).FullName, "A.json"), "[]");
        using var line = new Line(server);

        var reply = line.Ask(Head("GET", Asker.Sign("/api/game/hot_fix/data/?version=0&bundleid=1&language=en&userid=0")));
        // Head always names elsewhere.example as the host, so the reply has to take the address
        // from the settings or from the server itself.
        Assert.Contains($"\"A\":\"{(publicAddress == "" ? server.Address : publicAddress)}/", reply);
    }

    [Fact]
    public async Task A_server_for_all_networks_has_to_be_told_its_address()
    {
        await using var server = new NetworkServer(Path.GetTempPath(), new ServerSettings());
        Assert.Contains("publicAddress", (await Assert.ThrowsAsync<InvalidOperationException>(() => server.Start("http://*:0"))).Message);
    }

    private static int EnterAs(Asker asker, string password, string sender, int isNew) =>
        asker.Ask(new("POST /api/user/account/password/", $"{{'name':'Ana','password':'{password}','isNew':{isNew}}}") { Header = $"X-Forwarded-For: {sender}" }).Code;

    private static string Head(string method, string address, string header = "Accept: */*") =>
        $"{method} {address} HTTP/1.1\r\nHost: elsewhere.example\r\n{header}\r\n\r\n";

    /// <summary>
    /// The length counts characters, which equals the bytes only for ASCII. '{}' gets the length 2,
    /// and an empty text gives the chunk of length 0 that ends a body.
    /// </summary>
    private static string Chunk(string text) => $"{text.Length:x}\r\n{text}\r\n";

    private sealed class Line(LoopbackServer server) : IDisposable
    {
        private readonly TcpClient client = new("127.0.0.1", new Uri(server.Address).Port) { ReceiveTimeout = 8000 };

        /// <summary>A server that has hung up does not hear it, which the reply then tells.</summary>
        public void Send(string text) => UntilHungUp(() => client.Client.Send(Encoding.UTF8.GetBytes(text)));

        /// <summary>The reply, which is short enough to come in one piece; nothing when the server hangs up.</summary>
        public string Ask(string request)
        {
            Send(request);
            var reply = new byte[4096];
            return Encoding.UTF8.GetString(reply, 0, UntilHungUp(() => client.Client.Receive(reply)));
        }

        /// <summary>
        /// A reset connection counts as 0 bytes, just like an orderly close. A timeout is let
        /// through, so that a silent server is not taken for one that hung up.
        /// </summary>
        private static int UntilHungUp(Func<int> pass)
        {
            try
            {
                return pass();
            }
            catch (SocketException problem) when (problem.SocketErrorCode != SocketError.TimedOut)
            {
                return 0;
            }
        }

        public void Dispose() => client.Dispose();
    }
}
