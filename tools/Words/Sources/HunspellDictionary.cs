using System.Text.RegularExpressions;

namespace WordLists;

/// <summary>
/// A spelling dictionary of stems and affix rules, written out into all the words it stands for.
/// Prefixes are put before a stem and before each of its suffixed forms; a suffix may carry further suffixes.
/// </summary>
internal sealed class HunspellDictionary
{
    private sealed record Affix(string Strip, string Add, string Flags, Regex Condition);

    private sealed class AffixRules : Dictionary<char, List<Affix>>;

    private readonly AffixRules prefixes = [];
    private readonly AffixRules suffixes = [];
    private readonly HashSet<char> barredFlags = [];
    private readonly List<(string Word, string Flags)> stems;

    /// <summary>Knows a stem and a form, with a blank between, that the rules make and nobody says.</summary>
    public Regex? Misformed { get; init; }

    /// <param name="further">Stems that the dictionary lacks, each written as there.</param>
    public HunspellDictionary(string folder, string name, params IEnumerable<string> further)
    {
        stems = [.. File.ReadLines(Path.Combine(folder, name + ".dic")).Skip(1).Concat(further).Select(SplitFlags)];
        foreach (var line in File.ReadLines(Path.Combine(folder, name + ".aff"))) ReadRule(line);
    }

    /// <summary>The words that the dictionary names. Names of people and places keep their capitals.</summary>
    public IEnumerable<string> Stems => stems.Select(stem => stem.Word);

    /// <summary>All words, the stems and every form of them.</summary>
    public IEnumerable<string> Words => stems.SelectMany(stem => Forms(stem.Word, stem.Flags));

    /// <summary>The chosen stems in small letters, each with itself and its suffixed forms.</summary>
    /// <param name="flags">Those of the suffixes that are wanted; all without it.</param>
    public IEnumerable<(string Stem, HashSet<string> Forms)> Families(Func<string, bool> isChosen, string? flags = null) =>
        stems.Where(stem => stem.Word.All(char.IsLower) && !stem.Flags.Any(barredFlags.Contains) && isChosen(stem.Word))
            .GroupBy(stem => stem.Word, stem => Suffixed(stem.Word, string.Concat(stem.Flags.Intersect(flags ?? stem.Flags))).Prepend(stem.Word))
            .Select(family => (family.Key, family.SelectMany(forms => forms).Where(form => Misformed?.IsMatch($"{family.Key} {form}") != true).ToHashSet()));

    private static (string Word, string Flags) SplitFlags(string entry)
    {
        var slash = entry.IndexOf('/');
        return slash < 0 ? (entry, "") : (entry[..slash], entry[(slash + 1)..]);
    }

    private IEnumerable<string> Forms(string stem, string flags)
    {
        foreach (var word in Suffixed(stem, flags).Prepend(stem))
        {
            yield return word;
            foreach (var prefix in Matching(prefixes, flags, word))
                yield return prefix.Add + word[prefix.Strip.Length..];
        }
    }

    /// <summary>The forms that a word has by the suffixes of these flags, whether the dictionary knows it or not.</summary>
    public IEnumerable<string> Suffixed(string word, string flags)
    {
        foreach (var suffix in Matching(suffixes, flags, word))
        {
            var form = word[..^suffix.Strip.Length] + suffix.Add;
            yield return form;
            foreach (var further in Suffixed(form, suffix.Flags)) yield return further;
        }
    }

    private static IEnumerable<Affix> Matching(AffixRules affixes, string flags, string word) =>
        flags.Where(affixes.ContainsKey).SelectMany(flag => affixes[flag]).Where(affix => affix.Condition.IsMatch(word));

    private void ReadRule(string line)
    {
        var columns = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (columns is ["FORBIDDENWORD" or "NOSUGGEST", [var barred]]) barredFlags.Add(barred);
        if (columns is not [("PFX" or "SFX") and var kind, [var flag], var strip, var add, var condition]) return;
        var (text, flags) = SplitFlags(add);
        // No card has a hyphen, and most rules of Portuguese are about one.
        if (text.Contains('-')) return;
        strip = strip == "0" ? "" : strip;
        var (map, pattern) = kind == "PFX" ? (prefixes, $"^(?={strip}){condition}") : (suffixes, $"{condition}(?<={strip})$");
        if (!map.TryGetValue(flag, out var rules)) map.Add(flag, rules = []);
        var options = RegexOptions.CultureInvariant | (kind == "SFX" ? RegexOptions.RightToLeft : RegexOptions.None);
        rules.Add(new Affix(strip, text == "0" ? "" : text, flags, new Regex(pattern, options)));
    }
}
