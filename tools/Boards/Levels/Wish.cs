namespace Cardwise.Boards;

/// <summary>What the levels ask of one board, all those together that are played on it.</summary>
/// <param name="Language">EN, ES or PT.</param>
/// <param name="First">The first level that is played on it.</param>
/// <param name="Last">The first of those with the smallest pile.</param>
/// <param name="Kind">What the mildest of them are.</param>
/// <param name="Target">The highest score that earns three stars.</param>
/// <param name="Words">The words that the first level's row names.</param>
internal sealed record Wish(
    string Name, Stage First, Stage Last, LevelKind Kind, int Target, Goal[] Goals, string[] Words)
{
    /// <summary>Up to here most players have just learned to play.</summary>
    public const int LastLevelOfBeginners = 30;

    public bool IsForBeginners => FirstLevel <= LastLevelOfBeginners;

    /// <summary>0 for an ordinary level, 1 for a hard one, 2 for a very hard one.</summary>
    public int Grade => Math.Max(0, Kind - LevelKind.Ordinary);

    public string Language => First.Language;

    public int FirstLevel => First.Level;

    public Goal? Find(GoalKind kind) => Goals.Where(g => g.Kind == kind).MaxBy(g => g.Count);

    /// <summary>The score that the solution has to earn: a little over the target, and the goal's points when they are more.</summary>
    public int Score => (int)Math.Ceiling(Math.Max((Grade == 0 ? 1.15 : 1.05) * Target, 1.02 * (Find(GoalKind.Points)?.Count ?? 0)));
}
