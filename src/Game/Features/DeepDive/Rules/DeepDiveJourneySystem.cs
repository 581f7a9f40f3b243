using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The deep dive: for a week, pearls from levels and boxes open the shells of a path.</summary>
public sealed partial class DeepDiveJourneySystem : ISystem
{
    /// <summary>Gives the server a moment to tell the time before a first week is begun.</summary>
    private const float StartDelay = 1;

    private readonly EventRegister events = new(EnumEventSystem.S);
    private Tween? start;

    private DeepDiveJourneyModel Model => this.GetModel<DeepDiveJourneyModel>();

    private ItemModel Items => this.GetModel<ItemModel>();

    public void OnInit()
    {
        events.Register(EventID.LevelPass, (_, _) => Model.InitializeGroup());
        events.Register<ItemNumChange>(OnItemNumChange);
        events.Register<OnIAPPurchaseSuccess>(OnPurchase);
        start = Tween.Delay(StartDelay, () => Model.InitializeGroup());
    }

    public void OnDeinit()
    {
        events.UnRegisterAll();
        start?.Kill();
    }

    /// <summary>Pearls can be earned.</summary>
    public bool IsActive() => !Model.IsPeriodEnded();

    /// <summary>The journey waits for the player to begin the next one.</summary>
    public bool IsActiveButPeriodEnded() => Model.IsUnlocked() && Model.IsPeriodEnded();

    public (string Text, int Seconds) GetEndTimeFormatted()
    {
        if (Model.IsPeriodEnded()) return (I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Finish), 0);
        var seconds = (int)(Model.GetCurrentPeriod().End - Model.GetServerTime()).TotalSeconds;
        return (DateHelper.FormatLeftTimeTwo(seconds), seconds);
    }

    /// <summary>The pearls that the player holds.</summary>
    public int GetCollections() => Items.GetItemNum(ItemId.Pearl);

    /// <summary>Adds pearls while the journey runs.</summary>
    public void AddCollections(int amount, int reason, float multiple)
    {
        if (IsActive()) Items.AddItem(ItemId.Pearl, amount, reason, multiple);
    }

    public void RemoveCollections(int amount, int reason) => Items.RemoveItem(ItemId.Pearl, amount, reason);

    public void ResetCollections() => Items.ModifyItem(ItemId.Pearl, 0, sendEvent: true);

    public bool HasShownNewEventBubble() => Model.HasShownNewEventBubble();

    public void MarkNewEventBubbleShown() => Model.SetHasShownNewEventBubble(true);

    public bool HasShownPearlsBubble() => Model.HasShownPearlsBubble();

    public void MarkPearlsBubbleShown() => Model.SetHasShownPearlsBubble(true);

    public void OpenDeepDiveJourneyPanel()
    {
        if (Model.IsUnlocked()) UIMgr.S.OpenPanel<DeepDiveJourneyPanel>();
    }

    /// <summary>Begins the next week, which nothing does by itself. Unspent pearls are lost, and many weeks away count as one.</summary>
    public void ManualRefresh()
    {
        SaveDataMgr.S.GetData<DeepDiveJourneyLastData>().SetDeepDiveJourneyLastData(Model.GetDataClone());
        Model.ProcessGroupUpgradeDowngrade();
        ResetCollections();
        Model.SetStage(0);
        Model.SetPurchasedThisPeriod(false);
        Model.SetHasCompletedThisPeriod(false);
        Model.SetHasShownNewEventBubble(false);
        Model.SetHasShownPearlsBubble(false);
        Model.ClearDeepDiveTotalNum();
        Model.SetCurrentPeriodStartTime(Model.GetServerTime());
        EnumEventSystem.S.Send(EventID.DeepDiveJourneyPeriodCompleted);
    }

    private void OnItemNumChange(ItemNumChange change)
    {
        var (item, before, now, _, reason) = change;
        if (item != ItemId.Pearl || now == before) return;
        DiveReports.ReportPearls(before, now, reason);
        if (now > before) Model.GetData().SetDeepDiveTotalNum(now - before);
    }
}
