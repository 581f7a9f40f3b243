/*
 * Scores, draws and swaps letters and looks up words through the lexicon. The GetRandom methods
 * differ only in the weights and ignored letters that they hand to Draw, while GetWordByScore
 * picks evenly within a tier.
 */
using MainGame;

namespace Cardwise.Boards;

/// <summary>The word model for boards that are played without the game around them.</summary>
internal sealed class BoardWords(Lexicon pool, Random random) : IBoardWords
{
    public int GetWordScore(string letter) => letter switch { "" => 0, CardData.Wild => 1, _ => pool.Alphabet.Points(letter) };

    public string ResetLetter(string letter) => letter;

    public string GetRandomWord() => Draw(_ => 1, []);

    public string GetRandomWordByDiff(List<string>? ignoreWords) => Draw(Alphabet.EnglishWeight, ignoreWords ?? []);

    public string? GetRandomWordByExtraWord(List<int> extraWordScore, string igornWord)
    {
        // Weight 0 shuts out letters of other scores; if that leaves none, Draw gives the wild
        // card, which turns into null below.
        var letter = Draw(letter => extraWordScore.Contains(GetWordScore(letter)) ? 1 : 0, [igornWord]);
        return letter == CardData.Wild ? null : letter;
    }

    public List<string> GetMaxScoreWord(List<string> letters, int count) =>
        [.. letters.OrderByDescending(GetWordScore).Take(count)];

    public string GetWordByScore(string letter, Dictionary<int, (List<string> Letters, List<float> Weights)> dic)
    {
        if (!dic.TryGetValue(GetWordScore(letter), out var tier))
            return letter;
        var others = tier.Letters.FindAll(l => l != letter);
        return others[random.Next(others.Count)];
    }

    public List<string> GetExtraLongWords(string word) => pool.Matching(word);

    public List<string> GetTrueCommonWords(string word) => pool.Matching(word);

    private string Draw(Func<string, int> weight, List<string> ignored)
    {
        var letters = pool.Alphabet.Letters.Where(l => !ignored.Contains(l)).ToList();
        // With weights 2, 0 and 3 this is 0 to 4; a 2 falls to 0, stays there, then drops to -3
        // and picks the third letter. If all weights are 0, it never drops below 0.
        var left = random.Next(Math.Max(1, letters.Sum(weight)));
        return letters.Find(l => (left -= weight(l)) < 0) ?? CardData.Wild;
    }
}
