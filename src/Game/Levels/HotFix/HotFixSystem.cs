using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Looks for new levels: at the start to load them, later only to say that the game has to start anew for them.</summary>
public sealed class HotFixSystem : ISystem
{
    private const float Interval = 60;
    private const int ForEver = -1;

    private int timer;

    /// <summary>This start has the server's levels. One that could not load them, for whatever reason, leaves them to the next.</summary>
    private bool isUpToDate;

    /// <summary>A level that is over may still stand below its result.</summary>
    private static bool IsInLevel => UIMgr.S.IsOpenOrLoading<GamePanel>()
        && !(UIMgr.S.FindPanel<GamePanel>() is { Run.IsOver: true } && UIMgr.S.FindPanel<SettlePanel>() != null);

    public LevelHotFixDownLoader loader { get; set; } = new();

    public void OnInit() => timer = Timer.S.Post2Really(_ => CheckHotFix(), Interval, ForEver);

    public void OnDeinit() => Timer.S.Cancel(timer);

    /// <summary>Loads a new version. It takes a few seconds at most, whatever the network does.</summary>
    /// <param name="whenLoading">Runs when there is something to load.</param>
    public async Task LoadNewLevels(Action? whenLoading = null)
    {
        if (!GlobalVar.HotFix || await loader.GetHotFixInfo() is not { } info) return;
        if (info.Opened && !SaveDataMgr.S.GetData<HotFixData>().GetLoaded(info.Version))
        {
            whenLoading?.Invoke();
            if (!await loader.GetHotFixData(info)) return;
        }
        isUpToDate = true;
    }

    /// <summary>Asks the player to start anew when the server insists on levels that came after this start. Nobody is asked in the middle of a level.</summary>
    public async Task AskForRestart()
    {
        if (!GlobalVar.HotFix || !isUpToDate || IsInLevel) return;
        // A level may begin before the answer is there.
        if (await loader.GetHotFixInfo() is not { Opened: true, Forced: true } || IsInLevel) return;
        GlobalVar.CheckForceUpdate = false;
        UIMgr.S.OpenTopPanel<ForceHotFixPanel>();
    }

    private void CheckHotFix()
    {
        if (GlobalVar.CheckForceUpdate) AskForRestart().Forget();
    }
}
