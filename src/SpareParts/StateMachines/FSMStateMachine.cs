/*
 * Takes an entity through states: a switch exits the old state, remembers it, enters the new one
 * and then calls the change hooks. States are given directly or looked up by key in the factory,
 * and both ways end in the same setters. Between switches, UpdateState passes the time step to the
 * global and current states.
 */
namespace ZendaFramework;

/// <summary>One current state, the one before it, and a global one that runs beside it. The owner calls <see cref="UpdateState"/>.</summary>
public class FSMStateMachine<T>(T entity)
{
    private T entity = entity;

    public FSMState<T>? currentState { get; private set; }

    public FSMState<T>? previousState { get; private set; }

    public FSMState<T>? globalState { get; private set; }

    public FSMStateFactory<T>? stateFactory { get; set; }

    public bool isRunning { get; set; } = true;

    /// <summary>Starts over with another entity; the old states are dropped without leaving them.</summary>
    public void ResetStateMachine(T entity, FSMStateFactory<T>? factory)
    {
        this.entity = entity;
        stateFactory = factory;
        currentState = previousState = globalState = null;
    }

    public FSMState<T>? GetStateFromFactory<K>(K key, bool forceCreate = false) where K : struct => stateFactory?.GetState(key, forceCreate);

    public void SetCurrentStateByID<K>(K key, bool forceCreate = false) where K : struct
    {
        if (GetStateFromFactory(key, forceCreate) is { } state) SetCurrentState(state);
        else Log.w("Not Find State By ID:" + key);
    }

    public void SetGlobalStateByID<K>(K key, bool forceCreate = false) where K : struct
    {
        if (GetStateFromFactory(key, forceCreate) is { } state) SetGlobalState(state);
    }

    public void SetCurrentState(FSMState<T>? state)
    {
        if (state == currentState)
        {
            Log.i("Change To SameState!");
            return;
        }

        // With no current state, the remembered previous one is kept.
        if (currentState != null)
        {
            currentState.Exit(entity);
            previousState = currentState;
        }
        // Stored before Enter, so a state that switches again inside its Enter is itself exited;
        // that inner switch ends, hooks included, before the hooks below run.
        currentState = state;
        state?.Enter(entity);
        OnCurrentStateChange();
        OnPreviousStateChange();
    }

    public void SetGlobalState(FSMState<T>? state)
    {
        // Unlike the current state, the same global state set again is exited and entered anew.
        globalState?.Exit(entity);
        globalState = state;
        state?.Enter(entity);
        OnGlobalStateChange();
    }

    /// <summary>
    /// Called twice it swaps: after A to B, it returns to A with B as previous, then to B.
    /// </summary>
    public void RevertToPreviousState() => SetCurrentState(previousState);

    public void UpdateState(float dt)
    {
        if (!isRunning) return;
        // The global state goes first, so a current state that it sets executes in this same pass.
        globalState?.Execute(entity, dt);
        currentState?.Execute(entity, dt);
    }

    /// <summary>For a derived machine that hands messages to its states.</summary>
    public virtual void SendMsg(int key, params object?[] args)
    {
    }

    protected virtual void OnPreviousStateChange()
    {
    }

    protected virtual void OnCurrentStateChange()
    {
    }

    protected virtual void OnGlobalStateChange()
    {
    }
}
