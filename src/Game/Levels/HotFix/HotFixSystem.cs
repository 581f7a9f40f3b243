using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Looks for new levels: at the start to load them, later only to say that the game has to start anew for them.</summary>
public sealed class HotFixSystem : ISystem
{
    private const float Interval = 60;
    private const int ForEver = -1;

    private int timer;

    /// <summary>The version that this start could not load. The next one tries again.</summary>
    private int? missedVersion;

    public LevelHotFixDownLoader loader { get; set; } = new();

    public void OnInit() => timer = Timer.S.Post2Really(_ => CheckHotFix(), Interval, ForEver);

    public void OnDeinit() => Timer.S.Cancel(timer);

    /// <summary>Loads a new version. It takes a few seconds at most, whatever the network does.</summary>
    /// <param name="whenLoading">Runs when there is something to load.</param>
    public async Task LoadNewLevels(Action? whenLoading = null)
    {
        if (!GlobalVar.HotFix || await loader.GetHotFixInfo() is not { Opened: true } info) return;
        if (SaveDataMgr.S.GetData<HotFixData>().GetLoaded(info.Version)) return;
        whenLoading?.Invoke();
        missedVersion = info.Version;
        if (await loader.GetHotFixData(info)) missedVersion = null;
    }

    /// <summary>Asks the player to start anew when the server insists on its new levels, and a new start has not just failed to bring them.</summary>
    public async Task AskForRestart()
    {
        if (!GlobalVar.HotFix || await loader.GetHotFixInfo() is not { Opened: true, Forced: true } info || info.Version == missedVersion) return;
        GlobalVar.CheckForceUpdate = false;
        UIMgr.S.OpenTopPanel<ForceHotFixPanel>();
    }

    /// <summary>Nobody is asked in the middle of a level.</summary>
    private void CheckHotFix()
    {
        if (GlobalVar.CheckForceUpdate && UIMgr.S.FindPanel<GamePanel>() == null) AskForRestart().Forget();
    }
}
