using System.Globalization;
using System.Text.RegularExpressions;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The notification that came due while the player was away, as a small card on the home screen. It blocks nothing, and goes
/// when he turns to something else. Arguments: the <see cref="Reminder"/> and the home screen.
/// </summary>
[UIInfoConfig(nameof(ReminderCardPanel), isPermanent: true)]
public sealed partial class ReminderCardPanel : AbstractPanel
{
    /// <summary>Long enough for one popup to follow another, and for a new day to begin.</summary>
    private const float CalmSeconds = 0.6f;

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
        var calm = 0f;
        await Wait.Until(() =>
        {
            calm = UIMgr.S.IsBackHomePanel() && !home.noTouch ? calm + Engine.Current.Clock.DeltaTime : 0;
            return calm >= CalmSeconds || !notifications.HasReminder;
        }, home.Node);
        if (notifications.TakeReminder() is not { } due) return;
        if (UIMgr.S.FindPanel<ReminderCardPanel>() is { } older) older.Show(due);
        else UIMgr.S.OpenPanel<ReminderCardPanel>(due, home);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        home = (HomePanel)args![1]!;
        Show((Reminder)args[0]!);
        LeaveWhenCovered().Forget();
    }

    protected override void AddEvent()
    {
        OnClick(card, OnCard);
        OnClick(closeBtn, Leave);
    }

    private void Show(Reminder due)
    {
        reminder = due;
        title.Value = KeepPrintable(due.Title);
        body.Value = InvitingWords().Replace(KeepPrintable(due.Body), match => match.Groups[1].Value.ToUpperInvariant());
        icon.SpriteName = GetPicture(due.RowId);
    }

    private async Task LeaveWhenCovered()
    {
        await Wait.Until(() => !UIMgr.S.IsBackHomePanel(), Node);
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

    /// <summary>Asks somebody to open the game who, on this card, has done so.</summary>
    [GeneratedRegex(@"\b(?:Open the app and|Open and|Log in now to) (\w)")]
    private static partial Regex InvitingWords();

    /// <summary>The table's texts are strewn with pictographs that our font lacks.</summary>
    private static string KeepPrintable(string text) => string.Concat(text.Where(sign => char.GetUnicodeCategory(sign)
        is not (UnicodeCategory.Surrogate or UnicodeCategory.OtherSymbol or UnicodeCategory.NonSpacingMark or UnicodeCategory.Format))).Trim();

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
