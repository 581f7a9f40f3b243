namespace ZendaFramework;

/// <summary>An object that hands itself back to the pool of its type.</summary>
public interface ICacheType
{
    void Recycle2Cache();
}
