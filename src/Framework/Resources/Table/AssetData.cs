namespace ZendaFramework;

/// <summary>An asset and the place of its bundle in the package's list.</summary>
public readonly record struct AssetData(string assetName, int assetBundleIndex);
