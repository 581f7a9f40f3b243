using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using Newtonsoft.Json;

namespace Cardwise.Server;

/// <summary>
/// The players who fill a day's ranking. They follow from the date and its board, so they are not stored and all servers agree. Each has
/// a score from the first minute and betters it twice; half of them end below the middling score, and all below the best one.
/// </summary>
internal static class MadeUpPlayers
{
    public const int Count = 999;

    private const int MostKnownDays = 8;
    private const int Avatars = 15;
    private const int Frames = 3;

    /// <summary>A first game earns at least this share of the day's last score.</summary>
    private const double FirstShare = 0.88;

    /// <summary>An id holds five digits of its day: the days since this one.</summary>
    private static readonly DateOnly FirstIdDay = new(1970, 1, 1);

    /// <summary>The days that were asked for last.</summary>
    private static readonly ConcurrentDictionary<(DateOnly, ChallengeDay), Field> Known = [];

    /// <summary>With the scores that they have reached by now, the best first.</summary>
    /// <param name="day">What can be scored on that date.</param>
    public static IReadOnlyList<Entry> On(DateOnly date, ChallengeDay day, DateTimeOffset now)
    {
        var passed = Math.Max(0, (now - GameServer.GetBegin(date)) / TimeSpan.FromDays(1));
        if (Known.TryGetValue((date, day), out var field) && field.From <= passed && passed < field.Until) return field.Entries;
        if (Known.Count >= MostKnownDays) Known.Clear();
        return (Known[(date, day)] = MakeField(date, day, passed)).Entries;
    }

    private static Field MakeField(DateOnly date, ChallengeDay day, double passed)
    {
        var (dice, until) = (Dice(date.DayNumber), double.PositiveInfinity);
        var begin = GameServer.GetBegin(date).ToUnixTimeMilliseconds();
        // The ids that the server gives out never begin with 0.
        var idStart = $"0{Math.Clamp(date.DayNumber - FirstIdDay.DayNumber, 0, 99_999):00000}";
        var entries = MadeUpNames.Choose(Count, dice).Select((name, number) =>
        {
            var games = Play(day, dice);
            var (score, moment) = games.Last(game => game.Moment <= passed);
            until = games.Select(game => game.Moment).Where(next => next > passed).Append(until).Min();
            var reachedAt = begin + (long)(moment * TimeSpan.MillisecondsPerDay);
            return new Entry($"{idStart}{number:000}", score, reachedAt, name, dice.Next(Avatars), dice.Next(Frames), 0);
        });
        List<Entry> sorted = [.. entries.OrderByDescending(entry => entry.Score).ThenBy(entry => entry.ReachedAt)];
        return new(passed, until, sorted);
    }

    /// <summary>What a tap on one of them shows, as the texts of a profile; null for any other id.</summary>
    public static (string Card, string Words)? FindProfile(GameServer server, string player)
    {
        var id = int.Parse(player, CultureInfo.InvariantCulture);
        var date = FirstIdDay.AddDays(id / 1000);
        if (player[0] != '0' || !server.Settings.MadeUpPlayers || date > server.Today) return null;
        if (On(date, ChallengeDay.On(date), server.Now).FirstOrDefault(other => other.Player == player) is not { } entry) return null;
        var dice = Dice(id);
        var level = dice.Next(85, 600);
        var card = new
        {
            name = entry.Name, avatarId = $"{entry.Avatar}", avatarUrl = "", avatarFrameId = entry.Frame, level, landsNum = level / 20,
            perfectPassNum = level * dice.Next(40, 90) / 100, bookUnlockNum = level / 6, bookFinishedNum = level / dice.Next(25, 60),
            dcCompleteNum = 1 + (level - 81) / dice.Next(3, 10), dcBestRank = $"{dice.Next(2, 51)}", dc1stNum = 0,
        };
        var words = Enumerable.Range(2, 8).ToDictionary(length => length, length => level * dice.Next(20, 30) / 10 >> Math.Abs(length - 4));
        return (JsonConvert.SerializeObject(card), JsonConvert.SerializeObject(words));
    }

    /// <summary>The games of one player, each with the share of the day that has passed by then.</summary>
    private static (int Score, double Moment)[] Play(ChallengeDay day, Random dice)
    {
        // From -1 to 1, and seldom near either.
        var skill = (dice.NextDouble() + dice.NextDouble() + dice.NextDouble()) / 1.5 - 1;
        var last = day.MiddlingScore + skill * (skill > 0 ? day.BestScore - day.MiddlingScore : day.MiddlingScore - day.WeakScore);
        var first = last * double.Lerp(FirstShare, 1, dice.NextDouble());
        var (one, two) = (dice.NextDouble(), dice.NextDouble());
        return [((int)first, 0), ((int)((first + last) / 2), Math.Min(one, two)), ((int)last, Math.Max(one, two))];
    }

    /// <summary>Seeds that lie side by side would give dice that fall alike.</summary>
    private static Random Dice(int seed) => new(BitConverter.ToInt32(SHA256.HashData(BitConverter.GetBytes(seed))));

    /// <summary>How they stand between two moments, as shares of their day, at which one of them betters his score.</summary>
    private sealed record Field(double From, double Until, IReadOnlyList<Entry> Entries);
}
