using System.Globalization;
using MainGame;

namespace Cardwise.Boards;

/// <summary>Two letters that stand side by side in a word of the solution, as far apart on the board as can be.</summary>
internal sealed class MagnetPair : IDecoration
{
    public bool Place(Board board, Random random)
    {
        var number = board.Cards.Count(c => c.Kind == CardType.Magnet) / 2 + 1;
        var cards = board.PlainCards().ToList();
        var pairs = cards.Zip(cards.Skip(1))
            .Where(p => p.First.Step == p.Second.Step && p.First.Place + 1 == p.Second.Place).ToList();
        if (pairs.Count == 0)
            return false;
        var (one, two) = pairs.MinBy(p => 200 * p.First.Step - Distance(board, p.First, p.Second) + random.Next(200));
        foreach (var card in (SolvedCard[])[one, two])
            board.Turn(card.Card, CardType.Magnet, number.ToString(CultureInfo.InvariantCulture));
        return true;
    }

    private static int Distance(Board board, SolvedCard one, SolvedCard two) =>
        Math.Abs(board.Cards[one.Card].Spot.X - board.Cards[two.Card].Spot.X) + (board.AreMirrored(one.Card, two.Card) ? 400 : 0);
}
