/*
 * Sends requests as the game's client does and checks how the built-in server answers when tokens
 * are refused, stamps are old, the disk fails or the database is damaged. The asker fills in the
 * player, signs and sends; Restart drops the server and the client's identity, and the next
 * request opens the database file again. Many tests therefore follow one order: ask, restart,
 * spoil the file, ask again. Others open the file a second time with Sql or Database to disturb or
 * watch the running server.
 */
using Cardwise.Host;
using MainGame;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Xunit;
using ZendaFramework;

namespace Cardwise.Server.Tests;

/// <summary>The game's ordinary client on one side, the built-in server on the other.</summary>
public sealed class ServerTests : IDisposable
{
    private const string Words = "/api/data/get_words/";
    /// <summary>
    /// Milliseconds since 1970. The stamps below pass or fail at exactly a day from here, so the
    /// asker's clock has to stand at this moment.
    /// </summary>
    private const long Noon = 1754481600000;
    private const long Day = 24 * 60 * 60 * 1000;

    /// <summary>
    /// The asker puts the current player in for $me. The id stands in both the query and the body,
    /// so a test that swaps it has to swap both.
    /// </summary>
    private static readonly Case Push = new("POST /api/user/userinfo/?userid=$me&func=push", "{'userid':'$me','userinfo':'{}','wordDictionary':'{}'}");
    private static readonly Case Read = new("GET /api/user/userinfo_v2/?userid=$me&func=push");

    private readonly Asker asker = new();

    private string DatabaseFile => Path.Combine(asker.Folder, "server.db");

    public void Dispose() => asker.Dispose();

    [Fact]
    public void A_form_of_a_word_has_the_word_s_meanings()
    {
        var reply = asker.Ask(new($"GET {Words}?words=FEET,AAH,FOOT,NOWORD&language=en")).Text;
        var words = JsonHelper.ToObject<Respond<WordInfoList>>(reply)!.result!.data!;
        Assert.Equal(["FEET", "AAH", "FOOT", "NOWORD"], words.Select(word => word.word));
        Assert.Equal([1, 1, 1, 0], words.Select(word => word.exist));
        // FEET has no meanings of its own: it shows those of FOOT, each with its headword in
        // front. The words come back in the order asked, and an unknown one has exist 0.
        Assert.Equal(words[2].content!.Select(meaning => "foot: " + meaning.definition), words[0].content!.Select(meaning => meaning.definition));
    }

    [Fact]
    public void A_disk_that_takes_nothing_is_told_of_in_one_line()
    {
        var lines = new List<string>();
        Restart();
        File.Delete(DatabaseFile);
        // A folder in the file's place makes opening fail even for a user who may write
        // everywhere. The restart comes first, since a server that is running holds the file open.
        Directory.CreateDirectory(DatabaseFile);
        HostLog.Written += Note;
        for (var time = 0; time < 2; time++) Assert.Equal(500, asker.Ask(Push).Code);
        // The log's event is static, so a handler left on it would go on collecting lines from
        // other tests.
        HostLog.Written -= Note;
        // Both requests failed, but only one line may have been written.
        Assert.DoesNotContain('\n', Assert.Single(lines));

        void Note(HostLogLevel level, string line) => lines.Add(line);
    }

    [Fact]
    public void A_device_keeps_its_player_id()
    {
        var first = GetId("first device");
        var second = GetId("second device");
        Assert.NotEqual(first, second);
        Assert.Matches("^[1-9][0-9]{8}$", first);

        Restart();
        // Asks in the opposite order after the restart, so that ids handed out by turn would not
        // pass.
        Assert.Equal((second, first), (GetId("second device"), GetId("first device")));
    }

    /// <summary>
    /// Changes an address that is already signed. The first case changes nothing and passes,
    /// another word or a missing signature gives 403, and a second "words" gives 400.
    /// </summary>
    [Theory]
    [InlineData("CAT", "CAT", 200)]
    [InlineData("CAT", "DOG", 403)]
    [InlineData("&sign=", "&seal=", 403)]
    [InlineData("&sign=", "&words=CAT&sign=", 400)]
    public void Only_the_game_is_served(string signed, string sent, int code) =>
        Assert.Equal(code, Get(Asker.Sign($"{Words}?words=CAT&language=en").Replace(signed, sent)));

    /// <summary>
    /// Exactly a day off is still accepted and a millisecond more is not. The smallest long would
    /// overflow in a careless subtraction, and the time itself can be asked for with any stamp
    /// shown here.
    /// </summary>
    [Theory]
    [InlineData(Words, Noon - Day, 200)]
    [InlineData(Words, Noon - Day - 1, 403)]
    [InlineData(Words, Noon + Day + 1, 403)]
    [InlineData(Words, 0, 403)]
    [InlineData(Words, long.MinValue, 403)]
    [InlineData(Words, "abc", 403)]
    [InlineData("/api/common/timestamp/", 0, 200)]
    public void A_stamp_has_to_be_of_this_day(string path, object stamp, int code)
    {
        var query = $"timestamp={stamp}&app_ver=1&words=&language=en";
        // Signs just the fields that are sent, so the signature is right and only the stamp
        // decides.
        Assert.Equal(code, Get($"{path}?{query}&sign={ServerAccess.Current.GetSign(Fields.FromQuery(query).All)}"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("that of another server")]
    public void A_missing_or_refused_token_is_renewed_once_a_start(string token)
    {
        // Releasing the identity counts as a new start of the client, which may then renew its
        // token once. The second bad token below comes within the same start and is answered with
        // 401.
        PlayerIdentity.S.ReleaseInstance();
        Asker.Player.SetServerToken(token);
        Assert.Equal(200, asker.Ask(Push).Code);

        Asker.Player.SetServerToken(token);
        Assert.Equal(401, asker.Ask(Push).Code);
    }

    [Fact]
    public void An_id_from_another_device_lasts_as_long_as_its_token()
    {
        var (own, other) = (Asker.Player.uid, GetId("other device"));
        PlayerIdentity.S.ReleaseInstance();
        Asker.Player.SetUserId(other);
        // GetId has just registered the other device, so $token is the one that belongs to the
        // other id.
        Asker.Player.SetServerToken(asker.Fill("$token"));
        // The other id is written out instead of $me, so this request still names it after the
        // client has gone back to its own.
        var pushAsOther = new Case(Push.Request.Replace("$me", other), Push.Body!.Replace("$me", other));
        Assert.Equal((200, other), (asker.Ask(pushAsOther).Code, Asker.Player.uid));

        Restart();
        File.Delete(DatabaseFile);
        // Without the file the server no longer knows the token. The request for the other id
        // fails, and the client returns to the id of its own device.
        Assert.Equal((401, own), (asker.Ask(pushAsOther).Code, Asker.Player.uid));
        Assert.Equal(200, asker.Ask(Push).Code);
    }

    [Fact]
    public void A_write_that_fails_is_no_success()
    {
        using var sql = new Sql(DatabaseFile);
        sql.Run("CREATE TRIGGER full BEFORE INSERT ON profiles BEGIN SELECT RAISE(FAIL, 'the disk is full'); END");
        // The tuple is worked out from left to right: the push fails, and the read after it finds
        // that nothing was stored.
        Assert.Equal((500, 404), (asker.Ask(Push).Code, asker.Ask(Read).Code));

        sql.Run("DROP TRIGGER full");
        Assert.Equal((200, 200), (asker.Ask(Push).Code, asker.Ask(Read).Code));
    }

    [Fact]
    public void Reads_do_not_wait_for_a_write_and_do_not_see_half_of_one()
    {
        using var database = new Database(DatabaseFile, _ => { });
        Assert.Equal(1, database.Write(sql =>
        {
            PlayerIds.Add(sql, "second device");
            // Reads from another thread while the write is still open. It has to count 1, without
            // the player just added, and the limit of ten seconds turns a reader that waits for
            // the writer into a failure instead of a hang.
            return Task.Run(() => database.Read(CountPlayers)).WaitAsync(TimeSpan.FromSeconds(10)).Result;
        }));
        Assert.Equal(2, database.Read(CountPlayers));

        static int CountPlayers(Sql sql) => sql.One<int>("SELECT count(*) FROM players");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4096)]
    public void A_damaged_database_is_set_aside_and_the_player_goes_on(int from)
    {
        Restart();
        var damaged = File.ReadAllBytes(DatabaseFile);
        // From 0 the whole file is spoiled. From 4096 the first page with the file's header stays
        // whole, so the damage shows only behind it.
        damaged.AsSpan(from).Fill(7);
        File.WriteAllBytes(DatabaseFile, damaged);

        Assert.Equal(200, asker.Ask(Push).Code);
        // Exactly one file is set aside, and it keeps the damaged bytes unchanged.
        Assert.Equal(damaged, File.ReadAllBytes(Assert.Single(Directory.GetFiles(asker.Folder, "*.bad"))));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_database_that_is_gone_comes_back_from_its_copy(bool isThere)
    {
        asker.Ask(Push);
        using (var copy = new DatabaseCopy(DatabaseFile)) copy.Make();
        Restart();
        File.Delete(DatabaseFile);
        // An empty file has to count as gone too, not as a new database.
        if (isThere) File.Create(DatabaseFile).Dispose();

        // The read comes first, as a push before it would store a profile again and hide that the
        // copy was not used.
        Assert.Equal((200, 200), (asker.Ask(Read).Code, asker.Ask(Push).Code));
    }

    [Fact]
    public void No_damaged_page_frees_a_name_or_costs_more_than_itself()
    {
        const string accounts = "POST /api/user/account/password/";
        asker.Ask(Push);
        using (var copy = new DatabaseCopy(DatabaseFile)) copy.Make();
        // Made after the copy, so the copy knows no Ana. That her name is still taken later can
        // only come from the damaged file itself.
        asker.Ask(new(accounts, "{'name':'Ana','password':'open sesame','isNew':1}"));
        var older = 0;
        // The length is read anew in each round, because the file is replaced and written to in
        // the loop.
        for (var page = 0; page * 4096 < new FileInfo(DatabaseFile).Length; page++)
        {
            // Puts the page's number into userinfo; the "w" of wordDictionary in the pattern keeps
            // the other '{}' as it is. For page 3 the profile becomes {"page":3}, and reading an
            // older number later means that the newest one was lost.
            asker.Ask(Push with { Body = Push.Body!.Replace("'{}','w", $"'{{\\'page\\':{page}}}','w") });
            Restart();
            var damaged = File.ReadAllBytes(DatabaseFile);
            damaged.AsSpan(page * 4096, 4096).Fill(7);
            File.WriteAllBytes(DatabaseFile, damaged);
            var (code, profile) = asker.Ask(Read);
            if (!profile.Contains($":{page}}}")) older++;
            // The page is in the tuple only to name it in a failure. The second sign-up uses
            // another password, so 409 says that the name is taken.
            Assert.Equal((page, 200, 409), (page, code, asker.Ask(new(accounts, "{'name':'Ana','password':'open says me','isNew':1}")).Code));
        }
        // The page that tells where the tables are, and the profile's own.
        Assert.Equal(2, older);
    }

    [Fact]
    public void A_server_that_ends_while_it_saves_a_damaged_file_begins_again()
    {
        const int rows = 1000;
        var file = Path.Combine(asker.Folder, "other.db");
        using (var whole = new Database(file, MakeTable))
            whole.Write(sql => sql.Run($"WITH n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < {rows}) INSERT INTO rows SELECT hex(zeroblob(50)) FROM n"));
        var damaged = File.ReadAllBytes(file);
        // Rounds the middle down to the start of a page: in a file of 118784 bytes, 59392 / 4096 *
        // 4096 = 57344, which is page 14.
        damaged.AsSpan(damaged.Length / 2 / 4096 * 4096, 4096).Fill(7);
        File.WriteAllBytes(file, damaged);

        // The exception comes while the new database is being prepared, which leaves the rescue
        // unfinished for the next opening.
        using (var ended = new Database(file, _ => throw new IOException())) Assert.Throws<IOException>(() => ended.Read(Count));
        using var next = new Database(file, MakeTable);
        // At least one row has to be missing, or the damage was not met. One page of rows of 100
        // characters is far less than the tenth that may be lost.
        Assert.InRange(next.Read(Count), rows * 9 / 10, rows - 1);

        // Runs at each opening, so it has to bear a table that is already there.
        static void MakeTable(Sql sql) => sql.Run("CREATE TABLE IF NOT EXISTS rows (text TEXT)");
        static int Count(Sql sql) => sql.One<int>("SELECT count(*) FROM rows");
    }

    [Theory]
    [InlineData("'avatarUrl':'https://cards.example'")]
    [InlineData("'avatarUrl':'https:\n//cards.example'")]
    [InlineData("'avatar\nUrl':'https://cards.example'")]
    public void Nobody_can_name_a_picture_that_others_fetch(string member)
    {
        // SerializeObject escapes the line breaks for the outer JSON only, so they reach the inner
        // text raw. A search for the plain address or member name would miss them, while a lenient
        // reader may still take them.
        asker.Ask(Push with { Body = JsonConvert.SerializeObject(new { userid = Asker.Player.uid, userinfo = $"{{{member}}}".Replace('\'', '"'), wordDictionary = "{}" }) });
        var profile = JObject.Parse(asker.Ask(Read).Text)["result"]!.ToObject<ProfileDisplayServerData>()!.GetData();
        Assert.DoesNotContain("https://", $"{profile.avatarUrl}");
    }

    [Fact]
    public void The_client_stops_reading_a_reply_that_is_too_long()
    {
        // The handler answers by itself, with a body one byte longer than 32 MiB, so nothing goes
        // over the network.
        HTTPRequest.Network = new HttpClient(new Flood());
        Assert.Throws<HttpRequestException>(() => Get("http://127.0.0.1/"));
    }

    private static void Restart()
    {
        // It opens again at the next request.
        OutsideServices.Server.Dispose();
        // Lets the client renew its token once more, as after a real start of the game.
        PlayerIdentity.S.ReleaseInstance();
    }

    /// <summary>
    /// Sends the address as it stands, unlike asker.Ask, so a test can pass a wrong signature or
    /// stamp.
    /// </summary>
    private int Get(string url) => asker.Send(MirthNetHelper.CreatGetRequest(url)).Code;

    /// <summary>
    /// The asker remembers the reply, so $token belongs to this device afterwards as well.
    /// </summary>
    private string GetId(string device)
    {
        asker.Ask(new("POST /api/user/account/deviceid/", $"{{'deviceId':'{device}','platform':1}}"));
        return asker.Fill("$userId");
    }

    private sealed class Flood : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromResult(new HttpResponseMessage { Content = new StreamContent(new MemoryStream(new byte[32 * 1024 * 1024 + 1])) });
    }
}
