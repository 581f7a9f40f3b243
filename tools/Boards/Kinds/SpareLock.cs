using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// The lock that the hammer lesson breaks. It lies free and ends the last word, which makes sense without it: so the level
/// can be won with the hammer, with the key, and again when the lock has left the board for good.
/// </summary>
internal sealed class SpareLock : IDecoration
{
    /// <summary>The number by which the game knows the card.</summary>
    public const int Id = 501;

    private const string Plural = "S";
    private const string Pair = "1";

    /// <returns>False when the level's own words leave none to end in the lock.</returns>
    public static bool Plan(StackPlan plan, int card)
    {
        plan.Needs[^1].Plural = true;
        plan.Needs[^1].Own.Add((Plural, card));
        plan.Cards.Add((card, CardType.Lock, Pair, Plural));
        return plan.IsOpen(plan.Needs.Length - 1);
    }

    /// <summary>Adds the key.</summary>
    public bool Place(Board board, Random random)
    {
        var open = board.PlainCards().Where(c => c.Step < board.Solution.Count - 1 && board.Course!.Seen[c.Card] == 0);
        board.Turn(open.MaxBy(c => Math.Abs(board.Cards[c.Card].Spot.X)).Card, CardType.Key, Pair);
        board.SpareLock = Array.FindIndex(board.Cards, c => c.Kind == CardType.Lock);
        return true;
    }
}
