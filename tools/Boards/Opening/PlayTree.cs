using System.Numerics;
using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// All plays with well-known words on a small board of plain cards without a pile. A set of cards is one bit for each. The designer
/// looks at hundreds of thousands of boards, so one tree serves for many and keeps its memory.
/// </summary>
/// <param name="onlyLongest">Follows none but the longest words, which is far quicker.</param>
internal sealed class PlayTree(SpellingTree words, bool onlyLongest = false)
{
    private readonly List<Move> moves = [];
    private readonly Dictionary<int, (int Start, int End)> movesOf = [];
    private readonly Dictionary<int, Outlook> known = [];

    /// <summary>The words that were found from some cards, each with the cards that spell it.</summary>
    private readonly HashSet<(int Cards, int Word)> spelled = [];

    private int[] letters = [];
    private int[] above = [];

    /// <summary>How the plays of a first board end, from where its lesson leaves the player alone.</summary>
    public static Outlook AfterLesson(Wish wish, Lexicon lexicon)
    {
        var deal = BoardFiles.Read(wish.Name);
        var letters = deal.data.ToDictionary(card => new Spot(card.layer, (int)card.posX, (int)card.posY), card => card.word);
        var shape = new Shape("", "", Run.Level, letters.Keys);
        var taught = Enumerable.Range(0, shape.Spots.Length).Where(card => shape.Spots[card].Layer > shape.Layers - OpeningDesigner.LedWords(wish));
        var outlook = new PlayTree(new SpellingTree(lexicon.WellKnown())).Lay(shape, shape.Spots.Select(spot => letters[spot])).After([.. taught]);
        return outlook with { LeastScore = outlook.LeastScore + wish.Words.Take(OpeningDesigner.LedWords(wish)).Sum(word => lexicon.Make(word).Value) };
    }

    /// <summary>Forgets the board before.</summary>
    public PlayTree Lay(Shape shape, IEnumerable<string> cards)
    {
        letters = [.. cards.Select(LetterCount.KindOf)];
        above = Array.ConvertAll(shape.Above, SetOf);
        moves.Clear();
        movesOf.Clear();
        known.Clear();
        known.Add(0, Outlook.Won);
        return this;
    }

    /// <summary>How it goes on when these cards have been played.</summary>
    public Outlook After(int[] played) => From(LeftOf(played));

    /// <summary>The share of the plays that get stuck when the next word is a longest one. It looks at no others, which is quicker.</summary>
    public double AfterLongest(int[] played)
    {
        var left = LeftOf(played);
        var (start, end) = MovesFrom(left);
        var longest = LongestOf(start, end);
        var (all, stuck) = (0, 0.0);
        for (var i = start; i < end; i++)
        {
            if (moves[i].Length < longest)
                continue;
            all++;
            stuck += From(left & ~moves[i].Cards).DeadEnds;
        }

        return all == 0 ? 1 : stuck / all;
    }

    private static int SetOf(int[] cards) => cards.Sum(card => 1 << card);

    private int LeftOf(int[] played) => ((1 << letters.Length) - 1) & ~SetOf(played);

    private Outlook From(int left)
    {
        if (known.TryGetValue(left, out var outlook))
            return outlook;
        var (start, end) = MovesFrom(left);
        return known[left] = start == end ? Outlook.Stuck : Weigh(left, start, end);
    }

    private (int Start, int End) MovesFrom(int left)
    {
        if (movesOf.TryGetValue(left, out var range))
            return range;
        var start = moves.Count;
        spelled.Clear();
        FindMoves(left, 0, SpellingTree.Root);
        return movesOf[left] = (start, moves.Count);
    }

    /// <summary>A card in the tray covers no other any more, so that a word may go on with what lay below it.</summary>
    private void FindMoves(int left, int taken, int place)
    {
        if (words.ValueAt(place) is > 0 and var value && spelled.Add((taken, place)))
            moves.Add(new Move(taken, value));
        if (BitOperations.PopCount((uint)taken) == Course.MaxCards)
            return;
        for (var (card, rest) = (0, left & ~taken); card < letters.Length; card++)
        {
            if ((rest & (1 << card)) != 0 && (above[card] & rest) == 0 && words.TryGoOn(place, letters[card], out var further))
                FindMoves(left, taken | (1 << card), further);
        }
    }

    private int LongestOf(int start, int end)
    {
        var longest = 0;
        for (var i = start; i < end; i++)
            longest = Math.Max(longest, moves[i].Length);
        return longest;
    }

    private Outlook Weigh(int left, int start, int end)
    {
        var longest = LongestOf(start, end);
        var (all, best, deadEnds, afterLongest, alwaysLongest, leastScore) = (0, 0, 0.0, 0.0, 0.0, int.MaxValue);
        for (var i = start; i < end; i++)
        {
            var move = moves[i];
            if (onlyLongest && move.Length < longest)
                continue;
            var next = From(left & ~move.Cards);
            all++;
            deadEnds += next.DeadEnds;
            if (move.Length < longest)
                continue;
            best++;
            afterLongest += next.DeadEnds;
            alwaysLongest += next.AlwaysLongest;
            leastScore = Math.Min(leastScore, move.Value + next.LeastScore);
        }

        return new Outlook(deadEnds / all, afterLongest / best, alwaysLongest / best, leastScore);
    }

    /// <summary>Cards that spell a word of this value.</summary>
    private readonly record struct Move(int Cards, int Value)
    {
        public int Length => BitOperations.PopCount((uint)Cards);
    }
}
