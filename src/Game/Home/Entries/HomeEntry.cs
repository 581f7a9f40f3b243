using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A feature's place on the home screen: a tile that tells how the feature stands and opens it. A hidden one gives its room to
/// those below it.
/// </summary>
public abstract class HomeEntry : MyBehaviour
{
    /// <summary>How far to the side a tile waits before it slides in.</summary>
    private const float Aside = 332;
    private const float SlideSeconds = 0.35f;

    /// <summary>How far the hand reaches below the tile that it points at.</summary>
    private const float HandRoom = 40;

    private readonly EventRegister events = new(EnumEventSystem.S);

    [Bound("Root")] private readonly Node root = null!;
    [Bound("Root/Tile")] private readonly MyButton btn = null!;
    [Bound("Root/Tile/Icon")] private readonly Image icon = null!;
    [Bound("Root/Tile/Label")] private readonly Shape label = null!;
    [Bound("Root/Tile/Label/Text")] private readonly MyText text = null!;
    [Bound("Root/Tile/RedPoint")] private readonly Node redPoint = null!;

    private Node? hand;
    private float sinceTick;

    public bool IsShown => Node.Active;

    public MyButton Button => btn;

    /// <summary>The part that slides and swells.</summary>
    protected Node Root => root;

    protected Image Icon => icon;

    protected HomePanel Home { get; private set; } = null!;

    /// <summary>For a tile whose layout has a hand. It points until the player presses anywhere.</summary>
    protected bool ShowsHand { set => hand!.Active = value; }

    /// <summary>The player is on the screen that the tile stands on.</summary>
    protected virtual bool IsInSight => UIMgr.S.IsBackHomePanel();

    protected static int Level => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    public void Init(HomePanel home)
    {
        Home = home;
        Begin();
    }

    public abstract void Refresh();

    public void Release()
    {
        btn.RemoveAllListeners();
        events.UnRegisterAll();
    }

    /// <summary>Puts the tile out of view, ready to slide in. The home screen may itself be far away.</summary>
    public void MoveAside()
    {
        root.KillTweens();
        root.AnchoredPosition = root.AnchoredPosition with { X = Node.Position.X < Home.Node.Position.X ? -Aside : Aside };
    }

    public void SlideIn(float delay) => root.MoveAnchoredXTo(0, SlideSeconds).SetDelay(delay);

    /// <summary>The size of the tile where many have to share a column.</summary>
    public void SetSize(float share)
    {
        Node.Size = new(HomeColumn.EntryWidth * share, HomeColumn.EntryHeight * share);
        root.Scale = new(share);
    }

    protected void Begin()
    {
        PageBinding.Bind(this);
        hand = root.Find("Hand");
        btn.AddListener(OnBtn);
        Listen();
        Refresh();
    }

    protected abstract void OnBtn();

    /// <summary>Registers for what changes this entry.</summary>
    protected virtual void Listen()
    {
    }

    /// <summary>Once a second while the tile is shown and in sight.</summary>
    protected virtual void OnSecond()
    {
    }

    protected void RefreshOn(params ReadOnlySpan<EventID> changes)
    {
        foreach (var change in changes) events.Register(change, (_, _) => Refresh());
    }

    protected void On(EventID change, OnEvent listener) => events.Register(change, listener);

    protected void On<T>(Action<T> listener) where T : class, IEventContent => events.Register(listener);

    protected void Show(bool isShown) => Node.Active = isShown;

    protected void ShowRedPoint(bool isShown) => redPoint.Active = isShown;

    protected void ShowLabel(string words, EntryLabel look = EntryLabel.Plain)
    {
        text.Value = words;
        label.StyleName = look switch
        {
            EntryLabel.Ready => "badge green",
            EntryLabel.Locked => "lock-label",
            _ => "label",
        };
        icon.IsGrey = look == EntryLabel.Locked;
    }

    /// <summary>Says in a bubble why a tap leads nowhere yet, or what there is to find.</summary>
    protected void ShowTip(string words, bool isBelow = false)
    {
        // After an arrival the tile may still be on its way, and the bubble has to point at where it will stand.
        var place = btn.Node.Position with { X = Node.ToWorldPoint(Node.Rect.Middle).X };
        var room = isBelow && hand is { Active: true } ? HandRoom : 0;
        GameTipPanel.Open(place, words, !isBelow, distance: btn.Node.Height / 2 + room);
    }

    protected override void OnFrame()
    {
        if (hand is { Active: true } && Engine.Current.Pointer.PressedThisFrame) ShowsHand = false;
        sinceTick += Engine.Current.Clock.UnscaledDeltaTime;
        if (sinceTick < 1 || !IsInSight) return;
        sinceTick = 0;
        OnSecond();
    }
}
