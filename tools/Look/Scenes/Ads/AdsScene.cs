/*
 * Shows advertising in the running game, either the house card alone or the banner with various
 * panels over it.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class AdsScene : PlayedScene
{
    public override string About => "the house card that plays in the place of a film, and the strip under the play screen";

    protected override SavedGame Save => new(Level: 72);

    /// <summary>
    /// Without a state the first row is drawn. The second row differs from it only in waiting 8
    /// seconds instead of 2.
    /// </summary>
    protected override IReadOnlyList<State> Table =>
    [
        new("house-card", _ => GameAdMgr.S.ShowReward(_ => { })),
        new("house-card-over", _ => GameAdMgr.S.ShowReward(_ => { })) { Seconds = 8 },
        new("banner", game => game.Robot.GoToLevel()) { Save = WithBanners },
        OverBanner("banner-pause", game => game.Tap<GamePanel>("SettingBtn")),
        OverBanner("banner-rules", _ => UIMgr.S.OpenPanel<HowToPlayPanel>()),
        OverBanner("banner-shop", _ => UIMgr.S.OpenPanel<ShopPanel>()),
        OverBanner("banner-result", game => game.Robot.PlayUntil<SettlePanel>()),
    ];

    /// <summary>
    /// The setting is made before the game starts, after PlayedScene's own preparation.
    /// </summary>
    private SavedGame WithBanners => Save with { BeforeStart = () => AdSettings.S.houseBanners = true };

    /// <summary>
    /// Enters the level first, so that the panel opens over the play screen and its banner.
    /// </summary>
    private State OverBanner(string name, Action<PlayedGame> open) => new(name, game =>
    {
        game.Robot.GoToLevel();
        open(game);
    }) { Save = WithBanners };
}
