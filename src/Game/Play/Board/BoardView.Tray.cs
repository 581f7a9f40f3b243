/*
 * Turns the rules' reports about the word in the tray into flights, sounds and events. Each report
 * goes through Show, so during a pause it waits and then reads the tray as it is at Resume. Cards
 * set off for the tray in CardSelected, fly back in CardReturned or leave the game in
 * CardSubmitted. Between two calls of TrayChanged, leaving and isTakenBack collect what happened,
 * and TrayChanged resets both.
 */
using System.Numerics;
using ZendaFramework;

namespace MainGame;

public sealed partial class BoardView
{
    /// <summary>Cards of the word that is just leaving.</summary>
    private int leaving;

    /// <summary>Cards went back since the tray was last reported.</summary>
    private bool isTakenBack;

    /// <summary>A word that a head card leads leaves with one sound, not card by card.</summary>
    private bool isLedByHead;

    public void CardCreated(BaseCard card) => Show(() =>
    {
        // A copy starts at its source's home and takes its order, provided the source has a view;
        // otherwise it comes from the pile or the wild button like other cards.
        if (card is CloneCard { cloneCard: { } source } && FindMono(source) is { } from)
        {
            var copy = Create(card, Cards, from.Home);
            copy.Order = from.Order;
            copy.SortItem();
        }
        else if (card.isExtra) Create(card, stage.Pile.Bg, stage.Pile.DealCardPos);
        else Create(card, Cards, Cards.ToLocal(stage.WildButton()));
    });

    public void CardSelected(BaseCard card, int slot) => Show(() =>
    {
        if (FindMono(card) is not { } view) return;
        view.Sync(animated: false);
        // For slot 0 this asks for index -1, which gives null, so a first card has no puller.
        var before = Grid.selectCards.ElementAtOrDefault(slot - 1);
        var puller = before != null && card is MagnetCard magnet && magnet.IsBro(before) ? FindMono(before) : null;
        view.SMove(stage.Tray.GeIndexPos(slot), Land, delay: puller == null ? 0 : MagnetEfControl.PullSeconds);
        if (puller != null) MagnetEfControl.Pull(puller, view);
        // What it covered in the pile lies open now.
        if (card.isExtra) stage.Pile.Arrange(Pile, GetMono);
        Selected?.Invoke(card);
        new CardEvent_Select((card as CloneCard)?.cloneCard ?? card).Send();

        void Land()
        {
            GameSelectSoundCtrl.TryPlaySound(card);
            view.PlayEffects(EffectMoment.Landing);
        }
    });

    public void CardReturned(BaseCard card) => Show(() =>
    {
        if (FindMono(card) is not { } view) return;
        view.Sync(animated: false);
        if (card.isWild) view.Home = Cards.ToLocal(stage.WildButton());
        if (card.isExtra) stage.Pile.Arrange(Pile, GetMono);
        // Wild cards and copies have no place of their own on the board, so their views are
        // removed on arrival; other cards keep theirs.
        view.RMoveLocal(card.isWild || card.cloned ? () => Remove(view) : null);
        isTakenBack = true;
        if (card.isWild) new RecycleItem(ItemId.Wild).Send();
        new CardEvent_UnSelect(card).Send();
    });

    public void CardRefused(BaseCard card, CardRefusal reason) => Show(() =>
    {
        if (reason is not (CardRefusal.Covered or CardRefusal.MagnetAlone or CardRefusal.MagnetCovered)) FindMono(card)?.PlayShakeAnim();
        if (reason == CardRefusal.Locked) AudioHelper.PlaySoundByName("shakechain");
        Refused?.Invoke(card, reason);
    });

    public void CardSubmitted(BaseCard card, int remaining) => Show(() =>
    {
        // Taken out of views at once, so that later syncs skip it, while its node lives until the
        // flight ends.
        if (!views.Remove(card, out var view)) return;
        const float firstSeconds = 0.4f, laterBy = 0.1f;
        if (leaving == 0) isLedByHead = card is HeadCard;
        if (card is HeadCard) AudioHelper.PlaySoundByName("head_submit");
        var counts = !card.isExtra && !card.isWild && !card.cloned;
        // The third card of a word has place 2 and flies for 0.4 + 0.1 * 2 = 0.6 seconds, so the
        // cards land one after another.
        var place = leaving++;
        view.ClearMove(GetWayOut(view.Node.Position, stage.Counter()), firstSeconds + laterBy * place, scale: 0.25f, () =>
        {
            if (!isLedByHead) CardSounds.Count(place);
            if (counts && Cards.IsAlive) new LeftScoreRefresh(remaining).Send();
            DoRecycle(view);
        });
        new CardEvent_CardSubmit(card).Send();
    });

    void IBoardView.TrayChanged() => Show(() =>
    {
        leaving = 0;
        SyncAll();
        EnumEventSystem.S.Send(EventID.CardMoveYouCanRefresh);
        // Sent once, however many cards went back.
        if (isTakenBack) EnumEventSystem.S.Send(EventID.CardEvent_UnSelectOnce);
        isTakenBack = false;
        new SelectGridChange(Grid.Tray.selectIndex).Send();
        new SelectCardStateChange(Grid.Tray.Max(), Grid.selectCards.Count).Send();
    });

    void IBoardView.PileChanged() => Show(() =>
    {
        stage.Pile.Arrange(Pile, GetMono);
        OpenCardsChanged?.Invoke();
    });

    /// <summary>Out to the left edge of the board and up along it.</summary>
    private static Vector2[] GetWayOut(Vector2 from, Vector2 to)
    {
        // From (0, 0) to (-400, 600) the way runs through (-300, 72) and (-424, 330): mostly
        // sideways first, then a little past the target's x before it ends there.
        var way = to - from;
        return [from + way * new Vector2(0.75f, 0.12f), from + way * new Vector2(1.06f, 0.55f), to];
    }
}
