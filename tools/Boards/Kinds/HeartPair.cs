/*
 * Marks two plain cards of one solution word as hearts, passing over words that hold a heart
 * already, so repeated calls take different words.
 */
using MainGame;

namespace Cardwise.Boards;

/// <summary>Two cards of one word, at the two ends of a row where the figure has them.</summary>
internal sealed class HeartPair : IDecoration
{
    public bool Place(Board board, Random random)
    {
        var cards = board.PlainCards().Where(c => !HasHearts(board, board.Solution[c.Step])).ToList();
        var pairs = cards
            .SelectMany(one => cards.Where(two => one.Step == two.Step && one.Place < two.Place), (one, two) => (one, two)).ToList();
        if (pairs.Count == 0)
            return false;
        // The lowest sum wins: mirrored ends save 500 and a step costs 150, so a mirrored pair of
        // step 1 (-350 to -51) beats an unmirrored one of step 0 (0 to 299).
        var chosen = pairs.MinBy(p => 150 * p.one.Step - (board.AreMirrored(p.one.Card, p.two.Card) ? 500 : 0) + random.Next(300));
        board.Turn(chosen.one.Card, CardType.Heart);
        board.Turn(chosen.two.Card, CardType.Heart);
        return true;
    }

    private static bool HasHearts(Board board, Play play) => play.Taps.Any(t => board.Cards[t.Card].Kind == CardType.Heart);
}
