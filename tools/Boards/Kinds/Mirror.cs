using MainGame;

namespace Cardwise.Boards;

/// <summary>The second of two equal letters that stand side by side in a word of the solution.</summary>
internal sealed class Mirror : IDecoration
{
    public bool Place(Board board, Random random)
    {
        var doubles = board.PlainCards().Where(c => IsDouble(board.Solution[c.Step], c.Place, board)).ToList();
        if (doubles.Count == 0)
            return false;
        board.Turn(doubles.MinBy(d => board.Course!.Seen[d.Card] + random.NextDouble()).Card, CardType.Mirror);
        return true;
    }

    private static bool IsDouble(Play play, int place, Board board) =>
        place > 0 && play.Word.Cards[place] == play.Word.Cards[place - 1]
        && board.Cards[play.Taps[place - 1].Card].Kind != CardType.Slot;
}
