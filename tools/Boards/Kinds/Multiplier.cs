using System.Globalization;
using MainGame;

namespace Cardwise.Boards;

/// <summary>Sits in the word that is worth most, so that a player who keeps it for a long word is paid for it.</summary>
/// <param name="late">It lies where most cards must go first, and pays those who have kept letters for a long word.</param>
internal sealed class Multiplier(int factor, bool late) : IDecoration
{
    /// <summary>So large a share of the most cards that any has over it.</summary>
    private const double Deep = 0.7;

    public bool Place(Board board, Random random)
    {
        var cards = board.PlainCards().Where(c => !Has(board, board.Solution[c.Step])).ToList();
        if (cards.Count == 0)
            return false;
        if (late)
        {
            var over = cards.ToDictionary(c => c, c => board.Shape.CountOver(c.Card));
            cards.RemoveAll(c => over[c] < Deep * over.Values.Max());
        }

        var best = cards.MaxBy(c => board.Value(board.Solution[c.Step]) + 0.01 * random.NextDouble());
        board.Turn(best.Card, CardType.Multiplier, factor.ToString(CultureInfo.InvariantCulture));
        return true;
    }

    private static bool Has(Board board, Play play) => play.Taps.Any(t => board.Cards[t.Card].Kind == CardType.Multiplier);
}
