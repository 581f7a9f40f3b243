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
        if (isOn && !this.GetSystem<NotificationSystem>().IsNotificationAuthorized())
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

    private void Show() => toggle.Set(Settings.isReminders, tells: false);
}
