namespace ZendaFramework;

/// <summary>
/// A service that lives as a component in the scene, created on the first use of <see cref="S"/> and again when its node
/// is gone. Main thread only.
/// </summary>
public abstract class TBehaviourSingleton<T> : BehaviourSingleton, ISingleton
    where T : TBehaviourSingleton<T>, new()
{
    private static T? instance;

    /// <summary>
    /// The one instance. Its set-up runs before it is stored, so the set-up must not read this property.
    /// A service that does not exist yet when the program quits is not created any more: the result is then null.
    /// </summary>
    public static T S
    {
        get
        {
            if (instance is not { IsAlive: true }) instance = CreateBehaviourSingleton<T>();
            return instance!;
        }
    }

    public virtual void OnSingletonInit()
    {
    }

    /// <summary>Tells the instance to let go of what it holds; it stays in the scene.</summary>
    public virtual void ReleaseInstance()
    {
        if (instance is { IsAlive: true }) instance.OnSingletonRelease();
    }

    public virtual void OnSingletonRelease()
    {
    }
}
