using MainGame;

namespace Cardwise.Boards;

/// <summary>A card of the last word: once it is played no letter is left that it could change.</summary>
internal sealed class Gloves : IDecoration
{
    public bool Place(Board board, Random random)
    {
        var last = board.PlainCards().Where(c => c.Step == board.Solution.Count - 1).ToList();
        if (last.Count == 0)
            return false;
        board.Turn(last.MinBy(c => board.Course!.Seen[c.Card] + random.NextDouble()).Card, CardType.Gloves);
        return true;
    }
}
