namespace Cardwise.Boards;

/// <summary>
/// Which words come to a player's mind, and which of them he plays. None of them plans: a board has to be kind to those who
/// tap the words that they see.
/// </summary>
internal abstract class Habit
{
    /// <summary>Plays the first short word that he finds.</summary>
    public static readonly Habit Beginner = new BeginnersHabit();

    /// <summary>Takes the longest of a few words that he happens to see. He decides over the boards.</summary>
    public static readonly Habit Casual = new CasualHabit();

    /// <summary>Knows every word, likes the long ones and keeps his vowels.</summary>
    public static readonly Habit Good = new GoodHabit();

    public static readonly Habit[] All = [Beginner, Casual, Good];

    public abstract string Name { get; }

    public abstract Vocabulary WordsOf(Lexicon lexicon);

    /// <summary>The words in the order in which he would rather play them.</summary>
    /// <param name="words">All that he could find.</param>
    /// <param name="isLast">The pile is used up, so that he looks at everything.</param>
    public abstract IEnumerable<int> Prefer(List<int> words, Vocabulary vocabulary, bool isLast, Random random);

    /// <summary>How many words that can be laid he compares.</summary>
    public virtual int Compares => 1;

    protected static IEnumerable<int> Shuffle(List<int> words, Random random)
    {
        for (var left = words.Count; left > 0; left--)
        {
            var chosen = random.Next(left);
            (words[chosen], words[left - 1]) = (words[left - 1], words[chosen]);
            yield return words[left - 1];
        }
    }

    private sealed class BeginnersHabit : Habit
    {
        public override string Name => "beginner";

        public override Vocabulary WordsOf(Lexicon lexicon) => lexicon.SimpleWords;

        public override IEnumerable<int> Prefer(List<int> words, Vocabulary vocabulary, bool isLast, Random random)
        {
            var all = Shuffle(words, random).ToList();
            var shortOnes = all.Where(word => vocabulary.CardsOf(word).Length is >= 3 and <= 5);
            return isLast ? shortOnes.Concat(all) : shortOnes;
        }
    }

    private sealed class CasualHabit : Habit
    {
        public override string Name => "casual player";

        public override int Compares => 5;

        public override Vocabulary WordsOf(Lexicon lexicon) => lexicon.KnownWords;

        public override IEnumerable<int> Prefer(List<int> words, Vocabulary vocabulary, bool isLast, Random random) => Shuffle(words, random);
    }

    private sealed class GoodHabit : Habit
    {
        private const double LettersOfVowel = 0.7;

        public override string Name => "good player";

        public override Vocabulary WordsOf(Lexicon lexicon) => lexicon.AllWords;

        public override IEnumerable<int> Prefer(List<int> words, Vocabulary vocabulary, bool isLast, Random random)
        {
            // Mostly the first can be laid, so sorting all would be a waste.
            var appeal = words.ConvertAll(w => vocabulary.CardsOf(w).Length - LettersOfVowel * vocabulary.VowelsOf(w) + random.NextDouble());
            for (var left = words.Count; left > 0; left--)
            {
                var best = 0;
                for (var i = 1; i < appeal.Count; i++)
                    best = appeal[i] > appeal[best] ? i : best;
                yield return words[best];
                appeal[best] = double.MinValue;
            }
        }
    }
}
