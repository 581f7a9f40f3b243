/*
 * Answers with the best players of a day and the asker's own rank and score. The day is settled
 * first; then one Ranking gives the count, the top entries and the asker's place inside a single
 * database read, and Describe shapes each entry for the reply.
 */
using ZendaFramework;

namespace Cardwise.Server;

/// <summary>Lists the best players of a day, and tells the one who asks where he stands. There is one ranking for everybody.</summary>
internal sealed class GiveRanking() : Endpoint(HttpMethod.Get, "/api/game/daily_challenge/ranking/pull_v2/")
{
    private const int Listed = 50;

    public override object Answer(ServerRequest request)
    {
        var query = request.Query;
        var userId = query.GetPlayerOrNobody("userID");
        var (language, platform, partition) = (query.GetText("language"), query.GetText("platform"), query.GetNumber("partition"));
        var date = ChallengeDay.AskedFor(request);
        // Made-up players have a score from the start of their day, so a day still ahead would
        // otherwise be answered with a filled ranking.
        if (date > request.Server.Today) throw new Refusal(Refusal.Unknown, "this day has not begun");
        var ranking = new Ranking(request.Server, date);
        // The Ranking works out its made-up players once and keeps them, so all three results rest
        // on the same field.
        var (rankingLength, top, own) = request.Database.Read(sql => (ranking.Count(sql), ranking.GetTop(sql, Listed), ranking.Find(sql, userId)));
        return new
        {
            rankingInfo = new { date = ChallengeDay.Write(date), language, platform, partition, rankingLength },
            rankingList = top.Select(Describe),
            currentUser = own is var (rank, score) ? new { ranking = rank, score, userId, userIdMd5 = Hash(userId) } : null,
        };
    }

    /// <summary>
    /// The index counts from 0 in sorted order, so equal scores still get ranks of their own.
    /// </summary>
    private static object Describe(Entry entry, int index) => new
    {
        ranking = index + 1,
        userName = entry.Name,
        userId = entry.Player,
        userIdMd5 = Hash(entry.Player),
        avatarId = entry.Avatar,
        avatarUrl = "",
        avatarBoard = entry.Frame,
        avatarBG = entry.Background,
        score = entry.Score,
    };

    private static string Hash(string player) => EncryptUtil.Md532(player).ToLowerInvariant();
}
