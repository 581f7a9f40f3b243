/*
 * Translates between classes and the names in JSON text, and throws for a class that was not
 * allowed first. KnownSubtypesResolver fills the list while contracts are built, which can happen
 * on several threads at once.
 */
using System.Collections.Concurrent;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace ZendaFramework;

/// <summary>The closed list of type names that JSON text may use.</summary>
internal sealed class KnownTypeNames : ISerializationBinder
{
    private readonly ConcurrentDictionary<string, Type> types = new();

    public void Allow(IEnumerable<Type> known)
    {
        foreach (var type in known) types[type.FullName!] = type;
    }

    /// <summary>
    /// The assembly name from the text is ignored; the full name alone decides.
    /// </summary>
    public Type BindToType(string? assemblyName, string typeName) =>
        types.GetValueOrDefault(typeName) ?? throw new JsonSerializationException($"The type '{typeName}' is not allowed here.");

    public void BindToName(Type serializedType, out string? assemblyName, out string? typeName)
    {
        typeName = serializedType.FullName!;
        if (!types.ContainsKey(typeName)) throw new JsonSerializationException($"{typeName} is missing among the known subtypes.");
        assemblyName = serializedType.Assembly.GetName().Name;
    }
}
