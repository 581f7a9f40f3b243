namespace Cardwise.Server;

/// <summary>
/// Enters a score into the ranking of its day. Yesterday's is still open, for a game that was begun before the day ended. The address
/// of a player's picture is not kept: no account here has one, and its owner would learn who looks at the ranking.
/// </summary>
internal sealed class TakeScore() : Endpoint(HttpMethod.Post, "/api/game/daily_challenge/ranking/push/")
{
    protected override string Owner => "userID";

    public override object Answer(ServerRequest request)
    {
        var (server, query, body) = (request.Server, request.Query, request.Body);
        query.Require("func");
        request.CheckAgreement(Owner, "score", "date");
        body.CheckName("userName", TakeProfile.LongestName);
        var entry = new Entry(
            query.GetPlayer(Owner), query.GetNumber("score"), server.Now.ToUnixTimeMilliseconds(), body.GetText("userName"),
            body.GetNumber("avatarId"), body.GetNumber("avatarBoard"), body.GetNumber("avatarBG"));
        var date = query.GetDay("date");
        if (server.Today.DayNumber - date.DayNumber is not (0 or 1)) throw new Refusal(Refusal.Unknown, "this day takes no scores");
        if (entry.Score > ChallengeDay.On(date).MostScore) throw new Refusal(Refusal.BadRequest, "no board gives this score");
        var ranking = new Ranking(server, date);
        ranking.Enter(entry);
        return new { ranking = request.Database.Read(sql => ranking.Find(sql, entry.Player))?.Rank, timestamp = server.Now.ToUnixTimeSeconds() };
    }

    public override void Forget(GameServer server, string player) => Ranking.Forget(server, player);
}
