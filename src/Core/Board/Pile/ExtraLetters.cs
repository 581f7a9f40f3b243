using ZendaFramework;

namespace MainGame;

/// <summary>
/// Chooses the letter of a pile card when it is first turned over, to the player's advantage: one that makes the word in
/// the tray longer, one that uses up the last cards of the board, one that the level fixes, or one that the board lacks.
/// </summary>
internal sealed class ExtraLetters(VantleGrid grid, int level, List<string> fixedLetters)
{
    private const string Balance = "3";
    private const string Difficulty = "4";
    private const int MostLastLetters = 3;
    private static readonly string[] Cycle = [Difficulty, Difficulty, Balance];
    private static readonly string[] HopelessPairs = ["J_QU", "K_X", "QU_QU", "QU_X"];

    private readonly BoardTables tables = grid.Services.Tables;
    private readonly Random random = grid.Services.Random;
    private readonly IBoardWords words = grid.Services.Words;
    private readonly Queue<string> left = new(fixedLetters);
    private Queue<string> lastLetters = [];
    private bool longWordGiven;
    private bool lastWordGiven;
    private int failedRolls;
    private int cycleIndex;
    private int wilds;

    public List<string> GetFixedLetters() => [.. left];

    /// <summary>Each help comes once for a word.</summary>
    public void ExtraSubmitEvent()
    {
        longWordGiven = lastWordGiven = false;
        lastLetters.Clear();
    }

    /// <summary>The chance of a long word grows only while the player leaves the tray as it is.</summary>
    public void OnSelectGridChange() => failedRolls = 0;

    public string GetFirstLetter()
    {
        var rule = longWordGiven ? null : tables.LongWords.GetLongWordRule(level, grid.selectCards.Count);
        if (rule != null) return TryLongWord(rule.possibility) ?? TryExtraCardData();
        if (CanTriggerShortWord()) return TryFinish();
        return TryExtraCardData();
    }

    private string? TryLongWord(int[] chances)
    {
        if (random.Next(100) > chances.ElementAtOrDefault(failedRolls))
        {
            failedRolls++;
            return null;
        }
        failedRolls = 0;
        longWordGiven = true;
        return FindCompletingLetter();
    }

    /// <summary>A letter that no open card has and that makes a word with those of the tray, rather at its end.</summary>
    private string? FindCompletingLetter()
    {
        var tray = grid.selectCards.ConvertAll(card => card.data.word);
        var open = grid.GetShowCards().Where(card => card is not HeadCard).Select(card => card.data.word);
        var candidates = Enumerable.Range('A', 26).Select(letter => $"{(char)letter}").Except(open).ToArray();
        random.Shuffle(candidates);
        for (var place = tray.Count; place >= 0; place--)
            foreach (var letter in candidates)
                if (words.GetExtraLongWords(string.Concat([.. tray[..place], letter, .. tray[place..]])).Count > 0)
                    return letter;
        return null;
    }

    private bool CanTriggerShortWord()
    {
        var cards = grid.GetCurUnClearedCard();
        return !lastWordGiven && grid.GetCurUnClearedCardCountByHp() <= (level > tables.LastWordLevel ? 2 : 3)
            && cards.Exists(card => !card.data.IsWild) && cards.TrueForAll(card => card.rule3Showed);
    }

    private string TryFinish()
    {
        lastWordGiven = true;
        var letters = grid.GetCurUnClearedCard().ConvertAll(card => card.data.word.Length == 0 ? "A" : card.data.word);
        return (letters.Count == 3 ? TryShortWord3(letters) : null) ?? TryShortWord2(letters);
    }

    /// <summary>Lines up letters that go with the hardest ones, and gives the first of them.</summary>
    private string TryShortWord2(List<string> letters)
    {
        var hardest = GetHardestLetters(letters);
        var row = tables.LastWords.GetConfig(string.Join('_', hardest));
        var given = row == null ? [] : tables.LastWords.RandomLetters(row, random);
        // The table was written for English, where it knows many short words that no other list has.
        if (!words.IsEnglish && FindWord([.. hardest, .. given], words.GetTrueWords) == null) given = FindFinishingLetters(hardest) ?? given;
        if (given.Count > 0) lastLetters = new Queue<string>(given);
        return TryExtraCardData();
    }

    /// <summary>The fewest letters that make a word with these, a common one if there is any.</summary>
    private List<string>? FindFinishingLetters(List<string> letters)
    {
        for (var count = 1; count <= MostLastLetters; count++)
        {
            List<string> all = [.. letters, .. Enumerable.Repeat(CardData.Wild, count)];
            if ((FindWord(all, words.GetTrueCommonWords) ?? FindWord(all, words.GetTrueWords)) is var (word, pattern))
                return [.. word.Where((_, place) => pattern[place] == CardData.Wild[0]).Select(letter => words.ResetLetter($"{letter}"))];
        }
        return null;
    }

    /// <summary>A word that uses all these letters, and the order of them that it fits.</summary>
    /// <param name="find">Gives the words that fit a pattern.</param>
    private (string Word, string Pattern)? FindWord(List<string> letters, Func<string, List<string>> find)
    {
        var patterns = ListHelper.GetPermutations(letters).Distinct().ToArray();
        random.Shuffle(patterns);
        foreach (var pattern in patterns)
            if (find(pattern) is [var word, ..])
                return (word, pattern);
        return null;
    }

    /// <summary>The letter that makes one common word with all the others.</summary>
    private string? TryShortWord3(List<string> letters)
    {
        var found = FindWord([.. letters, CardData.Wild], words.GetTrueCommonWords);
        return found?.Word[found.Value.Pattern.IndexOf(CardData.Wild, StringComparison.Ordinal)].ToString();
    }

    /// <summary>The one or two letters of most points, in the order in which the table names them.</summary>
    private List<string> GetHardestLetters(List<string> letters)
    {
        var count = letters.Count < 3 ? 2 : random.Next(1, 3);
        var hardest = words.GetMaxScoreWord(letters, count).Order(StringComparer.Ordinal).ToList();
        return HopelessPairs.Contains(string.Join('_', hardest)) ? words.GetMaxScoreWord(letters, 1) : hardest;
    }

    private string TryExtraCardData()
    {
        if (lastLetters.TryDequeue(out var letter)) return letter;
        if (left.TryDequeue(out letter)) return letter is Balance or Difficulty ? MakeUp(letter) : words.ResetLetter(letter);
        var rule = Cycle[cycleIndex];
        cycleIndex = (cycleIndex + 1) % Cycle.Length;
        return rule == Balance && DrawWild() ? CardData.Wild : MakeUp(rule);
    }

    private string MakeUp(string rule) =>
        rule == Balance ? grid.Letters.GetRule3Word(ignoreExtra: true) : grid.Letters.GetRule4Word();

    private bool DrawWild()
    {
        if (tables.ExtraWilds.GetWildConfig(level) is not { } row) return false;
        if (wilds >= row.trigger_limit || random.Next(1, 101) > row.possibility) return false;
        wilds++;
        return true;
    }
}
