namespace WordLists;

/// <summary>What English words mean: by the hand-kept definitions, or else by WordNet.</summary>
/// <param name="own">A part of speech and a text for each sense; an empty text for a word that gets no meaning.</param>
internal sealed class EnglishDefinitions(WordNet wordNet, ILookup<string, string> own)
{
    /// <summary>A form is explained by its headword first when that is so many times as common.</summary>
    private const int MoreCommon = 10;

    /// <summary>The senses of the word, and those of its headwords as the part of speech that it is a form of.</summary>
    public string Fields(string word)
    {
        if (own[word].Contains("")) return "";
        var small = word.ToLowerInvariant();
        var byHand = ByHand(small);
        var headwords = wordNet.Bases(small).SelectMany(headword => Meanings(headword.Word)
            .Where(meaning => headword.Part == null || meaning.Part == headword.Part)
            .Select(meaning => meaning with { Texts = [.. meaning.Texts.Select(text => $"{headword.Word}: {text}")] }));
        var others = Meanings(small).Select(meaning => meaning with { Uses = MoreCommon * meaning.Uses }).Concat(headwords)
            .Where(meaning => byHand.TrueForAll(sense => IsOpen(sense.Part) && sense.Part != meaning.Part))
            .OrderByDescending(meaning => meaning.Uses);
        return string.Join('\t', byHand.Concat(others).SelectMany(meaning => meaning.Texts, (meaning, text) => $"{meaning.Part}\t{text}"));
    }

    /// <summary>What is kept by hand stands in place of WordNet's senses of the same part of speech.</summary>
    private IEnumerable<Meaning> Meanings(string small)
    {
        if (own[small.ToUpperInvariant()].Contains("")) return [];
        var byHand = ByHand(small);
        return byHand.Concat(wordNet.Meanings(small, withNames: byHand.Count == 0).Where(meaning => !byHand.Exists(sense => sense.Part == meaning.Part)));
    }

    private List<Meaning> ByHand(string small) =>
    [
        .. own[small.ToUpperInvariant()].Select(sense => sense.Split('\t')).GroupBy(sense => sense[0], sense => sense[1])
            .Select(part => new Meaning(part.Key, [.. part], wordNet.CountUses(small, part.Key))),
    ];

    /// <summary>Whether a word can have senses of other parts of speech, too. A pronoun, a preposition and the like are hardly ever meant as these.</summary>
    private static bool IsOpen(string part) => part is "noun" or "verb" or "adjective" or "adverb";
}
