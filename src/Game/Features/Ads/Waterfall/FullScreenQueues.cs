namespace MainGame;

/// <summary>
/// The two queues of one full-screen format. The fixed list serves until the player's ads have earned something; then the units
/// whose price floors fit those earnings take over.
/// </summary>
internal sealed class FullScreenQueues<T>(AdType format, string[] fixedUnits, float minRevenue) where T : FullScreenAd, new()
{
    private const int FirstFloorLayer = 2000;
    private const int MostFloorUnits = 3;

    private readonly Dictionary<string, T> floorUnits = [];
    private AdSerialLoadHandler<T>? fixedQueue;

    /// <summary>For a target below this no unit with a floor is asked.</summary>
    public float MinRevenue { get; set; } = minRevenue;

    public AdSerialLoadHandler<T>? FloorQueue { get; private set; }

    public bool IsFixedReady(int retryCountIfNoReady) => fixedQueue?.ReadyAd(retryCountIfNoReady) != null;

    public bool ShowFixed() => fixedQueue?.ShowAd() == true;

    public void LoadFixed(AdLoadScenario scenario)
    {
        fixedQueue ??= NewAdMgr.BuildFixedQueue(format, fixedUnits, () => new T());
        NewAdMgr.Log($"load {format} serial");
        fixedQueue.StartLoad(scenario);
    }

    /// <summary>Units that have given up get their retries back.</summary>
    public void ReloadFixed(AdLoadScenario scenario)
    {
        fixedQueue?.adsQueue.ForEach(ad => ad.ResetTryReloadCount());
        LoadFixed(scenario);
    }

    public void LoadByFloors(AdLoadScenario scenario, double target, Func<List<Vesk2AdUnit>> getUnits)
    {
        if (target <= 0)
        {
            ReloadFixed(scenario);
            return;
        }
        var units = getUnits();
        var chosen = NewAdMgr.SelectAdUnits(units, target, MinRevenue, MostFloorUnits);
        var ads = chosen.ConvertAll(choice => GetFloorUnit(choice.Unit, choice.Index, units.Count));
        NewAdMgr.Log($"load vesk2 {format} cur revenue:{target}, unit:{string.Join(",", chosen.Select(choice => choice.Floor))}");
        if (FloorQueue == null) (FloorQueue = new()).Init(format, ads, autoNextLife: false);
        else FloorQueue.ChangeAd(ads);
        fixedQueue?.UnRegisterAd();
        fixedQueue = null;
        FloorQueue.ForceStartLoad(scenario);
    }

    private T GetFloorUnit(string id, int index, int count)
    {
        if (floorUnits.TryGetValue(id, out var ad))
        {
            ad.ResetTryReloadCount();
            return ad;
        }
        floorUnits[id] = ad = new T { layer = FirstFloorLayer + count - index, loadId = index + 1 };
        ad.Init(NewAdMgr.CreateVesk2AdConfig(format, id));
        return ad;
    }
}
