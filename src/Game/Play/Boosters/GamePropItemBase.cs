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
    [Bound(".")] private readonly MyButton btn = null!;
    [Bound] private readonly Image icon = null!;
    [Bound] private readonly Node count = null!, price = null!, waiting = null!;
    [Bound("Lock")] private readonly Node lockBadge = null!;

    private Sequence? shake;

    /// <summary>The button is grey. It still takes taps, to say why.</summary>
    public bool isGary { get; private set; }

    public int itemId { get; set; }

    /// <summary>The lesson whose level unlocks the booster.</summary>
    public string guideName { get; set; } = "";

    /// <summary>Where the player was when the shop has to help out, for reports.</summary>
    protected abstract int ShopPosition { get; }

    /// <summary>Why coins were spent here.</summary>
    protected abstract int Method { get; }

    protected abstract LanguageDefine Title { get; }

    /// <summary>The event that analytics hear of a tap.</summary>
    protected abstract string ClickReport { get; }

    protected GamePanel Panel { get; private set; } = null!;

    protected int Owned => Panel.Held.CountOthers(itemId);

    protected bool CanPay => Owned > 0 || Items.ItemEnough(ItemId.Coin, GetItemPrice());

    protected ItemModel Items => this.GetModel<ItemModel>();

    private protected BoosterTip Tip { get; private set; } = null!;

    private static GuideConfig Guides => TableMgr.S.tableCfg.GetDataConfig<GuideConfig>();

    public int GetItemPrice() => (int)(Items.GetItemPrice(itemId) * this.GetSystem<SubscribeSystem>().GetSubscribeDiscount());

    public int GetUnlockLevel() => Guides.GetGuideLevel(guideName);

    public bool IsUnlock() => GamePanel.Levels.GetCurLevel() >= GetUnlockLevel();

    public virtual void Init(GamePanel panel)
    {
        PageBinding.Bind(this);
        (Panel, Tip) = (panel, new(Node));
        panel.RegisterEvent<ItemNumChange>(change =>
        {
            if (change.Item == ItemId.Coin || change.Item == itemId) Refresh();
        });
        btn.AddListener(OnBtn);
    }

    public void Refresh()
    {
        var (owned, isUnlocked) = (Owned, IsUnlock());
        count.Active = owned > 0 && isUnlocked;
        price.Active = owned == 0 && isUnlocked;
        lockBadge.Active = !isUnlocked;
        waiting.Active = owned > 0 && !isUnlocked;
        SetLabel(waiting.Find<MyText>("Label")!, owned);
        SetLabel(count.Find<MyText>("Label")!, owned);
        SetLabel(price.Find<MyText>("Content/Label")!, GetItemPrice());
        SetLabel(lockBadge.Find<MyText>("Content/Label")!, GetUnlockLevel());
        icon.IsGrey = isGary = !isUnlocked || !CanPay || LooksRefused();
        icon.Alpha = isGary ? 0.5f : 1;
    }

    /// <summary>Reminds the player of this booster.</summary>
    public void PlayShakeAnim()
    {
        shake?.Kill(complete: true);
        shake = new Sequence();
        shake.Append(Turn(0, 20, 0.075f)).Append(Turn(20, -20, 0.15f)).Append(Turn(-20, 0, 0.075f)).SetLoops(2).BindTo(Node);

        // Not the node's own tweens: a press ends those, and would leave the button askew.
        Tween Turn(float from, float to, float seconds) => Tween.Float(from, to, seconds, angle => Node.Rotation = angle);
    }

    /// <summary>Why the booster is of no use now; an empty text says nothing, null means that it can be used.</summary>
    protected virtual string? GetRefusal() => null;

    protected virtual bool LooksRefused() => GetRefusal() != null;

    /// <summary>What a tap on the unlocked booster does.</summary>
    protected virtual void OnTap()
    {
        if (TryRefuse()) return;
        ReportEventClick();
        PayAndUse();
    }

    protected void ReportEventClick() => Panel.Reports.Send(ClickReport);

    /// <summary>Says why the booster is of no use now; false when it is.</summary>
    protected bool TryRefuse()
    {
        var refusal = GetRefusal();
        if (refusal is { Length: > 0 }) Tip.Show(refusal);
        return refusal != null;
    }

    /// <summary>Leads a player who cannot pay to the shop; false when he can.</summary>
    protected bool TryShowShop()
    {
        if (CanPay) return false;
        this.GetSystem<ShopSystem>().TryShowShopPopPanel(ShopPosition, isInGame: true);
        return true;
    }

    /// <summary>Spends one, for coins when none is owned, and lets the play screen apply it.</summary>
    protected void PayAndUse()
    {
        if (TryShowShop()) return;
        if (Owned == 0)
        {
            Items.RemoveItem(ItemId.Coin, GetItemPrice(), Method);
            Items.AddItem(itemId, 1, Method);
        }
        Items.RemoveItem(itemId, 1, ItemReason.BoosterUse);
        new UseItem(itemId).Send();
        // The next one costs coins, in the same place.
        if (Owned == 0) Node.GetOrAdd<Group>().AsksSince = Engine.Current.Pointer.Time;
    }

    protected static string Say(LanguageDefine key, params object?[] args) => I18NMgr.S.GetCurrentLanguageStr(key, args);

    private static void SetLabel(MyText label, int number) => label.Value = Figures.Write(number);

    private void OnBtn()
    {
        if (!Panel.CanTouch()) return;
        if (!IsUnlock()) Tip.Show(Say(LanguageDefine.PropUnlockDes, Say(Title), GetUnlockLevel()), closesSoon: false);
        else OnTap();
    }
}
