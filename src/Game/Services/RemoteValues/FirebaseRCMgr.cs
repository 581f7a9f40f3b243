using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Fetches the remote values once in a run and sends <see cref="EventID.OnFRCFetchFinish"/>. Every reader has a default of its own.</summary>
public sealed class FirebaseRCMgr : TSingleton<FirebaseRCMgr>
{
    private TimeSpan refreshTimeSpan;
    private bool isInited;

    /// <param name="timeSpan">How old values may be and still be used without asking.</param>
    public void Init(TimeSpan timeSpan)
    {
        refreshTimeSpan = timeSpan;
        FirebaseMgr.S.TryAddInitAction(DoInit);
    }

    /// <summary>Empty for a key without a value; null when the service fails.</summary>
    public string? GetValue(string key)
    {
        try
        {
            var value = OutsideServices.RemoteValues.GetText(key);
            Log.Log_SDK($"FRC:key={key},value={value}");
            return value;
        }
        catch (Exception exception)
        {
            LogFailure(exception.Message);
            return null;
        }
    }

    /// <summary>-1 for what is missing, which is no fault, or no number.</summary>
    public double GetDouble(string key)
    {
        if (GetValue(key) is not { Length: > 0 } text) return -1;
        if (double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number)) return number;
        LogFailure($"{key} is no number");
        return -1;
    }

    private static void LogFailure(string problem) => Log.ErrorLog_SDK("FRC: error config：" + problem);

    private void DoInit()
    {
        if (isInited) return;
        isInited = true;
        Log.Log_SDK("FRC init");
        Fetch().Forget();
    }

    private async Task Fetch()
    {
        const ConfigureAwaitOptions HoweverItEnds = ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.SuppressThrowing;
        var fetch = OutsideServices.RemoteValues.Fetch(refreshTimeSpan);
        await fetch.ConfigureAwait(HoweverItEnds);
        Log.Log_SDK("FRC: fetch finish" + fetch.Status);
        if (!fetch.IsCompletedSuccessfully) return;
        await OutsideServices.RemoteValues.Activate().ConfigureAwait(HoweverItEnds);
        Log.Log_SDK("FRC fetched");
        ThreadMgr.S.RunOnMainThread(() => EnumEventSystem.S.Send(EventID.OnFRCFetchFinish));
    }
}
