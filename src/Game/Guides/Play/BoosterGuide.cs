/*
 * Gives the player enough of one booster, lifts its button and waits for a tap. The tap leads
 * either to a UseItem event, which completes the lesson and moves on, or to nothing, in which case
 * LeaveIfRefused closes the panel. Subclasses name the booster and may add what follows in ShowUse
 * and OnUsed.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about a booster: the player gets some and uses the first one. A booster that refuses ends it.</summary>
public abstract class BoosterGuide : PlayGuide
{
    private const int Gift = 2;
    private const float HandDelay = 0.2f;
    private const float RefusalSeconds = 0.5f;

    protected override int maxGuide => 1;

    protected abstract GamePropItemBase Booster { get; }

    protected sealed override void ShowGuide(int step)
    {
        if (step == 1) ShowBooster();
        else ShowUse();
    }

    /// <summary>What follows once the booster was tapped.</summary>
    protected virtual void ShowUse()
    {
    }

    protected override void AfterCompleted() => SendEvent(EventID.TryGamepanelGuide);

    protected override void AddEvent()
    {
        base.AddEvent();
        RegisterEvent<UseItem>(use =>
        {
            // The use of another item must not complete this lesson.
            if (use.Item == Booster.itemId) OnUsed();
        });
    }

    /// <summary>The player has used the booster.</summary>
    protected virtual void OnUsed()
    {
        Guides.Complete(Booster.guideName);
        NextGuide();
    }

    private void ShowBooster()
    {
        GiveSome();
        Grid.UnselectAll();
        Lift(Booster.Node, takesTaps: true);
        Listen(Booster.Node.Get<MyButton>()!, () => LeaveIfRefused().Forget());
        SpeakAbove(Booster.Node);
        PointLater().Forget();
    }

    private void GiveSome()
    {
        var items = this.GetModel<ItemModel>();
        // Only fills up to the gift: a player with 1 gets 1 more, one with 2 or more gets none.
        if (items.GetItemNum(Booster.itemId) is < Gift and var owned) items.AddItem(Booster.itemId, Gift - owned, ItemReason.Gift);
    }

    private async Task PointLater()
    {
        await WaitForSeconds(HandDelay);
        if (curGuide == 1) PointAt(Booster.Node);
    }

    private async Task LeaveIfRefused()
    {
        await WaitForSeconds(RefusalSeconds);
        // Still at step 1 after half a second means that no use has moved the lesson on, so the
        // booster refused.
        if (curGuide == 1) CloseSelfPanel();
    }
}
