using ZendaFramework;

namespace MainGame;

/// <summary>
/// Which features the player has reached and which are on now. The endless treasure is on from Monday to Thursday of the
/// daily clock, the shopping cart on the other days.
/// </summary>
public sealed class FeatureSystem : ISystem
{
    private const int LostWordLevel = 14;
    private const int WeekdayFeaturesLevel = 45;

    private readonly Dictionary<string, FeatureNode> features = [];

    private static bool IsTreasureDay => EventWeek.IsFirstPart(GameClock.S.DCServerTime);

    public void OnInit()
    {
        var record = SaveDataMgr.S.GetData<FeatureData>();
        foreach (var id in Enum.GetNames<FeatureDefine>())
            features.Add(id, new FeatureNode(record, record.featureDic.GetValueOrDefault(id) ?? new FeatureSaveData { id = id }));
        EnumEventSystem.S.Register(EventID.NewDayByLocal, OnNewDay);
    }

    public void OnDeinit() => EnumEventSystem.S.UnRegister(EventID.NewDayByLocal, OnNewDay);

    /// <summary>The feature, or null when there is none of that name.</summary>
    public FeatureNode? GetFeature(string id)
    {
        var feature = features.GetValueOrDefault(id);
        if (feature == null) Log.i($"功能 {id} 不存在！");
        return feature;
    }

    public bool IsEnabled(FeatureDefine feature) => IsEnabled(feature.ToString());

    /// <summary>A feature ends at its own time, which is rarely the player's midnight.</summary>
    public bool IsEnabled(string id)
    {
        if (GetFeature(id) is not { IsEnabled: true } feature) return false;
        if (feature.GetLeftSec < 1) RefreshFeatureState();
        return feature.IsEnabled;
    }

    public bool ScoutGiftIsUnlock() => IsEnabled(FeatureDefine.ScoutGift);

    public void UnlockFeature(FeatureDefine feature, bool isEnabled) => UnlockFeature(feature.ToString(), isEnabled);

    /// <summary>Notes that the player has reached a feature. Doing so again neither locks nor enables it.</summary>
    public void UnlockFeature(string id, bool isEnabled)
    {
        if (GetFeature(id) is not { } feature) return;
        if (feature.IsUnlocked)
        {
            Log.i($"功能 {id} 已经解锁！");
            return;
        }
        if (feature.Dependencies.Find(other => GetFeature(other) is not { IsUnlocked: true }) is { } locked)
        {
            Log.i($"功能 {id} 的依赖 {locked} 未解锁！");
            return;
        }
        feature.Unlock();
        if (isEnabled) feature.Enable();
    }

    public void EnableFeature(string id) => GetFeature(id)?.Enable();

    public void DisableFeature(string id) => GetFeature(id)?.Disable();

    /// <summary>Unlocks what the player's level has reached.</summary>
    public void OnLevelPass()
    {
        var level = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        if (level > LostWordLevel) UnlockFeature(FeatureDefine.LostWord, isEnabled: true);
        if (level <= WeekdayFeaturesLevel) return;

        // What ended while nobody looked ends first, or a new end would let it go on.
        RefreshFeatureState();
        var isTreasureDay = IsTreasureDay;
        UnlockFeature(FeatureDefine.EndlessTreasure, isTreasureDay);
        UnlockFeature(FeatureDefine.ShoppingCart, !isTreasureDay);
        SetExpiry(isTreasureDay ? FeatureDefine.EndlessTreasure : FeatureDefine.ShoppingCart);
    }

    /// <summary>Turns the features of the weekdays on and off.</summary>
    public void RefreshFeatureState()
    {
        foreach (var feature in features.Values.Where(feature => feature.IsUnlocked))
        {
            if (feature.saveData.expireTime != default && IsOver(feature)) feature.Disable();
            if (feature.IsEnabled) continue;
            if (feature.Id == nameof(FeatureDefine.EndlessTreasure) && IsTreasureDay)
            {
                // The clock may have left this week for a while.
                var goesOn = feature.saveData.expireTime >= GameClock.S.DCServerTime;
                SetExpiry(FeatureDefine.EndlessTreasure);
                feature.Enable(goesOn);
                if (!goesOn) SaveDataMgr.S.GetData<EndlessBoxSaveData>().ResetData();
            }
            if (feature.Id == nameof(FeatureDefine.ShoppingCart) && !IsTreasureDay)
            {
                SetExpiry(FeatureDefine.ShoppingCart);
                feature.Enable();
            }
        }
    }

    /// <summary>A clock that is put back may also come to the other one's days.</summary>
    private static bool IsOver(FeatureNode feature) =>
        GameClock.S.DCServerTime > feature.saveData.expireTime || IsTreasureDay != (feature.Id == nameof(FeatureDefine.EndlessTreasure));

    internal static DateTime GetNextEnd(string feature) =>
        EventWeek.GetEnd(isOfFirstPart: feature == nameof(FeatureDefine.EndlessTreasure), GameClock.S.DCServerTime);

    private void SetExpiry(FeatureDefine feature) => features[feature.ToString()].ExpireOn(GetNextEnd(feature.ToString()));

    private void OnNewDay(int key, object?[] param) => RefreshFeatureState();
}
