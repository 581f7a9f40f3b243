namespace TableDataConfig;

/// <summary>
/// Marks a column of keys that outside services issue to whoever runs the game. The file holds working defaults,
/// which <see cref="IssuedValues"/> may replace.
/// </summary>
[AttributeUsage(AttributeTargets.Parameter)]
internal sealed class IssuedAttribute : Attribute;
