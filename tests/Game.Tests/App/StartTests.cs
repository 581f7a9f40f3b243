using Cardwise.Host;
using Cardwise.Server;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Whatever fails or never answers, the player comes to his first screen.</summary>
public sealed class StartTests : PlayerTest
{
    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 25)]
    public void The_start_ends_on_the_home_screen(bool isNothingThere, float atMost)
    {
        // A player on level 1 is taken into a level instead of to the home screen, as the test on
        // clearing shows, so a later level is stored before the start.
        Data<LevelsData>().SetCurLevel(4);
        if (isNothingThere) (OutsideServices.Server, OutsideServices.Login) = (new SilentServer(), new SilentLogin());
        StartGame();
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<HomePanel>() is { noTouch: false } && UIMgr.S.IsBackHomePanel(), atMost));
        Assert.Equal(!isNothingThere, ApplicationMgr.HasServerId);
    }

    [Fact]
    public void A_server_elsewhere_that_never_answers_is_waited_for_once()
    {
        Data<LevelsData>().SetCurLevel(4);
        (OutsideServices.Login, HTTPRequest.Network) = (new SilentLogin { IsReady = true }, new HttpMessageInvoker(new SilentServer()));
        // The address is static and would outlive this test, so the finally block empties it again
        // even when the assertion fails.
        ServerAccess.Current.Address = "http://127.0.0.1:9";
        try
        {
            StartGame();
            Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<HomePanel>() is { noTouch: false } && UIMgr.S.IsBackHomePanel(), atMost: 7));
        }
        finally
        {
            ServerAccess.Current.Address = "";
        }
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("Immediate Flexible", "Flexible, put in place")]
    [InlineData("Immediate", "Immediate")]
    public void A_newer_version_comes_in_the_way_that_disturbs_least(string offered, string taken)
    {
        // An empty offer splits into no entries at all, so Enum.Parse never meets an empty string.
        // The parsing is lazy and runs only when Check spreads the sequence.
        var store = new Store(offered.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<UpdateKind>));
        OutsideServices.Updates = store;
        StartGame();
        Host.Run(3);
        // The calls are compared in order: "Flexible, put in place" means Start(Flexible) followed
        // by Complete, while "Immediate" stands for a single Start with no Complete after it.
        Assert.Equal(taken, string.Join(", ", store.Calls));
    }

    [Fact]
    public void Losing_the_network_is_told_once()
    {
        // Listening begins before the architecture is touched, so a change raised while it comes
        // up would be caught by the first assertion as well.
        var changes = Listen(EventID.InternetConnectChange);
        _ = PlayerArchitecture.S;
        Host.Run(11);
        Assert.Empty(changes);
        Device.Reachability = Reachability.Off;
        // The second stretch is as long as the first, so an event repeated while the network stays
        // off would make a second entry and fail the test.
        Host.Run(11);
        Assert.Single(changes);
    }

    [Fact]
    public void A_soft_restart_keeps_what_was_played_and_leaves_nothing_of_the_old_game()
    {
        Data<LevelsData>().SetCurLevel(4);
        StartAndArrive();
        // The level changes only after the first arrival. The label "Level 12" therefore proves
        // that the home panel was filled after the restart, since the old one was shown at level
        // 4.
        Data<LevelsData>().SetCurLevel(12);
        ApplicationMgr.S.RestartGame();
        Arrive();
        Assert.Equal(12, Data<LevelsData>().GetCurLevel());
        // Inactive nodes are searched too; a hidden home panel left over from before the restart
        // would make two and fail.
        var home = Assert.Single(Host.Root.AllBelow<HomePanel>(includeInactive: true));
        Assert.Equal("Level 12", home.Node.FindBelow("StartBtnTxt")!.Get<MyText>()!.Value);
    }

    [Fact]
    public void Clearing_the_game_forgets_the_player()
    {
        Data<LevelsData>().SetCurLevel(30);
        StartAndArrive();
        ApplicationMgr.S.ClearGame();
        // The level had been 30, so a game panel opening by itself shows that the start treated
        // the player as a beginner.
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<GamePanel>() != null));
        Assert.Equal(1, Data<LevelsData>().GetCurLevel());
    }

    private void StartAndArrive()
    {
        StartGame();
        Arrive();
    }

    /// <summary>
    /// The home panel may exist while the logo still covers it or while it refuses touches, so both
    /// must be over. The property pattern is also false as long as there is no home panel.
    /// </summary>
    private void Arrive() => Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<LogoPanel>() == null && UIMgr.S.FindPanel<HomePanel>() is { noTouch: false }));

    /// <summary>Takes every question and answers none.</summary>
    private sealed class SilentServer : HttpMessageHandler
    {
        /// <summary>
        /// The token is ignored, so cancelling does not complete the task either; a caller gets on
        /// only by giving up the wait itself.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation) =>
            new TaskCompletionSource<HttpResponseMessage>().Task;
    }

    private sealed class SilentLogin : IPlayerLogin
    {
        /// <summary>
        /// False unless a test sets it. Even a login that is ready never finishes LogIn.
        /// </summary>
        public bool IsReady { get; init; }

        public Account Account { get; } = new("1", "Ana", "token", long.MaxValue);

        public Task<string?> LogIn(string? nonce) => new TaskCompletionSource<string?>().Task;

        public void LogOut()
        {
        }
    }

    private sealed class Store(IEnumerable<UpdateKind> offered) : IStoreUpdates
    {
        public List<string> Calls { get; } = [];

        public Task<IReadOnlyCollection<UpdateKind>> Check() => Task.FromResult<IReadOnlyCollection<UpdateKind>>([.. offered]);

        public Task Start(UpdateKind kind) => Note($"{kind}");

        public Task Complete() => Note("put in place");

        /// <summary>
        /// Notes the call at once and returns a finished task, so the order in Calls is the order
        /// in which the game made the calls.
        /// </summary>
        private Task Note(string call)
        {
            Calls.Add(call);
            return Task.CompletedTask;
        }
    }
}
