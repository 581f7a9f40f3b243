using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The notification that came due while the player was away, as a small card on the home screen. It blocks nothing, and goes
/// when he turns to something else. Its words are its own: a notification speaks English and asks for the game to be opened.
/// Arguments: the <see cref="Reminder"/> and the home screen.
/// </summary>
[UIInfoConfig(nameof(ReminderCardPanel), isPermanent: true)]
public sealed class ReminderCardPanel : AbstractPanel
{
    [Bound] private readonly MyButton card = null!, closeBtn = null!;
    [Bound] private readonly MyText title = null!, body = null!;
    [Bound] private readonly Image icon = null!;

    private Reminder reminder = null!;
    private HomePanel home = null!;
    private bool isLeaving;

    /// <summary>Shows the waiting reminder, if there is one, as soon as the player has the home screen to himself.</summary>
    public static async Task ShowWhenCalm(HomePanel home)
    {
        var notifications = home.GetSystem<NotificationSystem>();
        await Wait.Until(() => home.IsCalm || !notifications.HasReminder, home.Node);
        if (notifications.TakeReminder() is not { } due) return;
        if (UIMgr.S.FindPanel<ReminderCardPanel>() is { } older) older.Show(due);
        else UIMgr.S.OpenPanel<ReminderCardPanel>(due, home);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        home = (HomePanel)args![1]!;
        Show((Reminder)args[0]!);
        LeaveInTime().Forget();
    }

    protected override void AddEvent()
    {
        OnClick(card, OnCard);
        OnClick(closeBtn, Leave);
    }

    private void Show(Reminder due)
    {
        reminder = due;
        var count = SpecialNotifications.GetCount(due.RowId);
        title.Value = I18NMgr.GetCurStr($"Reminder_{due.RowId}_Title", count);
        body.Value = I18NMgr.GetCurStr($"Reminder_{due.RowId}_Text", count);
        icon.SpriteName = GetPicture(due.RowId);
    }

    private async Task LeaveInTime()
    {
        await Wait.Until(() => !UIMgr.S.IsBackHomePanel() || reminder.IsOver(), Node);
        Leave();
    }

    private void OnCard()
    {
        if (isLeaving || home.noTouch) return;
        Leave();
        home.ActOnNotification(reminder.RowId.ToString(CultureInfo.InvariantCulture));
    }

    private void Leave()
    {
        if (isLeaving) return;
        isLeaving = true;
        CloseSelfPanel("Close", 0);
    }

    private static string GetPicture(int rowId) => (rowId, TableMgr.S.tableCfg.GetDataConfig<NotificationDataConfig>().Get(rowId)?.in_game) switch
    {
        (SpecialNotifications.StarBox, _) => "box-blue",
        (SpecialNotifications.LandBox, _) => "box-orange",
        (SpecialNotifications.UnfinishedLevel, _) => "booster-wild",
        (SpecialNotifications.NewLand, _) => "desert-island",
        (_, 4) => "wheel",
        (_, 5) => "coin",
        (_, 6) => "spiral-calendar",
        _ => "bell",
    };
}
