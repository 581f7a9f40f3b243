using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// The lock that the hammer lesson breaks. It lies free and ends the last word, which makes sense without it: so the level
/// can be won with the hammer, with the key, and again when the lock has left the board for good.
/// </summary>
sealed class SpareLock : IDecoration
{
    /// <summary>The number by which the game knows the card.</summary>
    public const int Id = 501;

    const string Plural = "S";

    /// <returns>False when the level's own words leave none to end in the lock.</returns>
    public static bool Plan(StackPlan plan, int card)
    {
        plan.Needs[^1].Plural = true;
        plan.Needs[^1].Own.Add((Plural, card));
        return plan.IsOpen(plan.Needs.Length - 1);
    }

    public bool Place(Board board, Random random)
    {
        var cards = board.PlainCards().ToList();
        var key = cards.Where(c => c.Step < board.Solution.Count - 1 && board.Course!.Seen[c.Card] == 0)
            .MaxBy(c => Math.Abs(board.Cards[c.Card].Spot.X));
        board.Turn(key.Card, CardType.Key, "1");
        board.Turn(cards[^1].Card, CardType.Lock, "1");
        board.SpareLock = cards[^1].Card;
        return true;
    }
}
