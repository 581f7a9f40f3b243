namespace MainGame;

/// <summary>
/// The board of one level with its word tray: which cards are in play, which of them lie open, and how they answer words
/// and the hammer. Board order is by layer from the bottom, then as dealt.
/// </summary>
public sealed class VantleGrid
{
    private readonly List<CardData> cardDatas;
    private readonly List<BaseCard> cards = [];

    /// <param name="deal">The deal, whose cards have their ids. The board changes it with every letter it gives.</param>
    /// <param name="saved">What <see cref="SavedCards.GetBaseCardDataList"/> gave, to go on with a saved level.</param>
    public VantleGrid(GridData deal, BoardServices services, List<BaseCardData>? saved = null)
    {
        Services = services;
        cardDatas = deal.data;
        Letters = new BoardLetters(this);
        ResetItems(saved ?? []);
        RefreshAllItem();
    }

    public IBoardView View { get; set; } = IBoardView.None;

    public VantleSelectGrid Tray { get; } = new();

    /// <summary>The cards in the tray, from the first slot on.</summary>
    public List<BaseCard> selectCards => Tray.Cards;

    /// <summary>The extra pile beside the board, which joins it once the board stands.</summary>
    public VantleExtraGrid? Extra { get; internal set; }

    /// <summary>Cards of the extra pile used in words so far.</summary>
    public int extraAllNum { get; private set; }

    internal BoardLetters Letters { get; }

    internal BoardServices Services { get; }

    /// <summary>The number of cards that the level was dealt.</summary>
    internal int DealtCards => cardDatas.Count;

    public List<BaseCard> GetAllItems() => [.. cards];

    public BaseCard? GetItemByUID(long uid) => cards.Find(card => card.UID == uid);

    public List<BaseCard> GetItemsByLayer(int layer) => cards.FindAll(card => card.data.layer == layer);

    /// <summary>The cards of all layers above this one.</summary>
    public List<BaseCard> GetBiggerItems(int layer) => cards.FindAll(card => card.data.layer > layer);

    /// <summary>The number of the highest layer; 0 on a board without cards.</summary>
    public int GetTopLayer() => cards.Count == 0 ? 0 : cards[^1].data.layer;

    public List<BaseCard> GetTopLayerItems() => GetItemsByLayer(GetTopLayer());

    public List<BaseCard> GetBottomLayerItems() => GetItemsByLayer(1);

    public List<BaseCard> GetCurUnClearedCard() => cards.FindAll(card => !card.cleared);

    public int GetCurUnClearedCardCount() => cards.Count(card => !card.cleared);

    /// <summary>The plays that the board still holds: a stacked card counts with its copies.</summary>
    public int GetCurUnClearedCardCountByHp() => cards.Sum(card => card.cleared ? 0 : card.remain);

    /// <summary>The cards still to clear. The level is won at 0; golden and silver cards may stay.</summary>
    public int GetRemainCardCount() => cards.Count(card => !card.cleared && !card.IsEndless);

    /// <summary>The part of the deal that is cleared, from 0 to 1.</summary>
    public float GetProgress() => cards.Count(card => card.cleared) / (float)cards.Count;

    /// <summary>Whether no card lies over this one. Cards in the tray cover nothing.</summary>
    public bool ItemCanShow(BaseCard card)
    {
        foreach (var other in card.Above)
            if (!other.cleared && !other.selected)
                return false;
        return true;
    }

    /// <summary>Whether the card is open to the player.</summary>
    /// <param name="ignoreLockRule">A locked card counts wherever it lies: it shows its face even when covered.</param>
    /// <param name="useSealRule">A seal counts when it is open.</param>
    public bool ItemCanShowByRule(BaseCard card, bool ignoreLockRule, bool useSealRule) => card switch
    {
        _ when card.isWild || card.cloned => true,
        _ when card.isExtra => false,
        LockCard { unlock: false } when ignoreLockRule => true,
        SealCard when useSealRule => card.unlock,
        _ => ItemCanShow(card),
    };

    /// <summary>The hammer strikes a card.</summary>
    /// <returns>False when the hammer cannot hit it.</returns>
    public bool Hammer(BaseCard card)
    {
        if (!this.GetHammerCards().Contains(card)) return false;
        Destroy(card);
        foreach (var other in GetCurUnClearedCard()) other.OnHammer(card);
        RefreshAllItem();
        return true;
    }

    /// <summary>Clears the tray for an accepted word and lets every card answer it.</summary>
    public void ClearSelect()
    {
        var word = this.GetSelectWord();
        List<BaseCard> used = [.. selectCards];
        selectCards.Clear();
        foreach (var card in used)
        {
            card.SetCleared();
            View.CardSubmitted(card, GetRemainCardCount());
        }
        extraAllNum += used.Count(card => card.isExtra);
        foreach (var card in GetCurUnClearedCard())
            foreach (var other in used)
                card.OnSubmit(other);
        Recycled();
        AnswerWord(word);
        Extra?.ExtraSubmitEvent();
        AfterTrayChange();
    }

    /// <summary>Gives a card of the board, the tray or the pile another kind. It keeps its place and letter.</summary>
    public void ChangeCardType(BaseCard old, CardType cardType, string extraValue)
    {
        var data = old.data.Clone(Services.NewUid);
        data.cardType = cardType;
        data.typeExtra = extraValue;
        var card = GridHelper.CreateCard(data, this);
        card.Follow(old);
        old.SetCleared();
        Replace(cardDatas, old.data, data);
        Replace(cards, old, card);
        Replace(selectCards, old, card);
        if (Extra != null) Replace(Extra.rightCardStack, old, card);
        LinkCovers();
        View.CardReplaced(old, card);
    }

    /// <summary>Turns every card face up or down as the cards over it allow, and settles the letters first seen.</summary>
    internal void RefreshAllItem() => cards.ForEach(RefreshItem);

    internal void RefreshItem(BaseCard card)
    {
        if (card.cleared) return;
        card.Turn(ItemCanShowByRule(card, ignoreLockRule: true, useSealRule: false));
        if (card is { FaceUp: true, rule3Showed: false }) card.Reveal();
    }

    /// <summary>Shows what a change of the tray uncovers or covers.</summary>
    internal void AfterTrayChange()
    {
        RefreshAllItem();
        Extra?.OnSelectGridChange();
        View.TrayChanged();
    }

    /// <summary>Takes a card of the board out of play outside a word.</summary>
    internal void Destroy(BaseCard card)
    {
        card.SetCleared();
        View.CardDestroyed(card);
        Recycled();
    }

    private static void Replace<T>(List<T> list, T old, T item)
    {
        var index = list.IndexOf(old);
        if (index >= 0) list[index] = item;
    }

    /// <summary>Makes the cards of the deal, as they were saved if they were.</summary>
    private void ResetItems(List<BaseCardData> saved)
    {
        cards.AddRange([.. cardDatas.OrderBy(card => card.layer).Select(card => GridHelper.CreateCard(card, this))]);
        LinkCovers();
        this.Restore(saved);
    }

    private void AnswerWord(SelectWordData word)
    {
        var open = cards.FindAll(card => !card.cleared && ItemCanShow(card));
        open.ForEach(card => card.OnWordSubmitSuccess(word));
        foreach (var slot in open.OfType<SlotCard>()) slot.Stop();
    }

    private void Recycled() => GetCurUnClearedCard().ForEach(card => card.OnRecycle());

    private void LinkCovers()
    {
        foreach (var card in cards) card.Above = [.. GetBiggerItems(card.data.layer).Where(other => Overlap(other.data, card.data))];
    }

    private static bool Overlap(CardData upper, CardData lower) =>
        GridHelper.AreRectanglesOverlapping(upper.posX, upper.posY, lower.posX, lower.posY);
}
