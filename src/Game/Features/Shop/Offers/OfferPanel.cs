using ZendaFramework;

namespace MainGame;

/// <summary>
/// A popup that sells something outside the shop. It only asks the store: what was bought is handed out elsewhere, also when the
/// popup is gone by then.
/// </summary>
public abstract class OfferPanel : AbstractPanel
{
    /// <summary>The way of opening for a player who lacks coins.</summary>
    public const int OnDemand = 1;

    /// <summary>Set by the queue of offers, which hears once, at the closing, whether something was bought.</summary>
    public Action<bool>? closeCallBack { get; set; }

    /// <summary>Some purchase was completed while the popup was open.</summary>
    protected bool IsBought { get; private set; }

    protected int OpenPosition { get; private set; }

    protected int OpenType { get; private set; }

    /// <summary>The place that the report of a tap on a price names.</summary>
    protected virtual int Location => OpenPosition;

    /// <summary>What <see cref="closeCallBack"/> is told.</summary>
    protected virtual bool Outcome => IsBought;

    /// <param name="position">Where it was opened, for reports.</param>
    /// <param name="openType"><see cref="OnDemand"/> or 0.</param>
    /// <param name="whenOpen">Sets <see cref="closeCallBack"/>.</param>
    public static void Open<T>(int position, int openType = 0, Action<AbstractPanel>? whenOpen = null) where T : OfferPanel =>
        UIMgr.S.OpenPanel<T>(whenOpen, position, openType);

    protected override void OnPanelOpen(object?[]? args)
    {
        AudioHelper.PlaySoundByName("add_one_tip");
        base.OnPanelOpen(args);
        OpenPosition = ListHelper.TryGet(args, 0, 0);
        OpenType = ListHelper.TryGet(args, 1, 0);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        RegisterEvent(EventID.OnIAPPurchaseSuccess, OnPurchase);
    }

    protected override void OnClose()
    {
        base.OnClose();
        closeCallBack?.Invoke(Outcome);
    }

    /// <summary>A purchase was completed, whichever it was.</summary>
    protected virtual void OnBought()
    {
    }

    /// <inheritdoc cref="GameIAPMgr.Buy"/>
    protected void Buy(int shopId, Action<bool>? callback = null)
    {
        Report(GameReportEvents.bundle_icon_purchase, shopId, Location);
        GameIAPMgr.S.Buy(shopId, callback);
    }

    /// <summary>Runs at once, and then every second while the popup lives.</summary>
    protected void EverySecond(Action tick) => TweenHelper.AddTimer(-1, 1, tick, Node);

    /// <summary>Closes the popup. A player who lacked coins and bought none is shown the free ones.</summary>
    protected void Decline()
    {
        CloseSelfPanel();
        if (!IsBought && OpenType == OnDemand) DailyRewardPanel.Open();
    }

    protected internal static void Report(string name, int shopId, int location) => EventReportMgr.S.ReportEventByConfig(name, new()
    {
        ["Level_Num"] = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel(),
        ["Level_Language"] = I18NMgr.GetLanCode(WordHelper.GetConfigLanguage()),
        ["pack_id"] = GameIAPMgr.S.GetStoreKeyById(shopId),
        ["location"] = location,
    });

    private void OnPurchase(int key, object?[] args)
    {
        IsBought = true;
        OnBought();
    }
}
