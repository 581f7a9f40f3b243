/*
 * Opens the dictionary on a fixed list of words and turns to the page that the state asks for.
 * Build chooses the language, words and connection before it opens the panel, because the panel
 * may ask for its definitions at once. Run then waits for the answer and clicks through the pages.
 * The states waiting and offline are missing from Pages on purpose of their effect: no answer
 * comes, so Run skips the wait.
 */
using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class DictionaryScene : Scene
{
    /// <summary>
    /// Eight words make eight pages, so the state last turns the page seven times.
    /// </summary>
    private static readonly List<string> Words = ["SHIP", "KITTENS", "SEA", "HARBOUR", "WALK", "TOPOLOGY", "LIGHTHOUSES", "ANCHOR"];

    /// <summary>States of an answered question, with how often the page is turned.</summary>
    private static readonly Dictionary<string, int> Pages = new()
    {
        ["first"] = 0, ["long-word"] = 1, ["many-lines"] = 2, ["last"] = 7, ["no-definition"] = 0, ["spanish"] = 1, ["portuguese"] = 1,
    };

    public override string About => "what words mean, on their pages";

    public override IReadOnlyList<string> States { get; } = [.. Pages.Keys, "waiting", "offline"];

    public override float Seconds => 1.2f;

    public override void Build(Node root, LookOptions options)
    {
        AddLand(root);
        ResMgr.S.Init();
        if (options.State == "offline") Device.Reachability = Reachability.Off;
        // Replaced before the panel opens, so that its request goes to the server that stays
        // silent.
        if (options.State == "waiting") OutsideServices.Server = new SilentServer();
        var (language, words) = options.State switch
        {
            "no-definition" => (AllLanguage.English, ["CAFECITO"]),
            "spanish" => (AllLanguage.Spanish, ["VIAJE", "VALORES", "GATO"]),
            "portuguese" => (AllLanguage.Portuguese, ["VIAGEM", "CONFLITOS", "GATO"]),
            _ => (AllLanguage.English, Words),
        };
        SaveDataMgr.S.GetData<LevelsData>().configLanguage = language;
        DictionaryPanel.Open(words);
    }

    public override void Run(HeadlessHost host, LookOptions options)
    {
        host.Step(5);
        if (Pages.TryGetValue(options.State.Length > 0 ? options.State : States[0], out var pages))
        {
            var next = UIMgr.S.FindPanel<DictionaryPanel>()!.Node.Find("Dic/EndBtn")!.Get<MyButton>()!;
            // The server reads its dictionary on another thread.
            SpinWait.SpinUntil(() =>
            {
                host.Step();
                return next.Node.ActiveInHierarchy;
            }, TimeSpan.FromSeconds(10));
            for (; pages > 0; pages--) next.Click();
        }
        base.Run(host, options);
    }

    /// <summary>Never answers.</summary>
    private sealed class SilentServer : HttpMessageHandler
    {
        /// <summary>
        /// The task has no source that completes it, and the cancellation token is not observed, so
        /// the request stays pending.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            new TaskCompletionSource<HttpResponseMessage>().Task;
    }
}
