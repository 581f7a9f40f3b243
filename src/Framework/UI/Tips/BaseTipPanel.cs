using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// A bubble that explains what was just tapped. It points at a place of the world from above or below, stays inside the
/// window and goes at the next tap or after a while. Its arguments are those of <see cref="GameTipPanel.Open"/>.
/// </summary>
public abstract class BaseTipPanel : AbstractPanel
{
    private const float Distance = 30;
    private const float ShortestStay = 2.5f;
    private const float LettersPerSecond = 15;
    private const float SettleSeconds = 0.1f;
    private const float PopSeconds = 0.1f;

    [Bound("SafeArea")] private readonly Node safeArea = null!;
    [Bound("SafeArea/Root")] private readonly Group root = null!;
    [Bound("SafeArea/Root/Bg")] private readonly Node bg = null!;
    [Bound("SafeArea/Root/Bg/Txt")] private readonly MyText txt = null!;
    [Bound("SafeArea/Down")] private readonly Group down = null!;
    [Bound("SafeArea/Down/DownBg")] private readonly Node downBg = null!;
    [Bound("SafeArea/Down/DownBg/DownTxt")] private readonly MyText downTxt = null!;

    private float widest;
    private Vector2 targetPos;
    private string str = "";
    private float yOffset;
    private float widthOffset;
    private bool canClickClose = true;
    private Tween? closeTimer;

    /// <summary>The bubble stands above its place and points down.</summary>
    public bool isDown { get; private set; }

    /// <summary>Whoever opened the tip keeps its words up to date.</summary>
    public bool isTimerBonus { get; private set; }

    /// <summary>The words of a bubble that stands below its place.</summary>
    public MyText Txt => txt;

    protected Node ShownBg => isDown ? downBg : bg;

    /// <summary>Whoever reads slowly comes to the end.</summary>
    private float StaySeconds => Math.Max(ShortestStay, str.Length / LettersPerSecond);

    /// <summary>Another place and other words for a tip that is open; it now stands above its place.</summary>
    public void TryShowDown(Vector2 position, string text)
    {
        closeTimer?.Kill();
        isDown = true;
        (targetPos, str) = (position, text);
        root.Alpha = 0;
        ShowBubble().Forget();
        closeTimer = TweenHelper.Delay(StaySeconds, AutoClose, Node);
    }

    public void AutoClose() => CloseSelfPanel();

    protected override void OnUIInit()
    {
        base.OnUIInit();
        widest = txt.Node.Width;
        SendEvent(EventID.GameTipsShow);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        targetPos = ListHelper.TryGet(args, 0, Vector2.Zero);
        str = ListHelper.TryGet(args, 1, "");
        isDown = ListHelper.TryGet(args, 2, false);
        isTimerBonus = ListHelper.TryGet(args, 3, false);
        var offset = ListHelper.TryGet(args, 4, 0f) + Distance;
        yOffset = isDown ? offset : -offset;
        widthOffset = ListHelper.TryGet(args, 5, 0f);
        canClickClose = ListHelper.TryGet(args, 6, true);

        root.Alpha = down.Alpha = 0;
        safeArea.AnchoredPosition = Vector2.Zero;
        ShowBubble().Forget();
        if (ListHelper.TryGet(args, 7, true)) TweenHelper.Delay(StaySeconds, AutoClose, Node);
    }

    /// <summary>Asked in every frame.</summary>
    protected virtual void CheckInputClose()
    {
        if (canClickClose && Engine.Current.Pointer is { PressedThisFrame: true } or { TurnedThisFrame: true }) AutoClose();
    }

    protected override void OnFrame()
    {
        if (HasLostItsScreen()) AutoClose();
        else CheckInputClose();
    }

    /// <summary>
    /// Tips are drawn above all screens, also above one that opens later. That one covers what the tip points at.
    /// </summary>
    private bool HasLostItsScreen()
    {
        var panels = UIMgr.S.activePanelInfoList;
        for (var i = 0; i < panels.Count && panels[i].abstractPanel != this; i++)
            if (panels[i].abstractPanel?.lastOpenFrame > lastOpenFrame && !UIDataTable.IsPermanentPanel(panels[i].uiID)) return true;
        return false;
    }

    private async Task ShowBubble()
    {
        var (group, back, words) = isDown ? (down, downBg, downTxt) : (root, bg, txt);
        // The other one waits in the middle of the screen, out of sight.
        (root.BlocksTaps, down.BlocksTaps) = (!isDown, isDown);
        words.Value = str;
        words.Node.Width = MathF.Ceiling(words.PreferredSizeFor(widest + widthOffset).X) + 1;
        Layout.RebuildNow(back);
        await WaitForSeconds(SettleSeconds);

        var bubble = group.Node;
        bubble.Position = targetPos + new Vector2(0, yOffset);
        back.AnchoredPosition = back.AnchoredPosition with { X = BubblePlace.ShiftIntoView(bubble.AnchoredPosition.X, back.Width, safeArea.Width) };
        bubble.Scale = new(0.6f);
        group.Alpha = 1;
        bubble.ScaleTo(1, PopSeconds).SetEase(Ease.OutBack);
    }
}
