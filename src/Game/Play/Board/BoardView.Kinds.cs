using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>How the kinds of cards answer an accepted word or the hammer.</remarks>
public sealed partial class BoardView
{
    private const int LockOpens = 45;

    /// <summary>A key that never arrives does not keep its lock shut for longer.</summary>
    private const float KeyPatience = 2.5f;

    /// <summary>Two hearts in the tray are whole, and beat when the word is valid. All others are broken.</summary>
    public void RefreshHearts(bool wordIsTrue)
    {
        var inTray = Grid.GetSelectedHeartCards().Count != 2 ? HeartState.Broken : wordIsTrue ? HeartState.Beating : HeartState.Whole;
        foreach (var (card, view) in views)
            if (card is HeartCard) view.PlayAni(card.selected ? inTray : HeartState.Broken);
    }

    /// <summary>The seals stir that the word in the tray would open.</summary>
    public void RefreshSeals(bool wordIsTrue)
    {
        foreach (var (card, view) in views)
            if (card is SealCard seal) view.TryIdle(wordIsTrue && !seal.unlock && Grid.ItemCanShow(seal) && Grid.selectCards.Count >= seal.Length);
    }

    public void CardTurned(BaseCard card) => Show(() => FindMono(card)?.Sync());

    public void LetterChanged(BaseCard card) => Show(() => FindMono(card)?.Sync());

    public void KeyUseless(BaseCard key) => Show(() => FindMono(key)?.Sync());

    public void CopiesChanged(BaseCard card, int before) => Show(() =>
    {
        FindMono(card)?.Sync();
        if (card is not SorceryCard || card.remain <= before || FindMono(card) is not { IsCanClick: true } view) return;
        view.Pulse();
        if (!isTakenBack) AudioHelper.PlaySoundByName("sorcery_add");
    });

    public void LockChanged(BaseCard card, BaseCard? key) => Show(() =>
    {
        if (FindMono(card) is not { } view) return;
        switch (card)
        {
            case LockCard: Unlock(view, key); break;
            case SealCard:
                AudioHelper.PlaySoundByName("envelope");
                view.DoUnlock();
                break;
            default:
                AudioHelper.PlaySoundByName(card is ShutterMirrorCard && !card.unlock ? "shutter_close" : "shutter_open");
                view.Roll(up: card.unlock);
                break;
        }
    });

    public void SilverCracked(SilverCard card) => Show(() =>
    {
        FindMono(card)?.Sync();
        FindMono(card)?.PlayShakeAnim(0.1f, 7, 1);
    });

    public void ReelTurned(SlotCard card, string before) => Show(() => FindMono(card)?.TurnReel(before));

    public void CardDestroyed(BaseCard card) => Show(() =>
    {
        if (!views.Remove(card, out var view)) return;
        if (card is SilverCard) AudioHelper.PlaySoundByName("silver_break");
        CardBurst.Play(view.Node, CardBurst.Shards);
        view.OnHammer(() => DoRecycle(view));
        // A silver card breaks by itself.
        if (card is not SilverCard) new CardEvent_Hammer(card).Send();
    });

    public void CardReplaced(BaseCard old, BaseCard card) => Show(() =>
    {
        if (!views.Remove(old, out var view)) return;
        views[card] = view;
        view.Become(card);
    });

    /// <summary>The key flies to its lock. Where nobody shows that flight the lock opens all the same.</summary>
    private void Unlock(CardMono view, BaseCard? key)
    {
        var isOpen = false;
        view.Hold();
        var to = view.Node.Position;
        var from = key == null ? to : FindMono(key)?.Node.Position ?? stage.Tray.GeIndexPos(0);
        var isSeen = new CardKeyFly(CardLooks.GetPair(view.card), from, to, Open).Send();
        if (isSeen) Tween.Delay(KeyPatience, Open).BindTo(view.Node);
        else Open();

        void Open()
        {
            if (isOpen || !view.IsAlive) return;
            isOpen = true;
            AudioHelper.PlaySound(LockOpens);
            view.Release(animated: false);
            view.DoUnlock();
        }
    }
}
