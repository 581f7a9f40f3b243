using System.Text;

namespace Cardwise.Server;

/// <summary>Remembers what a player shows of himself.</summary>
internal sealed class TakeProfile() : Endpoint(HttpMethod.Post, "/api/user/userinfo/")
{
    public const int LongestName = 64;

    public override string Tables => "CREATE TABLE IF NOT EXISTS profiles (player TEXT PRIMARY KEY, card TEXT NOT NULL, words TEXT NOT NULL)";

    protected override string Owner => "userid";

    public override object Answer(ServerRequest request)
    {
        request.Query.Require("func");
        request.CheckAgreement(Owner);
        var (card, words) = (request.Body.GetJson("userinfo"), request.Body.GetJson("wordDictionary"));
        Fields.FromJson(Encoding.UTF8.GetBytes(card)).Find("name", LongestName);
        request.Database.Write(sql => Store(sql, request.Query.GetPlayer(Owner), card, words));
        return new { };
    }

    public override void Forget(GameServer server, string player)
    {
        server.Database.Write(sql => sql.Run("DELETE FROM profiles WHERE player = ?1", player));
        OldFiles.Forget(server.Folder, player);
    }

    public static int Store(Sql sql, string player, string card, string words) =>
        sql.Run("INSERT OR REPLACE INTO profiles VALUES (?1, ?2, ?3)", player, card, words);
}
