using Cardwise.Host;
using Newtonsoft.Json;

namespace MainGame.Tests.Robot;

/// <summary>Finds words in the cards that can be taken, like a player who knows the dictionary.</summary>
internal sealed class WordFinder(string language)
{
    private const int TrayPlaces = 9;

    private readonly List<List<string>> words =
    [
        .. Directory.GetFiles(PackageFolder.Combine("words"), $"{language}_dic_*.json")
            .SelectMany(file => JsonConvert.DeserializeObject<string[]>(File.ReadAllText(file))!).Select(GameHelper.SplitString)
            .Where(word => word.Count <= TrayPlaces).OrderByDescending(word => word.Count),
    ];

    /// <summary>The cards of the word that clears most, those that lie on others first; null when there is none.</summary>
    public List<BaseCard>? Find(List<BaseCard> cards)
    {
        var byLetter = cards.OrderByDescending(card => card.data.layer).ToLookup(card => card.data.word);
        var wild = byLetter[CardData.Wild].ToList();
        var best = words.Find(word => CanSpell(word, byLetter, wild.Count));
        if (best == null) return null;

        var taken = new List<BaseCard>();
        foreach (var letter in best)
            taken.Add(byLetter[letter].Except(taken).FirstOrDefault() ?? wild.Except(taken).First());
        return taken;
    }

    private static bool CanSpell(List<string> word, ILookup<string, BaseCard> cards, int wildCards) =>
        word.GroupBy(letter => letter).Sum(letter => Math.Max(0, letter.Count() - cards[letter.Key].Count())) <= wildCards;
}
