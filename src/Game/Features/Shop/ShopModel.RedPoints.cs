using ZendaFramework;

namespace MainGame;

/// <remarks>An offer keeps its red dot until the player has looked at it today. Setting it to false says that he has.</remarks>
public sealed partial class ShopModel
{
    private static GameData Game => SaveDataMgr.S.GetGameData();

    public bool limitShopRedPoint { get => IsNew("limitShop"); set => SetNew("limitShop", value); }

    public bool starterRedPoint { get => IsNew("starter"); set => SetNew("starter", value); }

    public bool tourGiftRedPoint { get => IsNew("tourGift"); set => SetNew("tourGift", value); }

    public bool shoppingCartRedPoint { get => IsNew("shoppingCart"); set => SetNew("shoppingCart", value); }

    public bool endlessBoxRedPoint { get => IsNew("endlessBox"); set => SetNew("endlessBox", value); }

    private static bool IsNew(string offer) => !Game.dailyRedPointList.Contains(offer);

    private static void SetNew(string offer, bool isNew)
    {
        if (isNew) Game.dailyRedPointList.Remove(offer);
        else Game.dailyRedPointList.Add(offer);
        Game.SetDataDirty();
        EnumEventSystem.S.Send(EventID.RefreshGiftRedPoint);
    }
}
