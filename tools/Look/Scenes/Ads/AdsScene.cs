using MainGame;
using MainGame.Playing;

namespace Cardwise.Look;

public sealed class AdsScene : PlayedScene
{
    public override string About => "the house card that plays in the place of a film, and the strip under the play screen";

    protected override SavedGame Save => new(Level: 72);

    protected override IReadOnlyList<State> Table =>
    [
        new("house-card", _ => GameAdMgr.S.ShowReward(_ => { })),
        new("house-card-over", _ => GameAdMgr.S.ShowReward(_ => { })) { Seconds = 8 },
        new("banner", game =>
        {
            game.Robot.GoToLevel();
            game.WaitFor<HouseBannerPanel>(atMost: 25);
        }) { Save = Save with { BeforeStart = () => AdSettings.S.houseBanners = true } },
    ];
}
