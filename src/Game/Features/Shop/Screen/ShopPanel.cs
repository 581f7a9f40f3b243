/*
 * Fills the shop's column, reveals it and reports the visit when the player leaves. OnPanelOpen
 * collects the entries below content, hides them and starts RefreshItems, which orders them and
 * shows those that may be shown. After a purchase the entry concerned sends RefreshShopItems, and
 * RefreshItems runs again without animation. Both runs share the list and the counter refreshes,
 * by which an older run notices that it has to stop.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The shop: coins for free, then everything that can be bought.</summary>
[UIInfoConfig(nameof(ShopPanel), isNeedRefreshHome: true)]
public sealed class ShopPanel : AbstractPanel
{
    internal const int FromOffers = 1;
    private const int AsTab = 2;

    /// <summary>The tabs cover the end of the column.</summary>
    private const float TabRoom = 220;

    private const float RevealSeconds = 0.14f;

    [Bound] private readonly MyButton backBtn = null!;
    [Bound("SafeArea/Title")] private readonly Node title = null!;
    [Bound] private readonly Node content = null!;

    private List<ShopItemBase> shopItemBaseList = [];
    private float openedAt;
    private bool isBought;
    private int refreshes;

    /// <summary>0 by the player, 1 by an offer, 2 as a tab of the home screen.</summary>
    public int OpenType { get; private set; }

    /// <inheritdoc cref="OpenType"/>
    public static void Open(int openType) => UIMgr.S.OpenPanel<ShopPanel>(openType);

    public static void OpenAsTab(AbstractPanel home, Action<AbstractPanel> whenOpen) => home.OpenDependPanel<ShopPanel>(whenOpen, AsTab);

    public void RefreshAll()
    {
        foreach (var item in shopItemBaseList) item.RefreshAll();
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        OpenType = ListHelper.TryGet(args, 0, 0);
        openedAt = Engine.Current.Clock.UnscaledTime;
        if (OpenType == AsTab) StandAsTab();
        // The exclamation mark only quiets the null warning; children without an entry are dropped
        // by the filter after it.
        shopItemBaseList = [.. content.Children.Select(child => child.Get<ShopItemBase>()!).Where(item => item != null)];
        foreach (var item in shopItemBaseList) item.Hide();
        // While IOSChecking is on, the entries appear at once, because RefreshItems then never
        // waits.
        RefreshItems(isRevealed: !GlobalVar.IOSChecking).Forget();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(backBtn, OnCloseBtn);
        RegisterEvent(EventID.OnIAPPurchaseSuccess, (_, _) => isBought = true);
        RegisterEvent(EventID.RefreshShopItems, (_, _) => RefreshItems(isRevealed: false).Forget());
    }

    private void StandAsTab()
    {
        backBtn.Node.Active = false;
        // The title moves left by the width of the back button, which is hidden here.
        title.AnchoredPosition = title.AnchoredPosition with { X = title.AnchoredPosition.X - backBtn.Node.Width };
        var column = content.Get<VerticalGroup>()!;
        column.Padding = column.Padding with { Bottom = TabRoom };
    }

    /// <summary>Entries that come in do so one after the other.</summary>
    private async Task RefreshItems(bool isRevealed)
    {
        // A run is cut short by the next one: run 1 waits after its third entry, a purchase raises
        // refreshes to 2, and run 1 wakes, finds that 1 is not 2 and returns. It must do so before
        // asking for its next entry, since Arrange may have changed the list, and enumerating a
        // changed list throws.
        var refresh = ++refreshes;
        ShopOrder.Arrange(shopItemBaseList);
        foreach (var item in shopItemBaseList.Where(item => !item.IsCanShow())) item.Hide();
        // The filter is lazy, so in a slow reveal each entry is asked only when its turn comes.
        foreach (var item in shopItemBaseList.Where(item => item.IsCanShow()))
        {
            item.Show(isRevealed);
            if (isRevealed) await Wait.Seconds(RevealSeconds, Node);
            // A purchase meanwhile has put all entries in their new order.
            if (refresh != refreshes) return;
        }
    }

    private void OnCloseBtn()
    {
        AudioHelper.PlaySound(2);
        CloseSelfPanel("Close", 0);
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.leave_store, new()
        {
            ["time"] = Engine.Current.Clock.UnscaledTime - openedAt,
            ["coin_num"] = this.GetModel<ItemModel>().GetCoinNum(),
        });
        // The daily reward follows only a shop that was opened with FromOffers and saw no
        // purchase; a shop opened by the player or as a tab just closes.
        if (!isBought && OpenType == FromOffers) DailyRewardPanel.Open();
    }
}
