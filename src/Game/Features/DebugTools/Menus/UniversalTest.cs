using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The cheat menu. It comes with the start when the settings' <c>debugToolMode</c> is open, and on a test device after twenty taps
/// on the version in the settings screen. The methods' names are the testers' words for them.
/// </summary>
public sealed partial class UniversalTest : ABTestBase
{
    protected override IReadOnlyList<Delegate> Entries =>
    [
        LG, 上载, 下载, FBLimit, FBRead, FB初始化状态, FBINFO, 退出登录, 过期, 广告价值, 广告价值高, Share1,
        钱, 清关卡存档, DC测, 裸跳, 满跳, 定制关卡测试, 设置组号, 要好评, proP, 旅行日记补偿, 订阅, test,
        test2, 复活节重置, DC昨, DC今, TopGuide, 任务顶级, 增加任务进度, 增加星星和任务, 双倍道具, DCT, 书架L, 去广告,
        自检, 广告状态, 下一关, 恢复去广告, 愚人节, 展示插页, 展示插页1, 清除profile, 震动测试界面, 重置数据,
    ];

    private static GameData Player => SaveDataMgr.S.GetGameData();

    private static LevelsData Levels => Data<LevelsData>();

    private ItemModel Items => this.GetModel<ItemModel>();

    /// <summary>What is typed; 0 when that is no whole number.</summary>
    private int Number => int.TryParse(inputField.Value, CultureInfo.InvariantCulture, out var number) ? number : 0;

    protected override void RefreshABText()
    {
        var (groups, charges) = (Data<HotFixData>(), Data<IAPSaveData>().chargeDatas);
        string[] lines =
        [
            $"serverTime:{GameClock.S.serverTime}",
            $"关卡分组:{groups.Group}",
            $"关卡组号:{groups.GetGroupNum()}",
            $"总付费次数:{charges.Count}",
            $"总付费金额:{Data<ShopData>().consumptionAmount}",
            $"最大付费金额:{charges.Select(charge => charge.price).DefaultIfEmpty().Max()}",
            $"ltv:{AdsMgr.S.m_LifeTimeValue}",
        ];
        abText.Value = string.Concat(lines.Select(line => line + "\r\n"));
    }

    private static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();
}
