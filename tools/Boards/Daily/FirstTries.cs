using Cardwise.Server;
using MainGame;

namespace Cardwise.Boards;

/// <summary>Where a good player stands in each day's ranking who plays its board once.</summary>
internal static class FirstTries
{
    private const int Games = 20;
    private const int BestPlaces = 50;

    /// <summary>Other dice than those that chose the boards.</summary>
    private const int Seed = 900;

    /// <returns>For each day the share of games that win it, and of those that end among the best fifty.</returns>
    public static List<(double Won, double Placed)> Play(Lexicon lexicon)
    {
        var quests = Quest.All.ToDictionary(quest => quest.Id);
        return [.. ChallengeDay.All.Index().AsParallel().AsOrdered().Select(entry =>
        {
            var day = entry.Item;
            var plan = new QuestPlan([.. day.Task.Select(id => quests[id])], [.. day.TaskCycle.Select(id => quests[id])]);
            var date = new DateOnly(2025, 1, 1).AddDays(entry.Index);
            var field = MadeUpPlayers.On(date, day, DateTimeOffset.MaxValue).Select(other => other.Score).ToList();
            var places = Trial.Play(LayoutText.Read(day.ReadBoard()), lexicon, Habit.Good, DayWish.Pile, Seed, plan).Take(Games)
                .Select(game => game.Won ? field.Count(score => score >= game.Score) : field.Count).ToList();
            return (places.Count(place => place == 0) / (double)Games, places.Count(place => place < BestPlaces) / (double)Games);
        })];
    }
}
