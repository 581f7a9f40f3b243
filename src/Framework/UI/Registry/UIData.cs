namespace ZendaFramework;

/// <summary>One kind of panel: its id, the layout it is made from, and how many closed ones may wait for reuse.</summary>
public sealed class UIData(int uiID, Type? panelClassType, string name, bool isSingleton = true, int cacheCount = 0)
{
    public string name { get; } = name;

    public int uiID { get; } = uiID;

    /// <summary>The class that the layout must carry, where the registration names one.</summary>
    public Type? panelClassType { get; } = panelClassType;

    /// <summary>A passing addition to the cache count.</summary>
    public int shortCacheCount { get; set; }

    public int cacheCount => cacheCountOfKind + shortCacheCount;

    public bool isSingleton { get; } = isSingleton;

    private readonly int cacheCountOfKind = cacheCount;
}
