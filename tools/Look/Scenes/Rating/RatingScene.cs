/*
 * Shows the question for stars and what follows from three or five of them. The save lists
 * RatePanel as an unseen lesson, so the states wait for the panel or tap it instead of opening it.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class RatingScene : PlayedScene
{
    public override string About => "the question for stars";

    protected override SavedGame Save => new(Level: 9) { UnseenLessons = [nameof(RatePanel)] };

    protected override IReadOnlyList<State> Table =>
    [
        new("asking", game => game.WaitFor<RatePanel>()),
        new("three", game => game.Tap<RatePanel>("Star3Btn")),
        new("comment", game =>
        {
            game.Tap<RatePanel>("Close");
            // The first panel must be gone before the second is opened, or the tap on the star
            // could land on the closing one.
            game.WaitUntilClosed<RatePanel>();
            UIMgr.S.OpenPanel<RatePanel>();
            game.Tap<RatePanel>("Star3Btn");
        }),
        new("five", game => game.Tap<RatePanel>("Star5Btn")) { Seconds = 0.45f },
    ];
}
