using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public sealed partial class BoardView
{
    private const float DealSeconds = 0.25f;
    private const float DealInterval = 0.05f;
    private const float LongestDeal = 2.5f;

    /// <summary>After the deal, until its last card has arrived and turned over.</summary>
    public const float SettleSeconds = DealSeconds + 0.2f;

    /// <summary>Deals the board and then the cards that a saved level had in the tray.</summary>
    /// <param name="isSparing">Of a large board only every second card is heard.</param>
    public async Task DealCardAnim(bool isSparing)
    {
        var total = Grid.GetRemainCardCount();
        var interval = total > LongestDeal / DealInterval ? LongestDeal / total : DealInterval;
        var dealt = 0;
        foreach (var card in Grid.GetAllItems())
        {
            if (card.cleared || card.selected || FindMono(card) is not { } view) continue;
            view.Home = new(card.data.posX, card.data.posY);
            dealt++;
            if (!isSparing || total <= 60 || dealt % 2 == 0) CardSounds.Deal(dealt);
            view.MoveLocal(view.Home, DealSeconds, () => view.Release());
            await Wait.Seconds(interval, Cards);
        }
        for (var slot = 0; slot < Grid.selectCards.Count; slot++)
        {
            // First of all, since the tray has no places yet where the board has no cards left.
            await Wait.Seconds(interval, Cards);
            var view = GetMono(Grid.selectCards[slot]);
            view.Home = GetHome(view.card);
            CardSounds.Deal(dealt + slot);
            view.SMove(stage.Tray.GeIndexPos(slot), () => view.Release(animated: false));
        }
    }

    /// <summary>Deals the extra pile; its open cards turn over last.</summary>
    public async Task DealDataCardAnim()
    {
        var cards = LineUpPile();
        var interval = Math.Min(DealInterval, 1f / Math.Max(1, cards.Count));
        foreach (var view in cards)
        {
            view.MoveLocal(view.Home, DealSeconds);
            await Wait.Seconds(interval, Cards);
        }
        await OpenPile(cards);
    }

    /// <summary>The same without any flight, where a lesson shows the pile as a whole.</summary>
    public Task DealCard()
    {
        var cards = LineUpPile();
        foreach (var view in cards) view.Node.LocalPosition = view.Home;
        return OpenPile(cards);
    }

    /// <summary>Ends a pause in which the pile was given cards: they show themselves above it and then slide in one by one.</summary>
    public void PlayAddExtraCard()
    {
        const float showSeconds = 0.8f;
        var known = views.Values.ToList();
        Resume();
        var given = Pile.leftCardStack.Select(FindMono).OfType<CardMono>().Except(known).ToList();
        foreach (var (i, view) in given.Index())
        {
            // They wait where they appeared, in front of the board's cards.
            view.GameSortingOrder.IsTop = true;
            view.MoveLocal(view.Node.LocalPosition, showSeconds + i * DealInterval, () => view.RMoveLocal(seconds: DealSeconds));
        }
        given.LastOrDefault()?.Pulse(1.2f);
    }

    /// <summary>All cards of the pile begin in its stock.</summary>
    private List<CardMono> LineUpPile()
    {
        List<CardMono> cards = [.. Pile.leftCardStack.Concat(Pile.rightCardStack).Select(GetMono)];
        foreach (var (i, view) in cards.Index()) (view.Order, view.Home) = (i, stage.Pile.GetLeftPos(i));
        return cards;
    }

    private async Task OpenPile(List<CardMono> cards)
    {
        await Wait.Seconds(DealSeconds, Cards);
        foreach (var view in cards) view.Release();
        stage.Pile.Arrange(Pile, GetMono);
        OpenCardsChanged?.Invoke();
    }

    /// <summary>Where a card of the tray goes back to.</summary>
    private Vector2 GetHome(BaseCard card) => card switch
    {
        { isExtra: true } => stage.Pile.GetRightPos(0),
        CloneCard { cloneCard: { } source } => new(source.data.posX, source.data.posY),
        _ => new(card.data.posX, card.data.posY),
    };
}
