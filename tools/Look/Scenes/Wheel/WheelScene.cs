/*
 * Pictures the wheel during a spin, with its prize, and after the free spin, either by tapping its
 * tile or by opening a panel directly.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class WheelScene : PlayedScene
{
    private static readonly SavedGame Turned = new(Level: 72) { Prepare = () => Data<SpinData>().SetFreeSpinTime() };

    public override string About => "the lucky wheel";

    protected override SavedGame Save => new(Level: 72);

    protected override IReadOnlyList<State> Table =>
    [
        new("turning", game => game.Tap<HomePanel>("Spin/Tile")),
        new("prize", game =>
        {
            // Waiting for the reward panel spares a guess at how long the wheel turns.
            game.Tap<HomePanel>("Spin/Tile");
            game.WaitFor<RewardPanel>();
        }),
        new("again", _ => UIMgr.S.OpenPanel<SpinPanel>()) { Save = Turned },
        new("tomorrow", _ => UIMgr.S.OpenPanel<SpinTimePanel>()) { Save = Turned },
    ];
}
