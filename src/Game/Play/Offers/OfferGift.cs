/*
 * Hands over the reward of a watched film. Give books coins directly, turns the gift into a wild
 * booster if the run is already over, and otherwise changes the board, saves the run and only then
 * plays the flight. AddCards and AddWildCard make the change and return the point to which the
 * effect flies. SpriteOf and AmountOf also supply the look of the offer itself.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Gives what a film was watched for. It is the player's at once; what he sees of it flies there afterwards.</summary>
/// <param name="picture">Shows the gift over the board before it flies.</param>
internal sealed class OfferGift(GamePanel panel, LevelRun run, Image picture)
{
    private const int Given = 31;
    private const int Coins = 200;
    private const int FlyingCoins = 500;
    private const int NewCards = 5;

    private static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    public static string SpriteOf(OfferKind kind) => kind switch
    {
        OfferKind.WildCard => "booster-wild",
        OfferKind.Cards => "card-back-extra",
        _ => "coins-3",
    };

    /// <summary>
    /// A wild card falls into the coin amount too, so a caller has to hide the number for that
    /// kind.
    /// </summary>
    public static int AmountOf(OfferKind kind) => kind == OfferKind.Cards ? NewCards : Coins;

    public async Task Give(OfferKind kind)
    {
        AudioHelper.PlaySound(Given);
        var from = panel.BoardFrame.Position;
        if (kind == OfferKind.Coins)
        {
            Items.AddCoin(Coins, ItemReason.None, FlyingCoins, new(from, 0));
            return;
        }
        // The level has ended while the film ran.
        if (run.IsOver)
        {
            // New cards would be of no use now either, so both remaining kinds turn into one wild
            // booster.
            Items.AddItem(ItemId.Wild, 1, ItemReason.WildForAd);
            return;
        }
        // It is held until the last effect has been awaited, and is released even when a step
        // throws.
        using (new StillBoard(panel))
        {
            // The change and the save come before the first await, so leaving during the animation
            // does not lose the gift.
            var target = kind == OfferKind.Cards ? AddCards() : AddWildCard();
            RunStore.Save(run);
            await Present(kind, from);
            await panel.CreateEffect(from, target);
            AudioHelper.PlaySoundByName("ad_effect");
        }
    }

    private async Task Present(OfferKind kind, Vector2 place)
    {
        var (popSeconds, staySeconds) = kind == OfferKind.Cards ? (0.3f, 0.5f) : (0.25f, 0.4f);
        var node = picture.Node.Parent!;
        (picture.SpriteName, node.Position, node.Active) = (SpriteOf(kind), place, true);
        TweenHelper.DoScaleFromTo(node, 0, 1, popSeconds).SetEase(Ease.OutBack);
        // The shrinking waits for the growing and the stay. For cards that is 0.3 + 0.5 seconds,
        // then 0.3 to vanish, which makes the 1.1 seconds awaited below.
        node.ScaleTo(0, popSeconds).SetDelay(popSeconds + staySeconds).SetEase(Ease.InBack).OnComplete(() => node.Active = false);
        await Wait.Seconds(2 * popSeconds + staySeconds, panel.Board.Cards);
    }

    private Vector2 AddCards()
    {
        run.Board.Extra.AddCards(NewCards);
        return panel.Extra.Bg.ToWorldPoint(panel.Extra.DealCardPos);
    }

    /// <summary>Some open card becomes wild; without one the player gets the booster.</summary>
    private Vector2 AddWildCard()
    {
        // The cards are looked up now, not when the offer appeared, since the open ones may have
        // changed meanwhile.
        var cards = run.Board.Grid.GetCanShowNomarlCards();
        if (cards.Count == 0)
        {
            Items.AddItem(ItemId.Wild, 1, ItemReason.WildForAd);
            return panel.Wild.Node.Position;
        }
        var card = cards[Engine.Current.Random.Next(cards.Count)];
        card.SetWord(CardData.Wild);
        return panel.Board.GetMono(card).Node.Position;
    }
}
