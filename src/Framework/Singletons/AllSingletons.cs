/*
 * Keeps the list that TSingleton adds to on first use, so that they can be released together; a
 * lock on the list guards it.
 */
namespace ZendaFramework;

/// <summary>Every plain singleton that was created, in order of creation.</summary>
public static class AllSingletons
{
    private static readonly List<ISingleton> Created = [];

    public static void AddSingleton(ISingleton singleton)
    {
        lock (Created) Created.Add(singleton);
    }

    public static void RemoveSingleton(ISingleton singleton)
    {
        lock (Created) Created.Remove(singleton);
    }

    public static void ReleaseAllSingletons()
    {
        // Copied and emptied under the lock, released outside it, so other threads can register
        // meanwhile.
        ISingleton[] released;
        lock (Created)
        {
            released = [.. Created];
            Created.Clear();
        }
        Steps.TakeAll(released.Select(singleton => (Action)singleton.ReleaseInstance));
    }
}
