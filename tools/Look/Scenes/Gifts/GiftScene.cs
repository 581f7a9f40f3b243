/*
 * Shows the letter in two ways: brought up by the game for a player at level 30, and opened
 * directly with a short message.
 */
using MainGame;
using MainGame.Playing;

namespace Cardwise.Look;

public sealed class GiftScene : PlayedScene
{
    public override string About => "a letter from the makers";

    protected override SavedGame Save => new(Level: 30);

    protected override IReadOnlyList<State> Table =>
    [
        new("gift", game => game.WaitFor<SorryPanel>())
        {
            // This flag makes the difference: the state's action opens nothing and just waits for
            // the panel.
            Save = Save with { Prepare = () => Data<JournalData>().SetIsParticipatingInCompensation(true) },
        },
        new("letter", _ => SorryPanel.Open(new("news", "", 0, "Thank you", "New levels are on their way.", []), isFirst: false)),
    ];
}
