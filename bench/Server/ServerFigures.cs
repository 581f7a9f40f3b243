/*
 * Measures the server in three ways: reads answered inside this process, mixed requests from 50
 * clients to a server process, and rankings of growing size. The data is written first through a
 * GameServer opened directly on the folder, which is disposed before the server process starts on
 * it. Load produces the figures under pressure: it keeps all clients asking for three seconds and
 * counts answers and failures. Everything lies in a temporary folder that is deleted once the
 * caller has read the last figure.
 */
using System.Diagnostics;
using Cardwise.Host;
using Cardwise.Server;
using Cardwise.Strangers;

namespace Cardwise.Bench;

/// <summary>A server that knows many players: inside the game's program, and as a program of its own on this machine.</summary>
public static class ServerFigures
{
    private const int Players = 20_000;
    private const int Clients = 50;
    /// <summary>
    /// Rank gives player i the id FirstRanked + i, and Ask draws from the same range, so each id it
    /// asks for is in the ranking.
    /// </summary>
    private const int FirstRanked = 100_000_000;

    private static readonly TimeSpan Length = TimeSpan.FromSeconds(3);
    private static readonly string Card = $$"""{"name":"Zoë","more":"{{new string('x', 400)}}"}""";

    /// <summary>It is built with the bench, but not loaded: its web server would count in the figures of the start.</summary>
    private static string Program => Path.Combine(
        PackageFolder.Path, "../src/ServerProgram", Path.GetRelativePath(PackageFolder.Combine("../bench"), AppContext.BaseDirectory), "CardwiseServer.dll");

    public static IEnumerable<Figure> Measure()
    {
        var data = Directory.CreateTempSubdirectory("cardwise-");
        // Set before the loop below, because the folders are looked up from it.
        PrivateFolder.Path = data.FullName;
        foreach (var figure in MeasureInPrivateFolder().Concat(MeasureRankings(PrivateFolder.Combine("Rankings")))) yield return figure;
        data.Delete(recursive: true);
    }

    /// <summary>However many have played, an answer takes as long.</summary>
    private static IEnumerable<Figure> MeasureRankings(string folder)
    {
        var ranked = 0;
        foreach (var players in (int[])[2_000, 20_000, 200_000])
        {
            // The old count is read before the new one is assigned, so the calls add 0 to 1,999,
            // then 2,000 to 19,999, then 20,000 to 199,999, and no player is entered twice.
            using (var server = new GameServer(folder, new ServerSettings())) Rank(server, ranked, ranked = players);
            using var program = new ServerProcess(Program, folder);
            using var client = new PlainClient(program.Address);
            // A first run whose result is dropped, so that the counted one meets a server already
            // warm.
            Load(Ask);
            var (answers, errors) = Load(Ask);
            // Time for a thousand answers: 60,000 of them in 3,000 ms give 50 ms. The division is
            // in doubles, so no answer at all gives infinity and not an exception.
            yield return new(FormattableString.Invariant($"Server: 1,000 ranks among {players:N0}"), Length.TotalMilliseconds * 1000 / answers, 400, "ms");
            if (errors > 0) yield return new("Server: errors in the ranking", errors, 0, "");

            Task Ask(int turn) => client.ReadRanking($"{FirstRanked + Random.Shared.Next(players)}");
        }
    }

    /// <summary>Lets players enter today's ranking, with scores as they are earned.</summary>
    private static void Rank(GameServer server, int from, int to) => server.Database.Write(sql => sql.Run(
        """
        WITH RECURSIVE numbers (i) AS (SELECT ?1 UNION ALL SELECT i + 1 FROM numbers WHERE i + 1 < ?2)
        INSERT INTO daily_scores SELECT ?3 + i, 400 + i * 7919 % 1100, i, 'Ann', 3, '', 0, 0, ?4 FROM numbers
        """,
        from, to, FirstRanked, ChallengeDay.Write(server.Today)));

    private static IEnumerable<Figure> MeasureInPrivateFolder()
    {
        var folder = PrivateFolder.Combine("Server");
        var players = Fill(folder);
        using (var builtIn = new PlainClient(new BuiltInServer(), "http://localhost"))
        {
            // The query is lazy: the reads take place when Median runs through it, which must
            // happen while the client is still open.
            var times = players.Take(1000).Select(player => Timing.MillisecondsOf(() => builtIn.ReadProfile(player.Id).Wait()));
            yield return new("Server: a built-in read", times.Median(), 1, "ms");
        }

        using var server = new ServerProcess(Program, folder);
        using var client = new PlainClient(server.Address);
        Load(Mixed);
        var (answers, errors) = Load(Mixed);
        yield return new("Server: 1,000 answers to 50 clients", Length.TotalMilliseconds * 1000 / answers, 1000, "ms");

        // Registrations from all clients run in the background while this thread asks for the
        // time, one question after another, until they end.
        var registering = Task.Run(() => Load(_ => client.Register(Guid.NewGuid().ToString())));
        var waits = new List<double>();
        while (!registering.IsCompleted) waits.Add(Timing.MillisecondsOf(() => client.AskTime().Wait()));
        // The waits are sorted, so of 500 the one at index 495 is taken and the four longest are
        // left out.
        yield return new("Server: the time under load, 99 in 100", waits.Order().ElementAt(waits.Count * 99 / 100), 20, "ms");
        yield return new("Server: errors under load", errors + registering.Result.Errors, 0, "");

        // Two in five write.
        Task Mixed(int turn) => (turn % 5, players[Random.Shared.Next(Players)]) switch
        {
            (0, _) => client.Register(Guid.NewGuid().ToString()),
            (1, var player) => client.PushProfile(player, Card.Replace("Zoë", $"Zoë {turn}")),
            (2, _) => client.AskTime(),
            (_, var player) => client.ReadProfile(player.Id),
        };
    }

    private static (string Id, string Token)[] Fill(string folder)
    {
        using var server = new GameServer(folder, new ServerSettings());
        // The list is filled inside the write, while its database handle is valid.
        var ids = server.Database.Write(sql => Enumerable.Range(0, Players).Select(i =>
        {
            var id = PlayerIds.Add(sql, $"device {i}");
            TakeProfile.Store(sql, id, Card, "{}");
            return id;
        }).ToList());
        return [.. ids.Select(id => (id, PlayerTokens.Of(server.Database, id)))];
    }

    /// <summary>
    /// Keeps every client busy until Length is over, each asking again as soon as it has its
    /// answer. The time is checked before a question and not during one, so the last answers may
    /// come a little later and still count. An HttpRequestException counts as an error; any other
    /// exception ends that client and is thrown by WaitAll.
    /// </summary>
    private static (int Answers, int Errors) Load(Func<int, Task> ask)
    {
        var (answers, errors, time) = (0, 0, Stopwatch.StartNew());
        // Client k begins at turn k, so with 50 clients and five kinds of turn, ten begin with
        // each kind.
        Task.WaitAll(Enumerable.Range(0, Clients).Select(first => Task.Run(async () =>
        {
            for (var turn = first; time.Elapsed < Length; turn++)
            {
                try
                {
                    await ask(turn);
                    // The clients run on several threads, so a plain increment could lose counts.
                    Interlocked.Increment(ref answers);
                }
                catch (Exception problem) when (problem is HttpRequestException)
                {
                    Interlocked.Increment(ref errors);
                }
            }
        })));
        return (answers, errors);
    }
}
