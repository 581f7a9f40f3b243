namespace WordLists;

/// <summary>
/// Says what a word means by the words nearest to it. Thesauri also name far-fetched ones, so a synonym counts when its own synonyms are
/// much the same and a second line names it too. They put the figurative meaning first as often as not, so the meaning with the word
/// that people say most comes first, and one whose words are all rarer than the explained one is left out.
/// </summary>
/// <param name="shown">Its lines are the meanings.</param>
/// <param name="witnesses">Further thesauri, which only confirm.</param>
/// <param name="known">The words that explain something to a player, commonest first.</param>
/// <param name="isRude">A meaning that such a word shares is left out.</param>
internal sealed class NearestMeanings(Thesaurus shown, Thesaurus[] witnesses, IEnumerable<string> known, Func<string, bool> isRude)
{
    private const int MostMeanings = 3;
    private const int MostWords = 4;
    private const double LeastLikeness = 0.35;

    private readonly Dictionary<string, HashSet<string>> neighbours = FindNeighbours(witnesses.Prepend(shown));
    private readonly Dictionary<string, int> places = known.Index().ToDictionary(word => word.Item, word => word.Index);

    /// <summary>The plainest meaning first. No word stands in two of them.</summary>
    public List<Thesaurus.Line> Of(string word)
    {
        var named = witnesses.Prepend(shown).SelectMany(thesaurus => thesaurus.LinesOf(word)).SelectMany(line => line.Words)
            .CountBy(synonym => synonym).ToDictionary();
        var meanings = shown.LinesOf(word).Where(line => !line.Words.Any(isRude))
            .Select(line => (line.Part, Near: line.Words.Where(IsNear).OrderByDescending(Nearness).Take(MostWords).ToList()))
            .Where(meaning => meaning.Near.Exists(synonym => PlaceOf(synonym) < PlaceOf(word)))
            .OrderBy(meaning => meaning.Near.Min(PlaceOf));

        List<Thesaurus.Line> found = [];
        foreach (var (part, near) in meanings)
        {
            var words = near.Except(found.SelectMany(line => line.Words)).ToArray();
            if (words.Length > 0 && found.Count < MostMeanings) found.Add(new(part, words));
        }
        return found;

        bool IsNear(string synonym) =>
            named[synonym] > 1 && places.ContainsKey(synonym) && Letters.Base(synonym) != Letters.Base(word) && Likeness(word, synonym) >= LeastLikeness;

        int PlaceOf(string one) => places.GetValueOrDefault(one, int.MaxValue);

        double Nearness(string synonym) => Math.Min(named[synonym], 3) + Likeness(word, synonym);
    }

    /// <summary>From 0 for words without a common synonym to 1 for those that have all in common.</summary>
    private double Likeness(string word, string other)
    {
        var (some, others) = (neighbours[word], neighbours[other]);
        return some.Count(others.Contains) / Math.Sqrt((double)some.Count * others.Count);
    }

    /// <summary>All words that stand in one line with a word, and itself.</summary>
    private static Dictionary<string, HashSet<string>> FindNeighbours(IEnumerable<Thesaurus> thesauri)
    {
        var found = new Dictionary<string, HashSet<string>>(StringComparer.Ordinal);
        foreach (var thesaurus in thesauri)
            foreach (var word in thesaurus.Words)
                foreach (var synonym in thesaurus.LinesOf(word).SelectMany(line => line.Words))
                {
                    Get(word).Add(synonym);
                    Get(synonym).Add(word);
                }
        return found;

        HashSet<string> Get(string word) => found.TryGetValue(word, out var set) ? set : found[word] = [word];
    }
}
