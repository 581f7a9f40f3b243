using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Decides which offer comes by itself, at the start and when coins are lacking, and ends a bought time without ads.</summary>
public sealed class ShopSystem : ISystem
{
    public const int NoOffer = -1;

    private const int OffersAtStart = 2;
    private const int WorstRankOnDemand = 4;

    // Where the table lets an offer come, besides anywhere.
    private const int OutsideLevels = 1, InsideLevels = 2;

    private Queue<int> popIds = [];
    private int timer;

    private static ShopData Shop => SaveDataMgr.S.GetData<ShopData>();

    public void OnInit()
    {
        RefreshNoAdsState();
        timer = Timer.S.Post2Really(_ => RefreshNoAdsState(), 1, repeat: -1);
    }

    public void OnDeinit() => Timer.S.Cancel(timer);

    /// <summary>Begins the offers that greet a player at the start; false when none is due.</summary>
    public bool TryShowTodayPopPanel()
    {
        popIds = new(GetShowPopIds(isInGame: false, OffersAtStart));
        if (popIds.TryPeek(out var first)) PopOffer.Find(first)?.MarkSeen?.Invoke();
        return ShowPopList();
    }

    /// <summary>Opens the next of those offers that is not over by now; false when none waits.</summary>
    public bool ShowPopList()
    {
        while (popIds.TryDequeue(out var popId))
        {
            if (PopOffer.Find(popId) is not { } offer || !offer.IsDue()) continue;
            Shop.SetShowTodayPopPanel(true);
            offer.Open(0, whenOpen: panel => ((OfferPanel)panel).closeCallBack = GoOn);
            return true;
        }
        return false;
    }

    /// <summary>The offers that are due, the best first.</summary>
    public List<int> GetShowPopIds(bool isInGame, int count) => [.. GetDue(isInGame).Take(count).Select(row => row.id)];

    /// <summary>One of the best offers for a player who lacks coins, or <see cref="NoOffer"/>.</summary>
    public int GetShowPopId(bool isInGame)
    {
        var best = GetDue(isInGame).Where(row => row.rank is >= 1 and <= WorstRankOnDemand).GroupBy(row => row.rank).FirstOrDefault();
        if (best != null) return best.ElementAt(Engine.Current.Random.Next(best.Count())).id;
        Log.log("没有可弹窗的id");
        return NoOffer;
    }

    /// <summary>For a player who lacks coins: an offer, or else the shop.</summary>
    /// <param name="openPos">Where the player was, for reports.</param>
    public void TryShowShopPopPanel(int openPos, bool isInGame) => ShowShopPopPanel(GetShowPopId(isInGame), openPos);

    public void ShowShopPopPanel(int popId, int openPos)
    {
        if (popId == NoOffer) ShopPanel.Open(ShopPanel.FromOffers);
        else PopOffer.Find(popId)?.OpenOnDemand(openPos, OfferPanel.OnDemand);
        new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.Game_PropTip_LackCoins)).Send();
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.bundle_pop, new()
        {
            ["Level_Num"] = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel(),
            ["Level_Language"] = I18NMgr.GetLanCode(WordHelper.GetConfigLanguage()),
            ["pop_type"] = popId == NoOffer ? 0 : popId,
            ["location"] = openPos,
        });
    }

    /// <summary>Brings the ads back when the time that was bought without them is over.</summary>
    public void RefreshNoAdsState()
    {
        if (Shop.noAdsEndTime == DateTime.MinValue || Shop.noAdsEndTime >= DateHelper.GetNow()) return;
        Shop.SetNoAdsEndTime(DateTime.MinValue);
        this.GetModel<ItemModel>().ModifyItem(ItemId.NoAds, 0, sendEvent: true);
        GameAdMgr.S.LoadIntertitalAndBanner();
    }

    /// <summary>Lets the home screen go on with what else it has to say.</summary>
    public void TryGuide() => new TryHomepanelGuide().Send();

    /// <summary>
    /// An offer's id is also looked up among the shop's entries: whoever has bought the ads away or the starter pack there no longer gets
    /// the offers 1 and 2. The entries with the other offers' ids have no limit.
    /// </summary>
    private static IEnumerable<ShopPopDataConfigClass> GetDue(bool isInGame) =>
        TableMgr.S.tableCfg.GetDataConfig<ShopPopDataConfig>().data.Values
            .Where(row => row.pop_location != (isInGame ? OutsideLevels : InsideLevels))
            .Where(row => GameIAPMgr.S.GetShopItemInfoById(row.id)?.IsCanBuy() != false && PopOffer.Find(row.id)?.IsDue() != false)
            .OrderBy(row => row.rank);

    /// <summary>Whoever has bought is not asked again.</summary>
    private void GoOn(bool isBought)
    {
        if (isBought) TryGuideAfterReward().Forget();
        else if (!ShowPopList()) TryGuide();
    }

    /// <summary>An offer closes just before its goods are shown, and a lesson that finds them in its way gives up.</summary>
    private async Task TryGuideAfterReward()
    {
        await Wait.NextFrame();
        await Wait.Until(() => !UIMgr.S.IsOpenOrLoading<RewardPanel>(), Engine.Current.Root);
        TryGuide();
    }
}
