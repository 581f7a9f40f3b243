namespace MainGame;

/// <summary>Makes up letters by what they are worth.</summary>
/// <param name="own">The letters of the word language.</param>
/// <param name="english">The English letters: no other ones have weights.</param>
/// <param name="strange">Letters that are never drawn.</param>
internal sealed class LetterDraws(LetterScores own, LetterScores english, string strange, Random random)
{
    public string GetRandomWord() => own.Letters.Count == 0 ? "A" : random.Pick(own.Letters.Where(IsDrawn).ToList());

    public string GetRandomWordByDiff(List<string>? ignoreWords)
    {
        var rows = english.Rows.Where(row => IsDrawn(row.id) && ignoreWords?.Contains(row.id) != true).ToList();
        return rows.Count == 0 ? CardData.Wild : rows[Draw(rows.ConvertAll(row => (float)row.diff))].id;
    }

    public string? GetRandomWordByExtraWord(List<int> extraWordScore, string igornWord)
    {
        if (own.Letters.Count == 0) return ((char)random.Next('A', 'Z' + 1)).ToString();
        var letters = own.Rows.Where(row => IsDrawn(row.id) && extraWordScore.Contains(row.score)).Select(row => row.id).ToList();
        if (letters.Count == 0) return GetRandomWord();
        letters.Remove(igornWord);
        return letters.Count == 0 ? null : random.Pick(letters);
    }

    public List<string> GetMaxScoreWord(List<string> letters, int count) =>
        count >= letters.Count ? letters : [.. letters.OrderByDescending(own.GetWordScore).Take(count)];

    public string GetWordByScore(string letter, Dictionary<int, (List<string> Letters, List<float> Weights)> dic)
    {
        // The rarest letters have no equals but each other, and the wild and the mirror are no letters.
        if (letter is CardData.Wild or "QU" or "Z" or CardData.MirrorText) return letter;
        if (letter == "Q") return "Z";
        if (!dic.TryGetValue(own.GetWordScore(letter), out var tier)) return letter;
        var others = Enumerable.Range(0, tier.Letters.Count).Where(i => tier.Letters[i] != letter && IsDrawn(tier.Letters[i])).ToList();
        if (others.Count == 0) return letter;
        var drawn = others[Draw(others.ConvertAll(i => tier.Weights[i]))];
        tier.Weights[drawn] *= 0.5f;
        return tier.Letters[drawn];
    }

    private bool IsDrawn(string letter) => !strange.Contains(letter);

    /// <summary>A position, each as likely as its weight says.</summary>
    private int Draw(List<float> weights)
    {
        var draw = random.NextSingle() * weights.Sum();
        var position = weights.FindIndex(weight => (draw -= weight) <= 0);
        return position < 0 ? weights.Count - 1 : position;
    }
}
