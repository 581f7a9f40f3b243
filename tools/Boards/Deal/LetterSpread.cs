using System.Numerics;

namespace Cardwise.Boards;

/// <summary>
/// Moves the letters of a word between its cards until the cards that lie open together, word after word, make a good hand:
/// with as many vowels as the whole board has, and few letters twice.
/// </summary>
internal static class LetterSpread
{
    private const int Tries = 150;

    /// <summary>A bit for each of A, E, I, O and U.</summary>
    private const int VowelKinds = 1 | 1 << 4 | 1 << 8 | 1 << 14 | 1 << 20;

    public static void Improve(Board board, Random random)
    {
        var badness = Badness(board);
        for (var i = 0; i < Tries; i++)
        {
            var (word, taps) = board.Solution[random.Next(board.Solution.Count)];
            var (one, two) = (random.Next(taps.Length), random.Next(taps.Length));
            if (!CanMove(one) || !CanMove(two))
                continue;
            (taps[one], taps[two]) = (taps[two], taps[one]);
            var after = Badness(board);
            if (after <= badness)
                badness = after;
            else
                (taps[one], taps[two]) = (taps[two], taps[one]);

            // Rare letters stay on the cards that lie open.
            bool CanMove(int place) => !taps[place].Copy && board.Cards[taps[place].Card].IsPlain && !word.RareCards.Contains(word.Cards[place]);
        }
    }

    private static double Badness(Board board)
    {
        var letters = new int[board.Cards.Length];
        var gone = new int[board.Cards.Length];
        Array.Fill(gone, -1);
        foreach (var (step, play) in board.Solution.Index())
        {
            foreach (var (place, tap) in play.Taps.Index())
            {
                if (!tap.Copy)
                    (letters[tap.Card], gone[tap.Card]) = (LetterCount.KindOf(play.Word.Cards[place]), step);
            }
        }

        var share = gone.Index().Where(card => card.Item >= 0).Average(card => VowelKinds >> letters[card.Index] & 1);
        var sum = 0.0;
        for (var step = 0; step < board.Solution.Count; step++)
        {
            var (hand, vowels, kinds) = (0, 0, 0u);
            for (var card = 0; card < gone.Length; card++)
            {
                if (gone[card] < step || board.Course!.Seen[card] > step)
                    continue;
                hand++;
                vowels += (VowelKinds >> letters[card]) & 1;
                kinds |= 1u << letters[card];
            }

            sum += Math.Abs(vowels / (double)hand - share) + 0.3 * (hand - BitOperations.PopCount(kinds)) / hand;
        }

        return sum;
    }
}
