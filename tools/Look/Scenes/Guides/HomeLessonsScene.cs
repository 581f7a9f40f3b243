/*
 * Plays the lessons about the win streak and the shop up to a chosen step. The robot goes on until
 * the lesson's panel is there, and the streak steps build on each other: ToPlay runs ToRow first,
 * and streak-gifts adds one tap to ToPlay.
 */
using MainGame;
using MainGame.Playing;

namespace Cardwise.Look;

public sealed class HomeLessonsScene : PlayedScene
{
    public override string About => "the lessons about the win streak and the shop";

    public override float Seconds => 1;

    /// <summary>
    /// Serves the streak states; the shop state puts a save at level 22 in its place.
    /// </summary>
    protected override SavedGame Save => new(Level: 56);

    protected override IReadOnlyList<State> Table =>
    [
        new("streak", game => game.Robot.GoOnUntil<GuideUnlockScoutGiftPanel>()),
        new("streak-row", ToRow),
        new("streak-play", ToPlay),
        new("streak-gifts", game =>
        {
            ToPlay(game);
            game.Tap<SelectLevelPanel>("ScoutGIftBtn");
        }),
        new("shop", game => game.Robot.GoOnUntil<GuideShopPanel>()) { Save = new(Level: 22) },
    ];

    private static void ToRow(PlayedGame game)
    {
        game.Robot.GoOnUntil<GuideUnlockScoutGiftPanel>();
        game.Tap<HomePanel>("StartBtn/Btn");
    }

    private static void ToPlay(PlayedGame game)
    {
        ToRow(game);
        game.Tap<GuideUnlockScoutGiftPanel>("GuideBtn");
    }
}
