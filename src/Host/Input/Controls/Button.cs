namespace Cardwise.Host;

/// <summary>Something to click. Its graphic, or one below it, catches the taps.</summary>
public class Button : Component, IPressHandler, IReleaseHandler, IClickHandler
{
    private bool interactable = true;

    /// <summary>
    /// Called in the order they were added, over a snapshot: a listener may close its own panel and the later ones still run.
    /// </summary>
    public event Action? Clicked;

    /// <summary>The one thing that happens as soon as the pointer goes down, such as a sound.</summary>
    public Action? PressAction { get; set; }

    /// <summary>Off: it neither reacts nor moves, but still stops taps from falling through.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            InteractableChanged?.Invoke(value);
        }
    }

    /// <summary>For looks that follow the switch.</summary>
    public event Action<bool>? InteractableChanged;

    public bool IsPressed { get; private set; }

    public void ClearClicked() => Clicked = null;

    /// <summary>As if the player had clicked, if the button can be clicked now.</summary>
    public void Click()
    {
        if (!CanReact) return;
        RaiseClicked();
        OnClicked();
    }

    protected void RaiseClicked() => Clicked.RaiseAll($"click on {Node.PathName}", static listener => listener());

    /// <summary>The pointer went down on the button.</summary>
    protected virtual void OnPressed() { }

    /// <summary>The press is over, wherever the pointer is by then.</summary>
    protected virtual void OnLetGo() { }

    /// <summary>All listeners have heard of the click. One of them may have closed the panel.</summary>
    protected virtual void OnClicked() { }

    void IPressHandler.OnPress(PointerEvent pointer)
    {
        if (!CanReact) return;
        IsPressed = true;
        if (PressAction != null) Guard(PressAction);
        Get<IPressMotion>()?.Press();
        OnPressed();
    }

    void IReleaseHandler.OnRelease(PointerEvent pointer) => LetGo();

    void IClickHandler.OnClick(PointerEvent pointer) => Click();

    protected internal override void OnCreate()
    {
        if (Get<IPressMotion>() == null) Node.Add<PressMotion>();
    }

    protected internal override void OnDisable() => LetGo();

    private bool CanReact => interactable && IsRunning && Group.AllowsInput(Node);

    private void LetGo()
    {
        if (!IsPressed) return;
        IsPressed = false;
        Get<IPressMotion>()?.Release();
        OnLetGo();
    }
}
