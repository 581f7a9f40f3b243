using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A counter at the top of the screen for an item that was just gained. It shows the old number until it is told to count.
/// Nothing opens it at present.
/// </summary>
[UIInfoConfig(nameof(PropPanel), isPermanent: true)]
public sealed class PropPanel : AbstractPanel
{
    private const float ItemSeconds = 0.2f;

    [Bound("+SafeArea/+Counter/Coin")] private readonly Image icon = null!;
    [Bound] private readonly MyText amount = null!;

    private int itemId;
    private int before;
    private float totalShowTime;

    /// <summary>Seconds that it stays when it may go.</summary>
    public float showTime { get; set; } = 0.5f;

    /// <summary>It may go: it closes by itself.</summary>
    public bool closeFlag { get; set; }

    private int Owned => this.GetModel<ItemModel>().GetItemNum(itemId);

    public void RefreshCoin(float seconds) => TweenHelper.DoNum(amount, before, before = Owned, null, seconds);

    public void RefreshItem() => RefreshCoin(ItemSeconds);

    /// <summary>Arguments: the item; how many were gained.</summary>
    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        itemId = ListHelper.TryGet(args, 0, 0);
        before = Owned - ListHelper.TryGet(args, 1, 0);
        icon.SpriteName = ItemIcons.SpriteOf(itemId);
        amount.Value = Figures.Write(before);
        (totalShowTime, closeFlag) = (0, false);
    }

    protected override void OnFrame()
    {
        if (!closeFlag) return;
        totalShowTime += Engine.Current.Clock.DeltaTime;
        if (totalShowTime < showTime) return;
        closeFlag = false;
        CloseSelfPanel("Close", 0);
    }
}
