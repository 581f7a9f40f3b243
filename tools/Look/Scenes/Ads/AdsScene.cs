using MainGame;
using MainGame.Playing;

namespace Cardwise.Look;

public sealed class AdsScene : PlayedScene
{
    public override string About => "the house card that plays in the place of a film";

    protected override SavedGame Save => new(Level: 72);

    protected override IReadOnlyList<State> Table =>
    [
        new("house-card", _ => GameAdMgr.S.ShowReward(_ => { })),
        new("house-card-over", _ => GameAdMgr.S.ShowReward(_ => { })) { Seconds = 8 },
    ];
}
