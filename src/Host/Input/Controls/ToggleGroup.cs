namespace Cardwise.Host;

/// <summary>Of the toggles below its node only one is on at a time.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Lets the player switch the last one off.</summary>
    public bool AllowsNone { get; set; }

    internal bool IsOnlyOne(Toggle toggle) => Node.AllBelow<Toggle>(includeInactive: true).TrueForAll(other => other == toggle || !other.IsOn);

    internal void SwitchOffOthers(Toggle toggle, bool tells)
    {
        foreach (var other in Node.AllBelow<Toggle>(includeInactive: true))
            if (other != toggle) other.Set(false, tells);
    }
}
