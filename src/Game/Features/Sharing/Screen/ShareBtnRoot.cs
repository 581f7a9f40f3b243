/*
 * Shows one of two share buttons: the one with the coins while a platform still has a reward to
 * claim, else the plain one. The choice is made on creation and again on ShareRewardClaimed. The
 * owner hands over the result with SetShareData, and a tap on either button reports it and passes
 * it on to ShareSystem.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The way to share a result: with the coins that it earns, as long as it earns any.</summary>
public sealed class ShareBtnRoot : MyBehaviour
{
    private readonly EventRegister events = new(EnumEventSystem.S);

    [Bound] private readonly MyButton shareBtn = null!, shareBtnWithReward = null!;
    [Bound("ShareBtnWithReward/Reward/Content/Label")] private readonly MyText shareReward = null!;

    /// <summary>
    /// Until SetShareData is called, this holds zeros, and a Where of 0 reads as DCPass.
    /// </summary>
    private (ShareOpenWhere Where, int Score, int Rank, string DisplayRank) result;

    private ShareSystem Sharing => this.GetSystem<ShareSystem>();

    public void SetShareData(ShareOpenWhere shareWhere, int score, int rank, string displayRank) => result = (shareWhere, score, rank, displayRank);

    public bool IsCanClaimShareReward() => Enum.GetValues<ShareSystem.SharePlatform>().Any(Sharing.CanClaimShareReward);

    public void RefreshButtonState()
    {
        shareBtnWithReward.Node.Active = IsCanClaimShareReward();
        shareBtn.Node.Active = !shareBtnWithReward.Node.Active;
        shareReward.Value = "+" + Figures.Write(Sharing.GetShareRewardAmount());
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        shareBtn.AddListener(OnShareClick);
        shareBtnWithReward.AddListener(OnShareClick);
        events.Register(EventID.ShareRewardClaimed, (_, _) => RefreshButtonState());
        RefreshButtonState();
    }

    /// <summary>
    /// The event system outlives this object, and without this it would go on calling
    /// RefreshButtonState for destroyed buttons.
    /// </summary>
    protected override void OnDestroy() => events.UnRegisterAll();

    private void OnShareClick()
    {
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.daily_challenge_share_click, new()
        {
            ["location"] = (int)result.Where, ["reward"] = IsCanClaimShareReward() ? 1 : 0,
        });
        Sharing.TryOpenDCShare(result.Where, result.Score, result.Rank, result.DisplayRank);
    }
}
