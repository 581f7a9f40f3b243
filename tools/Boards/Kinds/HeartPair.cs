using MainGame;

namespace Cardwise.Boards;

/// <summary>Two cards of one word, at the two ends of a row where the figure has them.</summary>
sealed class HeartPair : IDecoration
{
    public bool Place(Board board, Random random)
    {
        var cards = board.PlainCards().Where(c => !board.Solution[c.Step].Taps.Any(t => board.Cards[t.Card].Kind == CardType.Heart)).ToList();
        var pairs = (from one in cards from two in cards where one.Step == two.Step && one.Place < two.Place select (one, two)).ToList();
        if (pairs.Count == 0)
            return false;
        var chosen = pairs.MinBy(p => 150 * p.one.Step - (board.AreMirrored(p.one.Card, p.two.Card) ? 500 : 0) + random.Next(300));
        board.Turn(chosen.one.Card, CardType.Heart);
        board.Turn(chosen.two.Card, CardType.Heart);
        return true;
    }
}
