using ZendaFramework;

namespace MainGame;

/// <summary>The island rush. No run can begin yet, so a level passed or failed changes nothing.</summary>
public sealed class IslandRushSystem : ISystem
{
    public bool IsParticipating() =>
        SaveDataMgr.S.GetData<IslandRushData>().activityStatus == IslandRushActivityStatus.Participating;

    /// <param name="joinIslandRush">The level in play counts for the run.</param>
    public bool IsParticipating(bool joinIslandRush) => joinIslandRush && IsParticipating();

    public IslandRushStatusInfo GetActivityStatusInfo() => new(IslandRushActivityStatus.Available, 0, 0, 0, 0);

    /// <summary>Ends a run whose time is over.</summary>
    public void HandleActivityExpiration()
    {
    }

    public void DoLevelPass()
    {
    }

    public void DoLevelFail()
    {
    }

    /// <summary>Lets the player lose the run for giving a level up, then goes on.</summary>
    public void DofaildWithRestart(int where, Run? callback) => callback?.Invoke();
}
