using System.Collections.Concurrent;

namespace Cardwise.Boards;

/// <summary>A level with what became of its players, by their habits.</summary>
internal sealed record PlayedLevel(Stage Stage, int Cards, Trial[] Trials)
{
    private const int Games = 150;
    private const int GamesOfGood = 50;

    /// <summary>Other dice than those that chose the boards.</summary>
    private const int Seed = 900;

    public Trial Casual => Trials[Array.IndexOf(Habit.All, Habit.Casual)];

    /// <summary>Plays every level with all kinds of players.</summary>
    public static List<PlayedLevel> Play(IEnumerable<Stage> stages, WordPools pools) =>
        [.. Partitioner.Create(stages.ToArray(), loadBalance: true).AsParallel().Select(stage => Play(stage, pools[stage.Language])).OrderBy(level => level.Stage.Level)];

    private static PlayedLevel Play(Stage stage, Lexicon lexicon)
    {
        var deal = BoardFiles.Read(stage);
        return new PlayedLevel(stage, deal.data.Count, Array.ConvertAll(
            Habit.All, habit => new Trial(deal, stage, lexicon, habit, Seed).PlayUpTo(habit == Habit.Good ? GamesOfGood : Games)));
    }
}
