namespace Cardwise.Boards;

/// <summary>Finds a word for every step, so that all together earn about the wished score.</summary>
internal static class WordChooser
{
    private const int Tries = 400;

    /// <param name="share">The words that this board should take; where none fits it may take others.</param>
    /// <param name="settled">Words that the board has already.</param>
    /// <returns>Null when a step has no word.</returns>
    public static Word[]? Choose(
        IReadOnlyList<Need> needs, List<Word> share, WordPool pool, List<Word> settled, int score, Random random)
    {
        if (needs.Count == 0)
            return [];
        var taken = settled.Select(w => w.Text).ToHashSet();
        var candidates = new List<Word>[needs.Count];
        for (var i = 0; i < needs.Count; i++)
        {
            candidates[i] = Candidates(needs[i], share, pool);
            if (candidates[i].Count < 3)
                candidates[i] = Candidates(needs[i], pool.All, pool);
            candidates[i].RemoveAll(w => taken.Contains(w.Text));
            if (candidates[i].Count == 0)
                return null;
        }

        var words = candidates.Select(c => Pick(c, random)).ToArray();
        for (var i = 0; i < Tries; i++)
        {
            var sum = words.Sum(w => w.Value);
            var repeated = words.Distinct().Count() < words.Length;
            if (!repeated && sum >= score && sum <= score * 1.25)
                return words;
            var step = random.Next(words.Length);
            var other = Pick(candidates[step], random);
            if (!words.Contains(other) && (repeated || Distance(sum - words[step].Value + other.Value) < Distance(sum)))
                words[step] = other;
        }

        return words.Distinct().Count() == words.Length ? words : null;

        double Distance(int sum) => Math.Abs(sum - 1.1 * score);
    }

    private static List<Word> Candidates(Need need, List<Word> words, WordPool pool) => need.Plural
        ? [.. words.Where(w => pool.IsCommon(w.Text + "S")).Select(w => pool.Make(w.Text + "S", w.Rank)).Where(need.Fits)]
        : words.FindAll(need.Fits);

    /// <summary>Words of the players' books come up more often, and well-known ones.</summary>
    private static Word Pick(List<Word> words, Random random)
    {
        var (one, two) = (words[random.Next(words.Count)], words[random.Next(words.Count)]);
        if (one.IsInBook != two.IsInBook)
            return one.IsInBook ? one : two;
        return one.Rank < two.Rank ? one : two;
    }
}
