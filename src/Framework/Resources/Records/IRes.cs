namespace ZendaFramework;

/// <summary>
/// One thing that can be loaded by its name. All loaders that ask for the name share the record and count as its holders.
/// </summary>
public interface IRes : IRefCounter, ICacheType, IEnumeratorTask
{
    string name { get; }

    eResState resState { get; }

    /// <summary>What was loaded, such as a <see cref="NodeTemplate"/>; null unless the record is ready.</summary>
    object? asset { get; }

    /// <summary>Content that is no asset, such as a fetched text.</summary>
    object? rawAsset { get; }

    /// <summary>From 0 to 1.</summary>
    float progress { get; }

    /// <summary>Hears how the load under way, or the next one, ends. A ready record answers at once.</summary>
    void RegisterResListener(Action<bool, IRes>? listener);

    void UnRegisterResListener(Action<bool, IRes>? listener);

    /// <summary>The same for loaders, which hear of the end after everybody else.</summary>
    void LoaderRegisterListener(Action<bool, IRes>? listener);

    void LoaderUnRegisterListener(Action<bool, IRes>? listener);

    /// <summary>Whether a loader that unloads its bundles gives this record back.</summary>
    bool UnloadImage(bool flag);

    bool LoadSync();

    void LoadAsync();

    /// <summary>The records that must be loaded before this one.</summary>
    IReadOnlyList<string> GetDependResList();

    /// <summary>Whether all of those are ready.</summary>
    bool IsDependResLoadFinish();

    /// <summary>Lets go of the asset. False while it is being loaded.</summary>
    bool ReleaseRes();

    /// <summary>Tells the strategy of a load's end, by the overload for this kind of record.</summary>
    void AcceptLoaderStrategySync(IResLoader loader, IResLoaderStrategy strategy);

    /// <inheritdoc cref="AcceptLoaderStrategySync"/>
    void AcceptLoaderStrategyAsync(IResLoader loader, IResLoaderStrategy strategy);
}
