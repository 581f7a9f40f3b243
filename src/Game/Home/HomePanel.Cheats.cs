using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>For developers who try the milestones and the flights; no player gets here.</remarks>
public sealed partial class HomePanel
{
    /// <summary>The level that the milestones are told of; the player's own stays as it is.</summary>
    private int _clickCount = 1;

    public void 清除() => _clickCount = 1;

    public void 通关() => GameReportHelper.ReportPassLevel(++_clickCount);

    public void 通关10() => GameReportHelper.ReportPassLevel(_clickCount += 10);

    public void 插页() => GameReportHelper.TryAddAdShow(AdType.Interstitial);

    public void 激励() => GameReportHelper.TryAddAdShow(AdType.Reward);

    public void onAdRevenue() => GameReportHelper.CheckReportFirstDayRevenue();

    public void 首页() => Log.i($"IsBackHomePanel:{UIMgr.S.IsBackHomePanel()}");

    public void 飞星() => FlyStars(3);

    public void 飞星10() => FlyStars(10);

    public void 引导() => Teach<GuideUnlockScoutGiftPanel>().Forget();

    public void 结算相机()
    {
        this.GetSystem<JournalSystem>().AddCameras(1, ItemReason.WonLevel, multiple: 1);
        HomeRefreshAnim();
    }

    private void FlyStars(int count)
    {
        this.GetModel<ItemModel>().AddStar(count);
        new StarFly(count).Send();
    }
}
