using System.Numerics;
using MainGame;

namespace Cardwise.Boards;

/// <summary>All plays with well-known words on a small board of plain cards without a pile. A set of cards is one bit for each.</summary>
/// <param name="onlyLongest">Follows none but the longest words, which is far quicker.</param>
internal sealed class PlayTree(Shape shape, IEnumerable<string> cards, Anagrams anagrams, bool onlyLongest = false)
{
    private readonly ulong[] letters = [.. cards.Select(Anagrams.Of)];
    private readonly int[] above = Array.ConvertAll(shape.Above, SetOf);
    private readonly Dictionary<int, List<Move>> movesOf = [];
    private readonly Dictionary<int, Outlook> known = new() { [0] = Outlook.Won };

    public static Outlook Of(GridData deal, Anagrams anagrams)
    {
        var letters = deal.data.ToDictionary(card => new Spot(card.layer, (int)card.posX, (int)card.posY), card => card.word);
        var shape = new Shape("", "", Run.Level, letters.Keys);
        return new PlayTree(shape, shape.Spots.Select(spot => letters[spot]), anagrams).After([]);
    }

    /// <summary>How it goes on when these cards have been played.</summary>
    public Outlook After(IEnumerable<int> played) => From(((1 << letters.Length) - 1) & ~SetOf(played));

    private static int SetOf(IEnumerable<int> cards) => cards.Sum(card => 1 << card);

    private Outlook From(int left)
    {
        if (known.TryGetValue(left, out var outlook))
            return outlook;
        var open = 0;
        for (var card = 0; card < letters.Length; card++)
        {
            if ((above[card] & left) == 0)
                open |= left & (1 << card);
        }

        if (!movesOf.TryGetValue(open, out var moves))
            FindMoves(open, 0, 1, movesOf[open] = moves = []);
        return known[left] = moves.Count == 0 ? Outlook.Stuck : Weigh(left, moves);
    }

    private void FindMoves(int open, int taken, ulong product, List<Move> moves)
    {
        if (anagrams.Find(product) is { Words: > 0 } found)
            moves.Add(new Move(taken, found.Words, found.Value));
        if (BitOperations.PopCount((uint)taken) == Course.MaxCards)
            return;
        while (open != 0)
        {
            var card = BitOperations.TrailingZeroCount(open);
            open &= open - 1;
            FindMoves(open, taken | (1 << card), product * letters[card], moves);
        }
    }

    private Outlook Weigh(int left, List<Move> moves)
    {
        var longest = moves.Max(move => move.Length);
        var (all, best, deadEnds, afterLongest, alwaysLongest, leastScore) = (0, 0, 0.0, 0.0, 0.0, int.MaxValue);
        foreach (var move in moves)
        {
            if (onlyLongest && move.Length < longest)
                continue;
            var next = From(left & ~move.Cards);
            all += move.Words;
            deadEnds += move.Words * next.DeadEnds;
            if (move.Length < longest)
                continue;
            best += move.Words;
            afterLongest += move.Words * next.DeadEnds;
            alwaysLongest += move.Words * next.AlwaysLongest;
            leastScore = Math.Min(leastScore, move.Value + next.LeastScore);
        }

        return new Outlook(deadEnds / all, afterLongest / best, alwaysLongest / best, leastScore);
    }

    /// <summary>Cards that spell so many words of this value.</summary>
    private readonly record struct Move(int Cards, int Words, int Value)
    {
        public int Length => BitOperations.PopCount((uint)Cards);
    }
}
