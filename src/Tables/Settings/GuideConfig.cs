namespace TableDataConfig;

/// <param name="value">The level that starts the lesson; 99999 when no level does.</param>
/// <param name="guideType">1 for a lesson about a special kind of card, 0 for any other.</param>
/// <param name="forceSkipLevel">Above this level the lesson counts as skipped.</param>
public sealed record GuideConfigClass(string guideName, int value, int guideType, int forceSkipLevel);

/// <summary>
/// Every lesson by name. The level that starts a lesson is also the level that unlocks the feature it introduces.
/// </summary>
public sealed class GuideConfig : ConfigTable<string, GuideConfigClass>
{
    private const int SpecialCard = 1;

    /// <summary>The level that starts the lesson; 999 for an unknown one, which keeps its feature locked.</summary>
    public int GetGuideLevel(string guideName) => Get(guideName)?.value ?? 999;

    /// <summary>The lessons about special kinds of cards with their levels, in table order.</summary>
    public Dictionary<string, int> GetSpecialGuideDic() =>
        Rows.Where(row => row is { guideType: SpecialCard, value: not -1 }).ToDictionary(row => row.guideName, row => row.value);
}
