using System.Runtime.InteropServices;
using System.Text;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Passes on what players write to the makers of the game, and after it what happened in the last minute.</summary>
public sealed class FeedBackSystem : ISystem
{
    private const int LongestContent = 500;
    private const int OtherThanPhone = 2;
    private const float Patience = 15;

    private Task<bool>? sending;

    /// <summary>What the player wrote last, as long as it has not arrived.</summary>
    public FeedBack? Unsent { get; private set; }

    public bool IsSending => sending is { IsCompleted: false };

    /// <summary>With the built-in server nobody else reads the message, and the player is to know that.</summary>
    private static LanguageDefine Thanks => MirthNetHelper.remoteUrl == "" ? LanguageDefine.feedback_toast_local : LanguageDefine.feedback_toast;

    private static string PlayerId => SaveDataMgr.S.GetGameData().uid;

    /// <summary>Tells the player, and its caller, whether the server has confirmed it. What is on its way already is not sent again.</summary>
    public Task<bool> SendFeedBack(FeedBack feedBack)
    {
        if (IsSending && feedBack == Unsent) return sending!;
        Unsent = feedBack;
        return sending = SendAndTell(feedBack);
    }

    private async Task<bool> SendAndTell(FeedBack feedBack)
    {
        var hasArrived = await Send(feedBack);
        if (hasArrived && feedBack == Unsent) Unsent = null;
        new DialogTxt(I18NMgr.GetCurStr(hasArrived ? Thanks : LanguageDefine.DailyChallenge_Des1)).Send();
        return hasArrived;
    }

    private async Task<bool> Send(FeedBack feedBack)
    {
        var url = MirthNetHelper.GetRequestUrl("/api/user/feedback/", null);
        // Whoever has no token, or cannot show it there, writes as a player without an id.
        var isKnown = SaveDataMgr.S.GetGameData().serverToken.Length > 0 && HTTPRequest.IsPrivateWay(url);
        var request = MirthNetHelper.CreatPostRequest(url, new()
        {
            ["comment_entry"] = feedBack.EntryType,
            ["current_level"] = feedBack.Level,
            ["review_content"] = feedBack.Content[..Math.Min(feedBack.Content.Length, LongestContent)],
            ["game_version"] = Device.Version,
            ["user_language"] = I18NMgr.GetLanCode(WordHelper.GetConfigLanguage()),
            ["device_type"] = OtherThanPhone,
            ["device_model"] = RuntimeInformation.RuntimeIdentifier,
            ["user_id"] = isKnown ? PlayerId : "0",
            ["email"] = feedBack.Email,
            ["star"] = feedBack.Star,
        });
        var response = (isKnown ? request.AsPlayer() : request).GetResponse(Patience);
        if (GlobalVar.EightMinPointBack) ReportOther().Forget();
        if (FindProblem(request, await response) is not { } problem) return true;
        RequestLog.Failed("[IAP]:feedback err:" + problem);
        return false;
    }

    /// <summary>Uploads the recent events.</summary>
    public async Task ReportOther()
    {
        if (PlayerId == "0" || EightReportHelper.GetRecentRecords().Count == 0) return;
        var events = JsonHelper.ToJson(EightReportHelper.GetRecentRecords());
        var url = await GetUpLoadPreUrl(PlayerId);
        if (url == "")
        {
            RequestLog.Failed("ReportOther error: there is no address");
            return;
        }
        var (problem, _) = await CloudRequests.Put(url, ExportDataForZip(events));
        GameLog.log_SaveBack(problem == null ? "8min上传成功 " + CloudRequests.WithoutQuery(url) : $"8min上传失败: {problem}");
    }

    /// <summary>Empty when the server gives none.</summary>
    public static Task<string> GetUpLoadPreUrl(string userId) => CloudRequests.AskWhereToPut(
        MirthNetHelper.CreatGetRequest(MirthNetHelper.GetRequestUrl("/api/user/logs/uploads/", new() { ["user"] = userId })).AsPlayer());

    /// <summary>An archive of one file.</summary>
    public static byte[] ExportDataForZip(string json, string zipName = "") =>
        MemoryZip.Pack([($"{(zipName == "" ? "playerreport_" + PlayerId : zipName)}.json", Encoding.UTF8.GetBytes(json))]);

    /// <summary>Files of the same names are overwritten.</summary>
    public static void DirectoryCopy(string sourceDir, string destDir, bool copySubDirs)
    {
        var source = new DirectoryInfo(sourceDir);
        if (!source.Exists) throw new DirectoryNotFoundException("找不到源目录: " + sourceDir);
        var folders = copySubDirs ? source.GetDirectories() : [];
        Directory.CreateDirectory(destDir);
        foreach (var file in source.GetFiles()) file.CopyTo(Path.Combine(destDir, file.Name), overwrite: true);
        foreach (var folder in folders) DirectoryCopy(folder.FullName, Path.Combine(destDir, folder.Name), copySubDirs);
    }

    private static string? FindProblem(HTTPRequest request, HTTPResponse? response) => response switch
    {
        null => request.State.ToString(),
        { IsSuccess: false } => response.Message,
        _ => response.Read<List<string>>() switch
        {
            null => " failed to parse response",
            { code: MirthNetHelper.Success } => null,
            var refusal => refusal.message ?? "",
        },
    };
}
