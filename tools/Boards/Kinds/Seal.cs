using System.Globalization;
using MainGame;

namespace Cardwise.Boards;

/// <summary>Lies high, and asks for a word of a length within everybody's reach, that the solution plays while the seal is open to view.</summary>
internal sealed class Seal : IDecoration
{
    private const int Shortest = 3;
    private const int Longest = 5;

    public bool Place(Board board, Random random)
    {
        var cards = board.PlainCards().Where(c => LengthBefore(board, c) >= Shortest).ToList();
        if (cards.Count == 0)
            return false;
        var seal = cards.MinBy(c => board.Course!.Seen[c.Card] + random.NextDouble());
        board.Turn(seal.Card, CardType.Seal, LengthBefore(board, seal).ToString(CultureInfo.InvariantCulture));
        return true;
    }

    /// <summary>The longest word between the card's first sight and its use. The word that uncovers it counts too.</summary>
    private static int LengthBefore(Board board, SolvedCard card)
    {
        var from = Math.Max(0, board.Course!.Seen[card.Card] - 1);
        return from >= card.Step ? 0 : Math.Min(Longest, board.Solution[from..card.Step].Max(p => p.Word.Length));
    }
}
