/*
 * Looks for the id among the made-up players first, then in the profiles table that TakeProfile
 * fills, and answers 404 when neither has it.
 */
namespace Cardwise.Server;

/// <summary>Shows a player to others.</summary>
internal sealed class GiveProfile() : Endpoint(HttpMethod.Get, "/api/user/userinfo_v2/")
{
    public override object Answer(ServerRequest request)
    {
        var userid = request.Query.GetPlayer("userid");
        request.Query.Require("func");
        if (MadeUpPlayers.FindProfile(request.Server, userid) is var (userinfo, wordDictionary)) return new { userid, userinfo, wordDictionary };
        var profiles = request.Database.Read(sql => sql.Rows(
            row => new { userid, userinfo = row.GetString(0), wordDictionary = row.GetString(1) },
            "SELECT card, words FROM profiles WHERE player = ?1", userid));
        // No row gives null and so the refusal; two rows would make SingleOrDefault throw, so this
        // relies on one row for each player.
        return profiles.SingleOrDefault() ?? throw new Refusal(Refusal.Unknown, "this player has no profile");
    }
}
