using MainGame;

namespace Cardwise.Boards;

/// <summary>A letter whose word makes sense with every letter of the reel, so that luck cannot spoil the solution.</summary>
internal sealed class Slot(WordPool pool) : IDecoration
{
    private const int ReelLength = 4;

    public bool Place(Board board, Random random)
    {
        var reels = board.PlainCards().Where(c => !HasReelOrMirror(board, board.Solution[c.Step]))
            .Select(c => (c.Step, c.Card, Letters: Reel(board.Solution[c.Step].Word, c.Place)))
            .Where(r => r.Letters.Count > 1).ToList();
        if (reels.Count == 0)
            return false;
        var chosen = reels.MinBy(r => r.Step - r.Letters.Count + 2 * random.NextDouble());
        board.Turn(chosen.Card, CardType.Slot, string.Join('_', chosen.Letters));
        return true;
    }

    private static bool HasReelOrMirror(Board board, Play play) =>
        play.Taps.Any(t => board.Cards[t.Card].Kind is CardType.Slot or CardType.Mirror);

    /// <summary>The letters that fit into the word at this place, its own first and none of them worth less.</summary>
    private List<string> Reel(Word word, int place)
    {
        var before = string.Concat(word.Cards[..place]);
        var after = string.Concat(word.Cards[(place + 1)..]);
        var others = "ABCDEFGHIKLMNOPRSTUVWY".Select(c => c.ToString())
            .Where(c => c != word.Cards[place] && pool.Alphabet.Points(c) >= pool.Alphabet.Points(word.Cards[place])
                && pool.IsCommon(before + c + after));
        return [.. others.Prepend(word.Cards[place]).Take(ReelLength)];
    }
}
