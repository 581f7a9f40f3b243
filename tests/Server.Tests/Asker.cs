/*
 * Sends requests as a player through the game's client and returns code and text. Ask fills
 * placeholders in a Case, signs or completes its address and hands the request to Send, which
 * stores the named values of the answer for later cases. Finish drives the headless engine until
 * the client's task is done, so callers can work synchronously. A test controls time through
 * Clock.
 */
using System.Text;
using System.Text.RegularExpressions;
using Cardwise.Host;
using MainGame;
using MainGame.Tests;
using Newtonsoft.Json.Linq;
using ZendaFramework;

[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]

namespace Cardwise.Server.Tests;

/// <summary>A player with an id who sends cases through the game's own client, on a day that stands still.</summary>
public sealed partial class Asker : IDisposable
{
    private readonly HeadlessHost host = new();
    /// <summary>
    /// Values for the $ placeholders; today has to match the day on which Clock starts.
    /// </summary>
    private readonly Dictionary<string, string> known = new() { ["today"] = "20250806" };

    /// <param name="network">Without it the built-in server answers.</param>
    public Asker(LoopbackServer? network = null)
    {
        // Clock and network must be in place before the player's identity is asked for, since that
        // is already a request. The uid is read after it.
        GameParts.Install();
        host.Engine.Clock.WallClock = Clock;
        network?.Connect();
        Folder = network?.Folder ?? PrivateFolder.Combine("Server");
        Finish(PlayerIdentity.S.Ask);
        known["me"] = Player.uid;
    }

    public SetClock Clock { get; } = new(new DateTime(2025, 8, 6, 12, 0, 0));

    /// <summary>The server's.</summary>
    public string Folder { get; }

    public static GameData Player => SaveDataMgr.S.GetGameData();

    public (int Code, string Text) Ask(Case what)
    {
        // The file has to be there before the request that may read it.
        if (what.File is var (path, text)) Put(path, Fill(text));
        var (method, address) = Split(what);
        // Paths under /api/ get a signed query; others, such as upload links, already carry what
        // they need.
        var request = new HTTPRequest(method, address.StartsWith("/api/") ? Sign(address) : Complete(address));
        if (what.Body != null) request.Body = Encoding.UTF8.GetBytes(Fill(what.Body));
        if (what.Header?.Split(": ") is [var name, var value]) request.SetHeader(name, Fill(value));
        return Send(what.IsStranger ? request : request.AsPlayer());
    }

    public (int Code, string Text) Send(HTTPRequest request)
    {
        HTTPResponse? response = null;
        request.Callback = (_, answer) => response = answer;
        Finish(request.Send);
        // Without a response the client's own exception is passed on, so a test sees the real
        // cause.
        if (response == null) throw request.Exception!;
        // Other bodies, such as a downloaded copy, are returned with the HTTP status; an enveloped
        // answer gives the code inside it.
        if (!response.DataAsText.StartsWith("{\"code\"")) return ((int)response.StatusCode, response.DataAsText);
        var envelope = JObject.Parse(response.DataAsText);
        // Takes properties at any depth, so a name that occurs twice keeps the later value. A
        // result that is no object or array adds nothing.
        foreach (var member in (envelope["result"] as JContainer)?.Descendants().OfType<JProperty>() ?? []) known[member.Name] = member.Value.ToString();
        return ((int)envelope["code"]!, response.DataAsText);
    }

    public (HttpMethod Method, string Address) Split(Case what)
    {
        // Splits at the first space alone, so the address may contain more.
        var parts = Fill(what.Request).Split(' ', 2);
        return (HttpMethod.Parse(parts[0]), parts[1]);
    }

    /// <summary>
    /// Quotes are swapped before the values go in, so an apostrophe within a value survives. A name
    /// not yet known throws, which exposes cases sent in the wrong order.
    /// </summary>
    public string Fill(string text) => Name().Replace(text.Replace('\'', '"'), name => known[name.Groups[1].Value]);

    /// <summary>
    /// Takes the query apart and lets the game's helper build it again with its signature. A name
    /// given twice throws in ToDictionary.
    /// </summary>
    public static string Sign(string address) => MirthNetHelper.GetRequestUrl(
        address.Split('?')[0], Fields.FromQuery(address.Split('?', 2).ElementAtOrDefault(1) ?? "").All.ToDictionary(pair => pair.Key, object? (pair) => pair.Value));

    public void Dispose()
    {
        AllSingletons.ReleaseAllSingletons();
        host.Dispose();
    }

    private static string Complete(string address) => address.StartsWith('/') ? MirthNetHelper.remoteUrl + address : address;

    private void Finish(Func<Task> start)
    {
        // The first frame makes this the engine's thread.
        host.Step();
        var task = start();
        var isFinished = host.RunUntil(() => task.IsCompleted);
        // Until the next request no frame runs, and none could take up what the test itself awaits.
        SynchronizationContext.SetSynchronizationContext(null);
        if (!isFinished) throw new TimeoutException();
        // Rethrows a failure of the task as it was, not wrapped in an AggregateException.
        task.GetAwaiter().GetResult();
    }

    private void Put(string path, string text)
    {
        var file = Path.Combine(Folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    [GeneratedRegex(@"\$(\w+)")]
    private static partial Regex Name();
}
