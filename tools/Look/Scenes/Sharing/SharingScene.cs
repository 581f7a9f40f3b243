/*
 * Shows the postcard for a daily challenge result, opened from two places, together with the
 * result screen and the step after tapping a share button.
 */
using MainGame;
using MainGame.Playing;

namespace Cardwise.Look;

public sealed class SharingScene : PlayedScene
{
    public override string About => "a result of the daily challenge as a postcard";

    protected override SavedGame Save => new(Level: 9);

    protected override IReadOnlyList<State> Table =>
    [
        new("score", _ => Open(ShareOpenWhere.DCPass)),
        new("rank", _ => Open(ShareOpenWhere.DCSettle)),
        new("result", game => game.ShowChallengeResult(score: 412, oldRank: 90, newRank: 28)),
        new("reward", game =>
        {
            Open(ShareOpenWhere.DCPass);
            game.Tap<SharePanel>("ShareInsBtn");
        }),
    ];

    /// <summary>
    /// The score of 412 and the rank of 28 match the ones that "result" passes, so the states tell
    /// of the same challenge.
    /// </summary>
    private static void Open(ShareOpenWhere where) => PlayerArchitecture.S.GetSystem<ShareSystem>().TryOpenDCShare(where, 412, 28, "97.3");
}
