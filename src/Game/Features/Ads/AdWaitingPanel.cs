using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Waits a few seconds for a film to watch. When none comes, a player who has a free reward left for today gets the reward
/// all the same.
/// </summary>
[UIInfoConfig(nameof(AdWaitingPanel))]
public sealed class AdWaitingPanel : AbstractPanel
{
    private const int Seconds = 5;

    private int timerId = -1;
    private Action<bool>? callback;
    private bool isServed;

    /// <param name="callback">Hears that the reward is earned.</param>
    public static void Open(Action<bool>? callback) => UIMgr.S.OpenTopPanel<AdWaitingPanel>(null, callback);

    protected override void OnPanelOpen(object?[]? args)
    {
        EventReportMgr.S.ReportEvent("loading_reward_ad_show", EventPlatform.Firebase, false);
        callback = ListHelper.TryGet<Action<bool>>(args, 0);
        StopTimer();
        timerId = Timer.S.Post2Scale(OnTick, 1, Seconds);
    }

    protected override void OnClose()
    {
        StopTimer();
        if (!isServed) GameAdMgr.TellOfPoorNet();
    }

    private void OnTick(int second)
    {
        isServed = GameAdMgr.S.HasRewardAd() && GameAdMgr.S.TryShowReward(callback);
        if (!isServed && second < Seconds) return;
        if (!isServed) GiveFreeReward();
        CloseSelfPanel();
    }

    private void GiveFreeReward()
    {
        var player = SaveDataMgr.S.GetData<GameData>();
        if (player.freeRewardCount <= 0) return;
        isServed = true;
        EventReportMgr.S.ReportEvent("loading_reward_collect", EventPlatform.Firebase, false);
        player.ReduceFreeRewardCount();
        callback?.Invoke(true);
    }

    private void StopTimer()
    {
        Timer.S.Cancel(timerId);
        timerId = -1;
    }
}
