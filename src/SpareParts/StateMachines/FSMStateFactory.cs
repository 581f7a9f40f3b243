using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Makes states by id and keeps them, unless it is told to make a new one each time.</summary>
public sealed class FSMStateFactory<T>(bool alwaysCreate)
{
    private readonly Dictionary<int, FSMState<T>> states = [];
    private readonly Dictionary<int, Func<FSMState<T>>> creators = [];

    /// <summary>A second creator for an id is an error.</summary>
    public void RegisterCreator<K>(K key, Func<FSMState<T>>? creator) where K : struct
    {
        if (creator == null) HostLog.Error("Can not register null State Creator.");
        else creators.Add(EnumEventSystem.ToId(key), creator);
    }

    public void UnRegisterCreator<K>(K key) where K : struct => creators.Remove(EnumEventSystem.ToId(key));

    /// <summary>Keeps a ready state under an id that has none yet.</summary>
    public void RegisterState<K>(K k, FSMState<T> state) where K : struct => states.TryAdd(EnumEventSystem.ToId(k), state);

    public FSMState<T>? GetStateFromCache(int key) => states.GetValueOrDefault(key);

    public FSMState<T>? GetState<K>(K k, bool forceCreate = false) where K : struct
    {
        var id = EnumEventSystem.ToId(k);
        var isFresh = forceCreate || alwaysCreate;
        if (!isFresh && GetStateFromCache(id) is { } known) return known;
        if (!creators.TryGetValue(id, out var creator))
        {
            Log.w("Not Find State Creator For: " + k);
            return null;
        }
        var state = creator();
        if (!isFresh) states.Add(id, state);
        return state;
    }
}
