namespace ZendaFramework;

/// <summary>An object that a pool can keep.</summary>
public interface ICacheAble
{
    /// <summary>Clears the object for its next use; called whenever it is handed back.</summary>
    void OnCacheReset();

    /// <summary>True while the object lies in a pool.</summary>
    bool cacheFlag { get; set; }
}
