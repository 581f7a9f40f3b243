using System.Globalization;
using System.Net;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>A copy that is filed under the player's id, for who has no account. Ids are public, so the player's token goes with every request.</remarks>
public static partial class DataHelper
{
    private const string RecoverTimeKey = "SaveDataCallBack_RecoverTime";
    private const float ConfirmPatience = 15;
    private const int NoCopy = (int)HttpStatusCode.NotFound;

    /// <summary>Replaces the copy by the save, unless something could be lost by that.</summary>
    public static async Task<bool> SaveToS3(string userId)
    {
        var reply = await AskForCopy(userId);
        if (await FindReplaceable(userId, reply?.code == NoCopy ? "" : reply?.result?.url) is not { } replaced) return false;
        var url = await GetUpLoadPreUrl(userId);
        GameLog.log_SaveBack("预签 URL: " + CloudRequests.WithoutQuery(url));
        return url != "" && await Replace(replaced, userId, url) == CopyAnswer.Kept && await SetUpLoadsOk(userId, url);
    }

    /// <summary>Empty when the server gives none.</summary>
    public static Task<string> GetUpLoadPreUrl(string userId) =>
        CloudRequests.AskWhereToPut(MirthNetHelper.CreatGetRequest(AnonymousUrl("uploads-pre", userId)).AsPlayer());

    /// <summary>Tells the server that the upload is complete.</summary>
    public static async Task<bool> SetUpLoadsOk(string userId, string S3Url)
    {
        var request = MirthNetHelper.CreatPostRequest(AnonymousUrl("uploads-ok", userId), new() { ["url"] = S3Url, ["user"] = userId });
        if (await request.AsPlayer().Ask<UploadOKRequest>("S3上传确认", ConfirmPatience, GameLog.log_SaveBack) is not { } reply) return false;
        var confirmed = reply.code == MirthNetHelper.Success ? reply.result : null;
        GameLog.log_SaveBack(confirmed != null ? "S3上传确认成功" : "S3上传确认失败");
        if (confirmed != null) Preferences.SetText(RecoverTimeKey, confirmed.time.ToString(CultureInfo.InvariantCulture));
        return confirmed != null;
    }

    public static async Task<(string? user, string? url, long time)> GetDownloadUrl(string? userId)
    {
        if (userId is null or "" or "0") return default;
        return await AskForCopy(userId) is { code: MirthNetHelper.Success, result: { } found } ? (found.user, found.url, found.time) : default;
    }

    private static Task<Respond<DownLoadRequest>?> AskForCopy(string userId) =>
        MirthNetHelper.CreatGetRequest(AnonymousUrl("download-url", userId)).AsPlayer()
            .Ask<DownLoadRequest>(nameof(GetDownloadUrl), ServerPatience, GameLog.log_SaveBack);

    private static string AnonymousUrl(string step, string userId) =>
        MirthNetHelper.GetRequestUrl($"/api/user/data-archive/{step}/", new() { ["user"] = userId });
}
