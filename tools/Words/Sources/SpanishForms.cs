namespace WordLists;

/// <summary>The everyday forms that Spanish makes by rule and that the spelling dictionary has for a few words only.</summary>
/// <param name="isCommon">Says which words are used often enough to have such forms.</param>
/// <param name="isNoun">Says which words may be nouns or adjectives: no others get diminutives.</param>
/// <param name="isExplained">Says which words are explained as nouns: people know them, and so their diminutives, too.</param>
/// <param name="feminine">The feminine nouns that do not end in -a.</param>
internal sealed class SpanishForms(
    HunspellDictionary dictionary, Func<string, bool> isCommon, Func<string, bool> isNoun, Func<string, bool> isExplained, ListFile feminine)
{
    private static readonly string[] Pronouns =
        ["me", "nos", "lo", "la", "los", "las", "le", "les", "melo", "mela", "noslo", "nosla", "selo", "sela"];

    /// <summary>Those that go with nearly every verb, whatever the dictionary says of it.</summary>
    private static readonly string[] PlainPronouns = Pronouns[2..8];

    /// <summary>All of them, each with the word it is a form of.</summary>
    public IEnumerable<(string Word, string Form)> All() => Diminutives().Concat(Infinitives()).Concat(Orders());

    /// <summary>Cafecito, ratitos, vaquita: of the words that have a plural.</summary>
    private IEnumerable<(string Word, string Form)> Diminutives() =>
        from family in dictionary.Families(stem => isCommon(stem) || IsKnown(stem))
        where !IsVerb(family.Stem, family.Forms)
        from word in family.Forms.Where(form => form == family.Stem || form == family.Stem[..^1] + "a" || form == family.Stem + "a")
        where word.Length > 2 && isNoun(family.Stem) && isNoun(word) && (isCommon(family.Stem) || IsKnown(word))
        where family.Forms.Overlaps([word + "s", word + "es", word[..^1] + "ces", Plain(word) + "es"])
        from small in Diminutives(word)
        from form in new[] { small, small + "s" }
        orderby isCommon(family.Stem) descending
        select (word, form);

    /// <summary>A "golazo" is a goal already, only a great one.</summary>
    private bool IsKnown(string word) => isExplained(word) && !word.EndsWith("azo", StringComparison.Ordinal);

    /// <summary>Permíteme, síganme, hagámoslo: an order takes the pronouns that its verb takes in the infinitive.</summary>
    private IEnumerable<(string Word, string Form)> Orders() =>
        from family in dictionary.Families(stem => stem.EndsWith('r'))
        where IsVerb(family.Stem, family.Forms) && family.Forms.Any(isCommon)
        from order in OrdersOf(family.Stem, family.Forms)
        select (family.Stem, order);

    /// <summary>Apagarlo, seguirle, vigilarlas.</summary>
    private IEnumerable<(string Word, string Form)> Infinitives() =>
        from family in dictionary.Families(isCommon)
        where IsVerb(family.Stem, family.Forms)
        from pronoun in PlainPronouns
        select (family.Stem, family.Stem + pronoun);

    private static bool IsVerb(string stem, HashSet<string> forms) => stem.EndsWith('r') && forms.Any(form => form.EndsWith("ndo", StringComparison.Ordinal));

    private static string Plain(string word) => Letters.Base(word).ToLowerInvariant();

    /// <summary>Of short words two: a "panecito" in Spain is a "pancito" in America.</summary>
    private string[] Diminutives(string word)
    {
        var ending = word[^1] == 'a' || feminine.Holds(Letters.Base(word)) ? "ita" : "ito";
        var syllables = word.Index().Count(at => IsVowel(at.Item) && (at.Index == 0 || !SoundAsOne(word[at.Index - 1], at.Item)));
        return word switch
        {
            [.., 'i' or 'í', 'o' or 'a'] or [.., 'i', 'ó', 'n'] or [.., 'i', 't', 'o' or 'a'] => [],
            [.., 'é'] or [.., 'o', 'e'] => [word + "c" + ending],
            [.., 'e'] when syllables <= 2 => [word + "c" + ending],
            [.., 'z'] => [word[..^1] + (syllables == 1 ? "cec" : "c") + ending],
            [.., 'n' or 'r' or 'l'] when syllables == 1 => [word + "ec" + ending, word + "c" + ending],
            [.., 'n' or 'r'] => [word + "c" + ending],
            [.., 'l'] => [word + ending],
            [.., 'c', 'o' or 'a'] => [word[..^2] + "qu" + ending],
            [.., 'g', 'o' or 'a'] => [word[..^2] + "gu" + ending],
            [.., 'z', 'o' or 'a'] => [word[..^2] + "c" + ending],
            [.., 'o' or 'a' or 'e'] => [word[..^1] + ending],
            _ => [],
        };

        static bool IsVowel(char letter) => "aeiouáéíóú".Contains(letter);

        // Luz and pie have one syllable; león, raíz and baúl have two.
        static bool SoundAsOne(char letter, char vowel) =>
            IsVowel(letter) && !"íú".Contains(vowel) && !("aeoáéó".Contains(letter) && "aeoáéó".Contains(vowel));
    }

    private static IEnumerable<string> OrdersOf(string verb, HashSet<string> forms)
    {
        var plain = forms.Select(Plain).ToHashSet();
        var taken = Pronouns.Where(pronoun => plain.Contains(Plain(verb) + pronoun)).ToList();
        var isReflexive = plain.Contains(Plain(verb) + "se");
        var (familiar, polite) = verb.EndsWith("ar", StringComparison.Ordinal) ? ('a', 'e') : ('e', 'a');

        // Only the present has forms so short; traiga and oiga are a letter longer.
        var present = forms.Where(form => form.Length <= verb.Length + (form.EndsWith("iga", StringComparison.Ordinal) ? 1 : 0))
            .Where(form => forms.Contains(form + "n") && !(form.EndsWith("ía", StringComparison.Ordinal) && familiar == 'e')).ToList();
        var toOne = present.FindAll(form => form[^1] == familiar);
        var toOthers = present.Where(form => form[^1] == polite).SelectMany(form => new[] { form, form + "n" }).ToList();
        var toUs = forms.Where(form => form.Length <= verb.Length + 3 && form.EndsWith(polite + "mos", StringComparison.Ordinal))
            .Where(form => !form.EndsWith("íamos", StringComparison.Ordinal) && !form.EndsWith(verb + "emos", StringComparison.Ordinal)).ToList();

        var orders = toOne.Concat(toOthers).SelectMany(order => taken, (order, pronoun) => order + pronoun)
            .Concat(toUs.SelectMany(order => taken.Where(pronoun => pronoun[0] == 'l'), (order, pronoun) => order + pronoun));
        if (!isReflexive) return orders;
        var things = taken.Intersect(["lo", "la"]).Prepend("").ToList();
        return orders.Concat(toOne.SelectMany(order => things, (order, thing) => order + "te" + thing))
            .Concat(toOthers.SelectMany(order => things, (order, thing) => order + "se" + thing))
            .Concat(toUs.Select(order => order[..^1] + "nos"));
    }
}
