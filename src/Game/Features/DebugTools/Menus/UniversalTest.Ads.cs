/*
 * Cheat buttons that report made-up ad earnings, show ads, and grant or take back the item against
 * them. Interstitials go either through GameAdMgr or straight to AdsMgr. The two earnings buttons
 * differ only in the range that they hand to EarnFromAds.
 */
using ZendaFramework;

namespace MainGame;

/// <remarks>Ads, their earnings, and the time without them.</remarks>
public sealed partial class UniversalTest
{
    [ABTestBtn]
    private static void 广告价值() => EarnFromAds(0, 0.08f);

    [ABTestBtn]
    private static void 广告价值高() => EarnFromAds(0.3f, 0.9f);

    [ABTestBtn]
    private static void 广告状态() =>
        Log.i($"House cards: rewarded ready {GameAdMgr.S.HasRewardAd()}, interstitials {AdSettings.S.houseInterstitials}, banners {AdSettings.S.houseBanners}");

    [ABTestBtn]
    private void 去广告() => Items.AddItem(ItemId.NoAds, 1, ItemReason.AdsTest);

    [ABTestBtn]
    private void 恢复去广告()
    {
        Items.RemoveItem(ItemId.NoAds, 10, ItemReason.AdsTest);
        GameAdMgr.S.ShowBanner();
    }

    [ABTestBtn]
    private static void 愚人节() => GameAdMgr.S.ShowInter(scene: 0, Levels.GetCurLevel());

    /// <summary>Past the game's rules for ads.</summary>
    [ABTestBtn]
    private static void 展示插页() => AdsMgr.S.ShowInter("inter0", Levels.GetCurLevel());

    [ABTestBtn]
    private static void 展示插页1() => GameAdMgr.S.ShowInter(scene: 0, level: 0);

    /// <summary>
    /// Draws a fresh amount for each of the two formats, so a press of 广告价值 reports between 0 and
    /// 0.16 USD in all.
    /// </summary>
    private static void EarnFromAds(float least, float most)
    {
        foreach (var format in new[] { "Interstitial", "Reward" })
            AdsMgr.S.OnAdRevenue(RandomHelper.Range(least, most), "USD", AdPlatform.Max, "test", "test", format);
    }
}
