/*
 * Shows the subscription offer, the shop and the wheel, each with and without a subscription, and
 * the frames in the profile editor. Both variants use the same Open, and Subscribed only puts a
 * finished purchase in front of it.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class SubscriptionScene : PlayedScene
{
    public override string About => "the weekly subscription; its ways in need --switch SubscribeOpen=on";

    protected override SavedGame Save => new(Level: 72)
    {
        Prepare = () =>
        {
            Data<GameData>().userName = "Marina";
            Data<SpinData>().SetFreeSpinTime();
        },
    };

    protected override IReadOnlyList<State> Table =>
    [
        new("offer", Open<WeekSubscribePanel>),
        new("subscribed", Subscribed(Open<WeekSubscribePanel>)),
        new("shop", Open<ShopPanel>),
        new("shop-subscribed", Subscribed(Open<ShopPanel>)),
        new("wheel", Open<SpinPanel>),
        new("wheel-subscribed", Subscribed(Open<SpinPanel>)),
        new("frames", game =>
        {
            Open<EditProfilePanel>(game);
            game.Tap<EditProfilePanel>("FrameBtn");
        }),
    ];

    private static void Open<T>(PlayedGame game) where T : AbstractPanel
    {
        game.Robot.GoHome();
        UIMgr.S.OpenPanel<T>();
    }

    /// <summary>
    /// Building the table buys nothing: this returns a step that runs later with the game. For
    /// "shop-subscribed" it finishes the weekly purchase, goes home and opens ShopPanel, so the
    /// panel opens with the subscription already bought.
    /// </summary>
    private static Action<PlayedGame> Subscribed(Action<PlayedGame> then) => game =>
    {
        OutsideServices.Store.Finish(new("weekly", "1", Kind: ProductKind.Subscription));
        then(game);
    };
}
