using System.Globalization;
using ZendaFramework;
using Logger = ZendaFramework.Log;

namespace MainGame;

/// <remarks>Price floors: the more a player's last ads have earned, the dearer the units that are asked for him.</remarks>
public sealed partial class NewAdMgr
{
    /// <summary>Until he has seen so many ads, a player counts as new.</summary>
    private const int NewPlayerInters = 25, NewPlayerRewards = 30;

    private Vesk2AdConfig? floors;

    public static AdConfig CreateVesk2AdConfig(AdType adType, string adUnit) => new(AdPlatform.Max, adType, "vesk2", adUnit, 0);

    /// <summary>The cheapest units that ask at least the target, or the dearest when there are too few of those. The dearest comes first.</summary>
    public static List<(int Index, int Floor, string Unit)> SelectAdUnits(List<Vesk2AdUnit>? adUnits, double targetRevenue, float minRevenue, int maxUnits)
    {
        if (adUnits is not { Count: > 0 } || minRevenue > targetRevenue || maxUnits < 1) return [];
        var count = Math.Min(maxUnits, adUnits.Count);
        var all = adUnits.Select((each, index) => (Index: index, Floor: each.revenue, Unit: each.unit));
        var chosen = adUnits[^count].revenue <= targetRevenue ? all.TakeLast(count) : all.Where(each => each.Floor >= targetRevenue).Take(count);
        return [.. chosen.Reverse()];
    }

    /// <summary>A file that cannot be read is tried again at the next use.</summary>
    public void LoadVesk2Config()
    {
        if (floors != null) return;
        floors = ServiceFile.Read<Vesk2AdConfig>(AdFiles.Floors, reason => Logger.e(reason));
        floors?.interstitial?.RemoveAll(each => each?.unit == null);
        floors?.reward?.RemoveAll(each => each?.unit == null);
        if (floors != null) Log("Vesk2 config loaded: " + AdFiles.Floors);
    }

    public List<Vesk2AdUnit> GetVesk2IntAdUnits()
    {
        LoadVesk2Config();
        return floors?.interstitial ?? [];
    }

    public List<Vesk2AdUnit> GetVesk2RewardAdUnits()
    {
        LoadVesk2Config();
        return floors?.reward ?? [];
    }

    /// <summary>Takes floors and minimums from the remote values, each a JSON object of texts. Minimums count only together with floors.</summary>
    public void SetVesk2Config(string? unitIdsConfig, string? minRevenueConfig)
    {
        if (string.IsNullOrEmpty(unitIdsConfig)) return;
        foreach (var (format, list) in ReadTexts(unitIdsConfig))
        {
            if (format is "interstitial" or "interstitial2") SetFloors(format, GetVesk2IntAdUnits(), list);
            else if (format is "reward" or "reward2") SetFloors(format, GetVesk2RewardAdUnits(), list);
        }
        var minimums = ReadTexts(minRevenueConfig);
        if (minimums.TryGetValue("interstitial", out var text)) inters.MinRevenue = ReadMinimum(text);
        if (minimums.TryGetValue("reward", out text)) rewards.MinRevenue = ReadMinimum(text);
    }

    /// <summary>What a thousand ads like the player's last ones would earn.</summary>
    public double GetVesk2AdRevenue(AdType format)
    {
        if (GameUtility.IsVesk2NU() && format == AdType.Banner) return 0;
        var shown = AdsMgr.S.GetAdShowCount(format);
        var isNew = GameUtility.IsVesk2NU() && shown < (format == AdType.Reward ? NewPlayerRewards : NewPlayerInters);
        var target = 1000 * (isNew ? AdsMgr.S.GetLast3AverageAdRevenue(format) : AdsMgr.S.GetLast5AverageAdRevenue(format));
        Log($"has play {shown} times, load vesk2 {format} last {(isNew ? 3 : 5)} revenue:{target}");
        return target;
    }

    public void LoadVesk2Inter(AdLoadScenario scenario) => inters.LoadByFloors(scenario, GetVesk2AdRevenue(AdType.Interstitial), GetVesk2IntAdUnits);

    public void LoadVesk2Reward(AdLoadScenario scenario) => rewards.LoadByFloors(scenario, GetVesk2AdRevenue(AdType.Reward), GetVesk2RewardAdUnits);

    public bool IsVesk2InterReady(int retryCountIfNoReady) => inters.FloorQueue?.ReadyAd(retryCountIfNoReady) != null;

    public bool IsVesk2RewardReady(int retryCountIfNoReady) => rewards.FloorQueue?.ReadyAd(retryCountIfNoReady) != null;

    public bool ShowVesk2Inter() => inters.FloorQueue?.ShowAd() == true;

    public bool ShowVesk2Reward() => rewards.FloorQueue?.ShowAd() == true;

    private static Dictionary<string, string?> ReadTexts(string? json) => JsonHelper.ToObject<Dictionary<string, string?>>(json ?? "") ?? [];

    private static float ReadMinimum(string? text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var minimum) && float.IsFinite(minimum) ? minimum : 0;

    /// <summary>A list of another length was meant for other units.</summary>
    private static void SetFloors(string format, List<Vesk2AdUnit> units, string? list)
    {
        if (list?.Split(',') is not { } parts || parts.Length != units.Count) return;
        Log($"SetVesk2Config {format} {parts.Length} units");
        foreach (var (unit, part) in units.Zip(parts))
            if (int.TryParse(part, CultureInfo.InvariantCulture, out var floor)) unit.revenue = floor;
    }
}
