/*
 * Shows the offer panels, the offer tiles on the home screen and the banners of the restart panel.
 * The save's Prepare sets when an offer ends, and a state that needs another offer, date or level
 * brings a changed save. The steps then go home before they show anything: Open opens a panel
 * there, Crowd fills the column of tiles, and Warn records purchases and opens the restart panel.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class OffersScene : PlayedScene
{
    public override string About => "the offers: no ads, starter and travel packs, their tiles and their entries in the shop";

    protected override SavedGame Save => new(Level: 72) { Prepare = () => BeginOffer(ShopModel.NoAdsGroupId) };

    protected override IReadOnlyList<State> Table =>
    [
        new("week", Open<LimitedTimeNewPanel>),
        new("final", Open<LimitedTimePanel>) { Save = Save with { Prepare = () => BeginOffer(ShopModel.FinalNoAdsId) } },
        new("four", Open<LimitedMulPanel>),
        new("special", Open<LimitNoAdsPanel>) { Save = Save with { Prepare = () => BeginOffer(ShopModel.SpecialNoAdsId, hours: 24) } },
        new("starter", Open<StarterPanel>),
        new("starter-priced", Open<StarterPanel>) { Save = Save with { BeforeStart = PricedStore.Open } },
        new("travel-1", game => Open(game, () => TourGiftPanel.Open(0, giftType: 1))),
        new("travel-2", game => Open(game, () => TourGiftPanel.Open(0, giftType: 2))),
        new("travel-3", game => Open(game, () => TourGiftPanel.Open(0, giftType: 3))),
        new("shop", Open<ShopPanel>) { Seconds = 3 },
        new("tiles", game => game.Robot.GoHome()) { Save = new(Level: 72) { Date = new(2025, 11, 1, 12, 0, 0), Prepare = EndNoAdsOffer } },
        new("tiles-six", game => Crowd(game, 6)) { Save = AllHolidays(10), Seconds = 0.1f },
        new("tiles-nine", game => Crowd(game, 9)) { Save = AllHolidays(8), Seconds = 0.1f },
        new("banner-starter", game => Warn(game)),
        new("banner-travel", game => Warn(game, 2)),
        new("banner-bag", game => Warn(game, 2, 12)) { Save = Save with { Date = new(2025, 8, 9, 12, 0, 0) } },
        new("banner-treasure", game => Warn(game, 2, 12)),
        new("banner-bundle", game => Warn(game, 2)) { Save = new(Level: 9) },
    ];

    private static void BeginOffer(int shopId, int hours = 48)
    {
        // The end time is set before today's tour is tried. The hours count from now, so the
        // default keeps an offer open for 48 of them.
        SaveDataMgr.S.GetData<ShopData>().SetLimitEndTime(shopId, hours);
        PlayerArchitecture.S.GetModel<ShopModel>().TryUnlockTodayTour();
    }

    /// <summary>
    /// With -1 hours the end lies in the past, so the offer is over from the beginning and only the
    /// tour is left to unlock.
    /// </summary>
    private static void EndNoAdsOffer() => BeginOffer(ShopModel.NoAdsGroupId, hours: -1);

    /// <summary>A reviewer's build has every holiday open that is still to come.</summary>
    private static SavedGame AllHolidays(int month) =>
        new(Level: 72) { Date = new(2025, month, 9, 12, 0, 0), Prepare = EndNoAdsOffer, BeforeStart = () => Switches.IOSChecking.Turn(true) };

    /// <summary>Tiles whose features are off fill the column up.</summary>
    private static void Crowd(PlayedGame game, int count)
    {
        game.Robot.GoHome();
        game.Run(2);
        var column = game.Host.Root.GetBelow<HomeColumn>()!;
        // False sorts before true, so tiles already shown are taken first and hidden ones fill up
        // the rest. With four shown and a count of 6, two hidden ones are switched on. ToList
        // settles the choice before any tile changes.
        foreach (var tile in column.Node.AllBelow<HomeEntry>(includeInactive: true).OrderBy(tile => !tile.IsShown).Take(count).ToList()) tile.Node.Active = true;
        // The column is arranged after the tiles are switched on, so that the added ones get a
        // place too.
        column.Arrange();
    }

    private static void Open<T>(PlayedGame game) where T : AbstractPanel => Open(game, () => UIMgr.S.OpenPanel<T>());

    private static void Open(PlayedGame game, Action open)
    {
        game.Robot.GoHome();
        open();
    }

    /// <summary>
    /// The purchases decide which banner is left to show, with none for "banner-starter".
    /// "banner-bag" and "banner-treasure" buy the same two and differ only in the save's date.
    /// "banner-bundle" buys what "banner-travel" does, but on a level-9 save with no offer begun.
    /// </summary>
    private static void Warn(PlayedGame game, params int[] bought)
    {
        // The purchases are handled before the panel opens, so that it finds them made.
        foreach (var shopId in bought) IAPHandlerController.HandlePurchaseSuccess(GameIAPMgr.S.GetStoreKeyById(shopId), notRestore: false);
        Open(game, () => RestartScoutPanel.Open(RestartScoutPanel.ForCoins, 0, LevelModel.LevelRestartInfo.Nothing with { fullStarGrade = 2 }));
    }
}
