using System.Net;
using ZendaFramework;

namespace MainGame;

/// <remarks>The single requests by which an account's copy travels.</remarks>
public static partial class DataHelper
{
    private const float ServerPatience = 5;
    private const float DownloadPatience = 20;
    private const int BadToken = (int)HttpStatusCode.Unauthorized;

    /// <summary>Logs the account in at the server unless it is.</summary>
    public static async Task<bool> GetLoginId(string? userId)
    {
        var session = CloudSession.Current;
        if (session?.Login != null) return Logged(true, "GetLoginId 已登录");
        if (userId is null or "" or "0") return Logged(false, "GetLoginId userId为空");
        if (session is not { Account: { AccessToken.Length: > 0 } account }) return Logged(false, "GetLoginId token为空");
        if (account.AccountId == "") return Logged(false, "GetLoginId fbid为空");

        var url = MirthNetHelper.GetRequestUrl("/api/user/login/facebook/", new() { ["userid"] = userId });
        var request = MirthNetHelper.CreatPostRequest(url, new() { ["userid"] = userId, ["access_token"] = account.AccessToken, ["fbid"] = account.AccountId });
        var reply = await request.WithSecret().Ask<FBLoginRequest>(nameof(GetLoginId), ServerPatience, GameLog.log_FB);
        if (!session.IsCurrent) return false;
        // No answer is no refusal.
        session.IsRefused = reply?.code == BadToken;
        if (reply is not { code: MirthNetHelper.Success, result: { loginid.Length: > 0, token.Length: > 0 } login }) return false;
        session.Login = login;
        return Logged(true, "loginId: " + login.loginid);
    }

    /// <summary>Null when the server gives none.</summary>
    public static async Task<string?> GetFBUpLoadUrl() =>
        (await AskAsAccount<FBUploadsRequest>(nameof(GetFBUpLoadUrl), "/api/user/user-archive/uploads-pre/"))?.presigned_url;

    /// <summary>Empty when the account has no copy, and null when the server does not tell.</summary>
    public static async Task<string?> GetFBDownloadUrl() =>
        (await AskAsAccount<FBDownloadRequest>(nameof(GetFBDownloadUrl), "/api/user/user-archive/download-url/"))?.download_url;

    /// <summary>Puts the save as it is now at an address, whatever lies there.</summary>
    public static async Task<bool> SaveToS3ByUrl(string? url)
    {
        if (string.IsNullOrEmpty(url)) return Logged(false, "SaveToS3ByUrl url为空");
        GameLog.log_FB("预签 URL: " + CloudRequests.WithoutQuery(url));
        return ExportDataForZip() is { } archive && await UploadToS3(url, archive);
    }

    public static async Task<bool> UploadToS3(string uploadUrl, byte[] data, string contentType = "binary/octet-stream") =>
        LoggedUpload(await CloudRequests.Put(uploadUrl, data, contentType)) == CopyAnswer.Kept;

    /// <summary>What lies at an address; null when it does not arrive. The time in the query keeps caches from answering.</summary>
    public static async Task<byte[]?> GetS3Data(string? url)
    {
        if (string.IsNullOrEmpty(url)) return Logged<byte[]?>(null, "GetS3Data url为空");
        var request = MirthNetHelper.CreatGetRequest($"{url}{(url.Contains('?') ? '&' : '?')}t={DateHelper.GetNow().Ticks}").WithSecret();
        try
        {
            var data = (await request.SendWithAwait(DownloadPatience)).Data;
            return data.Length > 0 ? data : Logged<byte[]?>(null, "GetS3Data 下载内容为空");
        }
        catch (Exception exception) when (exception is HttpRequestException or TimeoutException)
        {
            return Logged<byte[]?>(null, "GetS3Data fail " + exception.Message);
        }
    }

    /// <summary>A game may run for longer than its bearer token lasts; then it logs in anew, once.</summary>
    private static async Task<T?> AskAsAccount<T>(string what, string api, bool mayRenew = true) where T : class
    {
        if (CloudSession.Current is not { Login: { } login } session) return null;
        var request = MirthNetHelper.CreatGetRequest(MirthNetHelper.GetRequestUrl(api, null)).WithSecret();
        request.SetHeader("AUTHORIZATION", "Bearer " + login.token);
        var reply = await request.Ask<T>(what, ServerPatience, GameLog.log_FB);
        if (!session.IsCurrent) return null;
        if (reply?.code != BadToken) return reply?.code == MirthNetHelper.Success ? reply.result : null;
        session.Login = null;
        return mayRenew && await GetLoginId(Player.uid) ? await AskAsAccount<T>(what, api, mayRenew: false) : null;
    }

    private static CopyAnswer LoggedUpload((string? Problem, CopyAnswer Answer) result)
    {
        GameLog.log_SaveBack(result.Problem == null ? "S3上传成功" : $"S3上传失败: {result.Problem}");
        return result.Answer;
    }

    private static T Logged<T>(T result, string line)
    {
        GameLog.log_FB(line);
        return result;
    }
}
