/*
 * Base for popups that list items in a bubble. A subclass unpacks its arguments in OnPanelOpen and
 * calls Show, which builds the entries at once, starts the delayed pop-up and, if asked, the
 * closing timer. Presses and wheel turns reach it through the global pointer, and close it only
 * when closesAtTap is set.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A bubble that tells what something holds: a picture and a word for each item. It points at its place from above, or from
/// below when it is reversed, and stays inside the window. It goes after a while, or at the next press, which still does what it
/// was meant for.
/// </summary>
public abstract class RewardBubblePanel : AbstractPanel
{
    private const float SettleSeconds = 0.1f;
    private const float PopSeconds = 0.3f;
    private const float StaySeconds = 2.5f;
    private const float Margin = 16;

    [Bound("SafeArea")] private readonly Node safeArea = null!;
    [Bound("Root")] private readonly Node root = null!;
    [Bound("Root/Root")] private readonly Group bubble = null!;
    [Bound] private readonly Node connect = null!, jian = null!;
    [Bound("Templates/RewardItem")] private readonly Node rewardItem = null!;
    [Bound("Templates/AddItem")] private readonly Node addItem = null!;

    private bool closesAtTap;

    protected void Show(Vector2 place, List<(int Item, string Text)> rewards, bool isReversed, bool closesAtTap, bool closesItself)
    {
        this.closesAtTap = closesAtTap;
        Build(place, rewards, isReversed);
        PopUp().Forget();
        // Counted from Show, so the 2.5 s include 0.1 s hidden and 0.3 s of growing.
        if (closesItself) TweenHelper.Delay(StaySeconds, CloseSelfPanel, Node);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        Engine.Current.Pointer.Pressed += OnPressed;
    }

    protected override void RemoveEvent()
    {
        base.RemoveEvent();
        // The pointer outlives the panel, so a handler left on it would still call a closed panel.
        Engine.Current.Pointer.Pressed -= OnPressed;
    }

    protected override void OnFrame()
    {
        if (closesAtTap && Engine.Current.Pointer.TurnedThisFrame) CloseSelfPanel();
    }

    private void OnPressed(Node? hit)
    {
        // Where the press landed does not matter; inside the bubble counts too.
        if (closesAtTap) CloseSelfPanel();
    }

    private void Build(Vector2 place, List<(int Item, string Text)> rewards, bool isReversed)
    {
        // Negating the laid-out offsets mirrors the bubble to the other side of root. Building
        // twice on the same panel would flip it back.
        if (isReversed)
        {
            connect.AnchoredPosition = connect.AnchoredPosition with { Y = -connect.AnchoredPosition.Y };
            jian.AnchoredPosition = jian.AnchoredPosition with { Y = -jian.AnchoredPosition.Y };
            jian.Scale = new(1, -1);
        }
        root.Position = place;
        foreach (var (item, text) in rewards)
        {
            // A separator goes before each entry but the first, so three rewards make five
            // children.
            if (connect.Children.Count > 0) addItem.Copy(connect);
            var entry = rewardItem.Copy(connect);
            entry.Find<Image>("icon")!.SpriteName = this.GetModel<ItemModel>().GetItemIconStr(item);
            entry.Find<MyText>("num")!.Value = text;
        }
        // The shift below needs the width with the new entries, and root already moved to its
        // place.
        Layout.RebuildNow(connect);
        connect.AnchoredPosition += new Vector2(BubblePlace.ShiftIntoView(root.AnchoredPosition.X, connect.Width, safeArea.Width - 2 * Margin), 0);
    }

    private async Task PopUp()
    {
        // Runs before the first await, so the bubble is hidden by the time Show returns.
        bubble.Alpha = 0;
        await WaitForSeconds(SettleSeconds);
        bubble.Alpha = 1;
        bubble.Node.Scale = new(0.6f);
        bubble.Node.ScaleTo(1, PopSeconds).SetEase(Ease.OutBack);
    }
}
