/*
 * Shows reminder cards and the prompts that ask for reminders, on a level-72 save. Every number in
 * Rows becomes a state of the same name and goes through Remind, while the other states open their
 * panel directly.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class NotificationsScene : PlayedScene
{
    private static readonly int[] Rows = [103, 102, 105, 201, 202, 302, 403];

    public override string About => "the card of a reminder on the home screen, by its row, and the prompts that ask for reminders";

    protected override SavedGame Save => new(Level: 72);

    protected override IReadOnlyList<State> Table =>
    [
        .. Rows.Select(row => new State($"{row}", game => Remind(game, row))),
        new("recall", _ => NotificationPanel.Open(1)),
        new("offer", _ => OpenNotificationPanel.Open(0)),
        new("offer-gift", _ => OpenNotificationPanel.Open(2)),
        new("first-start", _ => UIMgr.S.OpenPanel<PushPreAuthPanel>()),
    ];

    private static void Remind(PlayedGame game, int row)
    {
        game.Robot.GoHome();
        // The push comes before the game is minimised, so the reminder is already there when the
        // game is restored.
        PlayerArchitecture.S.GetSystem<NotificationSystem>().PushAllNoti("en", row);
        game.Minimise();
        game.Restore();
    }
}
