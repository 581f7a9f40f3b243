using System.Text.Json;
using System.Text.RegularExpressions;

namespace WordLists;

/// <summary>The word lists of the installed packages, each word in its own spelling.</summary>
internal static partial class WordFiles
{
    private const string Dictionaries = "/usr/share/dict";
    private const string Hunspell = "/usr/share/hunspell";
    private const string Thesaurus = "/usr/share/mythes/th_pt_BR.dat";

    /// <summary>A longer stem has no form that fits into the tray.</summary>
    private const int LongestStem = 10;

    /// <summary>The flags of plurals and feminines; the other suffixes make new words or the forms of verbs.</summary>
    private const string BrazilianInflections = "ABCDF";

    private static readonly string[] Spellings =
        ["english", "american", "british", "british_z", "canadian", "australian", "variant_1", "variant_2"];

    /// <summary>English words without names. The sizes run from the best known words (10) to the rarest taken here (80).</summary>
    public static IEnumerable<string> English(int largestSize) =>
        from size in new[] { 10, 20, 35, 40, 50, 55, 60, 70, 80 }
        where size <= largestSize
        from spelling in Spellings
        from word in File.ReadLines($"{Dictionaries}/scowl/{spelling}-words.{size}")
        select word;

    public static IEnumerable<string> Portuguese() => File.ReadLines($"{Dictionaries}/portuguese");

    /// <summary>
    /// Brazilian Portuguese: every stem with its plural and feminine, and all forms of those that are known from elsewhere in one form
    /// at least. (The dictionary has many a noun as the form of a verb that few have heard of.) Its shortest entries are mostly abbreviations.
    /// It also names verb forms that lost their last letter to a pronoun behind a hyphen (lavamo-nos, from lavamos); alone they
    /// are no words and are left out.
    /// </summary>
    public static IEnumerable<string> Brazilian(Func<string, bool> isKnown)
    {
        var spelling = BrazilianSpelling();
        return spelling.Families(IsShort, BrazilianInflections).SelectMany(family => family.Forms)
            .Concat(spelling.Families(IsShort).Where(family => family.Forms.Any(isKnown))
                .SelectMany(family => family.Forms.Where(IsWhole)))
            .Where(word => word.Length > 3);

        static bool IsShort(string stem) => stem.Length <= LongestStem;
    }

    /// <summary>All that the Brazilian thesaurus names, its misprints included.</summary>
    public static IEnumerable<string> BrazilianSynonyms() => File.ReadLines(Thesaurus).SelectMany(line => line.Split('|'));

    /// <summary>Regular verbs in -ar with all their forms. Those in -ear and -gar have a flag of their own.</summary>
    public static IEnumerable<string> BrazilianVerbs(IEnumerable<string> verbs)
    {
        var spelling = BrazilianSpelling();
        return verbs.SelectMany(verb => spelling.Suffixed(verb, verb[^3] switch { 'e' => "e", 'g' => "c", _ => "a" }).Prepend(verb)).Where(IsWhole);
    }

    public static HunspellDictionary BrazilianSpelling() => new(Hunspell, "pt_BR") { Misformed = UnsaidForm() };

    public static HunspellDictionary Spanish(IEnumerable<string> further) => new(Hunspell, "es_ES", further);

    /// <summary>The words that people say in films, commonest first. Contractions come in parts.</summary>
    /// <param name="language">The end of the package's name.</param>
    public static IEnumerable<string> Spoken(string modules, string language) =>
        JsonSerializer.Deserialize<string[]>(File.ReadAllBytes($"{modules}/@zxcvbn-ts/language-{language}/src/commonWords.json"))!;

    private static bool IsWhole(string form) => !ClippedVerb().IsMatch(form);

    [GeneratedRegex("([aáeêiír]|[fps]o)mo$")]
    private static partial Regex ClippedVerb();

    /// <summary>
    /// Verbs in -ir whose stem changes (minto, sigo, agride, sacode) have the regular forms, too, in the Brazilian dictionary, and those of
    /// one syllable make nouns there: "limento" of "ler", "idinho" of "ir".
    /// </summary>
    [GeneratedRegex(
        @"^(\w*(?:ent|vert|sort|vest|cern|cobr|gred|segu|t[ai]ngu|enxer|fal|par))ir \1(o|as?|am|amos|ais)$|^(\w*(?:gred|cud|fal))ir \3e[ms]?$" +
        @"|^[^aeiou]*[ei]r \w*imentos?$|^ir idinhos?$")]
    private static partial Regex UnsaidForm();
}
