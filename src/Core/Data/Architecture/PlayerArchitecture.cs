using ZendaFramework;

namespace MainGame;

/// <summary>
/// The root of the game's models, systems and utilities. What others build on is registered in order by the upper game;
/// anything else joins when it is first asked for.
/// </summary>
public sealed class PlayerArchitecture
{
    private static PlayerArchitecture? current;

    private readonly MemberList<IModel> models = new();
    private readonly MemberList<ISystem> systems = new();
    private readonly MemberList<IUtility> utilities = new();

    private PlayerArchitecture()
    {
    }

    /// <summary>The root, built on first use.</summary>
    public static PlayerArchitecture S
    {
        get
        {
            if (current != null) return current;
            current = new PlayerArchitecture();
            current.Init();
            return current;
        }
    }

    /// <summary>Takes the root down with everything in it; the next use builds a new one.</summary>
    public static void Release()
    {
        if (current is { } root) Steps.TakeAll(root.systems.Deinit, root.models.Deinit, root.utilities.Deinit, () => current = null);
    }

    public void RegisterModel<T>() where T : class, IModel, new() => models.Register<T>();

    public void RegisterSystem<T>() where T : class, ISystem, new() => systems.Register<T>();

    public T GetModel<T>() where T : class, IModel, new() => models.Get<T>();

    public T GetSystem<T>() where T : class, ISystem, new() => systems.Get<T>();

    public T GetUtility<T>() where T : class, IUtility, new() => utilities.Get<T>();

    private void Init()
    {
        UpperGame.S?.InitModel(this);
        UpperGame.S?.InitSystem(this);
        utilities.Init();
        models.Init();
        systems.Init();
    }
}
