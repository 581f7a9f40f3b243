namespace MainGame;

/// <summary>The letters that a set of cards gives, as counters that a plan uses up.</summary>
internal sealed class LetterStock
{
    /// <summary>The place of "QU"; those of the single letters follow the alphabet.</summary>
    public const int Qu = 26;

    private const int None = 27;
    private const int Places = 28;

    private static readonly string[] Texts = [.. Enumerable.Range('A', 26).Select(letter => ((char)letter).ToString()), "QU", ""];

    private readonly bool[] given = new bool[Places];

    public int[] Regulars { get; } = new int[Places];

    public int[] Heads { get; } = new int[Places];

    public int[] Hearts { get; } = new int[Places];

    public int Wilds;

    public int HeartWilds;

    public int Mirrors;

    public List<MagnetPair> Magnets { get; } = [];

    /// <summary>Which place a letter has. Whatever no card of the word lists carries has one that stays empty.</summary>
    public static int PlaceOf(char letter) => char.IsAsciiLetterUpper(letter) ? letter - 'A' : None;

    public static string TextOf(int place) => Texts[place];

    public static bool Take(ref int count)
    {
        if (count < 1) return false;
        count--;
        return true;
    }

    public void Set(LettersData data)
    {
        Fill(Regulars, data.regulars);
        Fill(Heads, data.headcards);
        Fill(Hearts, data.heartcards);
        Wilds = Sum(data.wildcards);
        HeartWilds = Sum(data.heartwildcards);
        Mirrors = Sum(data.mirrorcards);
        Magnets.Clear();
        foreach (var (letters, count) in data.magnets)
            if (letters.Length > 1) Magnets.Add(MagnetPair.Create(letters, count));
        Array.Clear(given);
        MarkGiven(data.regulars);
        MarkGiven(data.headcards);
        MarkGiven(data.heartcards);
        MarkGiven(data.magnets);
    }

    public void Set(LetterStock other)
    {
        other.Regulars.CopyTo(Regulars, 0);
        other.Heads.CopyTo(Heads, 0);
        other.Hearts.CopyTo(Hearts, 0);
        (Wilds, HeartWilds, Mirrors) = (other.Wilds, other.HeartWilds, other.Mirrors);
        Magnets.Clear();
        Magnets.AddRange(other.Magnets);
    }

    /// <summary>Whether there are wild cards and mirrors enough for the letters that no card gives. A quick no saves a plan.</summary>
    public bool MayGive(string word)
    {
        var missing = 0;
        foreach (var letter in word)
            if (!given[PlaceOf(letter)]) missing++;
        return missing <= Wilds + HeartWilds + Mirrors;
    }

    /// <summary>Takes a pair that gives the letters at the start of a text, the longest that fits; null when none does.</summary>
    public MagnetPair? TakePair(ReadOnlySpan<char> text)
    {
        MagnetPair? best = null;
        foreach (var pair in Magnets)
            if (pair.Count > 0 && text.StartsWith(pair.Letters) && !(best?.Letters.Length >= pair.Letters.Length)) best = pair;
        if (best is not { } found) return null;
        TakePair(found.First, found.Second);
        TakePair(found.Second, found.First);
        return found;
    }

    /// <summary>A pair stands here under both orders of its letters; one of equal letters counts twice.</summary>
    private void TakePair(int first, int second)
    {
        for (var i = 0; i < Magnets.Count; i++)
            if (Magnets[i] is { Count: > 0 } pair && pair.First == first && pair.Second == second)
                Magnets[i] = pair with { Count = pair.Count - 1 };
    }

    private static void Fill(int[] counts, Dictionary<string, int> letters)
    {
        Array.Clear(counts);
        foreach (var (letter, count) in letters)
            if (letter == "QU") counts[Qu] = count;
            else if (letter is [var single] && PlaceOf(single) is not None and var place) counts[place] = count;
    }

    private void MarkGiven(Dictionary<string, int> cards)
    {
        foreach (var letters in cards.Keys)
            foreach (var letter in letters) given[PlaceOf(letter)] = true;
    }

    private static int Sum(Dictionary<string, int> counts)
    {
        var sum = 0;
        foreach (var count in counts.Values) sum += count;
        return sum;
    }
}
