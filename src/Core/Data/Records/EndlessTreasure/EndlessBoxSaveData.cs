using ZendaFramework;

namespace MainGame;

/// <summary>How far the player is in the endless treasure.</summary>
public sealed class EndlessBoxSaveData : IDataClass
{
    private const int LastBox = 22;
    private const int FirstBoxOfLastRound = 15;

    /// <summary>The box to take next.</summary>
    public int unlockId { get; set; } = 1;

    public int starFishCount { get; set; }

    /// <summary>The starfish box being filled.</summary>
    public int starFishBoxId { get; set; } = 1;

    public int iapCount { get; set; }

    public void SetUnlockId(int box) => unlockId = Changed(box);

    public void AddStarFinish(int count) => starFishCount = Changed(Counts.Add(starFishCount, count));

    public void SetStarFishBoxId(int box) => starFishBoxId = Changed(box);

    public void AddIapCount() => iapCount = Changed(Counts.Add(iapCount, 1));

    public void ResetData()
    {
        unlockId = 1;
        starFishCount = 0;
        starFishBoxId = 1;
        iapCount = Changed(0);
    }

    /// <summary>Older versions had boxes that are gone.</summary>
    public override void OnDataLoadFinish()
    {
        if (unlockId > LastBox) unlockId = Changed(FirstBoxOfLastRound);
    }
}
