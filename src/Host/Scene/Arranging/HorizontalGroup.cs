namespace Cardwise.Host;

/// <summary>Children side by side, the first one at the left.</summary>
public sealed class HorizontalGroup() : LineGroup(0);
