using System.Runtime.InteropServices;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>
/// Letters for a board that is only a shape: a mix of frequent and rare ones, spread so that no layer is crowded with one.
/// </remarks>
public sealed partial class LevelSystem
{
    private const float LetterShareOfBoard = 0.15f;
    private const float LetterShareOfLayer = 0.25f;
    private const int SmallLayer = 8;

    /// <summary>How many of a hundred cards each group of letters gets, the most frequent group first.</summary>
    private static readonly float[] GroupShares = [43, 20, 15, 10, 5, 4, 3];

    /// <param name="cardRate">The shares of the groups, if not the usual ones.</param>
    public void CreateBoardByAutoCreate1(List<CardData> cards, IReadOnlyList<float>? cardRate, bool hasWild)
    {
        var shares = cardRate ?? GroupShares;
        var common = new EmptyLetterRandomSelector(random);
        var letters = new List<string>();
        for (var group = 0; group < shares.Count; group++)
        {
            var count = (int)(shares[group] / 100 * cards.Count);
            if (count > 0) letters.AddRange(RandomLetters(cards.Count, count, GetLetterProbabilities(group + 1, hasWild)));
        }
        letters.ForEach(common.Record);
        while (letters.Count < cards.Count) letters.Add(common.Next());
        FillBoardByLay(cards, letters[..cards.Count]);
    }

    public static OrderedDictionary<string, float> GetLetterProbabilities(int groupId, bool hasWild) => new(
        TableMgr.S.tableCfg.GetDataConfig<AutoCreateDataConfig>().data.Values
            .Where(row => row.group == groupId && (hasWild || row.letter != CardData.Wild))
            .Select(row => KeyValuePair.Create(row.letter, row.probability)));

    /// <summary>Letters of one group, equal ones together; fewer than asked for when each has come as often as a board bears.</summary>
    private IEnumerable<string> RandomLetters(int totalCardCount, int targetCardCount, OrderedDictionary<string, float> rate)
    {
        var selector = new WeightedRandomSelector(rate, random);
        var most = (int)(totalCardCount * LetterShareOfBoard);
        var counts = new OrderedDictionary<string, int>();
        for (var i = 0; i < targetCardCount && selector.Next() is { } letter; i++)
        {
            counts[letter] = counts.GetValueOrDefault(letter) + 1;
            if (counts[letter] >= most) selector.Remove(letter);
        }
        return counts.SelectMany(letter => Enumerable.Repeat(letter.Key, letter.Value));
    }

    /// <summary>Each letter goes to a random layer, or on to the next one that has room and does not hold it too often.</summary>
    private void FillBoardByLay(List<CardData> cards, List<string> letters)
    {
        var layers = cards.GroupBy(card => card.layer).Select(layer => new LayerLetters([.. layer])).ToList();
        foreach (var letter in letters)
        {
            var first = random.Next(layers.Count);
            var open = Enumerable.Range(first, layers.Count).Select(i => layers[i % layers.Count]).Where(layer => layer.HasRoom).ToList();
            if (!open.Exists(layer => layer.TryAddLetterToLayer(letter))) open[^1].Letters.Add(letter);
        }
        foreach (var layer in layers)
        {
            random.Shuffle(CollectionsMarshal.AsSpan(layer.Cards));
            foreach (var (card, letter) in layer.Cards.Zip(layer.Letters)) card.word = letter;
        }
    }

    private sealed record LayerLetters(List<CardData> Cards)
    {
        public List<string> Letters { get; } = [];

        public bool HasRoom => Letters.Count < Cards.Count;

        private int Most => Cards.Count < SmallLayer ? 1 : (int)(Cards.Count * LetterShareOfLayer);

        /// <summary>False when the layer holds the letter as often as it bears.</summary>
        public bool TryAddLetterToLayer(string letter)
        {
            if (Letters.Count(other => other == letter) >= Most) return false;
            Letters.Add(letter);
            return true;
        }
    }
}
