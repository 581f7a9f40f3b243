using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The switch for reminders among the settings. It does not go on while the device forbids notifications.</summary>
public sealed class ReminderSwitch : MyBehaviour
{
    private const int Origin = 4;

    [Bound("Switch")] private readonly Toggle toggle = null!;

    private readonly DeviceSettingsVisit visit = new();

    private static SettingData Settings => SaveDataMgr.S.GetData<SettingData>();

    private bool IsAllowed => this.GetSystem<NotificationSystem>().IsNotificationAuthorized();

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        Show();
        toggle.Changed += OnNotificationBtn;
        EnumEventSystem.S.Register(EventID.OnApplicationContinue, OnContinue);
    }

    protected override void OnDestroy() => EnumEventSystem.S.UnRegister(EventID.OnApplicationContinue, OnContinue);

    private void OnNotificationBtn(bool isOn)
    {
        if (isOn && !IsAllowed)
        {
            visit.Offer(Origin, Origin);
        }
        else
        {
            visit.Forget();
            Settings.SetReminders(isOn);
        }
        Show();
    }

    private void OnContinue(int key, object?[] args)
    {
        visit.End();
        Show();
    }

    /// <summary>Reminders that the device would not let through are off, so that a tap leads to its settings.</summary>
    private void Show()
    {
        if (Settings.isReminders && !IsAllowed) Settings.SetReminders(false);
        toggle.Set(Settings.isReminders, tells: false);
    }
}
