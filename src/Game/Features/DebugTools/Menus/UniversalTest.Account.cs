/*
 * Cheat buttons that drive the login, the cloud save and the profile, and write outcomes to the
 * log. Upload and download each ask DataHelper for an address and use it within the same press.
 * The login buttons read OutsideServices.Login, where a null account counts as logged out. The
 * methods share no state of their own; they act on the player's actual record and the running
 * services.
 */
using ZendaFramework;

namespace MainGame;

/// <remarks>The login, the cloud copy and the profile. An address is logged without its query, which holds its ticket.</remarks>
public sealed partial class UniversalTest
{
    [ABTestBtn]
    private static async Task LG() => GameLog.log_FB($"loginId: {await DataHelper.GetLoginId(Player.uid)}");

    [ABTestBtn]
    private static async Task 上载()
    {
        var url = await DataHelper.GetFBUpLoadUrl();
        GameLog.log_FB("获取上载url: " + CloudRequests.WithoutQuery(url));
        GameLog.log_FB($"上载结果: {await DataHelper.SaveToS3ByUrl(url)}");
    }

    [ABTestBtn]
    private static async Task 下载()
    {
        var url = await DataHelper.GetFBDownloadUrl();
        GameLog.log_FB("获取下载url: " + CloudRequests.WithoutQuery(url));
        // The copy may be null; the log then shows no uid and level 0, and nothing is offered.
        var copy = DataHelper.GetDataFromS3(await DataHelper.GetS3Data(url));
        GameLog.log_FB($"data: {copy?.uid} {copy?.curLevel ?? 0}");
        if (copy != null) await FaceBookHelper.OfferCloudCopy();
    }

    [ABTestBtn]
    private void FBLimit() => FaceBookHelper.LoginLimit(isLoggedIn =>
    {
        // Runs in the login callback, so the reward is tried only once the login is reported as
        // done.
        if (isLoggedIn) this.GetSystem<FaceBookSystem>().TryClaimFbReward();
    });

    [ABTestBtn]
    private static void FBRead() => FaceBookHelper.Login(null);

    [ABTestBtn]
    private static void FB初始化状态() => GameLog.log_FB($"FB 初始化状态: {OutsideServices.Login.IsReady}");

    [ABTestBtn]
    private static void FBINFO()
    {
        var account = OutsideServices.Login.Account;
        GameLog.log_FB(account == null ? "未登录 FB" : "已登录 FB");
        if (account != null) GameLog.log_FB("fb UserId: " + account.AccountId);
    }

    [ABTestBtn]
    private static void 退出登录()
    {
        // Read before LogOut, since the log line must tell the state at the moment of the press.
        var wasLoggedIn = OutsideServices.Login.IsLoggedIn;
        if (wasLoggedIn) OutsideServices.Login.LogOut();
        GameLog.log_FB(wasLoggedIn ? "fb 已登出" : "fb 还未登录");
    }

    [ABTestBtn]
    private static void 过期()
    {
        if (OutsideServices.Login.Account is { } account) GameLog.log_FB($"fbtoken 过期时间: {DateTimeOffset.FromUnixTimeSeconds(account.Expires)}");
    }

    [ABTestBtn]
    private void proP() => this.GetSystem<ProfileSystem>().TryPushProfileData();

    [ABTestBtn]
    private static void 清除profile()
    {
        Player.propItems.Clear();
        (Player.userName, Player.headId, Player.headFrameId) = (null, -1, -1);
        // The fields above are set directly, so the record is marked dirty after all of them have
        // their new values.
        Player.SetDataDirty();
    }

    [ABTestBtn]
    private static void test() => EightReportHelper.GetRecentRecords();

    [ABTestBtn]
    private Task test2() => this.GetSystem<FeedBackSystem>().ReportOther();
}
