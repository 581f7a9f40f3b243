using System.Runtime.ExceptionServices;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// The whole game without a window, started as the program starts it, in the hands of a player who taps what he sees and has a
/// clock to move. Whatever he cannot do is a <see cref="PlayException"/> that says what was on the screen.
/// <code>
/// using var game = new PlayedGame(new SavedGame(Level: 30) { Date = monday, Prepare = () => ... });
/// game.Tap&lt;HomePanel&gt;("Spin/Tile");      // waits until the pointer really reaches it
/// game.WaitFor&lt;RewardPanel&gt;();
/// game.Kill();                             // only the disk stays
/// game.Pass(TimeSpan.FromDays(1));         // works with the window open, too
/// game.Start();
/// game.ThrowIfErrors();
/// </code>
/// One game runs at a time; a second player may begin while the first one's game is closed.
/// </summary>
public sealed partial class PlayedGame : IDisposable
{
    private const float LongestStart = 40;
    private const float SecondsToNotice = 3;

    private readonly string folders = Directory.CreateTempSubdirectory("cardwise-played-").FullName;
    private readonly SavedGame save;
    private readonly PlayedClock clock;
    private RecordCheck records = new();
    private HeadlessHost? host;
    private Robot? robot;
    private (HttpMessageHandler Server, HttpMessageInvoker Network) cutOff;
    private bool isOnline = true;
    private int run;

    /// <summary>Writes the save, starts the game and waits for its first screen.</summary>
    public PlayedGame(SavedGame save)
    {
        this.save = save;
        clock = new PlayedClock(save.Date, save.Zone);
        try
        {
            if (save.Level > 0)
            {
                Boot();
                save.Write();
                Close();
            }
            Start();
        }
        catch (Exception problem)
        {
            Steps.TakeAll(ExceptionDispatchInfo.Capture(problem).Throw, Dispose);
        }
    }

    /// <summary>The engine of the present run, for drags, keys, sounds and the size of the window.</summary>
    public HeadlessHost Host => host ?? throw new PlayException("The game is not running.");

    /// <summary>Wins levels, follows lessons and leaves popups in the present run.</summary>
    public Robot Robot => robot ??= new Robot(Host);

    public bool IsRunning => host != null;

    /// <summary>The player's data. It moves at every end of the program, so that nothing left of an old run can reach it.</summary>
    public string Folder => Path.Combine(folders, $"run-{run}");

    /// <summary>The time in UTC, for the device and the built-in server. It runs with the frames.</summary>
    public DateTime Now => clock.Utc;

    /// <summary>Off: the device has no network and no server can be reached. It lasts over restarts.</summary>
    public bool IsOnline
    {
        get => isOnline;
        set
        {
            if (value == isOnline) return;
            isOnline = value;
            if (IsRunning) SetNetwork();
        }
    }

    /// <summary>Starts the program and waits for its first screen.</summary>
    public void Start()
    {
        Launch();
        WaitFor<LogoPanel>();
        WaitUntil("the first screen", () => !IsOpen<LogoPanel>() || IsOpen<PushPreAuthPanel>(), LongestStart);
        if (IsOpen<LogoPanel>()) Robot.GoOnUntil("the first screen after the question", () => !IsOpen<LogoPanel>());
        WaitUntil("the arrival", () => !UIMgr.S.IsBackHomePanel() || Find<HomePanel>() is { noTouch: false });
        if (save.LooksAtOffers) return;
        var declined = StartOffers.Decline();
        WaitUntil("the end of the offers", () => declined.IsCompleted);
    }

    /// <summary>Starts the program and no more: its first frames are the caller's.</summary>
    public void Launch()
    {
        Boot();
        if (run == 0) save.ChooseLanguage();
        save.BeforeStart?.Invoke();
        if (!isOnline) SetNetwork();
        AppLoader.Begin();
    }

    /// <summary>Closes the window: everybody may save.</summary>
    public void Close()
    {
        Host.Engine.Quit();
        Step();
        End();
    }

    /// <summary>Ends the program after the last frame without a word to anybody.</summary>
    public void Kill()
    {
        Host.Engine.Quit(runsHooks: false);
        End();
    }

    public void Restart()
    {
        Close();
        Start();
    }

    public void KillAndStart()
    {
        Kill();
        Start();
    }

    public void Minimise()
    {
        Host.Engine.SetPaused(true);
        Step();
    }

    public void Restore()
    {
        Host.Engine.SetPaused(false);
        Step();
    }

    /// <summary>Sets the clock at a stroke, as when the machine has slept. An open window gets some seconds to notice.</summary>
    public void MoveClockTo(DateTime utc)
    {
        clock.Utc = utc;
        if (host is { Engine.IsPaused: false }) Run(SecondsToNotice);
    }

    public void Pass(TimeSpan time) => MoveClockTo(Now + time);

    /// <summary>Closes all screens; whoever of them still listens is an error in the log.</summary>
    public void CheckListeners() => ListenerCheck.Run(Host);

    public void Dispose()
    {
        Steps.TakeAll(IsRunning ? [records.CheckAll, TakeDown, DeleteFolders] : [DeleteFolders]);

        void DeleteFolders()
        {
            if (Directory.Exists(folders)) Directory.Delete(folders, recursive: true);
        }
    }

    private void Boot()
    {
        if (Engine.IsRunning) throw new PlayException("A game is running already; close or kill it first.");
        HostLog.Written += Note;
        host = new HeadlessHost(Directory.CreateDirectory(Folder).FullName);
        clock.Drive(host.Engine.Clock);
        records = new RecordCheck();
        if (save.ChecksRecords) host.FrameEnded += records.CheckNext;
        // Chance is the same in every test, but not the same again after a restart.
        host.Engine.Random = new Random(run);
        RandomHelper.seed = run;
        GlobalVar.Reset();
        Step();
    }

    private void SetNetwork()
    {
        Device.Reachability = isOnline ? AppConfig.S.reachability : Reachability.Off;
        if (!isOnline) cutOff = (OutsideServices.Server, HTTPRequest.Network);
        (OutsideServices.Server, HTTPRequest.Network) = isOnline ? cutOff : (new NoWayToServer(), new HttpMessageInvoker(new NoWayToServer()));
    }

    /// <summary>The next run gets the disk as it is now, whatever is written while this one is taken down.</summary>
    private void End()
    {
        records.CheckAll();
        SaveDataMgr.S.Abandon();
        EventFile.S.Flush();
        Preferences.WaitForDisk();
        var old = Folder;
        run++;
        // A temporary file may still be in the hands of the thread that writes it.
        foreach (var file in Directory.GetFiles(old, "*", SearchOption.AllDirectories).Where(file => Path.GetExtension(file) != ".tmp"))
        {
            var copy = Path.Combine(Folder, Path.GetRelativePath(old, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        TakeDown();
        Directory.Delete(old, recursive: true);
    }

    private void TakeDown()
    {
        // No real program lives to see this, so what goes wrong in it is not the game's error.
        HostLog.Written -= Note;
        HostLog.Written += Ignore;
        var ended = Host;
        (host, robot) = (null, null);
        Steps.TakeAll(
            () => ended.EndGame(runsHooks: false),
            // Screens that went may have asked for a service once more.
            PlayerArchitecture.Release,
            AllSingletons.ReleaseAllSingletons,
            Preferences.WaitForDisk,
            () => HostLog.Written -= Ignore);

        static void Ignore(HostLogLevel level, string text)
        {
        }
    }

    private sealed class NoWayToServer : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            throw new HttpRequestException("There is no network.");
    }
}
