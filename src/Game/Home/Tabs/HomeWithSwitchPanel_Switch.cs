/*
 * Runs one tab by following its toggle: each change swaps the on and off pictures, resizes the tab
 * and, unless the change was quiet or the tab is locked, raises Chosen. SetToggleState only sets
 * the toggle, so the visible work stays in the change handler. SetWidth supplies the narrow width
 * that the chosen width is derived from, so call it before a change that should size the tab.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>One tab: a picture, and while it is chosen a raised plate with its name.</summary>
public sealed class HomeWithSwitchPanel_Switch : MyBehaviour
{
    private const float ChosenShare = 1.929f;
    private const float WidenSeconds = 0.3f;
    private const float SwellSeconds = 0.15f;

    [Bound] private readonly Node on = null!, off = null!, redPoint = null!, line = null!;
    [Bound(".")] private readonly Toggle toggle = null!;

    private float narrow;
    private bool isQuiet;

    public event Action<HomeWithSwitchPanel_Switch>? Chosen;

    public HomeTab Tab { get; set; }

    public bool IsLocked { get; private set; }

    private float Width => toggle.IsOn ? narrow * ChosenShare : narrow;

    public void SetToggle(bool isOn) => SetToggleState(isOn, withNotify: true);

    /// <param name="withNotify">Off: the tab only looks chosen, and no screen opens.</param>
    public void SetToggleState(bool isOn, bool withNotify)
    {
        // Silences only a handler that runs inside the assignment; the flag is lowered straight
        // after, so later taps are heard.
        isQuiet = !withNotify;
        toggle.IsOn = isOn;
        isQuiet = false;
    }

    public void SetInteractable(bool interactable) => toggle.Interactable = interactable && !IsLocked;

    /// <summary>A locked tab is grey and takes no taps.</summary>
    public void SetLockState(bool isLocked)
    {
        IsLocked = isLocked;
        // Passing true leaves the decision to the lock alone, so unlocking also undoes an earlier
        // SetInteractable(false).
        SetInteractable(true);
        foreach (var picture in off.AllBelow<Image>(includeInactive: true)) picture.IsGrey = isLocked;
    }

    public void SetWidth(float width)
    {
        narrow = width;
        Node.KillTweens();
        Node.Width = Width;
    }

    /// <summary>A line parts two neighbours of which none is chosen.</summary>
    public void SetLine(bool isShown) => line.Active = isShown;

    /// <summary>
    /// The lock is read at this moment, so set it first.
    /// </summary>
    public void SetRedPointState(bool isShown) => redPoint.Active = isShown && !IsLocked;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        toggle.Changed += OnToggleValueChanged;
        Refresh();
    }

    private void Refresh()
    {
        on.Active = toggle.IsOn;
        off.Active = !toggle.IsOn;
    }

    private void OnToggleValueChanged(bool isChosen)
    {
        Refresh();
        Node.KillTweens();
        // A swell cut short would otherwise leave the scale between 1 and 1.05.
        Node.Scale = new(1);
        if (!isChosen)
        {
            Node.Width = narrow;
            return;
        }
        // Grows from the present width: with narrow at 100, it ends at 192.9.
        Tween.Float(Node.Width, Width, WidenSeconds, width => Node.Width = width).SetEase(Ease.OutCubic).SetTarget(Node);
        new Sequence().Append(Node.ScaleTo(1.05f, SwellSeconds).SetEase(Ease.OutCubic)).Append(Node.ScaleTo(1, SwellSeconds).SetEase(Ease.OutCubic)).SetTarget(Node);
        if (!isQuiet && !IsLocked) Chosen?.Invoke(this);
    }
}
