namespace MainGame;

/// <summary>
/// The board of one level with the word tray: which cards are in play, which of them the player can take, and what a tap
/// does. Board order is by layer from the bottom, then as dealt.
/// </summary>
public sealed class VantleGrid
{
    private readonly List<CardData> cardDatas;
    private readonly List<BaseCard> cards;

    /// <param name="deal">The deal, whose cards have their ids. The board changes it with every letter it gives.</param>
    /// <param name="saved">What <see cref="GetBaseCardDataList"/> gave, to go on with a saved level.</param>
    public VantleGrid(GridData deal, BoardServices services, List<BaseCardData>? saved = null)
    {
        Services = services;
        cardDatas = deal.data;
        Letters = new BoardLetters(this);
        cards = [.. cardDatas.OrderBy(card => card.layer).Select(card => GridHelper.CreateCard(card, this))];
        LinkCovers();
        if (saved is { Count: > 0 }) this.Restore(saved);
        RefreshAllItem();
    }

    public IBoardView view { get; set; } = IBoardView.None;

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

    public List<BaseCard> GetTopLayerItems() => cards.Count == 0 ? [] : GetItemsByLayer(cards[^1].data.layer);

    public List<BaseCard> GetBottomLayerItems() => GetItemsByLayer(1);

    public List<BaseCard> GetCurUnClearedCard() => cards.FindAll(card => !card.cleared);

    /// <summary>The cards still to clear. The level is won at 0; golden and silver cards may stay.</summary>
    public int GetRemainCardCount() =>
        cards.Count(card => !card.cleared && card.data.cardType is not (CardType.Golden or CardType.Silver));

    /// <summary>The part of the deal that is cleared, from 0 to 1.</summary>
    public float GetProgress() => cards.Count(card => card.cleared) / (float)cards.Count;

    /// <summary>Whether no card lies over this one. Cards in the tray cover nothing.</summary>
    public bool ItemCanShow(BaseCard card)
    {
        foreach (var other in card.above)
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

    /// <summary>Whether a tap would take the card into the tray.</summary>
    public bool CanTake(BaseCard card) =>
        !card.selected && !card.cleared && ItemCanShowByRule(card, false, false) && card.GetRefusal() == CardRefusal.None;

    /// <summary>The tap on a card of the board or of the tray: takes it, or gives it and all after it back.</summary>
    /// <returns>Whether the tray changed.</returns>
    public bool OnCardClick(BaseCard card)
    {
        if (card.cleared) return false;
        if (card.selected)
        {
            UnselectCards(card);
            return true;
        }
        var refusal = ItemCanShowByRule(card, false, false) ? card.GetRefusal() : CardRefusal.Covered;
        if (refusal != CardRefusal.None)
        {
            Refuse(card, refusal);
            return false;
        }
        SelectGridCard(card);
        AfterTrayChange();
        return true;
    }

    /// <summary>Takes this card and all after it out of the tray. A magnet takes its partner along.</summary>
    public void UnselectCards(BaseCard card)
    {
        var first = selectCards.FindIndex(other => other == card || (card as MagnetCard)?.IsBro(other) == true);
        if (first < 0) return;
        var returned = selectCards[first..];
        selectCards.RemoveRange(first, returned.Count);
        returned.Reverse();
        returned.ForEach(Return);
        AfterTrayChange();
    }

    /// <summary>Puts a booster's wild card into the tray.</summary>
    /// <returns>False when the tray is full.</returns>
    public bool AddWildCard()
    {
        if (Tray.Max()) return false;
        var card = GridHelper.CreatePropCard(CardData.Wild, this);
        view.CardCreated(card);
        SelectGridCard(card);
        AfterTrayChange();
        return true;
    }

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
            view.CardSubmitted(card, GetRemainCardCount());
        }
        extraAllNum += used.Count(card => card.isExtra);
        foreach (var card in GetCurUnClearedCard())
            foreach (var other in used)
                card.OnCardSubmit(other);
        Recycled();
        AnswerWord(word);
        Extra?.OnWordSubmitSuccess();
        AfterTrayChange();
    }

    /// <summary>Puts a plain or a multiplier card with the same letter in the place of a card of the board, the tray or the pile.</summary>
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
        view.CardReplaced(old, card);
    }

    /// <summary>Turns every card face up or down as the cards over it allow, and settles the letters first seen.</summary>
    internal void RefreshAllItem() => cards.ForEach(RefreshItem);

    internal void RefreshItem(BaseCard card)
    {
        if (card.cleared) return;
        card.Turn(ItemCanShowByRule(card, ignoreLockRule: true, useSealRule: false));
        if (card is { faceUp: true, rule3Showed: false }) card.Reveal();
    }

    /// <summary>Puts a card, or a copy while it holds several, into the next slot.</summary>
    internal void SelectGridCard(BaseCard card)
    {
        var taken = card;
        if (card.remain > 1)
        {
            taken = GridHelper.CreateCopy(card, this);
            card.SetRemain(card.remain - 1);
            view.CardCreated(taken);
        }
        if (taken.data.IsMirror) taken.SetWord(selectCards[^1].data.word);
        taken.SetSelect(true);
        taken.Turn(true);
        selectCards.Add(taken);
        view.CardSelected(taken, Tray.selectIndex);
        foreach (var other in GetCurUnClearedCard()) other.OnSelect(card);
    }

    /// <summary>Puts the open card of the extra pile into the tray.</summary>
    internal void TakeExtraCard(BaseCard card)
    {
        SelectGridCard(card);
        AfterTrayChange();
    }

    /// <summary>Takes a card of the board out of play outside a word.</summary>
    internal void Destroy(BaseCard card)
    {
        card.SetCleared();
        view.CardDestroyed(card);
        Recycled();
    }

    private static void Replace<T>(List<T> list, T old, T item)
    {
        var index = list.IndexOf(old);
        if (index >= 0) list[index] = item;
    }

    private void Refuse(BaseCard card, CardRefusal reason)
    {
        card.clickTimes++;
        var patient = reason is CardRefusal.Locked or CardRefusal.Shut;
        if (!patient || card.clickTimes % 2 == 0) view.CardRefused(card, reason);
    }

    private void Return(BaseCard card)
    {
        card.SetSelect(false);
        if (card.cloned || card.isWild) card.SetCleared();
        view.CardReturned(card);
        if (card.isExtra) Extra?.rightCardStack.Add(card);
        if (card.isWild) Services.RefundWild();
        if (card is CloneCard { cloneCard: { cleared: false } source }) source.SetRemain(source.remain + 1);
    }

    private void AnswerWord(SelectWordData word)
    {
        var open = cards.FindAll(card => !card.cleared && ItemCanShow(card));
        open.ForEach(card => card.OnWordSubmitSuccess(word));
        foreach (var slot in open.OfType<SlotCard>()) slot.Stop();
    }

    private void Recycled() => GetCurUnClearedCard().ForEach(card => card.OnRecycle());

    private void AfterTrayChange()
    {
        RefreshAllItem();
        Extra?.OnTrayChange();
        view.TrayChanged();
    }

    private void LinkCovers()
    {
        foreach (var card in cards) card.above = [.. cards.Where(other => LiesOver(other.data, card.data))];
    }

    private static bool LiesOver(CardData upper, CardData lower) =>
        upper.layer > lower.layer && GridHelper.AreRectanglesOverlapping(upper.posX, upper.posY, lower.posX, lower.posY);
}
