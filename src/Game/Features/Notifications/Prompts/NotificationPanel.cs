/*
 * Asks the player about reminders with one of three texts and turns his tap into a yes or no. Open
 * passes the reason and the optional callback by position, OnPanelOpen unpacks them in the same
 * order, and both buttons end in Answer, which reports, stores a yes, closes and only then calls
 * back.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Asks again whether the player wants reminders.</summary>
[UIInfoConfig(nameof(NotificationPanel))]
public sealed class NotificationPanel : AbstractPanel
{
    [Bound] private readonly MyText content = null!;
    [Bound] private readonly MyButton allow = null!, cancelBtn = null!;

    private int _id;
    private Action<bool>? _callback;

    /// <param name="reason">Which of three it gives.</param>
    /// <param name="answer">Hears whether the player allows them.</param>
    public static void Open(int reason, Action<bool>? answer = null) => UIMgr.S.OpenPanel<NotificationPanel>(reason, answer);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        _id = ListHelper.TryGet(args, 0, 0);
        _callback = args?.ElementAtOrDefault(1) as Action<bool>;
        // A reason other than 2 or 3 gets the first text, but _id keeps the number as it came for
        // the report.
        content.Value = I18NMgr.GetCurStr(_id switch
        {
            3 => LanguageDefine.notice_pop_content3,
            2 => LanguageDefine.notice_pop_content2,
            _ => LanguageDefine.notice_pop_content1,
        });
    }

    protected override void AddEvent()
    {
        OnClick(allow, () => Answer(true));
        OnClick(cancelBtn, () => Answer(false));
    }

    private void Answer(bool isAllowed)
    {
        EventReportMgr.S.ReportEvent(GameReportEvents.notification_toast_click, plat: EventPlatform.Firebase, single: false, args: new()
        {
            ["notify_type"] = _id,
            ["lifetime"] = SaveDataMgr.S.GetGameData().GetLifeDay(),
            ["btn"] = isAllowed ? 1 : 0,
        });
        if (isAllowed)
        {
            SaveDataMgr.S.GetData<SettingData>().SetReminders(true);
            // Not awaited: the callback hears true for the tap, whatever the device's own question
            // brings.
            this.GetSystem<NotificationSystem>().RequestPermissionAsync().Forget();
        }
        CloseSelfPanel("Close", 0);
        _callback?.Invoke(isAllowed);
    }
}
