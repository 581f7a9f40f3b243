using System.Text;
using Cardwise.Host;
using Newtonsoft.Json;

namespace Cardwise.Server;

/// <summary>Earlier versions kept ids and profiles in JSON files.</summary>
internal static class OldFiles
{
    /// <summary>Copies them into a new database. They stay where they are, so a kill in the middle loses nothing.</summary>
    public static void TakeOver(string folder, Sql sql)
    {
        if (sql.One<int>("PRAGMA user_version") > 0) return;
        foreach (var (player, device) in Read(Path.Combine(folder, "player-ids.json")))
        {
            sql.Run("INSERT OR IGNORE INTO players VALUES (?1, ?2)", player, device);
            var profile = Read(ProfileOf(folder, player));
            if (profile.GetValueOrDefault("userinfo") is { } card && profile.GetValueOrDefault("wordDictionary") is { } words)
                TakeProfile.Store(sql, player, card, words);
        }
        sql.Run("PRAGMA user_version = 1");
    }

    public static void Forget(string folder, string player)
    {
        if (File.Exists(ProfileOf(folder, player))) File.Delete(ProfileOf(folder, player));
    }

    private static string ProfileOf(string folder, string player) => Path.Combine(folder, "profiles", Path.GetFileName(player) + ".json");

    private static Dictionary<string, string> Read(string path) =>
        JsonFile.Read(path, file => JsonConvert.DeserializeObject<Dictionary<string, string>>(Encoding.UTF8.GetString(file)));
}
