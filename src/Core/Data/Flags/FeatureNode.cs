/*
 * Wraps the saved state of one feature and marks the shared record dirty on each change. Unlock
 * comes first, since Enable refuses a locked feature; the expiry is only stored and measured here,
 * and passing it does not switch the feature off.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>One feature: reached once for good, and on or off since.</summary>
public sealed class FeatureNode(FeatureData record, FeatureSaveData saveData)
{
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
            // No expiry set means no end.
            if (saveData.expireTime == default) return double.MaxValue;
            // The expiry must be in the same clock that is read here: under ServerClock, once
            // answered, DCServerTime runs eight hours behind UTC.
            var now = Id is nameof(FeatureDefine.EndlessTreasure) or nameof(FeatureDefine.ShoppingCart)
                ? GameClock.S.DCServerTime
                : GameClock.S.serverTime;
            return (saveData.expireTime - now).TotalSeconds;
        }
    }

    public void Unlock()
    {
        saveData.isUnlocked = true;
        saveData.unlockTime = GameClock.S.serverTime;
        // Puts the state into the record under its id, replacing an entry already there.
        record.featureDic[Id] = saveData;
        record.SetDataDirty();
    }

    public void Enable()
    {
        if (!IsUnlocked)
        {
            Log.i($"功能 {Id} 未解锁，无法启用！");
            return;
        }
        // A repeated call keeps the first enableTime.
        if (IsEnabled) return;
        saveData.isEnabled = true;
        saveData.enableTime = GameClock.S.serverTime;
        record.SetDataDirty();
    }

    public void Disable()
    {
        if (!IsEnabled) return;
        saveData.isEnabled = false;
        record.SetDataDirty();
    }

    public void ExpireOn(DateTime time)
    {
        if (saveData.expireTime == time) return;
        saveData.expireTime = time;
        record.SetDataDirty();
    }
}
