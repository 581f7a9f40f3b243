/*
 * Fills a card with the result of a daily challenge, takes a picture of it and offers it to two
 * platforms. OnPanelOpen fetches the result, lets ShowResult prepare the card and the words, and
 * takes the picture last. Facebook gets words and a link, Instagram the picture, or the words when
 * there is none. Both answers arrive in HandleShareResult, which claims the reward or tells the
 * player how it went, and the badges follow on ShareRewardClaimed.
 */
using System.Globalization;
using Cardwise.Host;
using ZendaFramework;
using static MainGame.ShareSystem;

namespace MainGame;

/// <summary>A result as a postcard, to be shared in words or as a picture.</summary>
[UIInfoConfig(nameof(SharePanel))]
public sealed class SharePanel : AbstractPanel
{
    private const string Hashtag = "#unscramble";
    /// <summary>
    /// The most that is taken from each end of the file.
    /// </summary>
    private const int HashedBytes = 100;

    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly ShareRoot shareRoot = null!;
    [Bound] private readonly Node shareContent = null!, stamp = null!, fbShareReward = null!, insShareReward = null!;
    [Bound] private readonly MyText txtName = null!, txtScore = null!, txtRank = null!, txtDate = null!;
    [Bound] private readonly Image shareContentRaw = null!;
    [Bound] private readonly MyButton close = null!, shareFBBtn = null!, shareInsBtn = null!;

    private ShareSystem sharing = null!;
    /// <summary>
    /// Goes into every report of this panel; it stays -1 when there is no result to show.
    /// </summary>
    private int location = -1;
    private string shareText = "";

    public static void Open(ShareOpenWhere where) => UIMgr.S.OpenPanel<SharePanel>(where);

    /// <summary>A quick fingerprint of a picture file, made from its two ends.</summary>
    public static string CalculateImageHash(byte[]? bytes)
    {
        if (bytes is not { Length: > 0 }) return "";
        // Half the length at most, so the two ends never overlap: 300 bytes give the first and the
        // last 100, 5 bytes give two and two without the middle one. A single byte gives count 0
        // and so "00000000".
        var count = Math.Min(bytes.Length / 2, HashedBytes);
        // Each step multiplies by 33 and adds the next byte, and overflow wraps around. The bytes
        // 1 and 2 give 1, then 1 * 33 + 2 = 35, written as "00000023".
        return bytes[..count].Concat(bytes[^count..]).Aggregate(0, (hash, next) => unchecked(hash * 33 + next)).ToString("X8", CultureInfo.InvariantCulture);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        sharing = this.GetSystem<ShareSystem>();
        var where = ListHelper.TryGet(args, 0, ShareOpenWhere.Other);
        // A missing argument counts as Other, which has no result. The card then appears without
        // its stamp, name, score and date, and shareText stays empty.
        var result = where == ShareOpenWhere.Other ? null : sharing.GetDCShareData();
        stamp.Active = txtName.Node.Active = txtScore.Node.Active = txtDate.Node.Active = result != null;
        if (result != null) ShowResult(where, result);
        EventReportMgr.Report(GameReportEvents.daily_challenge_share_page, "location", location);
        RefreshRewardDisplay();
        // Has to come after ShowResult, because the picture is drawn from a copy of the card as it
        // is at this moment.
        shareContentRaw.Sprite = shareRoot.CaptureScreenshot(shareContent);
    }

    protected override void AddEvent()
    {
        OnClick(close, () => CloseSelfPanel("Close", 0));
        OnClick(shareFBBtn, OnShareFacebookClick);
        OnClick(shareInsBtn, OnShareInstagramClick);
        RegisterEvent(EventID.ShareRewardClaimed, (_, _) => RefreshRewardDisplay());
    }

    protected override void OnClose() => shareRoot.ReleaseInstance();

    private void ShowResult(ShareOpenWhere where, DCShareData result)
    {
        location = (int)where;
        // Other never gets here, so the false case is DCSettle, whose words speak of the rank
        // instead of the score.
        var isScore = where == ShareOpenWhere.DCPass;
        title.SetKeyValue(isScore ? LanguageDefine.dc_op3 : LanguageDefine.dc_op4);
        shareText = (isScore
            ? I18NMgr.GetCurStr(LanguageDefine.dc_op5, Figures.Write(result.score), sharing.GetShareLink())
            : I18NMgr.GetCurStr(LanguageDefine.dc_op6, result.displayRank, sharing.GetShareLink())).TrimEnd();
        txtName.Value = result.userName;
        txtScore.Value = I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des3, Figures.Write(result.score));
        txtRank.Value = Figures.Write(result.rank);
        txtDate.Value = result.date;
    }

    private void RefreshRewardDisplay()
    {
        Show(fbShareReward, SharePlatform.Facebook);
        Show(insShareReward, SharePlatform.Instagram);

        void Show(Node badge, SharePlatform platform)
        {
            badge.Active = sharing.CanClaimShareReward(platform);
            // Each badge needs a node named Label with a MyText below it.
            badge.FindBelow("Label")!.Get<MyText>()!.Value = "+" + Figures.Write(sharing.GetShareRewardAmount());
        }
    }

    private void OnShareFacebookClick()
    {
        Report(GameReportEvents.daily_challenge_share_media, SharePlatform.Facebook);
        sharing.ExecuteFacebookShare(shareText, Hashtag, HandleShareResult);
    }

    private void OnShareInstagramClick()
    {
        Report(GameReportEvents.daily_challenge_share_media, SharePlatform.Instagram);
        // The picture's callback brings only the result, so the platform is added here; the way
        // with words alone already brings both.
        if (shareRoot.GetScreenshotTexture() is { } picture)
            sharing.ShareScreenshotToInstagramFeed(picture, shareText, result => HandleShareResult(SharePlatform.Instagram, result));
        else
            sharing.ExecuteInstagramShare(shareText, HandleShareResult);
    }

    /// <summary>Touches no part of the screen, which may have been closed since: the coins are due all the same.</summary>
    private void HandleShareResult(SharePlatform platform, ShareResult result)
    {
        // Reported before the claim, so that the report's reward field still says whether coins
        // were open for this share.
        Report(result == ShareResult.Success ? GameReportEvents.daily_challenge_share_launch : GameReportEvents.daily_challenge_share_fail, platform);
        var isRewarded = sharing.CanClaimShareReward(platform);
        var coins = sharing.GetShareRewardAmount();
        var thanks = platform == SharePlatform.Facebook ? LanguageDefine.dc_op1 : LanguageDefine.dc_op2;
        // The guarded cases must stand before the plain ones. A success pays while the platform's
        // reward is open and later only earns thanks; a failure names the coins still to be had,
        // or falls through to the short toast when there are none.
        switch (result)
        {
            case ShareResult.Success when isRewarded:
                sharing.ClaimShareReward(platform);
                RewardPanel.Open([(ItemId.Coin, coins)], null, title: I18NMgr.GetCurStr(thanks));
                break;
            case ShareResult.Success:
                Toast(thanks);
                break;
            case ShareResult.Cancelled:
                Toast(LanguageDefine.dc_op9);
                break;
            case ShareResult.Failed when isRewarded:
                PublicMessageIconPanel.Open(I18NMgr.GetCurStr(LanguageDefine.dc_op7), I18NMgr.GetCurStr(LanguageDefine.dc_op8, Figures.Write(coins)), "common_offline");
                break;
            default:
                Toast(LanguageDefine.share_failed);
                break;
        }
    }

    private static void Toast(LanguageDefine words) => new DialogTxt(I18NMgr.GetCurStr(words)).Send();

    private void Report(string name, SharePlatform platform) => EventReportMgr.Report(name, new Dictionary<string, object?>
    {
        ["location"] = location, ["reward"] = sharing.CanClaimShareReward(platform) ? 1 : 0, ["media"] = (int)platform,
    });
}
