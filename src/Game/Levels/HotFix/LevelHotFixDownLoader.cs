using System.Globalization;
using System.Security.Cryptography;
using Cardwise.Host;
using Cardwise.Server;
using Newtonsoft.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Fetches levels that replace those of the tables. Nothing that goes wrong here reaches the player: then he plays what he has.
/// </summary>
public sealed class LevelHotFixDownLoader
{
    private const int Retries = 6;
    private const float InfoSeconds = 3;
    private const float DataSeconds = 15;

    private static HotFixData Record => SaveDataMgr.S.GetData<HotFixData>();

    /// <summary>What the server says about its newest levels; null when it says nothing in time.</summary>
    public async Task<HotFixLevelInfo?> GetHotFixInfo() => await InTime(Ask<HotFixLevelInfo>("/api/game/hot_fix/info/"), InfoSeconds);

    /// <summary>Loads a version and stores it, all or nothing; false when it was not stored.</summary>
    public async Task<bool> GetHotFixData(HotFixLevelInfo hotfixInfo)
    {
        ReportStart();
        var group = DrawGroup(hotfixInfo.TestValue);
        if (await InTime(Load(group), DataSeconds) is not { } levels) return false;
        foreach (var (level, row) in levels.Rows) Record.SetConfig(group.ToString(), level, row);
        foreach (var (name, board) in levels.Boards) Record.SetGridData(name, board);
        Record.SetInfo(hotfixInfo);
        Record.SetGroup(group, isReport: true);
        Record.SetLoaded(hotfixInfo.Version);
        ReportFinish();
        RunStore.ReplaceLevel();
        return true;
    }

    public void ReportStart() => Report(GameReportEvents.hotfix_apply);

    /// <summary>Names the test group that the levels were stored for.</summary>
    public void ReportFinish() => Report(GameReportEvents.hotfix_complete, ("Group", Record.Group.ToString()));

    /// <summary>Names with their shares of 1, as in "a_0.3|b_0.7": the first stands for group A. What cannot be read counts as A.</summary>
    public static HotFixGroup DrawGroup(string? shares)
    {
        var draw = RandomHelper.Range(0f, 1f);
        foreach (var (i, entry) in (shares ?? "").Split('|').Index())
        {
            if (entry.Split('_') is not [_, var text, ..] || !float.TryParse(text, CultureInfo.InvariantCulture, out var share)) continue;
            draw -= share;
            if (draw <= 0) return Enum.IsDefined((HotFixGroup)i) ? (HotFixGroup)i : HotFixGroup.A;
        }
        return HotFixGroup.A;
    }

    private static async Task<HotFixLevelData?> Load(HotFixGroup group)
    {
        if (await Ask<HotFixLevelData_Json>("/api/game/hot_fix/data/") is not { } reply) return null;
        if (!reply.GridUrlMap.TryGetValue(group.ToString(), out var address)) return null;
        try
        {
            var file = await Get(address).SendWithAwait(DataSeconds);
            var rows = JsonConvert.DeserializeObject<HotFixExcelData>(file.DataAsText)?.GridDataMap ?? [];
            return HotFixLevelData.Read(rows.Values, reply.BoardData, Decipher);
        }
        catch (Exception problem) when (IsBadReply(problem))
        {
            HostLog.Warning(problem.Message);
            return null;
        }
    }

    private static Task<T?> Ask<T>(string api) where T : class => Get(MirthNetHelper.GetRequestUrl(api, new()
    {
        ["version"] = Record.Info?.Version ?? 0,
        ["bundleid"] = GameUtility.GetVersionCode(),
        ["language"] = "en",
        ["userid"] = SaveDataMgr.S.GetGameData().uid,
    })).GetResult<T>(DataSeconds);

    private static HTTPRequest Get(string address)
    {
        var request = MirthNetHelper.CreatGetRequest(address);
        request.MaxRetries = Retries;
        return request;
    }

    private static string Decipher(string text) =>
        MirthNetHelper.DecryptServerString(text, MirthNetHelper.encryptKey, ServerAccess.Current.LevelIv) ?? "";

    /// <summary>The result, or null when it takes longer or the server is silent. What comes later is dropped.</summary>
    private static async Task<T?> InTime<T>(Task<T?> work, float seconds) where T : class
    {
        await Wait.Until(() => work.IsCompleted || ServerSilence.S.IsSilent, seconds);
        return work.IsCompleted ? await work : null;
    }

    private static bool IsBadReply(Exception problem) =>
        problem is HttpRequestException or TimeoutException
            or JsonException or InvalidDataException or FormatException or CryptographicException or ArgumentException;

    private static void Report(string name, params (string Key, object Value)[] more)
    {
        var values = new Dictionary<string, object?> { ["Language"] = WordHelper.GetConfigLanguage().ToString() };
        foreach (var (key, value) in more) values[key] = value;
        EventReportMgr.S.ReportEventByConfig(name, values);
    }

    private sealed class HotFixLevelData_Json
    {
        /// <summary>Where the rows of each test group lie.</summary>
        public Dictionary<string, string> GridUrlMap { get; set; } = [];

        public Dictionary<string, string> BoardData { get; set; } = [];
    }

    private sealed class HotFixExcelData
    {
        public Dictionary<string, string> GridDataMap { get; set; } = [];
    }
}
