using System.Diagnostics;
using Cardwise.Host;
using Cardwise.Server;
using Cardwise.Server.Tests;

namespace Cardwise.Bench;

/// <summary>A server that knows many players: inside the game's program, and as a program of its own on this machine.</summary>
public static class ServerFigures
{
    private const int Players = 20_000;
    private const int Clients = 50;

    private static readonly TimeSpan Length = TimeSpan.FromSeconds(3);
    private static readonly string Card = $$"""{"name":"Zoë","more":"{{new string('x', 400)}}"}""";

    /// <summary>It is built with the bench, but not loaded: its web server would count in the figures of the start.</summary>
    private static string Program => Path.Combine(
        PackageFolder.Path, "../src/ServerProgram", Path.GetRelativePath(PackageFolder.Combine("../bench"), AppContext.BaseDirectory), "CardwiseServer.dll");

    public static IEnumerable<Figure> Measure()
    {
        var data = Directory.CreateTempSubdirectory("cardwise-");
        PrivateFolder.Path = data.FullName;
        foreach (var figure in MeasureInPrivateFolder()) yield return figure;
        data.Delete(recursive: true);
    }

    private static IEnumerable<Figure> MeasureInPrivateFolder()
    {
        var folder = PrivateFolder.Combine("Server");
        var players = Fill(folder);
        using (var builtIn = new PlainClient(new BuiltInServer(), "http://localhost"))
        {
            var times = players.Take(1000).Select(player => Timing.MillisecondsOf(() => builtIn.ReadProfile(player.Id).Wait()));
            yield return new("Server: a built-in read", times.Median(), 1, "ms");
        }

        using var server = new ServerProcess(Program, folder);
        using var client = new PlainClient(server.Address);
        Load(Mixed);
        var (answers, errors) = Load(Mixed);
        yield return new("Server: 1,000 answers to 50 clients", Length.TotalMilliseconds * 1000 / answers, 1000, "ms");

        var registering = Task.Run(() => Load(_ => client.Register(Guid.NewGuid().ToString())));
        var waits = new List<double>();
        while (!registering.IsCompleted) waits.Add(Timing.MillisecondsOf(() => client.AskTime().Wait()));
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
        var ids = server.Database.Write(sql => Enumerable.Range(0, Players).Select(i =>
        {
            var id = PlayerIds.Add(sql, $"device {i}");
            TakeProfile.Store(sql, id, Card, "{}");
            return id;
        }).ToList());
        return [.. ids.Select(id => (id, PlayerTokens.Of(server.Database, id)))];
    }

    private static (int Answers, int Errors) Load(Func<int, Task> ask)
    {
        var (answers, errors, time) = (0, 0, Stopwatch.StartNew());
        Task.WaitAll(Enumerable.Range(0, Clients).Select(first => Task.Run(async () =>
        {
            for (var turn = first; time.Elapsed < Length; turn++)
            {
                try
                {
                    await ask(turn);
                    Interlocked.Increment(ref answers);
                }
                catch (Exception problem) when (problem is HttpRequestException or InvalidDataException)
                {
                    Interlocked.Increment(ref errors);
                }
            }
        })));
        return (answers, errors);
    }
}
