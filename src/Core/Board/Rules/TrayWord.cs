namespace MainGame;

/// <summary>The word in the tray: what it says, whether its cards may go together, and what it is worth.</summary>
public static class TrayWord
{
    public static SelectWordData GetSelectWord(this VantleGrid grid)
    {
        var word = new SelectWordData();
        foreach (var card in grid.selectCards)
        {
            var parent = (card as CloneCard)?.cloneCard?.UID ?? SelectWordDataItem.NoParent;
            word.words.Add(new SelectWordDataItem(card.data.cardType, card.data.word, card.data.typeExtra, parent));
        }
        return word;
    }

    /// <summary>Whether the cards of the tray may make a word together, whatever they spell.</summary>
    public static WordRefusal CanSubmit(this VantleGrid grid)
    {
        if (grid.AllGolden()) return WordRefusal.AllGolden;
        if (!grid.HeartCanSubmit()) return WordRefusal.Hearts;
        return grid.AllSilver() ? WordRefusal.AllSilver : WordRefusal.None;
    }

    public static bool AllGolden(this VantleGrid grid) => grid.HoldsOnly<GoldenCloneCard>();

    public static bool AllSilver(this VantleGrid grid) => grid.HoldsOnly<SilverCloneCard>();

    public static bool HeartCanSubmit(this VantleGrid grid) => grid.GetSelectedHeartCards().Count is 0 or 2;

    public static List<BaseCard> GetSelectedHeartCards(this VantleGrid grid) =>
        grid.selectCards.FindAll(card => card.data.cardType == CardType.Heart);

    public static bool HasHead(this VantleGrid grid) => grid.selectCards is [HeadCard, ..];

    /// <summary>What the letters' points are multiplied with: by the number of cards, times the multiplier cards' sum.</summary>
    public static int GetWordMultiple(this VantleGrid grid)
    {
        var factors = grid.selectCards.OfType<MultiplierCard>().Sum(card => card.Factor);
        return (grid.Services.Tables.WordLengths.Get(grid.selectCards.Count)?.multiple ?? 0) * Math.Max(factors, 1);
    }

    public static int GetWordScore(this VantleGrid grid) => grid.selectCards.Sum(card => card.score) * grid.GetWordMultiple();

    private static bool HoldsOnly<T>(this VantleGrid grid) => grid.selectCards.Count > 0 && grid.selectCards.TrueForAll(card => card is T);
}
