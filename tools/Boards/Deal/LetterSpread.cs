namespace Cardwise.Boards;

/// <summary>
/// Moves the letters of a word between its cards until the cards that lie open together, word after word, make a good hand:
/// about two vowels in five letters, and few letters twice.
/// </summary>
internal static class LetterSpread
{
    private const int Tries = 150;
    private const double Vowels = 0.4;

    public static void Improve(Board board, Random random)
    {
        var badness = Badness(board);
        for (var i = 0; i < Tries; i++)
        {
            var taps = board.Solution[random.Next(board.Solution.Count)].Taps;
            var (one, two) = (random.Next(taps.Length), random.Next(taps.Length));
            if (!CanMove(board, taps[one]) || !CanMove(board, taps[two]))
                continue;
            (taps[one], taps[two]) = (taps[two], taps[one]);
            var after = Badness(board);
            if (after <= badness)
                badness = after;
            else
                (taps[one], taps[two]) = (taps[two], taps[one]);
        }
    }

    private static bool CanMove(Board board, Tap tap) => !tap.Copy && board.Cards[tap.Card].IsPlain;

    private static double Badness(Board board)
    {
        var letters = new string[board.Cards.Length];
        var gone = new int[board.Cards.Length];
        foreach (var (step, play) in board.Solution.Index())
        {
            foreach (var (letter, tap) in play.Word.Cards.Zip(play.Taps).Where(t => !t.Second.Copy))
                (letters[tap.Card], gone[tap.Card]) = (letter, step);
        }

        var sum = 0.0;
        for (var step = 0; step < board.Solution.Count; step++)
        {
            var hand = letters.Where((letter, i) => letter != null && board.Course!.Seen[i] <= step && gone[i] >= step).ToList();
            sum += Math.Abs(hand.Count(l => "AEIOU".Contains(l[0])) / (double)hand.Count - Vowels);
            sum += 0.3 * (hand.Count - hand.Distinct().Count()) / hand.Count;
        }

        return sum;
    }
}
