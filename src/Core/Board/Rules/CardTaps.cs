namespace MainGame;

/// <summary>The ways into the word tray and out of it.</summary>
public static class CardTaps
{
    /// <summary>Whether a tap would take the card into the tray.</summary>
    public static bool CanClick(this VantleGrid grid, BaseCard card) =>
        !card.selected && !card.cleared && grid.GetRefusal(card) == CardRefusal.None;

    /// <summary>The tap on a card of the board or of the tray: takes it, or gives it and all after it back.</summary>
    /// <returns>Whether the tray changed.</returns>
    public static bool OnCardClick(this VantleGrid grid, BaseCard card)
    {
        if (card.cleared) return false;
        if (card.selected)
        {
            grid.UnselectCards(card);
            return true;
        }
        var refusal = grid.GetRefusal(card);
        if (refusal != CardRefusal.None)
        {
            grid.Refuse(card, refusal);
            return false;
        }
        grid.Take(card);
        return true;
    }

    /// <summary>Puts a booster's wild card into the tray.</summary>
    /// <returns>False when the tray is full.</returns>
    public static bool AddWildCard(this VantleGrid grid)
    {
        if (grid.Tray.Max()) return false;
        var card = GridHelper.CreatePropCard(CardData.Wild, grid);
        grid.View.CardCreated(card);
        grid.Take(card);
        return true;
    }

    /// <summary>Takes this card and all after it out of the tray. A magnet takes its partner along.</summary>
    public static void UnselectCards(this VantleGrid grid, BaseCard card)
    {
        var first = grid.selectCards.FindIndex(other => other == card || (card as MagnetCard)?.IsBro(other) == true);
        if (first >= 0) grid.ReturnFrom(first);
    }

    /// <summary>
    /// Empties the tray. A level that is begun anew or left without being saved needs it too, so that the player gets the
    /// boosters in the tray back.
    /// </summary>
    public static void UnselectAll(this VantleGrid grid) => grid.ReturnFrom(0);

    internal static void Take(this VantleGrid grid, BaseCard card)
    {
        grid.SelectGridCard(card);
        grid.AfterTrayChange();
    }

    /// <summary>Puts a card, or a copy while it holds several, into the next slot.</summary>
    internal static void SelectGridCard(this VantleGrid grid, BaseCard card)
    {
        var taken = card;
        if (card.remain > 1)
        {
            taken = GridHelper.CreateCopy(card, grid);
            card.SetRemain(card.remain - 1);
            grid.View.CardCreated(taken);
        }
        if (taken.data.IsMirror) taken.SetWord(grid.selectCards[^1].data.word);
        taken.SetSelect(true);
        taken.Turn(true);
        grid.selectCards.Add(taken);
        grid.View.CardSelected(taken, grid.Tray.selectIndex);
        foreach (var other in grid.GetCurUnClearedCard()) other.OnSelect(card);
    }

    private static CardRefusal GetRefusal(this VantleGrid grid, BaseCard card) =>
        grid.ItemCanShowByRule(card, false, false) ? card.GetRefusal() : CardRefusal.Covered;

    private static void Refuse(this VantleGrid grid, BaseCard card, CardRefusal reason)
    {
        var patient = reason is CardRefusal.Locked or CardRefusal.Shut;
        if (!patient || ++card.clickTimes % 2 == 0) grid.View.CardRefused(card, reason);
    }

    private static void ReturnFrom(this VantleGrid grid, int slot)
    {
        var returned = grid.selectCards[slot..];
        grid.selectCards.RemoveRange(slot, returned.Count);
        returned.Reverse();
        returned.ForEach(grid.Return);
        grid.AfterTrayChange();
        // Last, as the board is saved with the refund.
        foreach (var _ in returned.Where(card => card.isWild)) grid.Services.RefundWild();
    }

    private static void Return(this VantleGrid grid, BaseCard card)
    {
        card.SetSelect(false);
        if (card.cloned || card.isWild) card.SetCleared();
        if (card.isExtra) grid.Extra?.rightCardStack.Add(card);
        grid.View.CardReturned(card);
        if (card is CloneCard { cloneCard: { cleared: false } source }) source.SetRemain(source.remain + 1);
    }
}
