using Cardwise.Host;
using ZendaFramework;
using Logger = ZendaFramework.Log;

namespace MainGame;

/// <summary>
/// Takes every analytics event of the game, adds the player's id and hands it to the services. An event that is
/// <c>single</c> reaches a service once in the life of the installation. For the main thread; a report never throws.
/// </summary>
public sealed partial class EventReportMgr : TSingleton<EventReportMgr>
{
    private const string LogTag = "[EventLog]:";
    private const string PlayerIdKey = "player_id";

    private readonly Dictionary<EventPlatform, BaseEventReportAdapter> adapters = [];
    private bool isInited;

    /// <summary>Lines about single events are only put together when somebody reads them.</summary>
    public static bool IsLogging => Logger.CurLogFlag.IsHasFlag(Logger.LogFlag.Normal);

    /// <summary>Records report while they are loaded, when the player's own may not be there yet.</summary>
    private static string PlayerId => SaveDataMgr.S.GetGameData()?.uid is { Length: > 0 } uid ? uid : MirthAndroidNativeHelper.S.GetDeviceId();

    public static void Log(string text) => Logger.logGrey(LogTag + text);

    /// <summary>Starts the services that a file of the package names, once. Events before that go nowhere.</summary>
    /// <param name="createAdapter">Null for a service that the game has no adapter for.</param>
    /// <returns>Whether this call has read the file.</returns>
    public bool Init(string configFile, Func<EventPlatform, BaseEventReportAdapter?> createAdapter)
    {
        if (isInited) return false;
        isInited = true;
        Log("init");
        if (ServiceFile.Read<List<EventReportConfig>>(configFile, HostLog.Error) is not { } configs) return false;
        foreach (var config in configs)
        {
            if (config is not { enable: true, platform: { } plat } || adapters.ContainsKey(plat) || createAdapter(plat) is not { } adapter) continue;
            try
            {
                adapter.Init(plat, config.appId);
                adapters.Add(plat, adapter);
            }
            catch (Exception exception)
            {
                HostLog.Error($"Analytics service {(int)plat} does not start", exception);
            }
        }
        return true;
    }

    public BaseEventReportAdapter? GetEventReportAdapter(EventPlatform plat) => adapters.GetValueOrDefault(plat);

    public void ReportEvent(string eventName, EventPlatform plat, bool single) => ReportEvent(eventName, [], plat, single);

    public void ReportEvent(string eventName, string argName, string argValue, EventPlatform plat, bool single) =>
        ReportEvent(eventName, new() { [argName] = argValue }, plat, single);

    /// <param name="args">Gets the player's id, unless it names one.</param>
    public void ReportEvent(string eventName, Dictionary<string, object?> args, EventPlatform plat, bool single)
    {
        try
        {
            if (single && CheckIsReported(eventName, plat)) return;
            args.TryAdd(PlayerIdKey, PlayerId);
            if (plat == EventPlatform.Firebase) EightReportHelper.AddRecord(eventName, args);
            var isTaken = false;
            foreach (var (service, adapter) in adapters)
                if (plat == service || plat == EventPlatform.All) isTaken |= TryHand(adapter, eventName, args);
            if (single && isTaken) MarkReported(eventName, plat);
        }
        catch (Exception exception)
        {
            HostLog.Error($"{eventName} was not reported", exception);
        }
    }

    /// <summary>One service that fails keeps the event from no other.</summary>
    /// <param name="args">Null sends the name alone.</param>
    private static bool TryHand(BaseEventReportAdapter adapter, string eventName, Dictionary<string, object?>? args)
    {
        try
        {
            if (args == null) adapter.ReportEvent(eventName);
            else adapter.ReportEvent(eventName, args);
            return true;
        }
        catch (Exception exception)
        {
            HostLog.Error($"Analytics service {(int)adapter.platform} has failed", exception);
            return false;
        }
    }

    private static bool CheckIsReported(string eventName, EventPlatform plat) => Preferences.GetInt(MarkOf(eventName, plat)) > 0;

    private static void MarkReported(string eventName, EventPlatform plat)
    {
        Preferences.SetInt(MarkOf(eventName, plat), 1);
        Preferences.SaveInBackground();
    }

    private static string MarkOf(string eventName, EventPlatform plat) => $"{plat}_{eventName}";
}
