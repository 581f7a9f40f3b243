using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The map of the island race: how it stands, or how the last level has changed it.</summary>
[UIInfoConfig(nameof(IslandRushPanel))]
public sealed class IslandRushPanel : IslandRushScreen
{
    [Bound] private readonly RushChart chart = null!;
    [Bound] private readonly RushBoard box = null!;
    [Bound] private readonly RushSea sea = null!;
    [Bound] private readonly MyButton closeBtn = null!, btnDetail = null!, btnTapContinue = null!;

    private IslandRushOpenType openType;
    private IslandRushActivityStatus shownStatus;
    private Action? onCloseCallback;
    private Tween? sequence, ticks;

    /// <summary>The level is not open yet, but the player does not come home.</summary>
    private bool leadsToLevel;

    public Node playerContent => chart.Racers;

    public Node GradPrizeIslandPos => chart.Prize;

    /// <summary>Not in the top band: the level's popup and the share have to open above it.</summary>
    /// <param name="before">The race before the change.</param>
    public static void Open(IslandRushOpenType openType, SettlementType settlement, IslandRushStatusInfo before, Action? whenClosed = null) =>
        UIMgr.S.OpenPanel<IslandRushPanel>(openType, settlement, before.currentProgress, before.remainingBots, whenClosed);

    public IRIslandItem GetIRIslandItem(int index) => chart.Islands[index];

    public IslandRushOpenType GetOpenType() => openType;

    public void SetCloseCallback(Action? callback) => onCloseCallback = callback;

    public void ClearCloseCallback() => onCloseCallback = null;

    /// <summary>For trying the screen out: it pays only a share that is due.</summary>
    public static void TestClaimRewards() => IslandRushClaimRewardsPanel.Open(100);

    /// <summary>Arguments as in <see cref="Open"/>; without any it shows the race as it stands.</summary>
    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        CoverAll().Forget();
        openType = ListHelper.TryGet(args, 0, IslandRushOpenType.Plain);
        SetCloseCallback(ListHelper.TryGet<Action>(args, 4));
        var settlement = ListHelper.TryGet(args, 1, SettlementType.None);
        if (Model.IsActivityExpired())
        {
            Race.HandleActivityExpiration();
            settlement = SettlementType.Failed;
        }
        var now = Race.GetActivityStatusInfo();
        shownStatus = now.status;
        chart.Init(PrizeText, onPlay: GiveWayToLevel);
        sea.Route = [.. chart.Islands.Select(island => sea.Node.ToLocal(island.Node.Position))];
        ticks = TweenHelper.AddTimer(-1, 1, Tick, Node).SetUnscaled();

        // An island offers the next level, which is for a player who has come to look.
        foreach (var island in chart.Islands) island.SetCanClickShowPop(settlement == SettlementType.None && !now.isSuccess);
        if (settlement == SettlementType.None) ShowPlain(now);
        else
        {
            var before = now with { currentProgress = ListHelper.TryGet(args, 2, now.currentProgress), remainingBots = ListHelper.TryGet(args, 3, now.remainingBots) };
            sequence = new RushSettlement(chart, box, Race, before, now).Play(settlement, OfferShareOrContinue).BindTo(Node);
        }
    }

    protected override void AddEvent()
    {
        OnClick(closeBtn, Leave);
        OnClick(btnTapContinue, Leave);
        OnClick(btnDetail, () => UIMgr.S.OpenTopPanel<IslandRushHowToPlayPanel>());
    }

    protected override void OnClose()
    {
        base.OnClose();
        sequence?.Kill();
        ticks?.Kill();
        chart.Stop();
        Race.CompleteEliminationAnimations();
        RunCloseCallback();
        if (openType != IslandRushOpenType.Restart && !leadsToLevel) ComeHome();
    }

    private void ShowPlain(IslandRushStatusInfo now)
    {
        const float lookSeconds = 1.2f;
        Show(now);
        box.FadeTimeIn();
        if (Race.GetRewardCoins() < 1) return;
        box.ShowSuccess();
        sequence = Tween.Delay(lookSeconds, OfferShareOrContinue).SetUnscaled().BindTo(Node);
    }

    private void Show(IslandRushStatusInfo info)
    {
        box.Show(info);
        chart.Show(info);
    }

    private void Tick()
    {
        var now = Race.GetActivityStatusInfo();
        box.ShowTime(now);
        if (now.status == shownStatus) return;
        shownStatus = now.status;
        Show(now);
    }

    private void OfferShareOrContinue()
    {
        if (!TryOfferShare()) btnTapContinue.Node.Active = true;
    }

    /// <summary>A winner who does not wait for the end gets to his share at once.</summary>
    private void Leave()
    {
        if (!TryOfferShare()) CloseSelfPanel();
    }

    private bool TryOfferShare()
    {
        var coins = Race.GetRewardCoins();
        if (coins < 1) return false;
        UIMgr.S.ClosePanel<IslandRushHowToPlayPanel>();
        IslandRushClaimRewardsPanel.Open(coins);
        sequence?.Kill();
        CloseWhenCovered();
        return true;
    }

    private void GiveWayToLevel()
    {
        if (!IsAlive || !hasOpen) return;
        leadsToLevel = true;
        CloseSelfPanel();
    }

    private void RunCloseCallback()
    {
        var callback = onCloseCallback;
        ClearCloseCallback();
        try
        {
            callback?.Invoke();
        }
        catch (Exception problem)
        {
            HostLog.Error("What waited for the map of the race failed.", problem);
        }
    }
}
