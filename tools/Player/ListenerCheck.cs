using System.Reflection;
using System.Runtime.CompilerServices;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// Closes all screens and looks who of them still listens. Such a one hears everything once more each time it is opened, and the
/// game grows slower and slower.
/// </summary>
internal static class ListenerCheck
{
    private const BindingFlags All = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public static void Run(HeadlessHost host)
    {
        UIMgr.S.DestroyAllPanel();
        host.Step(2);
        var models = GetFields(PlayerArchitecture.S).SelectMany(list => GetFields(list!)).OfType<IEnumerable<IArchitectureMember>>().SelectMany(list => list);
        object[] senders = [host.Engine, host.Engine.Pointer, AppBehaviour.S, .. models];
        var listeners = senders.SelectMany(GetFields).OfType<Delegate>().SelectMany(listener => listener.GetInvocationList()).Concat(EnumEventSystem.S.Listeners);
        foreach (var owner in listeners.SelectMany(FindOwners).Distinct())
            if (!owner.IsAlive) HostLog.Error($"{owner.GetType().Name} is gone and still listens.");
    }

    /// <summary>A lambda is called on an object that holds what it uses.</summary>
    private static IEnumerable<Component> FindOwners(Delegate listener) => listener.Target switch
    {
        Component owner => [owner],
        { } used when used.GetType().IsDefined(typeof(CompilerGeneratedAttribute)) => GetFields(used)
            .SelectMany(value => value is Delegate inner ? FindOwners(inner) : value is Component owner ? [owner] : []),
        _ => [],
    };

    private static IEnumerable<object?> GetFields(object owner) => owner.GetType().GetFields(All).Select(field => field.GetValue(owner));
}
