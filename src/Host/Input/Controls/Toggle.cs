namespace Cardwise.Host;

/// <summary>A switch that is on or off. Those below a <see cref="ToggleGroup"/> switch each other off.</summary>
public sealed class Toggle : Component, IClickHandler
{
    private bool isOn;
    private Node? onLook;
    private Node? offLook;

    public event Action<bool>? Changed;

    public bool IsOn { get => isOn; set => Set(value); }

    public bool Interactable { get; set; } = true;

    /// <summary>Seen while it is on.</summary>
    public Node? OnLook
    {
        get => onLook;
        set
        {
            onLook = value;
            ShowState();
        }
    }

    /// <summary>Seen while it is off.</summary>
    public Node? OffLook
    {
        get => offLook;
        set
        {
            offLook = value;
            ShowState();
        }
    }

    /// <summary>Switches it, with or without telling the listeners.</summary>
    public void Set(bool on, bool tells = true)
    {
        if (isOn == on) return;
        var group = Node?.GetAbove<ToggleGroup>();
        if (!on && group is { AllowsNone: false } && group.IsOnlyOne(this)) return;
        isOn = on;
        ShowState();
        if (on) group?.SwitchOffOthers(this, tells);
        if (tells) Changed?.Invoke(on);
    }

    void IClickHandler.OnClick(PointerEvent pointer)
    {
        if (Interactable && Group.AllowsInput(Node)) Set(!isOn);
    }

    private void ShowState()
    {
        if (onLook != null) onLook.Active = isOn;
        if (offLook != null) offLook.Active = !isOn;
    }
}
