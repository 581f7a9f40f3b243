/*
 * Stores the body's two texts in the player's file through ProfileFolder, under the keys that
 * GiveProfile looks up.
 */
namespace Cardwise.Server;

/// <summary>Remembers what a player shows of himself.</summary>
internal sealed class TakeProfile(string folder) : Endpoint(HttpMethod.Post, "/api/user/userinfo/")
{
    private readonly ProfileFolder profiles = new(folder);

    public override object Answer(ServerRequest request)
    {
        var (card, words) = request.ReadBody<Profile>();
        // Missing texts are kept as empty ones, so the entry count stays two and GiveProfile still
        // finds a profile.
        profiles.Write(request.GetText("userid"), new() { ["userinfo"] = card ?? "", ["wordDictionary"] = words ?? "" });
        return new { };
    }

    private sealed record Profile(string? userinfo, string? wordDictionary);
}
