using System.Globalization;
using MainGame;

namespace Cardwise.Boards;

/// <summary>Sits in the word that is worth most, so that a player who keeps it for a long word is paid for it.</summary>
/// <param name="late">It only turns up when half of the words are gone, and pays those who have kept letters for a long one.</param>
internal sealed class Multiplier(int factor, bool late) : IDecoration
{
    public bool Place(Board board, Random random)
    {
        var cards = board.PlainCards().Where(c => !Has(board, board.Solution[c.Step]) && (!late || board.Course!.Seen[c.Card] >= board.Solution.Count / 2)).ToList();
        if (cards.Count == 0)
            return false;
        var best = cards.MaxBy(c => board.Value(board.Solution[c.Step]) + 0.01 * random.NextDouble());
        board.Turn(best.Card, CardType.Multiplier, factor.ToString(CultureInfo.InvariantCulture));
        return true;
    }

    private static bool Has(Board board, Play play) => play.Taps.Any(t => board.Cards[t.Card].Kind == CardType.Multiplier);
}
