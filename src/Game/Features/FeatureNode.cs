using ZendaFramework;

namespace MainGame;

/// <summary>One feature: reached once for good, and on or off since.</summary>
public sealed class FeatureNode(FeatureData record, FeatureSaveData saveData)
{
    public event Action<bool>? OnUnlockChanged;

    public event Action<bool>? OnEnabledChanged;

    /// <summary>The names of the features that must be unlocked before this one.</summary>
    public List<string> Dependencies { get; } = [];

    public FeatureSaveData saveData { get; } = saveData;

    public string Id => saveData.id;

    public bool IsUnlocked => saveData.isUnlocked;

    public bool IsEnabled => saveData.isEnabled;

    /// <summary>Seconds until the feature goes off; -1 when it is off.</summary>
    public double GetLeftSec
    {
        get
        {
            if (!IsEnabled) return -1;
            if (saveData.expireTime == default) return double.MaxValue;
            var now = Id is nameof(FeatureDefine.EndlessTreasure) or nameof(FeatureDefine.ShoppingCart)
                ? GameClock.S.DCServerTime
                : GameClock.S.serverTime;
            return (saveData.expireTime - now).TotalSeconds;
        }
    }

    /// <summary>False when it was unlocked before.</summary>
    public bool Unlock()
    {
        if (IsUnlocked) return false;
        saveData.isUnlocked = true;
        saveData.unlockTime = GameClock.S.serverTime;
        record.featureDic[Id] = saveData;
        record.SetDataDirty();
        OnUnlockChanged?.Invoke(true);
        return true;
    }

    /// <summary>False when it is locked, or was on before.</summary>
    /// <param name="goesOn">It was off while the clock showed another day.</param>
    public bool Enable(bool goesOn = false)
    {
        if (!IsUnlocked) Log.i($"功能 {Id} 未解锁，无法启用！");
        if (!IsUnlocked || IsEnabled) return false;
        if (!goesOn) saveData.enableTime = GameClock.S.serverTime;
        SetEnabled(true);
        return true;
    }

    public void Disable()
    {
        if (IsEnabled) SetEnabled(false);
    }

    public void ExpireOn(DateTime time)
    {
        if (saveData.expireTime == time) return;
        saveData.expireTime = time;
        record.SetDataDirty();
    }

    private void SetEnabled(bool isOn)
    {
        saveData.isEnabled = isOn;
        record.SetDataDirty();
        OnEnabledChanged?.Invoke(isOn);
    }
}
