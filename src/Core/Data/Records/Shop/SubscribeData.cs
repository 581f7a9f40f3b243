/*
 * Holds the time and payload of a subscription beside two separate lists of claimed reward ids;
 * the setters replace a value and mark the record as changed.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The weekly subscription and the rewards taken for it.</summary>
public sealed class SubscribeData : IDataClass
{
    public DateTime buyTime { get; set; }

    public string payload { get; set; } = "";

    public List<int> claimedRewardId { get; set; } = [];

    public List<int> freeClaimedRewardId { get; set; } = [];

    public DateTime lastClaimedTime { get; set; }

    public void SetBuyTime(DateTime time) => buyTime = Changed(time);

    public void SetPayload(string text) => payload = Changed(text);

    public void SetClaimedRewardId(List<int> rewards) => claimedRewardId = Changed(rewards);

    public void SetFreeClaimedRewardId(List<int> rewards) => freeClaimedRewardId = Changed(rewards);

    public void ClearClaimedRewardId()
    {
        claimedRewardId.Clear();
        // Emptying a list in place assigns nothing, so the change is marked by hand.
        SetDataDirty();
    }

    public void SetLastClaimedTime(DateTime time) => lastClaimedTime = Changed(time);

    /// <summary>
    /// Leaves buyTime and payload as they are. The last assignment marks the two emptied lists as
    /// changed too.
    /// </summary>
    public void ResetAll()
    {
        claimedRewardId.Clear();
        freeClaimedRewardId.Clear();
        lastClaimedTime = Changed(DateTime.MinValue);
    }
}
