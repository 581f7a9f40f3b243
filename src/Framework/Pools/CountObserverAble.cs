namespace ZendaFramework;

public interface CountObserverAble
{
    /// <summary>How many objects lie in the pool now.</summary>
    int currentCount { get; }
}
