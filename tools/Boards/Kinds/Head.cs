using MainGame;

namespace Cardwise.Boards;

/// <summary>The first letter of a word of the solution that is as long as asked for.</summary>
internal sealed class Head(int length) : IDecoration
{
    public bool Place(Board board, Random random)
    {
        var firsts = board.PlainCards().Where(c => c.Place == 0 && board.Solution[c.Step].Word.Length >= length).ToList();
        if (firsts.Count == 0)
            return false;
        board.Turn(firsts.MinBy(f => board.Course!.Seen[f.Card] + random.NextDouble()).Card, CardType.Head);
        return true;
    }
}
