using ZendaFramework;

namespace MainGame;

/// <summary>An entry of the shop's column. One that cannot be bought any more takes no room.</summary>
public abstract class ShopItemBase : MyBehaviour
{
    private readonly EventRegister events = new(EnumEventSystem.S);

    /// <summary>What is bought here, by its id in the shop; negative for an entry that only holds others.</summary>
    public int id { get; set; } = -1;

    protected ShopItemInfo Info => GameIAPMgr.S.GetShopItemInfoById(id)!;

    public virtual bool IsCanShow() => id < 0 || Info.IsCanBuy();

    /// <param name="isPlayAnim">It comes in while the player watches.</param>
    public virtual void Show(bool isPlayAnim) => Node.Active = true;

    public void Hide() => Node.Active = false;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        if (id < 0) return;
        Node.Find<MyText>("BuyBtn/Label")!.Value = Info.displayPrice;
        Node.Find<MyButton>("BuyBtn")!.AddListener(() => GameIAPMgr.S.Buy(id));
        events.Register(EventID.OnIAPPurchaseSuccess, OnIAPPurchaseSuccess);
    }

    protected override void OnDestroy() => events.UnRegisterAll();

    private void OnIAPPurchaseSuccess(int key, object?[] args)
    {
        if (ListHelper.TryGet<ShopItemInfo>(args, 0)?.id == id) EnumEventSystem.S.Send(EventID.RefreshShopItems);
    }
}
