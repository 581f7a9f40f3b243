using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// A screen or popup. <see cref="UIMgr"/> opens it by its type, stacks it and closes it. A concrete panel overrides
/// <see cref="AbstractPage.OnUIInit"/> for what it does once, <see cref="OnPanelOpen(object?[])"/> to read its arguments, and
/// <see cref="AddEvent"/> to listen.
/// </summary>
public abstract partial class AbstractPanel : AbstractPage
{
    /// <summary>A screen takes half of it to fade in, once it is drawn.</summary>
    private const float FadeSeconds = 0.4f;

    private const float LongestFade = 2;

    /// <summary>Longer than for the usual question.</summary>
    private const float ReadSeconds = 0.6f;

    private bool isWishedVisible = true;
    private bool hasForcedOrder;
    private readonly List<Button> listenedButtons = [];
    private bool hasStoppedListening;
    private PanelHideMask mask;
    private Action? openActions;
    private Action? closeActions;

    /// <summary>The first drawing order of the panel's canvases; -1 before the first sorting.</summary>
    public int sortingOrder { get; private set; } = -1;

    /// <summary>The first drawing order that is free above them.</summary>
    public int maxSortingOrder { get; set; } = -1;

    public bool isOrderDirty { get; private set; }

    /// <summary>The frame of the last opening.</summary>
    public int lastOpenFrame { get; private set; } = -1;

    public Canvas canvas { get; private set; } = null!;

    public Animator? animator { get; private set; }

    /// <summary>A positive value takes the place of the index that the panel manager gives.</summary>
    public virtual int sortIndex => -1;

    /// <summary>What this panel does to those below it.</summary>
    public PanelHideMask hideMask
    {
        get => mask;
        set
        {
            if (mask == value) return;
            mask = value;
            if (IsRoot) UIMgr.S.SetPanelSortingOrderDirty();
        }
    }

    /// <summary>The panel's own wish to be seen. A hidden panel hides nothing below it.</summary>
    public bool customVisibleFlag
    {
        get => isWishedVisible;
        set
        {
            if (isWishedVisible == value) return;
            isWishedVisible = value;
            if (!IsRoot) return;
            UIMgr.S.SetPanelVisible(this, value);
            UIMgr.S.SetPanelSortingOrderDirty();
        }
    }

    /// <summary>The player clicks his way on through it, so no click waits until it could be read or the place has rested.</summary>
    protected internal virtual bool HearsAtOnce => false;

    internal PopupSheet[] sheets { get; private set; } = [];

    private bool IsRoot => parentPage == null;

    /// <summary>The action runs once, after the panel's next opening.</summary>
    public void RegisterOpenAction(Action action) => openActions += action;

    /// <summary>The action runs once, when the panel closes.</summary>
    public void RegisterCloseAction(Action action) => closeActions += action;

    public override void CloseSelfPanel()
    {
        base.CloseSelfPanel();
        StopListening();
    }

    /// <summary>Plays a closing animation, then closes. Without a delay the animation's length counts.</summary>
    public void CloseSelfPanel(string animatorName, float delayTime)
    {
        StopListening();
        if (animator == null) SendViewEvent(ViewEvent.Action_ClosePanel);
        else CloseAfter(animator, animatorName, delayTime).Forget();
    }

    /// <summary>Closes unseen, as soon as the screen that opens in its place has covered it with <see cref="CoverAll"/>: what lies below both does not flash up.</summary>
    public void CloseWhenCovered()
    {
        StopListening();
        CloseOnceHidden().Forget();
    }

    /// <summary>Seconds of scaled time; the wait ends silently with the panel.</summary>
    public Task WaitForSeconds(float duration) => Wait.Seconds(duration, Node);

    public virtual void OnBecomeHide()
    {
    }

    public virtual void OnBecomeVisible()
    {
    }

    public virtual BackKeyCodeResult OnBackKeyDown() => BackKeyCodeResult.NONE;

    /// <summary>A transition has faded this panel in.</summary>
    public virtual void OnTransitionFinish(int mode)
    {
    }

    /// <summary>Reads the opening's arguments, by position and with defaults: <see cref="ListHelper.TryGet{T}(object?[], int, T)"/>.</summary>
    protected virtual void OnPanelOpen(object?[]? args)
    {
    }

    /// <summary>Registers the panel's listeners; called once, and again when a panel that was kept for reuse opens.</summary>
    protected virtual void AddEvent()
    {
    }

    /// <summary>Listens to a button until the panel closes, so that a second tap on the way out does nothing.</summary>
    protected void OnClick(Button button, Action call)
    {
        button.Clicked += call;
        listenedButtons.Add(button);
    }

    /// <summary>Nobody has read sooner than in a second what is given up or paid there. Until then it hears no click.</summary>
    protected static void LetRead(Node question) =>
        question.GetOrAdd<Group>().AsksSince = Engine.Current.Pointer.Time + ReadSeconds;

    /// <summary>Undoes what <see cref="AddEvent"/> did by other means than <see cref="OnClick"/> and <see cref="AbstractPage.RegisterEvent{T}"/>; called at every close.</summary>
    protected virtual void RemoveEvent()
    {
    }

    protected override void OnUIInit()
    {
        canvas = Node.GetOrAdd<Canvas>();
        animator = Node.Get<Animator>();
        sheets = [.. Node.AllBelow<PopupSheet>(includeInactive: true)];
        // The opening animation brings the panel in.
        if (animator != null && Node.Get<Group>() is { } group) group.Alpha = 0;
        AddEvent();
    }

    protected override void OnStart()
    {
        if (!IsRoot) return;
        SetSortingOrderDirty();
        UIMgr.S.SetPanelSortingOrderDirty();
    }

    protected override void BeforeDestroy()
    {
        if (IsRoot) UIMgr.S.OnPanelForceDestroy(this);
    }

    protected override void OnViewEvent(ViewEvent e, object?[]? args)
    {
        if (!IsRoot) return;
        if (e is ViewEvent.Action_ShowPanel or ViewEvent.Action_HidePanel) customVisibleFlag = e == ViewEvent.Action_ShowPanel;
        else if (e == ViewEvent.Action_ClosePanel) UIMgr.S.ClosePanel(this);
    }

    internal void OnPanelOpen(int firstOpen, object?[]? args)
    {
        lastOpenFrame = Engine.Current.Clock.FrameCount;
        if (hasStoppedListening && !hasOpen)
        {
            hasStoppedListening = false;
            AddEvent();
        }
        FitSafeArea();
        // Before the panel's own opening, which may show or hide the banner.
        RegisterEvent(EventID.OnBannerChange, FitForBanner);
        if (!HearsAtOnce) Node.GetOrAdd<Group>().AsksSince = Engine.Current.Pointer.Time;
        SendViewEvent(ViewEvent.OnPanelOpen);
        OnPanelOpen(args);
        var actions = openActions;
        openActions = null;
        actions?.Invoke();
        SendViewEvent(ViewEvent.OnParamUpdate);
    }

    internal void OnPanelClose(bool destroy)
    {
        SendViewEvent(ViewEvent.OnPanelClose);
        var actions = closeActions;
        closeActions = null;
        actions?.Invoke();
        StopListening();
    }

    /// <summary>Nothing below needs to be drawn once a whole screen has faded in.</summary>
    protected async Task CoverAll()
    {
        await WaitForSeconds(FadeSeconds);
        // On a busy machine its pictures may be later than that, and the window would be black.
        await Wait.Until(() => Node.Get<Group>() is not { IsHeldBack: true }, Node);
        hideMask = PanelHideMask.Hide;
    }

    private async Task CloseOnceHidden()
    {
        // The next screen may fail to open.
        await Wait.Until(() => Node.Layer == Node.UnseenLayer, LongestFade, Node);
        CloseSelfPanel();
    }

    private void StopListening()
    {
        hasStoppedListening = true;
        foreach (var button in listenedButtons) button.ClearClicked();
        listenedButtons.Clear();
        RemoveEvent();
    }

    private async Task CloseAfter(Animator player, string state, float delay)
    {
        player.Play(state);
        await Wait.NextFrame(Node);
        await WaitForSeconds(delay > 0 ? delay : player.CurrentLength);
        SendViewEvent(ViewEvent.Action_ClosePanel);
    }
}
