using System.Text;
using Newtonsoft.Json;

namespace Cardwise.Server;

/// <summary>Remembers what a player shows of himself.</summary>
internal sealed class TakeProfile() : Endpoint(HttpMethod.Post, "/api/user/userinfo/")
{
    public const int LongestName = 64;

    private static readonly string[] PictureMembers = ["avatarId", "avatarUrl"];

    protected override string Owner => "userid";

    public override object Answer(ServerRequest request)
    {
        request.Query.Require("func");
        request.CheckAgreement(Owner);
        var (card, words) = (WithoutPicture(request.Body.GetJson("userinfo")), request.Body.GetText("wordDictionary"));
        CheckCounts(words);
        request.Database.Write(sql => Store(sql, request.Query.GetPlayer(Owner), card, words));
        return new { };
    }

    public override void Forget(GameServer server, string player) =>
        server.Database.Write(sql => sql.Run("DELETE FROM profiles WHERE player = ?1", player));

    public static int Store(Sql sql, string player, string card, string words) =>
        sql.Run("INSERT OR REPLACE INTO profiles VALUES (?1, ?2, ?3)", player, card, words);

    /// <summary>How many words there are of each length. Whoever looks at a player adds them up.</summary>
    private static void CheckCounts(string words)
    {
        var counts = Fields.FromJson(Encoding.UTF8.GetBytes(words));
        if (counts.All.Keys.Sum(length => (long)counts.GetNumber(length)) > int.MaxValue)
            throw new Refusal(Refusal.BadRequest, "wordDictionary counts too many words");
    }

    /// <summary>
    /// Whoever looks at a player would fetch the picture that he names, and so tell its owner his network address. The card is written
    /// anew, so that others read just what was checked: the game skips line breaks, behind which an address could hide.
    /// </summary>
    private static string WithoutPicture(string card)
    {
        var members = Fields.FromJson(Encoding.UTF8.GetBytes(card));
        members.CheckName("name", LongestName);
        var cleaned = Fields.Parse(card);
        foreach (var name in PictureMembers.Where(name => members.Find(name)?.Contains("://", StringComparison.Ordinal) == true)) cleaned[name] = "";
        return cleaned.ToString(Formatting.None);
    }
}
