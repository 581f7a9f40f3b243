/*
 * Reads the player's file through ProfileFolder, which refuses an id that is not all digits, and
 * answers 404 when that yields no entries.
 */
namespace Cardwise.Server;

/// <summary>Shows a player to others.</summary>
internal sealed class GiveProfile(string folder) : Endpoint(HttpMethod.Get, "/api/user/userinfo_v2/")
{
    private readonly ProfileFolder profiles = new(folder);

    public override object Answer(ServerRequest request)
    {
        var player = request.GetText("userid");
        var profile = profiles.Read(player);
        if (profile.Count == 0) throw new Refusal(Refusal.Unknown, "this player has no profile");
        // A key that the file lacks goes out as null.
        return new { userid = player, userinfo = profile.GetValueOrDefault("userinfo"), wordDictionary = profile.GetValueOrDefault("wordDictionary") };
    }
}
