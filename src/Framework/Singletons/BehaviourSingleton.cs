using System.Reflection;
using Cardwise.Host;

namespace ZendaFramework;

public abstract class BehaviourSingleton : Component
{
    /// <summary>True once the program began to quit; no component singleton is created after that.</summary>
    public static bool isApplicationQuit => Engine.Current.IsQuitting;

    /// <summary>Takes the active component of that kind from the scene, or makes one on the node its class names.</summary>
    internal static T? CreateBehaviourSingleton<T>() where T : BehaviourSingleton, ISingleton, new()
    {
        if (isApplicationQuit) return null;
        var singleton = Engine.Current.Root.GetBelow<T>()
            ?? CreateComponentOnGameObject<T>(typeof(T).GetCustomAttribute<TBehaviourSingletonName>()?.AbsolutePath);
        singleton.OnSingletonInit();
        return singleton;
    }

    private static T CreateComponentOnGameObject<T>(string? path) where T : BehaviourSingleton, new()
    {
        var node = GameObjectHelper.FindGameObject(path, build: true)
            ?? new Node("Singleton of " + typeof(T).Name, Engine.Current.Root);
        return node.Add<T>();
    }
}
