/*
 * Shows a tile on the home screen while the subscription is on sale and at most three of the other
 * offers are counted. Refresh decides this afresh each time; the timer from Listen calls it again
 * and again, and OnBtn calls it after opening the panel so that the red dot goes at once.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The weekly pass, offered only where few other offers are.</summary>
public sealed class HomePanel_Subscribe : HomeEntry
{
    private const int MostOthers = 3;

    /// <summary>
    /// Kept in this object and not saved, so a new tile starts with its red dot again.
    /// </summary>
    private bool wasOpened;

    public override void Refresh()
    {
        Show(this.GetSystem<SubscribeSystem>().SubscribeOpen() && CountOthers() <= MostOthers);
        ShowRedPoint(!wasOpened);
        ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Subscribe_Des3));
    }

    protected override void Listen()
    {
        // A timer, because a hidden tile has no frames, and the others may go at any time.
        if (this.GetSystem<SubscribeSystem>().SubscribeOpen()) TweenHelper.AddTimer(-1, 1, Refresh, Home.Node, isImmeExecute: false);
    }

    protected override void OnBtn()
    {
        UIMgr.S.OpenPanel<WeekSubscribePanel>();
        wasOpened = true;
        Refresh();
    }

    private int CountOthers()
    {
        var (shop, holidays, features) = (this.GetModel<ShopModel>(), this.GetModel<TemporaryEventsModel>(), this.GetSystem<FeatureSystem>());
        // NewLimitShopCanShow needs the end time of NoAdsGroupId to lie ahead, so in practice it
        // is IsForeverNoAdsCanShow that makes this true. It then counts as one offer itself and
        // keeps EndlessTreasure and ShoppingCart out of the count.
        var isLastNoAdsOffer = (shop.NewLimitShopCanShow() || shop.IsForeverNoAdsCanShow())
            && SaveDataMgr.S.GetData<ShopData>().GetLimitEndTime(ShopModel.NoAdsGroupId) <= DateHelper.GetNow();
        ReadOnlySpan<bool> others =
        [
            this.GetModel<DeepDiveJourneyModel>().IsUnlocked(),
            this.GetSystem<EasterBasketSystem>().CanShow(),
            this.GetSystem<FoolDaySystem>().CanShow(),
            holidays.IsCanShowStPatricksDayBudle(),
            holidays.IsCanShowOnceDayBudle(),
            isLastNoAdsOffer,
            shop.IsCanShowStarter(),
            shop.IsShowTodayTourGift(),
            !isLastNoAdsOffer && features.IsEnabled(FeatureDefine.EndlessTreasure),
            !isLastNoAdsOffer && features.IsEnabled(FeatureDefine.ShoppingCart),
        ];
        // Three true values keep the tile, a fourth hides it.
        return others.Count(true);
    }
}
