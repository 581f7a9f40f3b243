namespace TableDataConfig;

/// <param name="id">The name of a layout.</param>
public sealed record MagicGIftDataConfigClass(string id);

/// <summary>The board layouts that offer the magic gift.</summary>
public sealed class MagicGIftDataConfig : ConfigTable<string, MagicGIftDataConfigClass>;
