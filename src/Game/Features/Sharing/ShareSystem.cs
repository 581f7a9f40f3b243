using ZendaFramework;

namespace MainGame;

/// <summary>Shares results of the daily challenge. The first time on each platform is rewarded.</summary>
public sealed class ShareSystem : ISystem
{
    private const int RewardReason = 30;

    /// <summary>The player has left the window to share something, so his return is no hot start.</summary>
    public static bool InSharing { get; set; }

    private static ShareData Record => SaveDataMgr.S.GetData<ShareData>();

    /// <summary>In coins.</summary>
    public int GetShareRewardAmount() => 150;

    public bool CanClaimShareReward(SharePlatform platform) => Record.CanClaimShareReward(platform);

    public void ClaimShareReward(SharePlatform platform)
    {
        this.GetModel<ItemModel>().AddItem(ItemId.Coin, GetShareRewardAmount(), RewardReason);
        Record.SetDCShareRewardClaimed(platform);
        EnumEventSystem.S.Send(EventID.ShareRewardClaimed, platform);
    }

    /// <summary>Opens the screen on which the result becomes a picture.</summary>
    public void TryOpenDCShare(ShareOpenWhere shareWhere, int score, int rank, string displayRank) =>
        FeaturePanels.Open("SharePanel", shareWhere, score, rank, displayRank);
}
