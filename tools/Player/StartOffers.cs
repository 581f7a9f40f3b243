using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>The offers that greet a player at every start, for tests and pictures that are about something else.</summary>
public static class StartOffers
{
    private static IEnumerable<UIMgr.PanelInfo> Panels => UIMgr.S.activePanelInfoList;

    private static bool HasArrived =>
        !UIMgr.S.IsOpenOrLoading<LogoPanel>() && UIMgr.S.FindPanel<HomePanel>() is { } home && !(home.noTouch && UIMgr.S.IsBackHomePanel());

    /// <summary>Closes them unread. The home screen then says what else is due, even after those offers that leave it silent.</summary>
    public static async Task Decline()
    {
        await Until(() => HasArrived);
        while (Panels.FirstOrDefault(IsOffer) is { } info)
        {
            await Until(() => info.abstractPanel != null);
            var offer = info.abstractPanel!;
            offer.CloseSelfPanel();
            if (offer is not OfferPanel { closeCallBack: not null }) PlayerArchitecture.S.GetSystem<ShopSystem>().TryGuide();
        }
    }

    private static bool IsOffer(UIMgr.PanelInfo info) => info.name is nameof(ShoppingCartPanel) or nameof(EndlessBoxPanel)
        || typeof(OfferPanel).IsAssignableFrom(typeof(OfferPanel).Assembly.GetType($"{nameof(MainGame)}.{info.name}"));

    private static Task Until(Func<bool> condition) => condition() ? Task.CompletedTask : Wait.Until(condition, Engine.Current.Root);
}
