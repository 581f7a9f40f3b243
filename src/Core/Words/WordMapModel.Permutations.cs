namespace MainGame;

public sealed partial class WordMapModel
{
    /// <summary>Puts letters into all their orders.</summary>
    public static class PermutationGenerator
    {
        private const int MostArrangements = 15_001;

        /// <summary>The texts of this length that some of the letters form, the first letter changing last.</summary>
        public static IEnumerable<string> GeneratePermutations(IReadOnlyList<string> chars, int length) =>
            Arrange("", chars, length).Take(MostArrangements);

        private static IEnumerable<string> Arrange(string beginning, IReadOnlyList<string> letters, int length)
        {
            if (beginning.Length == length) return [beginning];
            return letters.SelectMany((letter, i) => Arrange(beginning + letter, [.. letters.Take(i), .. letters.Skip(i + 1)], length));
        }
    }

    /// <summary>Tries every letter in the place of each wild one.</summary>
    internal static class WordPermutations
    {
        /// <summary>The fillings that are words, the first wild letter changing last.</summary>
        public static List<string> GeneratePermutations(WordsByLetter words, string input, IReadOnlyList<string> letters)
        {
            List<string> found = [];
            var buffer = input.ToCharArray();
            FillFrom(0);
            return found;

            void FillFrom(int start)
            {
                var wild = Array.IndexOf(buffer, WordPattern.Wild, start);
                if (wild < 0)
                {
                    if (words.Contains(buffer)) found.Add(new string(buffer));
                    return;
                }
                foreach (var letter in letters)
                {
                    buffer[wild] = letter[0];
                    FillFrom(wild + 1);
                }
                buffer[wild] = WordPattern.Wild;
            }
        }
    }
}
