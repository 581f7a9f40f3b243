using System.Reflection;

namespace Cardwise.Host;

/// <summary>
/// The component classes that layout files may name. Each is looked for when it is first named: loading all classes of the game
/// would take a tenth of its start.
/// </summary>
public sealed class LayoutTypes
{
    private readonly Dictionary<string, Type> components = new(StringComparer.Ordinal);
    private readonly List<Type> neighbours = [];

    public LayoutTypes(params Type[] neighbours)
    {
        foreach (var neighbour in neighbours) AddAround(neighbour);
    }

    /// <summary>Makes all components known that share their assembly and namespace with a class.</summary>
    public void AddAround(Type neighbour)
    {
        if (!neighbours.Exists(known => known.Assembly == neighbour.Assembly && known.Namespace == neighbour.Namespace)) neighbours.Add(neighbour);
    }

    public Component? Create(string name) => Find(name) is { } type ? (Component)Activator.CreateInstance(type)! : null;

    private Type? Find(string name)
    {
        if (components.TryGetValue(name, out var found)) return found;
        // Anything else could name a class of another namespace, or of another assembly.
        if (!name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter == '_')) return null;
        foreach (var neighbour in neighbours)
        {
            if (FindIn(neighbour.Assembly, $"{neighbour.Namespace}.{name}") is not { } type) continue;
            if (found != null) throw new InvalidOperationException($"Two components are called {name}.");
            found = type;
        }
        return found == null ? null : components[name] = found;
    }

    private static Type? FindIn(Assembly assembly, string fullName) =>
        assembly.GetType(fullName) is { IsAbstract: false } type && type.IsSubclassOf(typeof(Component)) && type.GetConstructor(Type.EmptyTypes) != null
            ? type
            : null;
}
