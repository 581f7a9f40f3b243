using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>Shares results of the daily challenge. The first time on each platform is rewarded.</summary>
public sealed partial class ShareSystem : ISystem
{
    private const float AddressPatience = 15;

    private DCShareData? dcShareData;

    /// <summary>The player has left the window to share something, so his return is no hot start.</summary>
    public static bool InSharing { get; set; }

    /// <summary>Where results can be shared. Saves hold the names.</summary>
    public enum SharePlatform
    {
        Facebook = 0,
        Instagram = 1,
    }

    /// <summary>For the first share on each platform.</summary>
    public static class ShareRewards
    {
        public const int FIRST_TIME_SHARE_REWARD = 150;
        public const int REWARD_SOURCE_ID = ItemReason.FirstShare;
    }

    private static ShareData Record => SaveDataMgr.S.GetData<ShareData>();

    public string GetShareLink() => ShareSettings.S.link;

    public string GetStoreUrl() => GetShareLink();

    /// <summary>In coins.</summary>
    public int GetShareRewardAmount() => ShareRewards.FIRST_TIME_SHARE_REWARD;

    public bool CanClaimShareReward(SharePlatform platform) => Record.CanClaimShareReward(platform.ToString());

    public bool HasNeverSharedOnDC() => Record.HasNeverSharedOnDC();

    public void ClaimShareReward(SharePlatform platform)
    {
        if (!CanClaimShareReward(platform)) return;
        this.GetModel<ItemModel>().AddItem(ItemId.Coin, ShareRewards.FIRST_TIME_SHARE_REWARD, ShareRewards.REWARD_SOURCE_ID);
        Record.SetDCShareRewardClaimed(platform.ToString());
        new ShareRewardClaimed(platform).Send();
    }

    public DCShareData? GetDCShareData() => dcShareData;

    public void SetDCShareData(DCShareData? data) => dcShareData = data;

    /// <summary>Opens the screen on which the result becomes a picture.</summary>
    public void TryOpenDCShare(ShareOpenWhere shareWhere, int score, int rank, string displayRank)
    {
        try
        {
            var date = DateHelper.GetNow().ToString("MM/dd/yyyy", CultureInfo.InvariantCulture);
            SetDCShareData(new(score, rank, displayRank, date, SaveDataMgr.S.GetGameData().userName ?? ""));
            SharePanel.Open(shareWhere);
        }
        catch (Exception exception)
        {
            Log.e("TryOpenDCShare error: " + exception.Message);
        }
    }

    /// <summary>Null when the server gives none, as the game's own never does.</summary>
    public async Task<GetS3PreUrlRequest?> GetShareImgUpLoadPreUrl()
    {
        var url = MirthNetHelper.GetRequestUrl("/api/user/common/uploads/", new()
        {
            ["user"] = SaveDataMgr.S.GetGameData().uid, ["suffix"] = "png", ["func"] = "dc_share",
        });
        var reply = await MirthNetHelper.CreatGetRequest(url).Ask<GetS3PreUrlRequest>("get share img url", AddressPatience, GameLog.log_Share);
        return reply?.code == MirthNetHelper.Success ? reply.result : null;
    }
}
