namespace WordLists;

/// <summary>What English words mean: by the hand-kept definitions, or else by WordNet.</summary>
/// <param name="own">A part of speech and a text for each sense; an empty text for a word that gets no meaning.</param>
internal sealed class EnglishDefinitions(WordNet wordNet, ILookup<string, string> own)
{
    /// <summary>A form is explained by its headword first when that is so many times as common.</summary>
    private const int MoreCommon = 10;

    /// <summary>The senses of the word itself, and those of its headwords as the part of speech that it is a form of.</summary>
    public string Fields(string word)
    {
        if (own.Contains(word)) return string.Join('\t', own[word].SelectMany(Resolve));
        var small = word.ToLowerInvariant();
        var headwords = wordNet.Bases(small).Where(headword => !own[headword.Word.ToUpperInvariant()].Contains("")).ToList();
        var meanings = wordNet.Meanings(small).Select(meaning => meaning with { Uses = MoreCommon * meaning.Uses }).ToList();
        // Who reads what a common word means needs nothing more, and least of all WordNet's learned senses of its form.
        var plain = headwords.FindAll(headword => headword.Part != null && Explain(headword, ByHand(headword.Word) ?? []).Any());
        if (plain.Count > 0) (headwords, meanings) = (plain, []);
        var forms = headwords.SelectMany(headword => Explain(headword, ByHand(headword.Word) ?? wordNet.Meanings(headword.Word))).ToList();
        if (forms.Count == 0 && meanings.TrueForAll(meaning => meaning.Uses < 0))
            forms = [.. headwords.SelectMany(headword => Explain(headword, wordNet.Meanings(headword.Word)))];
        if (forms.Count == 0 && meanings.Count == 0)
            forms = [.. wordNet.RegularBases(small).Distinct().SelectMany(headword => Explain(headword, ByHand(headword.Word) ?? []))];
        return string.Join('\t', meanings.Concat(forms).OrderByDescending(meaning => meaning.Uses).SelectMany(Write));
    }

    /// <summary>A form that also means something else has a line such as "verb: =break" for what it is a form of.</summary>
    private IEnumerable<string> Resolve(string sense) => sense.Split("\t=") is [var part, var headword]
        ? Explain((headword, part), ByHand(headword) ?? wordNet.Meanings(headword)).SelectMany(Write)
        : [sense];

    private static IEnumerable<string> Write(Meaning meaning) => meaning.Texts.Select(text => $"{meaning.Part}\t{text}");

    /// <summary>Names the headword before each text, as "went" does not mean "go".</summary>
    private IEnumerable<Meaning> Explain((string Word, string? Part) headword, IEnumerable<Meaning> meanings) =>
        from meaning in meanings
        where headword.Part == null || meaning.Part == headword.Part
        select meaning with { Texts = [.. meaning.Texts.Select(text => $"{wordNet.Spell(headword.Word)}: {text}")] };

    private IEnumerable<Meaning>? ByHand(string small) => own[small.ToUpperInvariant()] is var senses && senses.Any()
        ? senses.Where(sense => sense.Length > 0).Select(sense => sense.Split('\t')).Where(sense => sense[1][0] != '=').GroupBy(sense => sense[0], sense => sense[1])
            .Select(part => new Meaning(part.Key, [.. part], wordNet.CountUses(small, part.Key)))
        : null;
}
