using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The tile beside the play button that opens the challenge's own offer. The layout names it.</summary>
public sealed class DailyChallengShop : MyBehaviour
{
    public int storeId { get; set; }

    public bool redPointActive { get; set; }

    private MyButton Btn => Get<MyButton>()!;

    public void AddEvent() => Btn.AddListener(OnBtnClick);

    public void RemoveEvent() => Btn.RemoveAllListeners();

    public void Refresh()
    {
        Node.Find("RedPoint")!.Active = redPointActive;
        Node.Active = storeId > 0;
        // The layout's words are a discount.
        if (!OutsideServices.Store.HasPrices) Node.Find<MyText>("Label/Text")!.Value = GameIAPMgr.S.GetShopItemInfoById(storeId)?.StorePrice ?? "";
    }

    private void OnBtnClick()
    {
        redPointActive = false;
        Refresh();
        DailyChallengeShopPanel.Open(storeId);
    }
}
