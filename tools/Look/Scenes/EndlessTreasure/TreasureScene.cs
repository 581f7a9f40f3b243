/*
 * Plays the game to the endless treasure and catches its chain of boxes at rest and in motion. At
 * prepares a save with the next box and the starfish, and Take opens that box; several states
 * share Take and differ only in the save or in the Seconds at which the movement is seen.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class TreasureScene : PlayedScene
{
    public override string About => "the endless treasure";

    protected override SavedGame Save => At(box: 2, starfish: 3);

    protected override IReadOnlyList<State> Table =>
    [
        new("chain", Open),
        new("taking", Take) { Seconds = 0.45f },
        new("moving", Take) { Seconds = 1.6f },
        new("starfish", Take) { Save = At(box: 1, starfish: 3), Seconds = 1.5f },
        new("release", _ => EndlessBoxReleasePanel.Open(100)),
    ];

    private static SavedGame At(int box, int starfish) => new(Level: 46)
    {
        Prepare = () =>
        {
            Data<EndlessBoxSaveData>().SetUnlockId(box);
            Data<EndlessBoxSaveData>().AddStarFinish(starfish);
        },
    };

    private static void Open(PlayedGame game) => EndlessBoxPanel.Open(1);

    private static void Take(PlayedGame game)
    {
        Open(game);
        // Gives the panel a second to appear before the box is opened.
        game.Run(1);
        game.Find<EndlessBoxPanel>()!.OpenNextBox();
    }
}
