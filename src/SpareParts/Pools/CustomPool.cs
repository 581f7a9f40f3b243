/*
 * Hands out the object that came back last, or a new one from the factory when none is waiting.
 */
namespace ZendaFramework;

/// <summary>A pool whose owner says how objects are made and reset.</summary>
public sealed class CustomPool<T>
{
    private readonly Stack<T> cache = new();
    private readonly Func<T> factoryMethod;
    private readonly Action<T>? resetMethod;

    public CustomPool(Func<T> factoryMethod, Action<T>? resetMethod = null, int initCount = 0)
    {
        this.factoryMethod = factoryMethod;
        this.resetMethod = resetMethod;
        for (var i = 0; i < initCount; i++) cache.Push(factoryMethod());
    }

    public T Allocate() => cache.TryPop(out var obj) ? obj : factoryMethod();

    /// <summary>
    /// Resets on return, not on Allocate. Give each object back once, or two callers would share
    /// it.
    /// </summary>
    public void Recycle(T obj)
    {
        resetMethod?.Invoke(obj);
        cache.Push(obj);
    }
}
