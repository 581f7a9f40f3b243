/*
 * Wraps the platform's notification helper, so that the rest of the class never handles its
 * exceptions. Calls with an answer go through Ask, and those without one through Tell, which
 * itself uses Ask. At the start InitAndroidNoti also copies the message table into the helper's
 * database when an upgrade is due. The planning code sets and cancels its alarms through the
 * private methods here.
 */
using System.Runtime.CompilerServices;
using ZendaFramework;

namespace MainGame;

/// <remarks>The calls to the helper. One that fails is logged and answers false or nothing; the game goes on.</remarks>
public sealed partial class NotificationSystem
{
    private static string English => I18NMgr.GetLanCode(AllLanguage.English);

    public bool IsNotificationAuthorized() => AreNotificationsEnabled();

    /// <summary>
    /// A helper that fails also gives false, so callers cannot tell "not allowed" from "could not
    /// ask".
    /// </summary>
    public bool AreNotificationsEnabled() => Ask(helper => helper.AreNotificationsEnabled);

    public bool IsNotificationListenersEnabled() => Ask(helper => helper.IsNotificationListenersEnabled);

    public bool CanShowRequestPermissionRationale() => Ask(helper => helper.CanShowRequestPermissionRationale);

    public void RequestNotificationPermission() => Tell(helper => helper.Request(NotificationRequest.Permission));

    public void RequestExactAlarmPermission() => Tell(helper => helper.Request(NotificationRequest.ExactAlarms));

    /// <summary>
    /// The text replaces the method's name in the log of a failure.
    /// </summary>
    public void OpenNotificationSettings() => Tell(helper => helper.Request(NotificationRequest.SettingsScreen), "打开通知设置失败：");

    /// <summary>The player has had today's special notification.</summary>
    public bool IsPushSpecial() => Ask(helper => helper.IsPushSpecial);

    /// <summary>
    /// True means that the special one has been had, and PushSpecial then plans no other; false
    /// makes room for one again.
    /// </summary>
    public void SetIsPushSpecial(bool isBlocked) => Tell(helper => helper.IsPushSpecial = isBlocked);

    public void CleanAllNoti() => Tell(helper => helper.CleanAllNoti());

    public void RemoveAllDelivered() => CleanAllNoti();

    public void RemoveAllDelivered_Android() => CleanAllNoti();

    /// <summary>Also takes back what waits for the home screen.</summary>
    public void CleanShowNoti()
    {
        CleanAllNoti();
        // Clearing the helper's notifications does not touch this field, so HasReminder could stay
        // true without this line.
        due = null;
    }

    public void SetAB(string key, int value)
    {
        Tell(helper => helper.SetAb(key, value));
        GameLog.log_Notification($"SetAB {key} {value}");
    }

    public bool UpdateDB(int id, string[] keys, string[] values) => Ask(helper => helper.UpdateDB(id, keys, values));

    /// <summary>
    /// Ask gives null on failure, which becomes an empty text here.
    /// </summary>
    public string TestDb(int id, string language) => Ask(helper => helper.TestDb(id, language)) ?? "";

    public void PrintDB() => Tell(helper => helper.PrintDB());

    public void PushTest() => PushAllNoti(English, null);

    /// <summary>Delivers a row at once, to see what it looks like.</summary>
    public void PushAllNoti(string language, int? id)
    {
        Tell(helper => helper.PushNow(language, id));
        // Picks up the delivered row at once, without waiting for the player to leave and come
        // back.
        KeepDelivered();
    }

    private void InitAndroidNoti()
    {
        SetAB("push_flow_group", 0);
        TryInitJarDB();
    }

    private static void TryInitJarDB()
    {
        // The helper is asked about the version code plus one, so code 41 asks for 42. A failed
        // call counts as not due, and the table is then left alone.
        var isDue = TryUpgradeDB(GameUtility.GetVersionCode() + 1);
        if (isDue) InitAndroidNotiDB();
        GameLog.log_Notification(isDue ? "推送数据库初始化成功" : "推送数据库不需要初始化");
    }

    private static void InitAndroidNotiDB()
    {
        foreach (var row in Rows.data.Values)
        {
            // A row without a title is still inserted, by its id alone. The others carry two keys
            // made of the English language code and a suffix, in the same order as their values.
            if (string.IsNullOrEmpty(row.title)) InsertToDB(row.id, [], []);
            else InsertToDB(row.id, [$"{English}_title", $"{English}_body"], [row.title, row.content]);
        }
    }

    private static bool TryUpgradeDB(int version) => Ask(helper => helper.TryUpgradeDB(version));

    /// <summary>
    /// The answer is dropped: a row that fails is logged, and the loop goes on with the next.
    /// </summary>
    private static void InsertToDB(int id, string[] keys, string[] values) => Ask(helper => helper.InsertToDB(id, keys, values));

    /// <summary>
    /// The slot is the id by which CancelAlarm later takes the alarm back.
    /// </summary>
    private static void SetDailyActivityNotificationAlarm(int slot, string title, string body, int hour, int minute, int rowId) => Tell(helper =>
    {
        // Title and body go together: if either is empty neither is passed, and the row id alone
        // names the message.
        if (string.IsNullOrEmpty(title) || string.IsNullOrEmpty(body)) helper.SetAlarm(slot, hour, minute, rowId);
        else helper.SetAlarm(slot, hour, minute, rowId, title, body);
    });

    private static void CancelAlarm(int slot) => Tell(helper => helper.CancelAlarm(slot));

    private static void SetFCMOpen(bool isOpen) => Tell(helper => helper.SetFCMOpen(isOpen));

    /// <summary>
    /// The caller's name is handed on by hand; left to the attribute, Ask would log every failure
    /// here as "Tell". The true is there only because Ask needs a result.
    /// </summary>
    private static void Tell(Action<INotificationHelper> call, [CallerMemberName] string what = "") => Ask(helper =>
    {
        call(helper);
        return true;
    }, what);

    private static T? Ask<T>(Func<INotificationHelper, T?> call, [CallerMemberName] string what = "")
    {
        try
        {
            // The helper is fetched inside the try, so a failure to get it is caught as well. The
            // default is false for a bool and null for a text or a reminder.
            return call(OutsideServices.Notifications);
        }
        catch (Exception exception)
        {
            Log.e($"Notification helper: {what} {exception.Message}");
            return default;
        }
    }
}
