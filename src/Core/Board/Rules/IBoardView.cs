namespace MainGame;

/// <summary>
/// What the rules report to whoever shows them. What a call tells has already happened: flights and effects only catch up,
/// and a view that takes longer than the rules queues what it is told. The calls come in the order in which a player should
/// see things happen. Cards that stand when the view is attached are not reported; it reads them. Every call has an empty
/// body, so that a test or a tool writes only those it looks at.
/// </summary>
public interface IBoardView
{
    /// <summary>A card came into play that was not dealt: a copy, a booster's wild card, a card of the pile.</summary>
    void CardCreated(BaseCard card) { }

    /// <summary>The card turned its face up or down (<see cref="BaseCard.FaceUp"/>).</summary>
    void CardTurned(BaseCard card) { }

    /// <summary>The card has another letter or score.</summary>
    void LetterChanged(BaseCard card) { }

    /// <summary>A stacked card holds more or fewer copies than before.</summary>
    void CopiesChanged(BaseCard card, int before) { }

    /// <summary>A lock, seal or shutter opened or shut (<see cref="BaseCard.unlock"/>).</summary>
    /// <param name="key">The card that opened a lock.</param>
    void LockChanged(BaseCard card, BaseCard? key) { }

    /// <summary>The key has no lock left to open and is a plain letter from now on.</summary>
    void KeyUseless(BaseCard key) { }

    /// <summary>A silver card has one more crack (<see cref="SilverCard.state"/>).</summary>
    void SilverCracked(SilverCard card) { }

    /// <summary>The reel turned from one letter to the card's new one.</summary>
    void ReelTurned(SlotCard card, string before) { }

    /// <summary>The card went into the tray. The second of a magnet pair follows the first at once.</summary>
    void CardSelected(BaseCard card, int slot) { }

    /// <summary>
    /// The card left the tray for where it came from: its place, the card it was copied from, the pile or the booster button.
    /// </summary>
    void CardReturned(BaseCard card) { }

    /// <summary>The card did not go into the tray. Locks and shutters explain themselves at every second tap only.</summary>
    void CardRefused(BaseCard card, CardRefusal reason) { }

    /// <summary>The card left the tray with an accepted word.</summary>
    /// <param name="remaining">The cards still to clear, to be shown when this one has landed.</param>
    void CardSubmitted(BaseCard card, int remaining) { }

    /// <summary>The card was struck by the hammer or, a silver one, broke.</summary>
    void CardDestroyed(BaseCard card) { }

    /// <summary>Another card took the place of the old one, wherever that was.</summary>
    void CardReplaced(BaseCard old, BaseCard card) { }

    /// <summary>All changes of the tray that belong to one tap or word are done.</summary>
    void TrayChanged() { }

    /// <summary>Cards of the extra pile turned over, went back or were added: each goes to its place in its stack.</summary>
    void PileChanged() { }

    /// <summary>These cards are shuffled: the letters that change next do so while the cards lie face down.</summary>
    void BoardShuffled(List<BaseCard> cards) { }

    /// <summary>A gloves card was used: the letters of these cards, which change next, do so out of sight.</summary>
    void GlovesUsed(List<BaseCard> cards) { }

    /// <summary>A view that nobody looks at.</summary>
    public static IBoardView None { get; } = new Nobody();

    private sealed class Nobody : IBoardView;
}
