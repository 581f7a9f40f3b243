using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Gives what a film was watched for. It is the player's at once; what he sees of it flies there afterwards.</summary>
internal sealed class OfferGift(GamePanel panel, LevelRun run)
{
    private const int Given = 31;
    private const int Coins = 200;
    private const int NewCards = 5;
    private const int AdReason = 500;
    private const float FlightSeconds = 0.75f;

    private static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    public async Task Give(OfferKind kind, Vector2 from)
    {
        AudioHelper.PlaySound(Given);
        if (kind == OfferKind.Coins)
        {
            Items.AddCoin(Coins, -1, Coins, new(from, 0));
            return;
        }
        if (run.IsOver)
        {
            Items.AddItem(ItemId.Wild, 1, AdReason);
            return;
        }
        using (run.Touch.Close())
        {
            panel.Board.Pause();
            var target = kind == OfferKind.Cards ? AddCards() : AddWildCard();
            panel.ImmediateSave();
            AudioHelper.PlaySoundByName("ad_fly_effect");
            EnumEventSystem.S.Send(EventID.PlayTrailAsync, from, target);
            await Wait.Seconds(FlightSeconds, panel.Board.Cards);
            AudioHelper.PlaySoundByName("ad_effect");
            panel.Board.Resume();
            panel.RefreshTray();
        }
    }

    private Vector2 AddCards()
    {
        run.Board.Extra.AddCards(NewCards);
        return panel.Extra.Node.Position;
    }

    /// <summary>Some open card becomes wild; without one the player gets the booster.</summary>
    private Vector2 AddWildCard()
    {
        var cards = run.Board.Grid.GetCanShowNomarlCards();
        if (cards.Count == 0)
        {
            Items.AddItem(ItemId.Wild, 1, AdReason);
            return panel.Wild.Node.Position;
        }
        var card = cards[Engine.Current.Random.Next(cards.Count)];
        card.SetWord(CardData.Wild);
        return panel.Board.GetMono(card).Node.Position;
    }
}
