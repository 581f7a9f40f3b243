/*
 * Leads the player to the device's settings through a DeviceSettingsVisit. The type given to Open
 * picks the text, the picture and the number in the reports. Allowing starts the visit and leaves
 * the panel standing; it goes when the application continues, once the visit is ended. Refusing,
 * by either of two buttons, reports 0 and closes at once.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Offers the way to the device's settings.</summary>
[UIInfoConfig(nameof(OpenNotificationPanel))]
public sealed class OpenNotificationPanel : AbstractPanel
{
    [Bound] private readonly Image icon = null!;
    [Bound] private readonly MyText des = null!;
    [Bound] private readonly MyButton allowBtn = null!, noBtn = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    private readonly DeviceSettingsVisit visit = new();
    private int type;

    /// <summary>
    /// Reports number the occasions differently from Open: type 2 is sent as 3, and a type outside
    /// 0 to 2 as 0.
    /// </summary>
    private int NotifyType => type switch { 0 => 2, 1 => 1, 2 => 3, _ => 0 };

    /// <param name="type">What the player has just done, which chooses words and picture.</param>
    public static void Open(int type) => UIMgr.S.OpenPanel<OpenNotificationPanel>(type);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        type = ListHelper.TryGet(args, 0, 0);
        des.Value = I18NMgr.GetCurStr(type == 2 ? LanguageDefine.openNotification_Des2 : LanguageDefine.openNotification_Des1);
        icon.SpriteName = type == 2 ? "ONP_img2" : "ONP_img1";
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.notification_toast_pop, new() { ["notify_type"] = NotifyType });
    }

    protected override void AddEvent()
    {
        OnClick(allowBtn, OnAllow);
        OnClick(noBtn, OnRefuse);
        OnClick(closeBtn, OnRefuse);
        // Answers a return to the application even if allowBtn was not tapped; the panel then
        // closes without a click report.
        RegisterEvent(EventID.OnApplicationContinue, (_, _) =>
        {
            visit.End();
            CloseSelfPanel();
        });
    }

    private void OnAllow()
    {
        visit.Offer(origin: 4, answerOrigin: 1);
        ReportClick(1);
    }

    private void OnRefuse()
    {
        ReportClick(0);
        CloseSelfPanel("Close", 0);
    }

    private void ReportClick(int button) =>
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.notification_toast_click, new() { ["notify_type"] = NotifyType, ["btn"] = button });
}
