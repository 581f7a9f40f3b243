/*
 * Shows the holiday packs, each on a date that suits it, together with their home tile and their
 * release panels. The save of a state sets the date and what was bought, and its action goes home
 * and opens the panel by type. Types and states do not share names: the pumpkins use
 * EasterBasketPanel with HalloweenData25, and the picnic uses FoolDayPackPanel with
 * LaborDay25Data.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class HolidayPacksScene : PlayedScene
{
    public override string About => "the packs of the four holidays";

    protected override SavedGame Save => On(11, 2);

    protected override IReadOnlyList<State> Table =>
    [
        new("pumpkins", Open<EasterBasketPanel>),
        new("pumpkins-counting", Open<EasterBasketPanel>) { Save = Save with { Prepare = () => Data<HalloweenData25>().AddBuyCount() } },
        new("pumpkins-ready", Open<EasterBasketPanel>) { Save = Save with { Prepare = OpenTwoPumpkins } },
        new("pumpkins-bursting", game =>
        {
            Open<EasterBasketPanel>(game);
            game.Tap(game.WaitFor<EasterBasketPanel>().Node.AllBelow<EasterBonusItem>()[2].Node.Find("Root/Btn")!);
        }) { Save = Save with { Prepare = OpenTwoPumpkins }, Seconds = 0.55f },
        new("picnic", Open<FoolDayPackPanel>) { Save = On(9, 7) },
        new("picnic-bought", Open<FoolDayPackPanel>) { Save = On(9, 7) with { Prepare = () => Data<LaborDay25Data>().AddBuyCount() } },
        new("seaside", Open<OnceDayPanel>) { Save = On(9, 25) },
        new("voyage", Open<StPatricksDayPanel>) { Save = On(10, 12) },
        new("tile", game => game.Robot.GoHome()),
        new("tile-offline", game =>
        {
            game.Robot.GoHome();
            // Switched off after the home screen is reached, so that the way there is still made
            // online.
            game.IsOnline = false;
        }),
        new("review-pumpkins", Open<EasterBasketReleasePanel>),
        new("review-picnic", Open<FoolDayReleasePackPanel>),
        new("review-voyage", Open<StPatricksDayReleasePanel>),
    ];

    /// <summary>
    /// The order is month, then day: On(11, 2) is 2 November 2025, late in the evening.
    /// </summary>
    private static SavedGame On(int month, int day) => new(Level: 72) { Date = new(2025, month, day, 22, 19, 0) };

    private static void Open<T>(PlayedGame game) where T : AbstractPanel
    {
        game.Robot.GoHome();
        UIMgr.S.OpenPanel<T>();
    }

    /// <summary>
    /// Leaves group 1 with its first two eggs taken and the third, index 2, still closed; that is
    /// the one pumpkins-bursting taps.
    /// </summary>
    private static void OpenTwoPumpkins()
    {
        // Comes first, so that the values written below stand whatever the check does to the data.
        PlayerArchitecture.S.GetSystem<EasterBasketSystem>().Check();
        var basket = Data<HalloweenData25>();
        (basket.groupIndex, basket.buyCount) = (1, 2);
        // These times lie before the scene's date of 2 November, so none of the three eggs is
        // still waiting.
        for (var egg = 0; egg < 3; egg++) basket.SetBonusTime(1, egg, new(2025, 11, 1));
        basket.RecivedBonus(1, 0);
        basket.RecivedBonus(1, 1);
    }
}
