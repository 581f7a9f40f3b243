using System.Text.RegularExpressions;

namespace WordLists;

/// <summary>Knows the senses that a child should not read: explicit sexual ones, slurs and the slang of drugs.</summary>
internal static partial class RudeSenses
{
    /// <summary>WordNet's pointers to the usages "disparagement", "ethnic slur" and "obscenity", and to the names of the street.</summary>
    private static readonly string[] Usages = [";u 06717170 n", ";u 06718862 n", ";u 07124340 n", ";u 06336537 n"];

    /// <param name="pointers">What a sense of WordNet says before its definition.</param>
    public static bool Hold(string pointers, string definition) =>
        Usages.Any(pointers.Contains) || Sexual().IsMatch(Biology().Replace(definition, "")) || Slur().IsMatch(definition) || Drugs().IsMatch(definition);

    /// <summary>What plants and animals do, and sex as in male or female.</summary>
    [GeneratedRegex(@"\bsexual(ly)? (reproduc|matur|immatur|spore|generation|phase|stage|form|character)|reproduc\w+ sexually")]
    private static partial Regex Biology();

    [GeneratedRegex(
        @"\b((homo|hetero|bi)?sexual|sex[ -](act|appeal|organ|partner|object|life)|(have|having|has|oral|anal|for) sex\b|erotic|copulat|coitus|coital" +
        @"|genital|penis|penile|vagina|vulva|clitor|masturb|orgasm|ejaculat|semen\b|prostitut|whore|harlot|brothel|pimp\b|promiscu|lust(ful)?\b|lewd|lascivi" +
        @"|lecher|porn|fornicat|adulter(er|ess|ous|y)|foreplay|lovemaking|make love|sodom|fellat|cunniling|rap(e|ing) (of|someone)|striptease|contraceptive device" +
        @"|seductive (looking )?woman|dangerously seductive|woman's breasts?|(pinch in the|expose one's) buttocks|nakedness" +
        @"|having a large bosom|breasts uncovered|(developed|relating to the) buttocks|man's testicles|seducer|venereal disease)")]
    private static partial Regex Sexual();

    [GeneratedRegex(
        @"^obscene |slur\)|\bvulgar (slang|term|word|name)|\((vulgar|offensive|derogatory|disparaging|pejorative)" +
        @"|\b(offensive|derogatory|disparaging|pejorative|insulting|contemptuous|uncomplimentary|coarse|obscene) (slang|terms?|names?|words?|epithet|reference|expression for)\b" +
        @"|terms? of (abuse|disparagement|contempt)|used (disparagingly|offensively|contemptuously)|(terms?|slang) for (a |an )?(\(young\) |attractive |young )*wom[ae]n" +
        @"|attractive young women|terms for mentally|\bretarded\b|\bNegro|\beffeminate|poor White person|traditionally a Gypsy" +
        @"|unpleasant (girl or )?woman|^a person of French descent")]
    private static partial Regex Slur();

    [GeneratedRegex(
        @"street names?|(purified|form of|snort|sniff|inhale|ingest)\W+(\w+ )?cocaine|marijuana|\bheroin\b|amphetamine derivative|hallucinogenic drug|as a hallucinogen" +
        @"|(dealer in|packet of|sells?|take|taking) (illegal|illicit) drugs|injection of a narcotic|narcotics addict|drug addict|addicted to (crack|a drug)|recreational drug|\bLSD\b" +
        @"|worth of a drug|hallucinatory experience")]
    private static partial Regex Drugs();
}
