/*
 * Keeps two nodes in opposite active states, following the toggle's Changed event from creation
 * until destruction.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Shows one of two nodes, as a switch stands.</summary>
public sealed class ToggleExtend : Component
{
    /// <summary>The one beside it unless another is given before it wakes.</summary>
    public Toggle? toggle { get; set; }

    public Node? EnableStateRoot { get; set; }

    public Node? DisableStateRoot { get; set; }

    public void OnToggleValueChange(bool value)
    {
        EnableStateRoot?.Active = value;
        DisableStateRoot?.Active = !value;
    }

    public void SetEnableStateRoot(Node go)
    {
        // The node given up is switched off first, so passing the one already held still ends in
        // the right state.
        EnableStateRoot?.Active = false;
        EnableStateRoot = go;
        go.Active = toggle is { IsOn: true };
    }

    public void SetDisableStateRoot(Node go)
    {
        DisableStateRoot?.Active = false;
        DisableStateRoot = go;
        // Without a toggle the state counts as off, so this node is shown.
        go.Active = toggle is not { IsOn: true };
    }

    protected override void OnCreate()
    {
        toggle ??= Get<Toggle>();
        if (toggle == null) return;
        toggle.Changed += OnToggleValueChange;
        // Subscribing sets neither node, so the present state is applied here.
        OnToggleValueChange(toggle.IsOn);
    }

    protected override void OnDestroy() => toggle?.Changed -= OnToggleValueChange;
}
