/*
 * Checks accounts, logins, stored copies and the message inbox of the server. Most account tests
 * send requests through an Asker, whose answers fill the $ placeholders used by the next request,
 * so the order of calls matters. Tests of limits and broken uploads talk to a GameServer or an
 * Inbox directly, with tiny capacities given in blocks. Time moves when Pass shifts the Asker's
 * clock, so expiry after minutes or months is tested without waiting.
 */
using System.Text;
using Xunit;

namespace Cardwise.Server.Tests;

public sealed class AccountTests : IDisposable
{
    private const string Password = "open sesame";
    /// <summary>
    /// Storage is counted in blocks of this size: even a one-byte copy or message uses up a whole
    /// one in the limits below.
    /// </summary>
    private const int Block = 4096;

    private static readonly Case Login = new("POST /api/user/login/facebook/?userid=$me", "{'userid':'$me','access_token':'$accessToken','fbid':'$accountId'}");
    private static readonly Case UploadAddress = new("GET /api/user/user-archive/uploads-pre/") { Header = "AUTHORIZATION: Bearer $token" };

    private readonly Asker asker = new();

    public void Dispose() => asker.Dispose();

    /// <summary>
    /// Trying to register a taken name must count as a guess too; otherwise the 409 answers would
    /// allow guessing without end.
    /// </summary>
    [Theory]
    [InlineData(false, 401)]
    [InlineData(true, 409)]
    public void Five_wrong_passwords_close_that_account_for_a_minute(bool isNew, int code)
    {
        Enter("Ana", Password, isNew: true);
        Enter("Bob", Password, isNew: true);
        Assert.All(Enumerable.Range(0, 5), guess => Assert.Equal(code, Enter("Ana", $"guess no. {guess}", isNew)));
        // The right password is refused as well, and other capitals in the name lead to the same
        // account.
        Assert.Equal(429, Enter("ANA", Password));
        Assert.Equal(200, Enter("Bob", Password));
        Pass(TimeSpan.FromSeconds(61));
        Assert.Equal(200, Enter("Ana", Password));
    }

    [Fact]
    public void Tickets_and_tokens_end_and_none_is_stored()
    {
        LogIn("Ana");
        var stored = string.Concat(Directory.GetFiles(asker.Folder).Select(ReadShared));
        // Finding the name proves that the files were really read, which gives the missing secrets
        // below their meaning.
        Assert.Contains("Ana", stored);
        Assert.All([Password, asker.Fill("$accessToken"), asker.Fill("$token"), asker.Fill("$presigned_url")[^64..]], secret => Assert.DoesNotContain(secret, stored));

        Pass(TimeSpan.FromMinutes(9));
        Assert.Equal(200, Put("copy"));
        Pass(TimeSpan.FromMinutes(2));
        Assert.Equal(403, Put("copy"));
        Pass(TimeSpan.FromDays(59));
        // The old token is tried first, because the answer to Login can replace $token.
        Assert.Equal((401, 200), (asker.Ask(UploadAddress).Code, asker.Ask(Login).Code));
        Pass(TimeSpan.FromDays(59));
        // 118 days after the start but 59 after the last login, so a login must extend its own
        // life.
        Assert.Equal(200, asker.Ask(Login).Code);
        Pass(TimeSpan.FromDays(60));
        // A full 60 days without use is the end.
        Assert.Equal(401, asker.Ask(Login).Code);
    }

    [Fact]
    public void No_use_shortens_a_login_not_even_while_the_clock_of_the_server_is_far_behind()
    {
        LogIn("Ana");
        // A use at day -61 that simply set the end 60 days ahead would put it at day -1, and the
        // login would be lost once the clock is right again.
        Pass(TimeSpan.FromDays(-61));
        Assert.Equal(200, asker.Ask(Login).Code);
        Pass(TimeSpan.FromDays(61));
        Assert.Equal(200, asker.Ask(Login).Code);
    }

    [Fact]
    public async Task A_copy_is_replaced_only_by_its_account_and_only_whole()
    {
        LogIn("Ana");
        Put("Ana's");
        // Taken now, because Bob's answers will overwrite these placeholders.
        var (ana, upload, download) = (asker.Fill("$accountId"), asker.Fill("$presigned_url").Split('?'), asker.Fill("$download_url"));
        // One byte more than 4 MiB.
        Assert.Equal(413, Put(new string('x', 4 * 1024 * 1024 + 1)));
        LogIn("Bob");
        Put("Bob's");
        // Bob's access token together with Ana's account id must not open her account.
        Assert.Equal(401, asker.Ask(Login with { Body = Login.Body!.Replace("$accountId", ana) }).Code);

        using var server = new GameServer(asker.Folder, new ServerSettings());
        // The upload breaks off after three bytes, and what was stored before must stay readable.
        await Assert.ThrowsAsync<OperationCanceledException>(() => server.Answer(new Arrival("PUT", upload[0], upload[1]) { Body = new BrokenOff() }));
        Assert.Equal((200, "Ana's"), asker.Ask(new($"GET {download}")));
    }

    [Fact]
    public void A_full_inbox_drops_the_oldest_and_forgets_only_who_asks()
    {
        var folder = Path.Combine(asker.Folder, "inbox");
        // Room for three blocks, so the five messages below leave the newest three.
        var inbox = new Inbox(folder, ".json", megabytes: 3 * 4096 / 1048576.0);
        foreach (var (second, player) in "ababb".Index()) inbox.Add($"{player}", DateTimeOffset.UnixEpoch.AddSeconds(second), [(byte)second]);
        Assert.Equal([2, 3, 4], Kept());
        inbox.Forget("b");
        Assert.Equal([2], Kept());

        // A new inbox on the same folder has to count the file left there. With 33 more that makes
        // 34 for a limit of 32, yet 31 remain: an overflow clears more than the bare excess.
        inbox = new Inbox(folder, ".json", megabytes: 32 * 4096 / 1048576.0);
        for (var second = 10; second <= 42; second++) inbox.Add("a", DateTimeOffset.UnixEpoch.AddSeconds(second), [(byte)second]);
        Assert.Equal(Enumerable.Range(12, 31), Kept());

        IEnumerable<int> Kept() => Directory.GetFiles(folder).Select(file => (int)File.ReadAllBytes(file)[0]).Order();
    }

    [Fact]
    public void A_message_whose_answer_was_lost_is_kept_once()
    {
        var inbox = new Inbox(Path.Combine(asker.Folder, "inbox"), ".json", megabytes: 1);
        // The second entry repeats the first an hour later and is dropped. Another text, another
        // player, or the same text 29 hours on counts as new, which makes four.
        foreach (var (hour, player, text) in ((int, string, byte)[])[(1, "a", 1), (2, "a", 1), (2, "a", 2), (2, "b", 1), (30, "a", 1)])
            inbox.Add(player, DateTimeOffset.UnixEpoch.AddHours(hour), [text], isOnce: true);
        Assert.Equal(4, Directory.GetFiles(Path.Combine(asker.Folder, "inbox")).Length);
    }

    [Fact]
    public void Nobody_pushes_out_what_others_wrote()
    {
        var inbox = new Inbox(Path.Combine(asker.Folder, "inbox"), ".json", megabytes: 16 * 4096 / 1048576.0);
        // Each message gets its own second, so their ages are distinct.
        var second = 0;
        for (var i = 0; i < 3; i++) Add("Ann", 1);
        for (var i = 0; i < 40; i++) Add("a chatterer", 1);
        for (var i = 0; i < 10; i++) Add($"hoarder {i % 2}", 4 * 4096);
        Add("Bob", 1);
        // Files are told apart by their first byte, the first letter of the player. Capital A and
        // B match Ann's three and Bob's one, not "a chatterer".
        Assert.Equal(4, Directory.GetFiles(Path.Combine(asker.Folder, "inbox")).Count(file => File.ReadAllBytes(file)[0] is (byte)'A' or (byte)'B'));

        void Add(string player, int length) => inbox.Add(player, DateTimeOffset.UnixEpoch.AddSeconds(second++), [.. Enumerable.Repeat((byte)player[0], length)]);
    }

    [Fact]
    public async Task Full_copies_make_room_but_never_with_an_account_s()
    {
        using var server = new GameServer(Path.Combine(asker.Folder, "full"), new() { CopyMegabytes = 3 * Block / 1048576.0 });
        // Names of nine digits stand for players without an account. The second store by 111111111
        // makes its copy newer, so 222222222 is the one to go.
        Assert.Equal([200, 200, 200, 200, 200], await Store("111111111", "222222222", "ana", "111111111", "333333333"));
        Assert.Equal(["111111111.zip", "333333333.zip", "ana.zip"], Kept());
        // Once three accounts fill the room, newcomers get 507, but ana can still replace her own
        // copy.
        Assert.Equal([200, 200, 507, 507, 200], await Store("bob", "cy", "di", "444444444", "ana"));
        Assert.Equal(["ana.zip", "bob.zip", "cy.zip"], Kept());

        async Task<List<int>> Store(params string[] owners)
        {
            var replies = new List<int>();
            foreach (var owner in owners)
            {
                Pass(TimeSpan.FromSeconds(1));
                replies.Add(await PutCopy(server, owner, [1]));
            }
            return replies;
        }

        IEnumerable<string?> Kept() => Directory.GetFiles(Path.Combine(server.Folder, "copies")).Select(Path.GetFileName).Order();
    }

    [Fact]
    public async Task Who_makes_accounts_in_numbers_leaves_room_for_others_and_takes_none_from_who_came_before()
    {
        const int most = 1024;
        using var server = new GameServer(Path.Combine(asker.Folder, "shared"), new() { CopyMegabytes = most * Block / 1048576.0 });
        Assert.Equal(64, await StoreLargest("a pupil", "school"));
        var taken = 64;
        for (var i = 0; i < 200; i++) taken += await StoreLargest($"hoard {i}", "school");
        // 201 accounts of one sender together get at least a quarter but no more than half of the
        // space.
        Assert.InRange(taken, most / 4, most / 2);
        // The refusal of 65 blocks must not cost the pupil the 64 already held.
        Assert.Equal((507, 200), (await Store("a pupil", 65), await Store("a pupil", 64)));
        Assert.Equal(64, await StoreLargest("elsewhere", "home"));

        async Task<int> StoreLargest(string account, string sender)
        {
            server.Database.Write(sql =>
            {
                // The sender must be assigned before the upload, as the share of space depends on
                // it.
                AccountPlaces.Assign(sql, account, sender);
                return true;
            });
            // Counts down from above the largest size expected, 64, until a copy is accepted; 0
            // means that not even one block fitted.
            var blocks = 100;
            while (blocks > 0 && await Store(account, blocks) != 200) blocks--;
            return blocks;
        }

        Task<int> Store(string account, int blocks) => PutCopy(server, account, new byte[blocks * Block]);
    }

    [Fact]
    public void The_copy_of_a_player_without_an_account_goes_when_he_deletes_his_progress()
    {
        asker.Ask(new("GET /api/user/data-archive/uploads-pre/?user=$me"));
        asker.Ask(new("PUT $url", "his copy"));
        Assert.Equal(200, Find());
        // Works on the same folder as the built-in server, and is closed before the copy is looked
        // for again.
        using (var server = new GameServer(asker.Folder, new ServerSettings())) server.Forget(Asker.Player.uid);
        Assert.Equal(404, Find());

        int Find() => asker.Ask(new("GET /api/user/data-archive/download-url/?user=$me")).Code;
    }

    private static async Task<int> PutCopy(GameServer server, string owner, byte[] copy)
    {
        // Signs the address itself, so no login is needed and the owner may be any name.
        var address = CopyFile.MakeAddress(server, HttpMethod.Put, owner).Split('?');
        return (await server.Answer(new Arrival("PUT", address[0], address[1]) { Body = new MemoryStream(copy) })).Status;
    }

    private int Enter(string name, string password, bool isNew = false) =>
        asker.Ask(new("POST /api/user/account/password/", $"{{'name':'{name}','password':'{password}','isNew':{(isNew ? 1 : 0)}}}")).Code;

    /// <summary>
    /// The name must be new. The steps run in this order because each needs what the one before
    /// filled in: first the account id and access token, then the token for the upload address.
    /// </summary>
    private void LogIn(string name) => Assert.Equal([200, 200, 200], [Enter(name, Password, isNew: true), asker.Ask(Login).Code, asker.Ask(UploadAddress).Code]);

    private int Put(string text) => asker.Send(new(HttpMethod.Put, asker.Fill("$presigned_url")) { Body = Encoding.UTF8.GetBytes(text) }).Code;

    private void Pass(TimeSpan time) => asker.Clock.Now += time;

    private static string ReadShared(string path)
    {
        // Sharing for reading and writing lets the files be opened while the server still holds
        // them. Latin-1 maps each byte to one character, so binary content can be searched as
        // text.
        using var reader = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite), Encoding.Latin1);
        return reader.ReadToEnd();
    }

    /// <summary>The body of a sender who is killed after its first part.</summary>
    private sealed class BrokenOff() : MemoryStream([1, 2, 3])
    {
        /// <summary>
        /// Hands out the three bytes first and fails on the next read, as a lost connection would.
        /// </summary>
        public override ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken) =>
            Position < Length ? base.ReadAsync(buffer, cancellationToken) : throw new IOException();
    }
}
