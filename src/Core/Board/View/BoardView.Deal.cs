using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public sealed partial class BoardView
{
    private const int CardDealt = 46;
    private const float DealSeconds = 0.25f;
    private const float DealInterval = 0.05f;
    private const float LongestDeal = 1.8f;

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
            if (!isSparing || total <= 60 || ++dealt % 2 == 0) AudioHelper.PlaySound(CardDealt);
            view.MoveLocal(view.Home, DealSeconds, () => view.Release());
            await Wait.Seconds(interval, Cards);
        }
        for (var slot = 0; slot < Grid.selectCards.Count; slot++)
        {
            var view = GetMono(Grid.selectCards[slot]);
            view.Home = GetHome(view.card);
            AudioHelper.PlaySound(CardDealt);
            view.SMove(stage.Tray.GeIndexPos(slot), () => view.Release(animated: false));
            await Wait.Seconds(interval, Cards);
        }
    }

    /// <summary>Deals the extra pile; its open cards turn over last.</summary>
    /// <param name="atOnce">Without any flight, where a lesson shows the pile as a whole.</param>
    public async Task DealPileAnim(bool atOnce = false)
    {
        List<BaseCard> cards = [.. Pile.leftCardStack, .. Pile.rightCardStack];
        var interval = Math.Min(DealInterval, 1f / Math.Max(1, cards.Count));
        for (var i = 0; i < cards.Count; i++)
        {
            var view = GetMono(cards[i]);
            view.Order = i;
            view.Home = stage.Pile.GetLeftPos(i);
            if (atOnce)
            {
                view.Node.LocalPosition = view.Home;
                continue;
            }
            view.MoveLocal(view.Home, DealSeconds);
            await Wait.Seconds(interval, Cards);
        }
        await Wait.Seconds(DealSeconds, Cards);
        foreach (var card in cards) GetMono(card).Release();
        stage.Pile.Arrange(Pile, GetMono);
        PileChanged?.Invoke();
    }

    /// <summary>Where a card of the tray goes back to.</summary>
    private Vector2 GetHome(BaseCard card) => card switch
    {
        { isExtra: true } => stage.Pile.GetRightPos(0),
        CloneCard { cloneCard: { } source } => new(source.data.posX, source.data.posY),
        _ => new(card.data.posX, card.data.posY),
    };
}
