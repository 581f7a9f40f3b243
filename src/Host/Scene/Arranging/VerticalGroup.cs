namespace Cardwise.Host;

/// <summary>Children one below the other, the first one at the top.</summary>
public sealed class VerticalGroup() : LineGroup(1);
