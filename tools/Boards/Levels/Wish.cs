namespace Cardwise.Boards;

/// <summary>What the levels ask of one layout, all those together that are played on it.</summary>
/// <param name="Language">EN, ES or PT; empty for a layout of several languages, which carries no letters.</param>
/// <param name="FirstLevel">The first level that is played on it.</param>
/// <param name="Grade">0 for an ordinary level, 1 for a hard one, 2 for a very hard one.</param>
/// <param name="Target">The highest score that earns three stars.</param>
/// <param name="FirstTarget">The target of the first level.</param>
/// <param name="PileCards">The extra pile of the first level.</param>
/// <param name="Words">The words that the first level's row names.</param>
/// <param name="IsDrawn">Every letter is drawn when the board is dealt.</param>
internal sealed record Wish(
    string Name, string Language, int FirstLevel, int Grade, int Target, int FirstTarget, int PileCards, Goal[] Goals,
    string[] Words, bool IsDrawn)
{
    public bool HasLetters => Language.Length > 0;

    public Goal? Find(GoalKind kind) => Goals.Where(g => g.Kind == kind).MaxBy(g => g.Count);

    /// <summary>The score that the solution has to earn: well over the target, and the goal's points when they are more.</summary>
    public int Score => (int)Math.Ceiling(Math.Max(1.3 * Target, 1.05 * (Find(GoalKind.Points)?.Count ?? 0)));
}
