namespace ZendaFramework;

/// <summary>Emptied lists for reuse. Give each list back once.</summary>
public static class ListPool<T>
{
    private static readonly Stack<List<T>> Cache = new();

    public static List<T> Allocate() => Cache.TryPop(out var list) ? list : [];

    public static void Recycle(List<T>? list)
    {
        if (list == null) return;
        list.Clear();
        Cache.Push(list);
    }
}
