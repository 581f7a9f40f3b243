using System.Reflection;
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A player who starts without saves, on a machine whose clock the test sets.</summary>
public abstract class PlayerTest : IDisposable
{
    /// <summary>The one whose game is up.</summary>
    private static PlayerTest? standing;

    protected PlayerTest()
    {
        ClearAway();
        standing = this;
        Host = new();
        Host.Engine.Clock.WallClock = Time;
        GameParts.Install();
        ResMgr.S.Init();
    }

    protected HeadlessHost Host { get; }

    protected SetClock Time { get; } = new(new DateTime(2025, 8, 6, 10, 0, 0));

    /// <summary>What a test leaves in a record has to be in its file as well, or <see cref="IDataClass.SetDataDirty"/> was forgotten.</summary>
    protected virtual bool ChecksRecords => true;

    protected static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();

    protected static string FileOf<T>() => Path.Combine(SaveDataMgr.Folder, typeof(T).FullName!);

    /// <summary>Fills with what every event of a kind carries from now on, without those that loading sends.</summary>
    protected static List<string> Listen(EventID id)
    {
        _ = SaveDataMgr.S;
        var heard = new List<string>();
        EnumEventSystem.S.Register(id, (_, param) => heard.Add(param is [IEventContent content] ? Write(content) : ""));
        return heard;

        static string Write(IEventContent content) => string.Join(
            " ", content.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance).Select(part => part.GetValue(content)).OfType<object>());
    }

    /// <summary>The start that the program itself makes.</summary>
    protected void StartGame()
    {
        // From the first frame on, tasks belong to the engine; the test runner would wait for those that never end.
        Host.Step();
        AppLoader.Begin();
    }

    /// <summary>Starts the game for a player of some level, who has rated it and finds the home screen.</summary>
    protected void Arrive(int level)
    {
        Data<LevelsData>().SetCurLevel(level);
        Data<GameData>().SetShowRate(true);
        StartGame();
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<LogoPanel>() == null && UIMgr.S.FindPanel<HomePanel>() is { noTouch: false }));
        var declined = StartOffers.Decline();
        Assert.True(Host.RunUntil(() => declined.IsCompleted));
    }

    /// <summary>Rewarded ads for a test that does not start the whole game.</summary>
    protected void StartAds()
    {
        Host.Step();
        GameAdMgr.S.Init();
        GameAdMgr.S.InitAds(onlyPullRewardedAfterInit: false);
        Host.Step(8);
    }

    /// <summary>Taps a part of an open panel and waits for what comes of it.</summary>
    protected void TapOn<T>(string name) where T : AbstractPanel
    {
        Host.Tap(UIMgr.S.FindPanel<T>()!.Node.FindBelow(name, activeOnly: true)!);
        Host.Run(0.5f);
    }

    /// <summary>Steps frames until a task that waits for something outside the game is done.</summary>
    protected T Await<T>(Func<Task<T>> start)
    {
        // The first frame makes this the engine's thread.
        Host.Step();
        var task = start();
        Assert.True(StepUntil(() => task.IsCompleted));
        return task.GetAwaiter().GetResult();
    }

    protected bool StepUntil(Func<bool> condition) => SpinWait.SpinUntil(() =>
    {
        Host.Step();
        return condition();
    }, TimeSpan.FromSeconds(10));

    /// <summary>The program ends and starts again.</summary>
    protected static void Restart()
    {
        PlayerArchitecture.Release();
        SaveDataMgr.S.ReleaseInstance();
    }

    /// <summary>Nobody disposes of a test whose constructor has thrown, so the next one takes its game down.</summary>
    internal static void ClearAway()
    {
        try
        {
            standing?.TakeDown();
        }
        catch
        {
            // Its own failure is told already.
        }
    }

    public virtual void Dispose()
    {
        List<string> forgotten = [];
        Steps.TakeAll(() => forgotten = ChecksRecords ? new RecordCheck().FindForgotten() : [], TakeDown);
        GC.SuppressFinalize(this);
        OpenFiles.AssertNone();
        Assert.True(forgotten.Count == 0, string.Join('\n', forgotten));
    }

    private void TakeDown()
    {
        standing = null;
        Steps.TakeAll(() => Host.EndGame(runsHooks: true), Switches.Restore);
    }
}
