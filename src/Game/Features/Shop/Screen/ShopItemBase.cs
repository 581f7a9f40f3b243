using ZendaFramework;

namespace MainGame;

/// <summary>An entry of the shop's column. One that cannot be bought any more takes no room.</summary>
public abstract class ShopItemBase : MyBehaviour
{
    private readonly EventRegister events = new(EnumEventSystem.S);

    /// <summary>What is bought here, by its id in the shop; negative for an entry that sells nothing itself.</summary>
    public int id { get; set; } = -1;

    /// <summary>Null for an entry that sells nothing, or something that the catalogue lacks.</summary>
    protected ShopItemInfo? Info => GameIAPMgr.S.GetShopItemInfoById(id);

    protected MyButton BuyBtn => Node.Find<MyButton>("BuyBtn")!;

    public virtual bool IsCanShow() => id < 0 || Info?.IsCanBuy() == true;

    /// <param name="isPlayAnim">It comes in while the player watches.</param>
    public virtual void Show(bool isPlayAnim) => Node.Active = true;

    public virtual void Hide() => Node.Active = false;

    public virtual void RefreshAll()
    {
        if (IsCanShow()) Show(isPlayAnim: false);
        else Hide();
    }

    public float GetRectH() => Node.Height;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        if (Info is not { } info) return;
        OnBaseAwake(info);
        BuyBtn.AddListener(OnBuyBtn);
        events.Register<OnIAPPurchaseSuccess>(OnPurchase);
    }

    protected override void OnDestroy() => events.UnRegisterAll();

    /// <summary>Writes what the entry sells. The catalogue does not change while the game runs.</summary>
    protected virtual void OnBaseAwake(ShopItemInfo info) => BuyBtn.Node.Find<MyText>("Label")!.Value = info.StorePrice;

    protected virtual void OnBuyBtn() => GameIAPMgr.S.Buy(id);

    private void OnPurchase(OnIAPPurchaseSuccess purchase)
    {
        if (purchase.Product.id != id) return;
        RefreshAll();
        EnumEventSystem.S.Send(EventID.RefreshShopItems);
    }
}
