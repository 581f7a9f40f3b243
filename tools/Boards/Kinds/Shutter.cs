using MainGame;

namespace Cardwise.Boards;

/// <summary>Lies high, and is dealt open or shut so that it is open when the solution wants it.</summary>
internal sealed class Shutter : IDecoration
{
    public bool Place(Board board, Random random)
    {
        // The last word has no other cards to wait with.
        var cards = board.PlainCards().Where(c => c.Step > 0 && c.Step < board.Solution.Count - 1).ToList();
        if (cards.Count == 0)
            return false;
        var card = cards.MinBy(c => board.Course!.Seen[c.Card] + random.NextDouble());
        var turns = card.Step - Math.Max(0, board.Course!.Seen[card.Card] - 1);
        board.Turn(card.Card, CardType.Shutter, turns % 2 == 0 ? "1" : "0");
        return true;
    }
}
