using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A player of level 50 whose ads come from <see cref="ScriptedAds"/>, with the shipped units. The test starts them.</summary>
public abstract class ScriptedAdTest : PlayerTest
{
    protected ScriptedAdTest()
    {
        OutsideServices.Ads = Service;
        Data<LevelsData>().SetCurLevel(50);
    }

    protected ScriptedAds Service { get; } = new();

    protected static GameAdMgr Ads => GameAdMgr.S;

    /// <summary>In long frames, and for the device's clock too.</summary>
    protected void Pass(double seconds)
    {
        for (var frame = 0; frame < seconds * 4; frame++) Host.Engine.Frame(0.25f);
        Time.Now = Time.Now.AddSeconds(seconds);
    }

    /// <summary>Ends the ad on the screen; the next one is loaded afterwards.</summary>
    protected void Close()
    {
        Service.Tell(AdSignal.Hidden);
        Host.Step(5);
    }

    /// <summary>The units of that name that were asked for since the last time.</summary>
    protected string TakeRequests(string prefix)
    {
        var asked = string.Join(' ', Service.Requests.Where(unit => unit.StartsWith(prefix, StringComparison.Ordinal) && !unit.EndsWith("spare", StringComparison.Ordinal)));
        Service.Requests.Clear();
        return asked;
    }

    protected static void Earn(AdType format, params double[] revenues)
    {
        foreach (var revenue in revenues) AdsMgr.S.OnAdRevenue(revenue, "USD", AdPlatform.Max, "test", "test", format.ToString());
    }

    protected static List<string> ListenToErrors()
    {
        var errors = new List<string>();
        HostLog.Written += Note;
        Engine.Current.Quitting += () => HostLog.Written -= Note;
        return errors;

        void Note(HostLogLevel level, string text)
        {
            if (level == HostLogLevel.Error) errors.Add(text);
        }
    }
}
