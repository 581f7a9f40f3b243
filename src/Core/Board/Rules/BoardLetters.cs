namespace MainGame;

/// <summary>Makes up letters while a level is played, so that the player always has something to spell.</summary>
internal sealed class BoardLetters(VantleGrid grid)
{
    private const string Spare = "S";
    private static readonly string[] Vowels = ["A", "E", "I", "O"];

    private readonly Random random = grid.Services.Random;

    /// <summary>
    /// A letter that the playable ones lack. It is never that of the first golden card, which gives its own without end.
    /// </summary>
    /// <param name="ignoreExtra">Leaves the extra pile out of the count.</param>
    public string GetRule3Word(bool ignoreExtra)
    {
        var letter = GetBalanceLetter(ignoreExtra);
        return GetGoldenLetters().FirstOrDefault() == letter ? random.Pick(InsteadOf(letter)) : letter;
    }

    /// <summary>A letter drawn by difficulty that no golden or silver card gives already.</summary>
    public string GetRule4Word()
    {
        List<string> given = [.. GetGoldenLetters().Take(1), .. GetSilverLetters()];
        return grid.Services.Words.GetRandomWordByDiff(given.Count == 0 ? null : given);
    }

    /// <summary>The next letter of a reel.</summary>
    /// <param name="extra">The reel's letters with "_" between them; without at least two the letter is made up.</param>
    /// <param name="lastWord">The letter that the reel shows now.</param>
    /// <param name="frist">The reel is seen for the first time and shows its first letter.</param>
    public string GetSlotWord(string extra, string lastWord, bool frist)
    {
        if (frist && extra.Length == 1) return extra;
        var reel = extra.Split('_');
        if (reel.Length < 2) return MakeUpSlotWord(lastWord);
        if (frist) return reel[0];
        var others = Array.FindAll(reel, letter => letter != lastWord);
        return others.Length == 0 ? lastWord : random.Pick(others);
    }

    private static string[] InsteadOf(string goldenLetter) => goldenLetter switch
    {
        "A" => ["B", "C"],
        "E" => ["D", "P"],
        "I" => ["F", "H"],
        "O" => ["L", "G"],
        "U" => ["N", "S"],
        _ => Vowels,
    };

    private string MakeUpSlotWord(string lastWord)
    {
        const int draws = 52;
        var levelIsYoung = grid.GetRemainCardCount() > grid.DealtCards * 0.25f;
        if (levelIsYoung)
        {
            var letter = lastWord;
            for (var i = 0; i < draws && letter == lastWord; i++) letter = GetRule4Word();
            return letter;
        }
        var balance = GetRule3Word(ignoreExtra: false);
        if (balance != lastWord) return balance;
        if (Vowels.Contains(balance)) return random.Pick(Array.FindAll(Vowels, vowel => vowel != balance));
        return balance == Spare ? "N" : Spare;
    }

    private string GetBalanceLetter(bool ignoreExtra)
    {
        var cards = grid.GetAllItems().FindAll(Counts);
        if (!ignoreExtra && grid.Extra?.rightCardStack is [var bottom, ..]) cards.Add(bottom);
        var count = cards.Where(card => !card.data.IsMirror).CountBy(card => card.data.word).ToDictionary();
        if (3 * Vowels.Sum(CountOf) < cards.Count)
        {
            if (CountOf("E") == 0) return "E";
            var missing = Array.FindAll(Vowels, vowel => CountOf(vowel) == 0);
            return missing.Length == 0 ? "O" : random.Pick(missing);
        }
        List<string> candidates = [Spare];
        foreach (var pair in grid.Services.Tables.LetterPartners.data.Values)
            if (pair.letter_usable.Sum(CountOf) < CountOf(pair.letter_exist))
                candidates.AddRange(pair.letter_usable);
        return random.Pick(candidates);

        int CountOf(string letter) => count.GetValueOrDefault(letter);
    }

    /// <summary>Whether the player can use the card's letter, or has it in the tray already.</summary>
    private bool Counts(BaseCard card) => !card.cleared && card switch
    {
        LockCard { unlock: true } => true,
        SlotCard slot => !slot.noShow,
        _ => grid.ItemCanShowByRule(card, true, true),
    };

    private IEnumerable<string> GetGoldenLetters() => GetLetters(CardType.Golden);

    private IEnumerable<string> GetSilverLetters() => GetLetters(CardType.Silver);

    /// <summary>The letters of the cards of a kind that give copies without end.</summary>
    private IEnumerable<string> GetLetters(CardType kind) => grid.GetCurUnClearedCard()
        .Where(card => card.data.cardType == kind && grid.ItemCanShow(card)).Select(card => card.data.word).Distinct();
}
