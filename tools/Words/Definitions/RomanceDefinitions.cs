using System.Text.RegularExpressions;

namespace WordLists;

/// <summary>
/// What Spanish or Portuguese words mean: by the hand-kept definitions, or else by their nearest synonyms. Plurals, the feminine of
/// adjectives and the forms of verbs lead to their headwords.
/// </summary>
internal sealed partial class RomanceDefinitions
{
    /// <summary>A verb with no more in the spelling dictionary is one whose forms it does not know as such.</summary>
    private const int FewForms = 5;

    /// <summary>The shortest verbs are the least regular ones.</summary>
    private const int ShortestRegular = 5;

    /// <summary>Nobody thinks of a verb that is so many times rarer than another word of the same form: "cosas" are things, and not sewn.</summary>
    private const int FarRarer = 10;

    /// <summary>The place among the commonest words of one that nobody says in films.</summary>
    private const int LastPlace = 100_000;

    private static readonly string[] Derivations = ["DOR", "TORI", "NTE", "MENTO", "MIENTO", "VEL", "VEIS", "BLE", "JE"];

    /// <summary>Parts what a verb means alone from what it means with its pronoun.</summary>
    private const string WithPronoun = "; con «-se», ";

    /// <summary>The kinds of words that have no forms.</summary>
    private static readonly string[] Unchanging = ["adv", "prep", "conj", "int"];

    private readonly RomanceGrammar grammar;
    private readonly ILookup<string, string> own;
    private readonly ListFile rude;
    private readonly Dictionary<string, List<string>> senses = new(StringComparer.Ordinal);
    private readonly Dictionary<string, List<(string Word, string Kind)>> bases = new(StringComparer.Ordinal);
    private readonly Dictionary<string, int> places = new(StringComparer.Ordinal);

    /// <param name="headwords">In their own spelling, commonest first, each with its senses.</param>
    /// <param name="own">By plain word, each with its kind and text. An empty one keeps a word's synonyms out.</param>
    /// <param name="irregular">Headwords, each with forms that no rule makes, or that are mostly theirs and not another word's.</param>
    public RomanceDefinitions(
        RomanceGrammar grammar, HunspellDictionary dictionary, IEnumerable<(string Word, IEnumerable<string> Senses)> headwords,
        ILookup<string, string> own, IEnumerable<string[]> irregular, ListFile rude)
    {
        (this.grammar, this.own, this.rude) = (grammar, own, rude);
        foreach (var word in own) senses.Add(word.Key, [.. word.Where(sense => sense.Length > 0)]);
        foreach (var (word, found) in headwords)
        {
            var plain = Letters.Base(word);
            places.TryAdd(plain, places.Count + 1);
            if (own.Contains(plain)) continue;
            foreach (var sense in found) Add(senses, plain, sense);
        }

        HashSet<string> listed = [];
        foreach (var family in irregular)
        {
            foreach (var form in family[1..]) AddForm(form, family[0]);
            if (family.Length > FewForms) listed.Add(family[0]);
        }
        AddNouns();
        AddVerbs(dictionary, listed);
    }

    /// <summary>The words that have a meaning of their own.</summary>
    public IEnumerable<string> Headwords => senses.Keys;

    /// <summary>Whether it is explained as a noun or an adjective, or leads to one.</summary>
    public bool IsNoun(string word) => IsNounItself(word) || bases.GetValueOrDefault(word, []).Exists(entry => entry.Kind != "v");

    /// <summary>Leads a form to its headword, behind those that it already leads to. "Viejita" leads to "viejo", as "vieja" does.</summary>
    public void AddForm(string form, string word)
    {
        word = HeadwordOf(word);
        if (senses.ContainsKey(word)) AddForm(form, word, word is [.., 'R'] or [.., 'R', 'S', 'E'] && IsA(word, "v") ? "v" : "");
        else if (!bases.ContainsKey(form))
            foreach (var (headword, kind) in bases.GetValueOrDefault(word, []).FindAll(entry => entry.Kind != "v")) AddForm(form, headword, kind);
    }

    /// <summary>Its own senses, or those of its headwords. Of the rude ones only those explain a form that are explained by hand.</summary>
    public string Fields(string word)
    {
        var plain = Letters.Base(word);
        var meanings = senses.GetValueOrDefault(plain, []);
        if (own[plain].Any(sense => sense.Length > 0)) return string.Join('\t', meanings);
        var headwords = bases.GetValueOrDefault(plain, []).FindAll(entry => !rude.Holds(plain) || rude.Holds(entry.Word));
        var first = headwords.Select(entry => PlaceOf(entry.Word)).DefaultIfEmpty().Min();
        var isPluralNoun = !grammar.SaysTu && plain[^1] == 'S' && headwords.Exists(entry => entry.Kind != "v");
        headwords.RemoveAll(entry => entry.Kind == "v" && (isPluralNoun || PlaceOf(entry.Word) > FarRarer * first));
        // Who says "mira" means a look and no gun, and so it is with "miras".
        if (grammar.SaysTu) headwords = [.. headwords.OrderBy(entry => entry.Kind != "v" && IsOfKind(senses[entry.Word][0], "v"))];
        var texts = headwords.SelectMany(entry => SensesAs(entry).Select(sense => SayAs(plain, entry.Word, sense))).ToList();
        var areWhole = texts.SequenceEqual(headwords.SelectMany(entry => senses[entry.Word]));
        return string.Join('\t', meanings.Concat((areWhole ? headwords.Select(entry => "=" + entry.Word) : texts).Distinct()));
    }

    /// <summary>"Retirarse" is "irse" and nothing else, and "retirarlo" never is.</summary>
    private string SayAs(string form, string verb, string sense)
    {
        if (sense.Split(WithPronoun) is not [var alone, var reflexive]) return sense;
        return Carries(Thing()) ? alone : Carries(Reflexive()) ? alone[..(alone.IndexOf('\t') + 1)] + reflexive : sense;

        // "Duerme" does not: without its end it is no form of "dormir".
        bool Carries(Regex pronoun) =>
            pronoun.Replace(form, "") is var bare && bare != form && (bare == verb || bases.GetValueOrDefault(bare, []).Contains((verb, "v")));
    }

    /// <summary>The pronoun of who does it, where no other is meant: "retirarme", "retírate", "retírense", but not "retírame".</summary>
    [GeneratedRegex("(?<=R|NDO)([MTS]E|N?OS)$|(?<=MO)NO(?=S$)|(?<=A)(TE|OS)$|(?<=EN?)SE$")]
    private static partial Regex Reflexive();

    /// <summary>The pronoun of whom or what it is done to.</summary>
    [GeneratedRegex("L[AEO]S?$")]
    private static partial Regex Thing();

    private int PlaceOf(string word) => places.GetValueOrDefault(word, LastPlace);

    /// <summary>
    /// What a headword means as the kind of word that the form belongs to: "jantou" is no meal, "jantares" are nothing else, and "pública" is
    /// no audience. "Solos" are alone, as "only" has no plural. But a Portuguese participle has one: "cortadas" are cut.
    /// </summary>
    private List<string> SensesAs((string Word, string Kind) entry)
    {
        var isParticiple = !grammar.SaysTu && entry.Word is [.., 'A' or 'I', 'D', 'A' or 'O'];
        var found = senses[entry.Word].FindAll(sense =>
            IsOfKind(sense, "v") ? isParticiple || entry.Kind == "v" : entry.Kind.Length == 0 || IsOfKind(sense, entry.Kind));
        return found.FindAll(sense => !Array.Exists(Unchanging, kind => IsOfKind(sense, kind))) is { Count: > 0 } changing ? changing : found;
    }

    private bool IsOfKind(string sense, string kind) => sense.StartsWith(grammar.Kinds[kind], StringComparison.Ordinal);

    /// <param name="kind">The short sign of verbs or adjectives when the form belongs to one; nothing when it may be any other word's.</param>
    private void AddForm(string form, string word, string kind)
    {
        if (form != word && senses.GetValueOrDefault(word) is { Count: > 0 }) Add(bases, form, (word, kind));
    }

    /// <summary>The plurals of nouns and adjectives, and the feminine of these.</summary>
    private void AddNouns()
    {
        foreach (var word in senses.Keys.Where(IsNounItself).Order(StringComparer.Ordinal))
        {
            foreach (var plural in Plurals(word)) AddForm(plural, word, "");
            if (!IsA(word, "adj") || word is not ([.., 'O'] or [.., 'E', 'S'] or [.., 'D' or 'T', 'O', 'R'] or [_, _, _, .., 'A' or 'I' or 'O', 'N'])) continue;
            var feminine = (word[^1] == 'O' ? word[..^1] : word) + "A";
            // It also explains its plural when it is explained itself.
            if (IsA(feminine, "adj")) continue;
            AddForm(feminine, word, "adj");
            AddForm(feminine + "S", word, "adj");
        }
    }

    /// <param name="listed">Irregular verbs with all their forms: a regular one would be another word, as "poda" is no form of "poder".</param>
    private void AddVerbs(HunspellDictionary dictionary, HashSet<string> listed)
    {
        var verbs = senses.Keys.Where(word => IsA(word, "v")).ToHashSet();
        var regular = verbs.Where(verb => verb.Length >= ShortestRegular && grammar.VerbEndings.ContainsKey(verb[^2..])).Except(listed).ToHashSet();
        foreach (var (stem, forms) in dictionary.Families(stem => stem.EndsWith('r') && verbs.Contains(HeadwordOf(Letters.Base(stem))))
            .OrderBy(family => PlaceOf(Letters.Base(family.Stem))))
        {
            var verb = Letters.Base(stem);
            foreach (var form in forms.Select(Letters.Base).Where(form => !IsDerived(form, verb))) AddForm(form, verb);
            if (forms.Count > FewForms) regular.Remove(verb);
        }
        foreach (var verb in regular)
            foreach (var ending in grammar.VerbEndings[verb[^2..]].Split(' ')) AddForm(verb[..^2] + ending, verb);
    }

    private bool IsNounItself(string word) => IsA(word, "n") || IsA(word, "adj") || IsA(word, "");

    /// <param name="kind">Its short sign; "n" stands for all nouns, and nothing for a kind that is not known.</param>
    private bool IsA(string word, string kind) =>
        senses.GetValueOrDefault(word, []).Exists(sense => sense.StartsWith(kind.Length > 0 ? grammar.Kinds[kind] : "\t", StringComparison.Ordinal));

    /// <summary>The spelling dictionaries also count words such as "jogador" among the forms of a verb.</summary>
    private static bool IsDerived(string form, string verb) =>
        Derivations.Any(ending => form.StartsWith(verb[..^1] + ending, StringComparison.Ordinal));

    /// <summary>Some verbs are explained with their pronoun only: "equivoca" leads to "equivocarse".</summary>
    private string HeadwordOf(string word) => !senses.ContainsKey(word) && senses.ContainsKey(word + "SE") ? word + "SE" : word;

    private static void Add<T>(Dictionary<string, List<T>> map, string key, T value)
    {
        if (!map.TryGetValue(key, out var values)) map.Add(key, values = []);
        if (!values.Contains(value)) values.Add(value);
    }

    /// <summary>Those of both languages; what neither makes is in no word list. (Spanish "animáis" is, as the form of a verb.)</summary>
    private IEnumerable<string> Plurals(string word) => word switch
    {
        [.., 'L'] when grammar.KeepsL => [word + "ES"],
        // "Pasases" has nothing to do with raisins.
        [.., 'A', 'S'] when IsA(word[..^1] + "R", "v") => [],
        [.., 'Z'] => [word[..^1] + "CES", word + "ES"],
        [.., 'A', 'O'] => [word + "S", word[..^2] + "OES", word[..^2] + "AES"],
        [.., 'M'] => [word[..^1] + "NS"],
        [.., 'I', 'L'] => [word[..^1] + "S", word[..^2] + "EIS"],
        [.., 'L'] => [word[..^1] + "IS", word + "ES"],
        [.., 'A' or 'E' or 'O'] => [word + "S"],
        _ => [word + "S", word + "ES"],
    };
}
