namespace MainGame;

/// <summary>
/// The extra pile beside the board: a face-down stock, whose top card turns over onto a face-up waste, whose top card goes
/// into the tray. A card gets its letter when it is first turned over.
/// </summary>
public sealed class VantleExtraGrid
{
    private const int CardsPerPurchase = 5;

    private readonly VantleGrid grid;
    private readonly ExtraTerms terms;
    private readonly BoardTables tables;
    private readonly ExtraStock maker;
    private readonly ExtraLetters letters;
    private readonly int regulationCunt;
    private int leftFixedCount;

    internal VantleExtraGrid(VantleGrid grid, ExtraTerms terms, List<string> fixedLetters, ExtraSaveData? saved)
    {
        var services = grid.Services;
        this.grid = grid;
        this.terms = terms;
        tables = services.Tables;
        maker = new ExtraStock(grid, terms.Level);
        var level = terms.IsDailyChallenge ? tables.DailyChallengeLevel : terms.Level;
        letters = new ExtraLetters(grid, level, saved?.extraValues ?? fixedLetters);
        leftFixedCount = saved?.leftFixedCount ?? fixedLetters.Count;
        regulationCunt = saved?.RegulationCunt ?? 0;
        grid.Extra = this;
        if (saved != null) CreateCardBySaveData(saved);
        else maker.Fill(leftCardStack, terms.Count);
    }

    /// <summary>The stock, bottom card first.</summary>
    public List<BaseCard> leftCardStack { get; } = [];

    /// <summary>The waste, bottom card first.</summary>
    public List<BaseCard> rightCardStack { get; } = [];

    /// <summary>Coins spent here.</summary>
    public int costCoin { get; private set; }

    /// <summary>Recalls so far.</summary>
    public int cancelCount { get; private set; }

    /// <summary>Purchases so far.</summary>
    public int addCount { get; private set; }

    /// <summary>Cards turned over, less those recalled.</summary>
    public int showCardTime { get; private set; }

    public int maxShowCardTime { get; private set; }

    /// <summary>The tap on a card: turns the stock's top over, takes the waste's, gives one back from the tray.</summary>
    /// <returns>Whether anything changed.</returns>
    public bool OnCardClick(BaseCard card)
    {
        if (card.selected) return grid.OnCardClick(card);
        if (card == leftCardStack.LastOrDefault()) return Next();
        if (card != rightCardStack.LastOrDefault()) return false;
        if (grid.Tray.Max())
        {
            grid.View.CardRefused(card, CardRefusal.TrayFull);
            return false;
        }
        rightCardStack.Remove(card);
        grid.Take(card);
        return true;
    }

    /// <summary>Turns the stock's top card over.</summary>
    /// <returns>False when the stock is empty.</returns>
    public bool Next()
    {
        if (leftCardStack is not [.., var card]) return false;
        leftCardStack.Remove(card);
        if (!card.rule3Showed) card.SetWord(letters.GetFirstLetter());
        card.rule3Showed = true;
        rightCardStack.Add(card);
        card.Turn(true);
        leftFixedCount = Math.Max(0, leftFixedCount - 1);
        showCardTime++;
        maxShowCardTime = Math.Max(maxShowCardTime, showCardTime);
        grid.View.PileChanged();
        return true;
    }

    /// <summary>After a word the next card turns over by itself when none lies open.</summary>
    public void SubmitTryNext()
    {
        if (rightCardStack.Count == 0 && Next()) grid.Services.PileTurned();
    }

    public int GetCancelCost() => Math.Min(tables.RecallCost + tables.RecallCostStep * cancelCount, tables.MaxRecallCost);

    /// <summary>Whether the waste's top card may go back: another must stay open, there or in the tray.</summary>
    public bool CanCancel() =>
        rightCardStack.Count > 1 || rightCardStack.Count == 1 && grid.selectCards.Exists(card => card.isExtra);

    /// <summary>Puts the waste's top card back onto the stock for coins. It keeps its letter.</summary>
    /// <param name="pay">Takes the coins, or answers false when there are too few.</param>
    public bool Recall(Func<int, bool> pay)
    {
        if (!CanCancel() || !Pay(GetCancelCost(), pay)) return false;
        cancelCount++;
        var card = rightCardStack[^1];
        rightCardStack.Remove(card);
        leftCardStack.Add(card);
        card.Turn(false);
        leftFixedCount++;
        showCardTime--;
        grid.View.PileChanged();
        return true;
    }

    public int GetAddCost() => tables.GetPurchaseCost(addCount);

    /// <summary>What was paid for so many cards of the pile. Nobody can tell which they are, so the dearest count.</summary>
    public static int GetWorth(BoardTables tables, int purchases, int cards)
    {
        var coins = 0;
        for (; cards > 0 && purchases > 0; cards -= CardsPerPurchase)
            coins += tables.GetPurchaseCost(--purchases) * Math.Min(cards, CardsPerPurchase) / CardsPerPurchase;
        return coins;
    }

    public bool CanAdd() => leftCardStack.Count == 0 && terms.SellsCards;

    /// <summary>
    /// Whether the player may begin the level anew: in the early levels after the first word, later when the stock is used up.
    /// </summary>
    public bool CanRestart(bool wordSubmitted) => wordSubmitted && terms.IsEarlyLevel || CanAdd();

    /// <summary>Buys cards for the empty stock.</summary>
    /// <param name="pay">Takes the coins, or answers false when there are too few.</param>
    public bool Buy(Func<int, bool> pay)
    {
        if (!CanAdd() || !Pay(GetAddCost(), pay)) return false;
        addCount++;
        AddCards(CardsPerPurchase);
        return true;
    }

    /// <summary>Puts new cards onto the stock.</summary>
    public void AddCards(int count)
    {
        var old = leftCardStack.Count;
        maker.Fill(leftCardStack, count);
        leftCardStack[old..].ForEach(grid.View.CardCreated);
        grid.View.PileChanged();
    }

    /// <summary>The topmost plain card of the stock.</summary>
    public BaseCard? GetEndCardThatCanBeWild() => leftCardStack.FindLast(card => card.data.cardType == CardType.Normal);

    public ExtraSaveData GetExtraSaveData() => new()
    {
        leftCardData = leftCardStack.ConvertAll(Save),
        rightCardData = rightCardStack.ConvertAll(Save),
        extraValues = letters.GetFixedLetters(),
        cancelCount = cancelCount,
        addCount = addCount,
        leftFixedCount = leftFixedCount,
        RegulationCunt = regulationCunt,
        showCardTime = showCardTime,
        maxShowCardTime = maxShowCardTime,
    };

    internal void ExtraSubmitEvent() => letters.ExtraSubmitEvent();

    internal void OnSelectGridChange() => letters.OnSelectGridChange();

    private static ExtraCardSaveData Save(BaseCard card) => new()
    {
        cardType = card.data.cardType,
        extraValue = card.data.typeExtra,
        word = card.data.word,
        rule3Showed = card.rule3Showed,
    };

    private bool Pay(int cost, Func<int, bool> pay)
    {
        if (!pay(cost)) return false;
        costCoin += cost;
        return true;
    }

    private void CreateCardBySaveData(ExtraSaveData saved)
    {
        leftCardStack.AddRange(saved.leftCardData.Select(Load));
        rightCardStack.AddRange(saved.rightCardData.Select(Load));
        rightCardStack.ForEach(card => card.Turn(true));
        cancelCount = saved.cancelCount;
        addCount = saved.addCount;
        showCardTime = saved.showCardTime;
        maxShowCardTime = saved.maxShowCardTime;
    }

    private BaseCard Load(ExtraCardSaveData saved)
    {
        var card = GridHelper.CreateExtraCard(saved.word, saved.cardType, saved.extraValue, grid);
        card.rule3Showed = saved.rule3Showed;
        return card;
    }
}
