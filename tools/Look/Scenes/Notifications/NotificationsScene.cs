using Cardwise.Host;
using MainGame;
using TableDataConfig;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class NotificationsScene : Scene
{
    private static readonly Dictionary<string, Action> Prompts = new()
    {
        ["recall"] = () => UIMgr.S.OpenPanel<NotificationPanel>(1),
        ["offer"] = () => UIMgr.S.OpenPanel<OpenNotificationPanel>(0),
        ["offer-gift"] = () => UIMgr.S.OpenPanel<OpenNotificationPanel>(2),
        ["first-start"] = () => UIMgr.S.OpenPanel<PushPreAuthPanel>(),
    };

    public override string About => "the card of a reminder on the home screen, by its row, and the prompts that ask for reminders";

    public override IReadOnlyList<string> States { get; } = ["103", "102", "105", "201", "202", "302", "403", .. Prompts.Keys];

    public override float Seconds => 6;

    public override void Build(Node root, LookOptions options)
    {
        var state = options.State.Length > 0 ? options.State : States[0];
        if (Prompts.TryGetValue(state, out var open))
        {
            AddLand(root);
            ResMgr.S.Init();
            open();
            return;
        }
        new HomeScene().Build(root, options with { State = "70" });
        TableMgr.S.Init();
        PlayerArchitecture.S.GetSystem<NotificationSystem>().PushAllNoti("en", int.Parse(state));
    }
}
