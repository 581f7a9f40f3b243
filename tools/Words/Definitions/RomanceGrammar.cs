namespace WordLists;

/// <summary>How Spanish or Portuguese names the kinds of words, and what its words tell of their kind and gender.</summary>
/// <param name="Kinds">The short signs of the hand-kept definitions, each with its name in full.</param>
/// <param name="Masculine">The endings of masculine nouns, and words that are so without one.</param>
/// <param name="Feminine">The same for feminine nouns. The longest match decides.</param>
/// <param name="KeepsL">Whether words that end in -l keep it in their plural, as "animales" does and "animais" does not.</param>
/// <param name="SaysTu">Whether people use the forms of "tú" every day. In Brazil "casas" are houses, and hardly ever marry.</param>
/// <param name="VerbEndings">What regular verbs have in place of the infinitive's ending.</param>
internal sealed record RomanceGrammar(
    IReadOnlyDictionary<string, string> Kinds, string Masculine, string Feminine, bool KeepsL, bool SaysTu,
    IReadOnlyDictionary<string, string> VerbEndings)
{
    public static readonly RomanceGrammar Spanish = new(
        new Dictionary<string, string>
        {
            ["n"] = "sustantivo", ["m"] = "sustantivo masculino", ["f"] = "sustantivo femenino", ["v"] = "verbo", ["adj"] = "adjetivo",
            ["adv"] = "adverbio", ["pron"] = "pronombre", ["prep"] = "preposición", ["conj"] = "conjunción", ["art"] = "artículo",
            ["int"] = "interjección", ["num"] = "número", ["det"] = "adjetivo", ["abr"] = "abreviatura",
        },
        "-o -or -aje -ón -ete -ol -ama -ema -oma -igma día mapa planeta tranvía pijama cometa avión camión guion gorrión escorpión",
        "-a -ión -dad -tad -tud -umbre -ez mano foto moto radio flor labor cama llama rama dama trama crema gema yema goma loma broma",
        true,
        true,
        new Dictionary<string, string>
        {
            ["AR"] = "O AS A AMOS AIS AN ABA ABAS ABAMOS ABAN E ASTE ARON ARE ARAS ARA ARAN ARIA ARIAN ES EN EMOS ANDO ADO ADA ADOS ADAS",
            ["ER"] = "O ES E EMOS EIS EN IA IAS IAMOS IAN I ISTE IO IMOS IERON ERE ERAS ERA ERAN ERIA ERIAN A AS AN AMOS IENDO IDO IDA IDOS IDAS",
            ["IR"] = "O ES E IMOS IS EN IA IAS IAMOS IAN I ISTE IO IERON IRE IRAS IRA IRAN IRIA IRIAN A AS AN AMOS IENDO IDO IDA IDOS IDAS",
        });

    public static readonly RomanceGrammar Portuguese = new(
        new Dictionary<string, string>
        {
            ["n"] = "substantivo", ["m"] = "substantivo masculino", ["f"] = "substantivo feminino", ["v"] = "verbo", ["adj"] = "adjetivo",
            ["adv"] = "advérbio", ["pron"] = "pronome", ["prep"] = "preposição", ["conj"] = "conjunção", ["art"] = "artigo",
            ["int"] = "interjeição", ["num"] = "número", ["abr"] = "abreviatura",
        },
        "-o -or -ama -ema -oma -igma -eu -éu -ol -al -el dia mapa planeta coração sofá chá pão cão chão avião caminhão gavião espião",
        "-a -ção -são -xão -ião -idão -estão -ade -tude -gem -ice -ez cor dor flor mão foto moto tribo cama lama rama dama trama fama grama goma",
        false,
        false,
        new Dictionary<string, string>
        {
            ["AR"] = "O AS A AMOS AM AVA AVAS AVAMOS AVAM EI OU ARAM AREI ARA ARAS ARAO ARIA ARIAM E ES EM EMOS ASSE ASSEM AREM ANDO ADO ADA ADOS ADAS",
            ["ER"] = "O ES E EMOS EM IA IAS IAMOS IAM I EU ERAM EREI ERA ERAS ERAO ERIA ERIAM A AS AM AMOS ESSE ESSEM EREM ENDO IDO IDA IDOS IDAS",
            ["IR"] = "O ES E IMOS EM IA IAS IAMOS IAM I IU IRAM IREI IRA IRAS IRAO IRIA IRIAM A AS AM AMOS ISSE ISSEM IREM INDO IDO IDA IDOS IDAS",
        });

    /// <summary>The endings of words that may be nouns or adjectives.</summary>
    private static readonly string[] Doubtful = ["ado", "ido", "to", "dor", "tor", "nte", "ble", "oso", "al", "ar", "ico", "ivo"];

    /// <summary>What kind of word it is; nothing when that cannot be told.</summary>
    /// <param name="mark">What a thesaurus says of it, such as "(adj.)".</param>
    /// <param name="synonyms">Decide when there is no mark: they are all of one kind.</param>
    /// <param name="isWord">An adjective is known by its adverb.</param>
    /// <param name="isOther">Knows words such as "hogar" that only look like verbs.</param>
    public string GetKind(string word, string mark, IEnumerable<string> synonyms, Func<string, bool> isWord, Func<string, bool> isOther)
    {
        // A verb has verbs for synonyms, and nothing else has: "hogar" and "placer" are there among nouns.
        var isVerbal = IsVerb(word);
        var marked = mark.Trim('(', ')').Split('.')[0] switch
        {
            "s" or "m" or "f" => "n",
            "v" or "tr" or "intr" or "prnl" when isVerbal => "v",
            "adj" => "adj",
            "adv" => "adv",
            "interj" => "int",
            _ => "",
        };
        var kind = marked.Length > 0 ? marked : synonyms.Where(one => IsVerb(one) == isVerbal).Append(word).CountBy(Guess).MaxBy(guess => guess.Value).Key;
        if (kind != "n") return Kinds.GetValueOrDefault(kind, "");

        // What only looks like a noun, and not by its own ending, may as well be an adjective.
        var noun = GetNounKind(word);
        return marked.Length > 0 || noun != Kinds["n"] ? noun : "";

        string Guess(string one) => one switch
        {
            [.., 'm', 'e', 'n', 't', 'e'] => "adv",
            _ when IsVerb(one) => "v",
            _ when isWord((one[^1] == 'o' ? one[..^1] + "a" : one) + "mente") => "adj",
            _ => Doubtful.Any(ending => one.EndsWith(ending, StringComparison.Ordinal)) ? "" : "n",
        };

        bool IsVerb(string one) => one is [.., 'a' or 'e' or 'i', 'r'] or [.., 'a' or 'e' or 'i', 'r', 's', 'e'] && !isOther(one);
    }

    /// <summary>Without a gender when the word does not show it.</summary>
    private string GetNounKind(string noun)
    {
        var (masculine, feminine) = (Match(Masculine), Match(Feminine));
        return Kinds[masculine == feminine ? "n" : masculine > feminine ? "m" : "f"];

        int Match(string signs) => signs.Split(' ').Max(sign =>
            sign[0] != '-' ? sign == noun ? int.MaxValue : 0 : noun.EndsWith(sign[1..], StringComparison.Ordinal) ? sign.Length : 0);
    }
}
