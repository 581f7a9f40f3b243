namespace ZendaFramework;

/// <summary>An open group of assets.</summary>
public abstract class AssetBundle : IDisposable
{
    /// <summary>The asset of that name, whatever the case of its letters, or null.</summary>
    public abstract object? Load(string name);

    public virtual void Dispose()
    {
    }
}
