namespace ZendaFramework;

/// <summary>Loads everything that is in the bundles of its loader.</summary>
public sealed class UILoaderStrategy : TSingleton<UILoaderStrategy>, IResLoaderStrategy
{
    public void OnLoadFinish(ResLoader loader, IRes res)
    {
        if (res is not AssetBundleRes { assetBundle: { } bundle }) return;
        foreach (var file in bundle.Files) loader.Add2Load(Path.GetFileNameWithoutExtension(file.Name), lastOrder: false);
    }
}
