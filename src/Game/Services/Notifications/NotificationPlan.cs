using Cardwise.Host;
using Newtonsoft.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>What <see cref="InAppNotifications"/> keeps from one run to the next.</summary>
internal sealed class NotificationPlan
{
    private const string Key = "notifications";

    public Dictionary<int, Slot> Slots { get; init; } = [];

    /// <summary>The player has left, and wants to be reminded.</summary>
    public bool IsAway { get; set; }

    public bool IsPushSpecial { get; set; }

    /// <summary>One that cannot be read is replaced by an empty plan, so that it is complained of once.</summary>
    public static NotificationPlan Read()
    {
        try
        {
            if ((Preferences.Has(Key) ? Preferences.GetText(Key) : ReadOldFile()) is not { } text) return new();
            var stored = JsonConvert.DeserializeObject<NotificationPlan>(text);
            if (stored?.Slots?.Values.All(slot => slot is { Reminder: { Title: not null, Body: not null } }) == true) return stored;
            throw new JsonException("It is incomplete.");
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.e($"The plan of notifications cannot be read: {exception.Message}");
            var empty = new NotificationPlan();
            empty.Write();
            return empty;
        }
    }

    public void Write()
    {
        Preferences.SetText(Key, JsonHelper.ToJson(this));
        Preferences.SaveInBackground();
    }

    /// <summary>Older versions kept the plan in a file of its own.</summary>
    private static string? ReadOldFile() =>
        PrivateFolder.Combine("notifications.json") is var path && File.Exists(path) ? File.ReadAllText(path) : null;

    /// <param name="DueAt">A time stamp in milliseconds.</param>
    public sealed record Slot(long DueAt, Reminder Reminder);
}
