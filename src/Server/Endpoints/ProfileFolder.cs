using System.Text.Json;
using Cardwise.Host;

namespace Cardwise.Server;

/// <summary>What players show of themselves, a file for each.</summary>
internal sealed class ProfileFolder(string folder)
{
    public Dictionary<string, string> Read(string player) =>
        JsonFile.Read(PathOf(player), file => JsonSerializer.Deserialize<Dictionary<string, string>>(file));

    public void Write(string player, Dictionary<string, string> profile) =>
        JsonFile.Write(PathOf(player), file => JsonSerializer.Serialize(file, profile));

    /// <summary>Ids are digits; anything else could name some other file.</summary>
    private string PathOf(string player) => player.Length > 0 && player.All(char.IsAsciiDigit)
        ? Path.Combine(folder, "profiles", player + ".json")
        : throw new Refusal(Refusal.BadRequest, "userid is no player's id");
}
