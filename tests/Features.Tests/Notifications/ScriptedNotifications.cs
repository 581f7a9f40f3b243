/*
 * Stands between the game and the desktop's notification helper: calls arrive in Invoke, which
 * notes or answers some and forwards the rest to the helper made by Install.
 */
using System.Reflection;

namespace MainGame.Tests;

/// <summary>The desktop's helper on a device that can forbid notifications, or fail in every call. It notes what it is asked.</summary>
public class ScriptedNotifications : DispatchProxy
{
    private InAppNotifications? desktop;

    public bool IsAllowed { get; set; }

    public bool IsBroken { get; set; }

    public List<NotificationRequest> Requests { get; } = [];

    public List<(int Slot, int Hour, int RowId, string? Title)> Alarms { get; } = [];

    /// <summary>
    /// The generated proxy implements the interface and derives from this class, so it can be cast
    /// back to reach the lists and switches.
    /// </summary>
    public static ScriptedNotifications Create() => (ScriptedNotifications)Create<INotificationHelper, ScriptedNotifications>();

    /// <summary>Before every start.</summary>
    public void Install()
    {
        // The desktop helper is new for each start, while Requests and Alarms go on growing.
        desktop = new InAppNotifications();
        OutsideServices.Notifications = (INotificationHelper)this;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? args)
    {
        if (IsBroken) throw new InvalidOperationException("The helper is broken.");
        if (method!.Name == $"get_{nameof(INotificationHelper.AreNotificationsEnabled)}") return IsAllowed;
        if (args is [NotificationRequest request]) Requests.Add(request);
        // Alarms are recognised by the shape of their six arguments, so a change to that signature
        // would leave the list empty without an error.
        if (args is [int slot, int hour, int, int rowId, var title, _]) Alarms.Add((slot, hour, rowId, (string?)title));
        return method.Invoke(desktop, args);
    }
}
