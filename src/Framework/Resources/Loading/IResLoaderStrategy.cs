namespace ZendaFramework;

/// <summary>Hears of everything that a loader loads. By itself it does nothing.</summary>
public interface IResLoaderStrategy
{
    void OnAllTaskFinish(ResLoader loader)
    {
    }

    /// <summary>A record of the loader has ended its load, well or not.</summary>
    void OnLoadFinish(ResLoader loader, IRes res)
    {
    }
}
