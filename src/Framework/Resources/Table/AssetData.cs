namespace ZendaFramework;

/// <summary>Something that is loaded by name, and the place of its bundle in the package's list. A bundle has an entry too.</summary>
public sealed record AssetData(string assetName, eResType assetType, int assetBundleIndex);
