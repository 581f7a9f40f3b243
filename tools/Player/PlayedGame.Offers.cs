using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>The offers that greet a player at every start.</remarks>
public sealed partial class PlayedGame
{
    private static UIMgr.PanelInfo? OpenOffer =>
        UIMgr.S.activePanelInfoList.FirstOrDefault(info => info.abstractPanel is OfferPanel or ShoppingCartPanel || info.name == "EndlessBoxPanel");

    /// <summary>Closes them unread. The home screen then says what else is due, even after those offers that leave it silent.</summary>
    private void DeclineOffers()
    {
        while (true)
        {
            WaitUntil("an offer to open", () => UIMgr.S.activePanelInfoList.All(info => info.abstractPanel != null));
            if (OpenOffer?.abstractPanel is not { } offer) return;
            offer.CloseSelfPanel();
            if (offer is not OfferPanel { closeCallBack: not null }) PlayerArchitecture.S.GetSystem<ShopSystem>().TryGuide();
        }
    }
}
