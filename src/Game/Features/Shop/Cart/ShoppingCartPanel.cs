/*
 * Runs the screen on which a bag is packed and bought. Taps on things and slots arrive as events,
 * change selectIndex, and RefreshAll then redraws slots, entries, the guide's words and the buy
 * button from it. The rows of the current group must be loaded before that, because the picks are
 * indexes into them. Buying goes through ShoppingCartSystem, which is given the group and the
 * picks first; its success event closes the panel.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The player packs a bag from six things; the more he packs, the more he saves.</summary>
[UIInfoConfig(nameof(ShoppingCartPanel))]
public sealed class ShoppingCartPanel : AbstractPanel
{
    /// <summary>The groups of things to choose from.</summary>
    public const int LowGroup = 1, HighGroup = 2;

    /// <summary>What the guide says to an empty bag, to one thing in it and so on, where no price speaks.</summary>
    private static readonly LanguageDefine[] Comments =
    [
        LanguageDefine.shopcart_turtle_1, LanguageDefine.shopcart_turtle_3, LanguageDefine.shopcart_turtle_4, LanguageDefine.shopcart_turtle_3,
        LanguageDefine.shopcart_turtle_4, LanguageDefine.shopcart_turtle_5, LanguageDefine.shopcart_turtle_6,
    ];

    [Bound] private readonly Node entries = null!, slots = null!;
    [Bound] private readonly MyText des = null!;
    [Bound("Sheet/Time/Label")] private readonly MyText time = null!;
    [Bound] private readonly MyButton close = null!, bgMask = null!, buyBtn = null!, desBtn = null!;
    [Bound] private readonly CartBuyButton checkout = null!;

    /// <summary>
    /// Indexes into rows in the order of picking, none twice; the position in the list is the slot.
    /// After picking 4 and then 1, slot 0 holds row 4. Taking out slot 0 leaves row 1, which moves
    /// up into it.
    /// </summary>
    private readonly List<int> selectIndex = [];
    private List<SCP_ShopItem> shopItems = [];
    private List<SCP_SelectItem> selectItems = [];
    private IReadOnlyList<ShoppingCartConfigClass> rows = [];
    private int curGroup;
    private bool isOnSale;
    private Tween? timer;

    private bool IsOnSale => this.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.ShoppingCart);

    private ShoppingCartSystem Cart => this.GetSystem<ShoppingCartSystem>();

    /// <param name="position">Where it was opened from, for reports.</param>
    /// <param name="group">The things to choose from; 0 for those that the player's purchases have led to.</param>
    public static void Open(int position, int group = 0, PanelType band = PanelType.Auto) =>
        UIMgr.S.OpenPanel<ShoppingCartPanel>(band, null, position, group);

    protected override void OnUIInit()
    {
        base.OnUIInit();
        shopItems = Number<SCP_ShopItem>(entries);
        selectItems = Number<SCP_SelectItem>(slots);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var data = SaveDataMgr.S.GetData<ShoppingCartData>();
        data.SetLocation(ListHelper.TryGet(args, 0, 0));
        // A group above 0 from the caller wins over the saved one.
        curGroup = ListHelper.TryGet(args, 1, 0) is > 0 and var group ? group : data.gourp;
        rows = Cart.GetEntries(curGroup);
        AudioHelper.PlaySoundByName("add_one_tip");
        RefreshAll();
        // Opening again must not leave a second timer running beside the new one.
        timer?.Kill();
        // RefreshTime closes the panel only when the sale was on at this moment and has ended
        // since.
        isOnSale = IsOnSale;
        timer = TweenHelper.AddTimer(-1, 1, RefreshTime, Node);
        // Needs the location and the group that were set above.
        CartReports.ReportOpening(curGroup);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, () => Leave(sound: 2));
        OnClick(bgMask, () => Leave(sound: 1));
        OnClick(buyBtn, OnBuyBtn);
        OnClick(desBtn, OnDesBtn);
        RegisterEvent<ShoppingCartSelect>(tap => Select(tap.Index));
        RegisterEvent<ShoppingCartUnSelect>(tap => UnSelect(tap.Slot));
        RegisterEvent(EventID.ShoppingCartChargeSuccess, (_, _) => CloseSelfPanel());
    }

    protected override void OnClose()
    {
        base.OnClose();
        Cart.SetData(0, []);
    }

    private void RefreshTime()
    {
        time.Value = Countdown.ToMidnight(GameClock.S.ShoppingCartTime);
        // A reviewer opens it on any day.
        if (isOnSale && !IsOnSale) CloseSelfPanel();
    }

    private static List<T> Number<T>(Node parent) where T : SCP_ItemBase
    {
        // Hidden items are counted too; skipping them would shift the numbers, and a tap would
        // then mean another row or slot.
        var items = parent.AllBelow<T>(includeInactive: true);
        foreach (var (index, item) in items.Index()) item.index = index;
        return items;
    }

    private void Select(int index)
    {
        // A second tap on a packed thing does nothing; it is taken out by its slot.
        if (selectIndex.Contains(index)) return;
        selectIndex.Add(index);
        if (selectIndex.Count > 1) PlayRisingNote();
        RefreshAll();
    }

    private void UnSelect(int slot)
    {
        if (slot >= selectIndex.Count) return;
        selectIndex.RemoveAt(slot);
        RefreshAll();
    }

    /// <summary>
    /// Two things play note 1, six play note 5. Select stays silent for the first pick.
    /// </summary>
    private void PlayRisingNote() => AudioHelper.PlaySoundByName($"sound_continuous{selectIndex.Count - 1}");

    private void OnBuyBtn()
    {
        // Has to come before Buy, which takes no arguments. With an empty bag the press only packs
        // everything, and buying takes another press.
        Cart.SetData(curGroup, selectIndex);
        if (selectIndex.Count > 0) Cart.Buy();
        else if (rows.Count > 0) PackAll();
    }

    private void PackAll()
    {
        // Only called with an empty bag; otherwise rows could be in it twice.
        selectIndex.AddRange(Enumerable.Range(0, rows.Count));
        RefreshAll();
        PlayRisingNote();
        CartReports.ReportPackAll();
    }

    private void OnDesBtn()
    {
        // Without discounts there is nothing to put into the text, so no tip opens.
        if (Cart.GetDiscounts(curGroup) is not { Count: > 0 } discounts) return;
        var words = I18NMgr.GetCurStr(LanguageDefine.shopcart_turtle_low2, [.. discounts.Cast<object>()]);
        GameTipPanel.Open(desBtn.Node.Position, words, distance: desBtn.Node.Height / 2);
    }

    private void Leave(int sound)
    {
        AudioHelper.PlaySound(sound);
        CloseSelfPanel("Close", 0);
    }

    private void RefreshAll()
    {
        // Slots past the last pick get null and are hidden, as are entries below for which the
        // group has no row.
        foreach (var slot in selectItems) Fill(slot, slot.index < selectIndex.Count ? rows[selectIndex[slot.index]] : null);
        foreach (var entry in shopItems)
        {
            Fill(entry, rows.ElementAtOrDefault(entry.index));
            entry.SetSelect(selectIndex.Contains(entry.index));
        }
        des.Value = DescribeNextStep(Cart.GetDiscounts(curGroup));
        checkout.Show(selectIndex.Count, rows.Count, Cart.GetOffer(curGroup, selectIndex.Count));
    }

    private static void Fill(SCP_ItemBase item, ShoppingCartConfigClass? row)
    {
        if (row == null)
        {
            item.Hide();
            return;
        }
        item.SetGoods(row);
        // A slot that is already shown does not drop again, so when picks move up only their goods
        // change.
        item.Show();
    }

    /// <summary>What the bag saves now and with one more thing; the empty and the full bag borrow their neighbour's words.</summary>
    private string DescribeNextStep(List<int> discounts)
    {
        if (!OutsideServices.Store.HasPrices) return I18NMgr.GetCurStr(Comments[Math.Min(selectIndex.Count, Comments.Length - 1)]);
        // The sentence compares two neighbouring discounts, so it needs at least two, and one for
        // each number of picks.
        if (discounts.Count < 2 || selectIndex.Count > discounts.Count) return "";
        // With discounts 5, 10, 15, 20, 25 and 30, an empty bag counts as 1 and names 5 for one
        // and 10 for two; a full one counts as 5 and names 25 for five and 30 for six. Without the
        // clamp both ends would index outside the list.
        var picks = Math.Clamp(selectIndex.Count, 1, discounts.Count - 1);
        var key = picks == 1 ? LanguageDefine.shopcart_turtle_low1_nos : LanguageDefine.shopcart_turtle_low1;
        return I18NMgr.GetCurStr(key, picks, discounts[picks - 1], picks + 1, discounts[picks]);
    }
}
