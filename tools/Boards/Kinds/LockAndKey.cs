/*
 * Turns two plain cards of a solved board into a key and a lock that share a number, one above the
 * count of locks already there.
 */
using System.Globalization;
using MainGame;

namespace Cardwise.Boards;

/// <summary>A lock near the middle of the figure; its key lies open early, far out, and belongs to a word before.</summary>
internal sealed class LockAndKey : IDecoration
{
    private const int Colours = 4;

    public bool Place(Board board, Random random)
    {
        var number = board.Cards.Count(c => c.Kind == CardType.Lock) + 1;
        var cards = board.PlainCards().ToList();
        var keys = cards.Where(c => c.Step < board.Solution.Count - 1).ToList();
        if (number > Colours || keys.Count == 0)
            return false;
        // A step of waiting costs 300, while distance from the middle lowers the sum and the dice
        // add at most 79.
        var key = keys.MinBy(k => 300 * board.Course!.Seen[k.Card] - Outside(board, k) + random.Next(80));
        // Only later words, so that the solution has played the key before it comes to the lock.
        var locks = cards.Where(c => c.Step > key.Step).ToList();
        if (locks.Count == 0)
            return false;
        var closed = locks.MinBy(l => Outside(board, l) + random.Next(200));
        var text = number.ToString(CultureInfo.InvariantCulture);
        board.Turn(key.Card, CardType.Key, text);
        board.Turn(closed.Card, CardType.Lock, text);
        return true;
    }

    private static int Outside(Board board, SolvedCard card) => Math.Abs(board.Cards[card.Card].Spot.X);
}
