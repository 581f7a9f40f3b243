/*
 * Evens out six common letters by counting their uses: Record takes in letters dealt elsewhere,
 * and Next picks at random among the least used.
 */
namespace MainGame;

public sealed partial class LevelSystem
{
    /// <summary>Gives common letters, always one of those that came least often so far.</summary>
    private sealed class EmptyLetterRandomSelector(Random random)
    {
        private readonly Dictionary<string, int> uses = new() { ["A"] = 0, ["E"] = 0, ["I"] = 0, ["O"] = 0, ["R"] = 0, ["T"] = 0 };

        public void Record(string letter)
        {
            if (uses.ContainsKey(letter)) uses[letter]++;
        }

        public string Next()
        {
            var least = uses.Values.Min();
            var letter = random.Pick(uses.Keys.Where(other => uses[other] == least).ToList());
            // Counting its own pick makes six draws from equal counts give each letter once.
            Record(letter);
            return letter;
        }
    }
}
