using System.Reflection;

namespace Cardwise.Host;

/// <summary>The component classes that layout files may name.</summary>
public sealed class LayoutTypes
{
    private readonly Dictionary<string, Type> components = new(StringComparer.Ordinal);
    private readonly HashSet<Assembly> known = [];

    public LayoutTypes(params Assembly[] assemblies)
    {
        foreach (var assembly in assemblies) Add(assembly);
    }

    public void Add(Assembly assembly)
    {
        if (!known.Add(assembly)) return;
        foreach (var type in assembly.GetTypes())
        {
            if (type.IsAbstract || !type.IsSubclassOf(typeof(Component)) || type.GetConstructor(Type.EmptyTypes) == null) continue;
            if (!components.TryAdd(type.Name, type)) throw new InvalidOperationException($"Two components are called {type.Name}.");
        }
    }

    public Component? Create(string name) =>
        components.TryGetValue(name, out var type) ? (Component)Activator.CreateInstance(type)! : null;
}
