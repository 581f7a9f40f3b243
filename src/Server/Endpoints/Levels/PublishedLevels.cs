using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Cardwise.Server;

/// <summary>
/// Levels that replace those that ship, in the folder "levels" of the server: <c>info.json</c>, a list of rows for each test group
/// in <c>rows/A.json</c> to <c>rows/D.json</c>, and <c>boards/NAME.json</c>. They are read at every request, so no restart is needed.
/// </summary>
internal sealed class PublishedLevels(GameServer server)
{
    public static readonly string[] Groups = ["A", "B", "C", "D"];

    private readonly string folder = Path.Combine(server.Folder, "levels");

    public bool Exist => File.Exists(RowsOf(Groups[0]));

    /// <summary>What the game that asks is told. Only one that lacks the levels can be forced to start anew for them.</summary>
    public Info Describe(Fields query)
    {
        var (version, build) = (query.GetNumber("version"), query.GetNumber("bundleid"));
        query.Require("language");
        query.GetPlayerOrNobody("userid");
        if (!Exist) return new Info { Version = 0, Opened = false };
        var path = Path.Combine(folder, "info.json");
        var info = (File.Exists(path) ? JsonConvert.DeserializeObject<Info>(File.ReadAllText(path)) : null) ?? new Info();
        return info with { Opened = info.Opened && build >= info.MinBundleIdVersion, Forced = info.Forced && version < info.Version };
    }

    /// <summary>Enciphered, by level. A group without rows of its own gets those of the first.</summary>
    public Dictionary<string, string> GetRows(string group)
    {
        var rows = JArray.Parse(File.ReadAllText(File.Exists(RowsOf(group)) ? RowsOf(group) : RowsOf(Groups[0])));
        return rows.ToDictionary(row => row["id"]!.ToString(), row => Encipher(row.ToString(Formatting.None)));
    }

    /// <summary>Enciphered, by name.</summary>
    public Dictionary<string, string> GetBoards()
    {
        var boards = new DirectoryInfo(Path.Combine(folder, "boards"));
        return (boards.Exists ? boards.GetFiles("*.json") : [])
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file.Name), file => Encipher(File.ReadAllText(file.FullName)));
    }

    private static string Encipher(string text) => ServerCipher.Encipher(text, ServerAccess.Current.EncryptKey, ServerAccess.Current.LevelIv);

    private string RowsOf(string group) => Path.Combine(folder, "rows", group + ".json");

    /// <summary>The names are those of the reply and of the file; the values hold where the file says nothing.</summary>
    public sealed record Info
    {
        public int Version { get; init; } = 1;

        public int BundleId { get; init; }

        public string TestValue { get; init; } = "";

        public bool Opened { get; init; } = true;

        public bool Forced { get; init; }

        public bool IsTestUser { get; init; }

        public int MinBundleIdVersion { get; init; }
    }
}
