namespace TableDataConfig;

public sealed record ExtraCardProbaDataConfigClass(string letter, float probability1, float probability);

/// <summary>Letter weights for the extra pile. Read by nothing.</summary>
public sealed class ExtraCardProbaDataConfig : ConfigTable<string, ExtraCardProbaDataConfigClass>;
