/*
 * Pushes scores and pulls the ranking of one fixed day, and checks order, ties, the made-up field
 * and the limits of a score. Push and Pull act for whoever is in the static Asker.Player at that
 * moment, which Become changes, and both unwrap the reply with Result. Where exact places matter
 * the made-up players are switched off. Some tests open a second GameServer on the asker's folder
 * to change what is stored, and dispose it before they ask again. Two tests need no server and go
 * through the days of ChallengeDay directly.
 */
using MainGame;
using MainGame.Tests;
using Newtonsoft.Json.Linq;
using TableDataConfig;
using Xunit;

namespace Cardwise.Server.Tests;

/// <summary>The ranking of the daily challenge, through the game's client.</summary>
public sealed class RankingTests
{
    private const string Day = "20250806";

    private static readonly DateTime Begin = new(2025, 8, 6, 8, 0, 0);

    [Fact]
    public void The_best_score_counts_and_the_earlier_one_wins_a_tie_also_after_a_restart()
    {
        using var network = new LoopbackServer(new ServerSettings { MadeUpPlayers = false });
        using var asker = new Asker(network);
        Assert.Empty(Pull(asker)["rankingList"]!);

        (string Name, int Score, int Rank)[] pushes =
            [("Ann", 500, 1), ("Bob", 700, 1), ("Cy", 700, 2), ("Ann", 700, 3), ("Bob", 700, 1), ("Cy", 100, 2), ("Di", 701, 1), ("Bob", 0, 2)];
        // The third value is the rank told right after that push. Ann's 700 comes third because
        // Bob and Cy had 700 before her, Cy's 100 leaves his 700 and rank 2 in place, and Di's 701
        // moves Bob to rank 2, as his push of 0 tells.
        foreach (var (name, score, rank) in pushes)
        {
            // Gives each push a time of its own, so that the earlier one of a tie is certain.
            asker.Clock.Now += TimeSpan.FromSeconds(1);
            Become(asker, name);
            // Name and score are compared with themselves only so that a failure shows which push
            // it was.
            Assert.Equal((name, score, rank), (name, score, Push(asker, score, name)));
        }

        network.Restart();
        var ranking = Pull(asker);
        Assert.Equal(["1 Di 701", "2 Bob 700", "3 Cy 700", "4 Ann 700"], ranking["rankingList"]!.Select(row => $"{row["ranking"]} {row["userName"]} {row["score"]}"));
        // Bob pushed last and is still the player, so the second row has to carry the hash of his
        // id and currentUser his rank and best score.
        Assert.Equal(GameData.GetMd5Hash(Asker.Player.uid), (string?)ranking["rankingList"]![1]!["userIdMd5"]);
        Assert.Equal((2, 700), ((int)ranking["currentUser"]!["ranking"]!, (int)ranking["currentUser"]!["score"]!));
    }

    [Fact]
    public void Made_up_players_are_there_from_the_first_minute_and_stand_still_after_the_day()
    {
        using var asker = new Asker();
        // Hours after the beginning: at once, halfway, at the end of the day and thirty days
        // later. The scores have to grow over the first three, and the last two lists have to be
        // the same to the letter.
        var lists = new[] { 0, 12, 24, 24 * 30 }.Select(hours =>
        {
            asker.Clock.Now = Begin.AddHours(hours);
            return Pull(asker)["rankingList"]!;
        }).ToList();

        Assert.All(lists, list => Assert.Equal(50, list.DistinctBy(row => (string?)row["userName"]).Count()));
        var sums = lists.ConvertAll(list => list.Sum(row => (int)row["score"]!));
        Assert.True(sums[0] < sums[1] && sums[1] < sums[2], string.Join(' ', sums));
        Assert.Equal(lists[2].ToString(), lists[3].ToString());
    }

    [Fact]
    public void On_every_day_a_middling_game_ends_in_mid_field_and_a_very_good_one_wins()
    {
        // Takes as many dates in a row as there are entries in All.
        foreach (var date in Enumerable.Range(0, ChallengeDay.All.Count).Select(DateOnly.FromDateTime(Begin).AddDays))
        {
            var day = ChallengeDay.On(date);
            // The latest possible time asks for the field as it stands when the day is long over.
            var field = MadeUpPlayers.On(date, day, DateTimeOffset.MaxValue);
            // One more than this count is the rank that a middling game gets.
            Assert.InRange(field.Count(other => other.Score > day.MiddlingScore), 400, 600);
            // The best made-up score stays at least one point below BestScore, so a game that
            // reaches it wins without a tie.
            Assert.InRange(field.Max(other => other.Score), day.MiddlingScore, day.BestScore - 1);
        }
    }

    [Fact]
    public void On_no_day_a_perfect_game_is_refused()
    {
        const int longest = 9, longestFactor = 8, doubled = 2, dearestQuest = 100, pile = 10, pilePoints = 3;
        var points = new WordScoreConfig_EN().data.Values.ToDictionary(letter => letter.id, letter => letter.score);
        Assert.All(ChallengeDay.All, day =>
        {
            var cards = LayoutText.Read(day.ReadBoard()).data;
            // Each card counts as its dearest letter, with 0 for a letter that has no score, and
            // the pile adds ten cards of 3 points.
            var earned = cards.Select(card => card.word.Max(letter => points.GetValueOrDefault($"{letter}"))).Concat(Enumerable.Repeat(pilePoints, pile)).ToList();
            // Multipliers on the board add up, and a board without one counts as 1.
            var multiplier = Math.Max(1, cards.Where(card => card.cardType == CardType.Multiplier).Sum(card => int.Parse(card.typeExtra)));
            // Every card is earned once, and the nine dearest get the rest of the multiplier on
            // top. With a multiplier of 3 and nine cards worth 40, that adds 2 * 40 = 80.
            var best = earned.Sum() + (multiplier - 1) * earned.OrderDescending().Take(longest).Sum();
            // The division drops the remainder: 40 cards make 40 / 9 = 4 words and so 400 points
            // for quests. MostScore must not be below this estimate, or a perfect game would be
            // refused.
            Assert.InRange(best * longestFactor * doubled + earned.Count / longest * dearestQuest, day.BestScore, day.MostScore);
        });
    }

    [Fact]
    public void A_player_who_ties_with_made_up_ones_is_listed_at_the_rank_that_he_is_told()
    {
        using var asker = new Asker();
        var tenth = (int)Pull(asker)["rankingList"]![9]!["score"]!;
        var rank = Push(asker, tenth);
        // The tenth was there before and wins the tie, so rank 11 is the best possible. The room
        // up to 20 is for others with the same score.
        Assert.InRange(rank, 11, 20);
        // Ranks begin at 1 and the list at 0. The made-up players must not push the real one to
        // another row than he was told.
        Assert.Equal(Asker.Player.uid, (string?)Pull(asker)["rankingList"]![rank - 1]!["userId"]);
    }

    [Fact]
    public void A_rank_stays_when_an_update_brings_a_board_with_other_scores()
    {
        using var asker = new Asker();
        var rank = Push(asker, 900);
        // The same day's scores, as a version with a board worth twice as much has kept them.
        Change("UPDATE daily_fields SET weak = 2 * weak, middling = 2 * middling, best = 2 * best");
        // Twice the score against a field twice as strong has to give the same place, but for a
        // little rounding.
        Assert.InRange(Push(asker, 1800), rank - 2, rank + 2);

        // And as the last one that kept none, where this score was in the middle of the field.
        Change("DELETE FROM daily_fields; UPDATE daily_scores SET score = 900");
        // An exact rank, not a range, so that a change in how the field is made without a stored
        // one shows here.
        Assert.Equal(432, (int)Pull(asker)["currentUser"]!["ranking"]!);

        void Change(string statement)
        {
            using var server = new GameServer(asker.Folder, new ServerSettings());
            server.Database.Write(sql => sql.Run(statement));
        }
    }

    [Fact]
    public void A_game_that_an_update_interrupts_meets_the_field_that_it_began_with()
    {
        // Declared outside, since the first asker is disposed before the second one begins.
        int rank;
        using (var asker = new Asker()) rank = Push(asker, 900);
        using var later = new Asker();
        // Asking for the challenge is what stores the day's field. Without it the UPDATE below
        // would find no row, and the push would meet a field of ordinary strength.
        Result(later, new(Cases.Challenge + Day));
        using (var server = new GameServer(later.Folder, new ServerSettings()))
            server.Database.Write(sql => sql.Run("UPDATE daily_fields SET weak = 2 * weak, middling = 2 * middling, best = 2 * best"));
        Assert.InRange(Push(later, 1800), rank - 2, rank + 2);
    }

    [Fact]
    public void A_made_up_player_has_a_profile_that_the_game_can_show()
    {
        using var asker = new Asker();
        var row = Pull(asker)["rankingList"]![0]!;
        // Reads the reply with the game's own class, so a profile that the game could not take
        // apart fails here.
        var profile = Result(asker, new($"GET /api/user/userinfo_v2/?userid={row["userId"]}&func=pull")).ToObject<ProfileDisplayServerData>()!.GetData();
        Assert.Equal(((string?)row["userName"], (string?)row["avatarId"]), (profile.name, profile.avatarId));
    }

    [Fact]
    public void Deleted_progress_leaves_the_ranking()
    {
        using var asker = new Asker();
        Push(asker, 700);
        using (var server = new GameServer(asker.Folder, new ServerSettings())) server.Forget(Asker.Player.uid);
        // Only currentUser is empty; the made-up players are still listed.
        Assert.Empty(Pull(asker)["currentUser"]!);
    }

    /// <summary>
    /// The same device gets the same player again, so a name that comes back in a test goes on with
    /// its earlier score.
    /// </summary>
    private static void Become(Asker asker, string device)
    {
        var player = Result(asker, new("POST /api/user/account/deviceid/", $"{{'deviceId':'{device}','platform':1}}"));
        (Asker.Player.uid, Asker.Player.serverToken) = ((string)player["userId"]!, (string)player["token"]!);
    }

    private static int Push(Asker asker, int score, string name = "Ann") => (int)Result(asker, Cases.PushScore(score, Day, Asker.Player.uid, name))["ranking"]!;

    private static JToken Pull(Asker asker) => Result(asker, new($"{Cases.Ranking}&userID={Asker.Player.uid}&date={Day}"));

    /// <summary>
    /// Does not look at the status. A refused request has to show itself by a result that is
    /// missing or lacks the expected member.
    /// </summary>
    private static JToken Result(Asker asker, Case what) => JObject.Parse(asker.Ask(what).Text)["result"]!;
}
