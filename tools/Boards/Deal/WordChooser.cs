namespace Cardwise.Boards;

/// <summary>Finds a word for every step, so that all together earn about the wished score.</summary>
internal static class WordChooser
{
    private const int Tries = 250;
    private const double CostOfScore = 10;

    /// <summary>
    /// By so much the words should be a lighter burden than any that fit. With more, no board would have a C or a U any more, and all the
    /// same few words.
    /// </summary>
    private const double Relief = 0.05;

    /// <param name="choices">The words that this board should take, and larger choices where too few of them fit.</param>
    /// <param name="settled">Words that the board has already.</param>
    /// <returns>Null when a step has no word.</returns>
    public static Word[]? Choose(
        IReadOnlyList<Need> needs, List<ILookup<int, Word>> choices, WordPool pool, List<Word> settled, int score, Random random)
    {
        if (needs.Count == 0)
            return [];
        var taken = settled.Select(w => w.Text).ToHashSet();
        var candidates = new List<Word>[needs.Count];
        for (var i = 0; i < needs.Count; i++)
        {
            var enough = pool.Shares.Enough(needs.Count(need => need.Length == needs[i].Length));
            foreach (var choice in choices)
            {
                candidates[i] = Candidates(needs[i], choice, pool);
                if (candidates[i].Count >= enough)
                    break;
            }

            candidates[i].RemoveAll(w => taken.Contains(w.Text));
            if (candidates[i].Count == 0)
                return null;
        }

        var burden = candidates.Sum(c => c.Average(w => w.Burden)) - Relief;
        var words = candidates.Select(c => Pick(c, random)).ToArray();
        var cost = Cost();
        for (var i = 0; i < Tries; i++)
        {
            var step = random.Next(words.Length);
            var before = words[step];
            words[step] = Pick(candidates[step], random);
            var after = Cost();
            (cost, words[step]) = after < cost ? (after, words[step]) : (cost, before);
        }

        return words.Distinct().Count() == words.Length ? words : null;

        double Cost() => Math.Max(0, words.Sum(w => w.Burden) - burden) + CostOfScore * Math.Max(0, 1 - words.Sum(w => w.Value) / (1.02 * score))
            + words.Length - words.Distinct().Count();
    }

    private static List<Word> Candidates(Need need, ILookup<int, Word> words, WordPool pool) => need.Plural
        ? [.. words[need.Length - 1].Where(w => pool.IsCommon(w.Text + "S")).Select(w => pool.Make(w.Text + "S", w.Rank)).Where(need.Fits)]
        : [.. words[need.Length].Where(need.Fits)];

    /// <summary>Words of the players' books come up more often, and well-known ones.</summary>
    private static Word Pick(List<Word> words, Random random)
    {
        var (one, two) = (words[random.Next(words.Count)], words[random.Next(words.Count)]);
        if (one.IsChosen != two.IsChosen)
            return one.IsChosen ? one : two;
        return one.Rank < two.Rank ? one : two;
    }
}
