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

    public event Action<HomeWithSwitchPanel_Switch>? Chosen;

    public HomeTab Tab { get; set; }

    /// <summary>The class of the tab's screen. Without it the tab is grey.</summary>
    public string Screen { get; set; } = "";

    public bool IsLocked { get; private set; }

    private float Width => toggle.IsOn ? narrow * ChosenShare : narrow;

    public void Choose() => toggle.IsOn = true;

    public void SetWidth(float width)
    {
        narrow = width;
        Node.KillTweens();
        Node.Width = Width;
    }

    /// <summary>A line parts two neighbours of which none is chosen.</summary>
    public void SetLine(bool isShown) => line.Active = isShown;

    public void SetRedPoint(bool isShown) => redPoint.Active = isShown && !IsLocked;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        IsLocked = Screen.Length > 0 && !FeaturePanels.Has(Screen);
        toggle.Interactable = !IsLocked;
        foreach (var picture in off.AllBelow<Image>(includeInactive: true)) picture.IsGrey = IsLocked;
        toggle.Changed += OnChanged;
        Refresh();
    }

    private void Refresh()
    {
        on.Active = toggle.IsOn;
        off.Active = !toggle.IsOn;
    }

    private void OnChanged(bool isChosen)
    {
        Refresh();
        Node.KillTweens();
        Node.Scale = new(1);
        if (!isChosen)
        {
            Node.Width = narrow;
            return;
        }
        Tween.Float(Node.Width, Width, WidenSeconds, width => Node.Width = width).SetEase(Ease.OutCubic).SetTarget(Node);
        new Sequence().Append(Node.ScaleTo(1.05f, SwellSeconds).SetEase(Ease.OutCubic)).Append(Node.ScaleTo(1, SwellSeconds).SetEase(Ease.OutCubic)).SetTarget(Node);
        Chosen?.Invoke(this);
    }
}
