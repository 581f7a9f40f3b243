using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A button of the booster bar. It shows how many the player has, what one costs, or the level that unlocks it; a tap spends
/// one, buying it first if need be, and asks the play screen to apply it. A grey button says why it cannot be used.
/// </summary>
public abstract class GamePropItemBase : MyBehaviour
{
    private const float TipSeconds = 2;

    [Bound(".")] private readonly MyButton btn = null!;
    [Bound] private readonly Image icon = null!;
    [Bound] private readonly Node count = null!, price = null!;
    [Bound("Lock")] private readonly Node lockBadge = null!;

    private Sequence? shake;
    private Tween? tipTimer;

    public int itemId { get; set; }

    /// <summary>The lesson whose level unlocks the booster.</summary>
    public string guideName { get; set; } = "";

    /// <summary>Where the player was when the shop has to help out, for reports.</summary>
    protected abstract int ShopPosition { get; }

    /// <summary>Why coins were spent here.</summary>
    protected abstract int Method { get; }

    protected abstract LanguageDefine Title { get; }

    protected GamePanel Panel { get; private set; } = null!;

    protected ItemModel Items => this.GetModel<ItemModel>();

    private static GuideConfig Guides => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>();

    public int GetItemPrice() => Items.GetItemPrice(itemId);

    public int GetUnlockLevel() => Guides.GetGuideLevel(guideName);

    public bool IsUnlock() => GamePanel.Levels.GetCurLevel() >= GetUnlockLevel();

    public void Init(GamePanel panel)
    {
        PageBinding.Bind(this);
        Panel = panel;
        panel.RegisterEvent(EventID.ItemNumChange, (_, args) =>
        {
            if (ListHelper.TryGet(args, 0, 0) is var id && (id == ItemId.Coin || id == itemId)) Refresh();
        });
        btn.AddListener(OnBtn);
    }

    public void Refresh()
    {
        var owned = Items.GetItemNum(itemId);
        var isUnlocked = IsUnlock();
        count.Active = owned > 0 && isUnlocked;
        price.Active = owned == 0 && isUnlocked;
        lockBadge.Active = !isUnlocked;
        SetLabel(count.Find<MyText>("Label")!, owned);
        SetLabel(price.Find<MyText>("Content/Label")!, GetItemPrice());
        SetLabel(lockBadge.Find<MyText>("Content/Label")!, GetUnlockLevel());
        var isGrey = !isUnlocked || GetRefusal() != null || owned == 0 && Items.GetCoinNum() < GetItemPrice();
        icon.IsGrey = isGrey;
        icon.Alpha = isGrey ? 0.5f : 1;
    }

    /// <summary>Reminds the player of this booster.</summary>
    public void PlayShakeAnim()
    {
        shake?.Kill(complete: true);
        shake = new Sequence();
        shake.Append(Node.RotateTo(20, 0.075f)).Append(Node.RotateTo(-20, 0.15f)).Append(Node.RotateTo(0, 0.075f))
            .SetLoops(2).SetTarget(Node).OnComplete(() => Node.Rotation = 0);
    }

    /// <summary>Why the booster is of no use now; an empty text says nothing, null means that it can be used.</summary>
    protected virtual string? GetRefusal() => null;

    /// <summary>What a tap on a usable booster does.</summary>
    protected virtual void Use() => PayAndUse();

    /// <summary>Spends one, for coins when none is owned, and lets the play screen apply it.</summary>
    protected void PayAndUse()
    {
        Panel.Reports.Send(ClickReport);
        if (Items.GetItemNum(itemId) == 0)
        {
            var cost = GetItemPrice();
            if (!Items.ItemEnough(ItemId.Coin, cost))
            {
                this.GetSystem<ShopSystem>().TryShowShopPopPanel(ShopPosition, isInGame: true);
                return;
            }
            Items.RemoveItem(ItemId.Coin, cost, Method);
            Items.AddItem(itemId, 1, Method);
        }
        Items.RemoveItem(itemId, 1, ItemReason.BoosterUse);
        EnumEventSystem.S.Send(EventID.UseItem, itemId);
    }

    protected abstract string ClickReport { get; }

    protected void ShowTip(string text, bool closesSoon = true)
    {
        if (UIMgr.S.FindPanel<GameTipPanel>() is { } open) open.TryShowDown(Node.Position, text);
        else PlayTips.Show(Node, text, above: true);
        tipTimer?.Kill();
        if (closesSoon) tipTimer = Tween.Delay(TipSeconds, () => UIMgr.S.ClosePanel<GameTipPanel>()).BindTo(Node);
    }

    protected static string Say(LanguageDefine key, params object?[] args) => I18NMgr.S.GetCurrentLanguageStr(key, args);

    private static void SetLabel(MyText label, int number) => label.Value = number.ToString(CultureInfo.InvariantCulture);

    private void OnBtn()
    {
        if (!Panel.CanTouch()) return;
        if (!IsUnlock()) ShowTip(Say(LanguageDefine.PropUnlockDes, Say(Title), GetUnlockLevel()), closesSoon: false);
        else if (GetRefusal() is not { } refusal) Use();
        else if (refusal.Length > 0) ShowTip(refusal);
    }
}
