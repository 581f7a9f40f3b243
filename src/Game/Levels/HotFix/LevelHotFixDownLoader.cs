using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Cardwise.Host;
using Newtonsoft.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Fetches levels that replace those of the tables. Nothing that goes wrong here reaches the player: then he plays what he has.
/// </summary>
/// <param name="read">Gives the text at an address, or null.</param>
public sealed class LevelHotFixDownLoader(HotFixSettings settings, Func<string, Task<string?>> read)
{
    private const string InfoPath = "/api/game/hot_fix/info/";
    private const string DataPath = "/api/game/hot_fix/data/";
    private const int Success = 200;
    private const float InfoSeconds = 3;
    private const float DataSeconds = 15;

    private static HotFixData Record => SaveDataMgr.S.GetData<HotFixData>();

    public LevelHotFixDownLoader() : this(Settings.Section<HotFixSettings>("newLevels"), ReadText)
    {
    }

    /// <summary>What the server says about its newest levels; null when it says nothing in time.</summary>
    public async Task<HotFixLevelInfo?> GetHotFixInfo() => await InTime(Ask<HotFixLevelInfo>(InfoPath), InfoSeconds);

    /// <summary>Loads a version and stores it, all or nothing; false when it was not stored.</summary>
    public async Task<bool> GetHotFixData(HotFixLevelInfo hotfixInfo)
    {
        Report("hotfix_apply");
        var group = DrawGroup(hotfixInfo.TestValue);
        if (await InTime(Load(group), DataSeconds) is not { } levels) return false;
        foreach (var (level, row) in levels.Rows) Record.SetConfig(group.ToString(), level, row);
        foreach (var (name, board) in levels.Boards) Record.SetGridData(name, board);
        Record.SetInfo(hotfixInfo);
        Record.SetGroup(group, isReport: true);
        Record.SetLoaded(hotfixInfo.Version);
        Report("hotfix_complete", ("Group", group.ToString()));
        SaveDataMgr.S.GetData<LevelsData>().ClearLevelSaveData();
        return true;
    }

    /// <summary>Names with weights, as in "a_30|b_70": the first stands for group A. What cannot be read counts as A.</summary>
    public static HotFixGroup DrawGroup(string weights)
    {
        var draw = RandomHelper.Range(0f, 1f);
        foreach (var (i, entry) in weights.Split('|').Index())
        {
            if (entry.Split('_') is not [_, var text, ..] || !float.TryParse(text, CultureInfo.InvariantCulture, out var weight)) continue;
            draw -= weight;
            if (draw <= 0) return Enum.IsDefined((HotFixGroup)i) ? (HotFixGroup)i : HotFixGroup.A;
        }
        return HotFixGroup.A;
    }

    private async Task<HotFixLevels?> Load(HotFixGroup group)
    {
        if (await Ask<Reply>(DataPath) is not { } reply) return null;
        if (!reply.GridUrlMap.TryGetValue(group.ToString(), out var address) || await read(address) is not { } text) return null;
        try
        {
            var rows = JsonConvert.DeserializeObject<GroupRows>(text)?.GridDataMap ?? [];
            return HotFixLevels.Read(rows.Values, reply.BoardData, entry => HotFixText.Read(entry, settings.Key, settings.Iv));
        }
        catch (Exception problem) when (IsBadReply(problem))
        {
            HostLog.Warning(problem.Message);
            return null;
        }
    }

    private async Task<T?> Ask<T>(string path) where T : class
    {
        if (settings.Address == "" || await read(GetAddress(path)) is not { } text) return null;
        try
        {
            return JsonConvert.DeserializeObject<Envelope<T>>(text) is { code: Success } envelope ? envelope.result : null;
        }
        catch (JsonException problem)
        {
            HostLog.Warning($"{path}: {problem.Message}");
            return null;
        }
    }

    private string GetAddress(string path)
    {
        var player = Uri.EscapeDataString(SaveDataMgr.S.GetGameData().uid);
        return $"{settings.Address}{path}?version={Record.Info?.Version ?? 0}&bundleid={GameUtility.GetVersionCode()}&language=en&userid={player}";
    }

    /// <summary>The result, or null when it takes longer. What comes later is dropped.</summary>
    private static async Task<T?> InTime<T>(Task<T?> work, float seconds) where T : class =>
        await Wait.Until(() => work.IsCompleted, seconds) ? await work : null;

    private static async Task<string?> ReadText(string address) =>
        await WebFile.Read(address) is { Bytes: { } bytes } ? Encoding.UTF8.GetString(bytes) : null;

    private static bool IsBadReply(Exception problem) =>
        problem is JsonException or InvalidDataException or FormatException or CryptographicException or ArgumentException;

    private static void Report(string name, params (string Key, object Value)[] more)
    {
        var values = new Dictionary<string, object?> { ["Language"] = WordHelper.GetConfigLanguage().ToString() };
        foreach (var (key, value) in more) values[key] = value;
        EventReportMgr.S.ReportEventByConfig(name, values);
    }

    private sealed record Envelope<T>(int code, T? result);

    private sealed class Reply
    {
        /// <summary>Where the rows of each test group lie.</summary>
        public Dictionary<string, string> GridUrlMap { get; set; } = [];

        public Dictionary<string, string> BoardData { get; set; } = [];
    }

    private sealed class GroupRows
    {
        public Dictionary<string, string> GridDataMap { get; set; } = [];
    }
}
