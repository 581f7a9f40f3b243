/*
 * Turns records into UTF-8 JSON and back, using the generated metadata of SaveFormat with one
 * modifier added. The modifier wraps the setters of collection members while a type's metadata is
 * set up, so it takes effect on every later read through Options.
 */
using System.Buffers;
using System.Collections;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace MainGame;

/// <summary>Records as JSON text and back.</summary>
internal static class SaveJson
{
    private static readonly JsonSerializerOptions Options = new(SaveFormat.Default.Options)
    {
        TypeInfoResolver = SaveFormat.Default.WithAddedModifier(KeepCollections),
    };

    public static void Write(IBufferWriter<byte> text, IDataClass record)
    {
        using var writer = new Utf8JsonWriter(text);
        // The runtime type is passed because the static one is only the interface, not the class
        // with the record's members.
        JsonSerializer.Serialize(writer, record, record.GetType(), Options);
    }

    public static T? Read<T>(ReadOnlySpan<byte> text) => JsonSerializer.Deserialize<T>(text, Options);

    /// <summary>
    /// The copy is deep, but holds only what the JSON carries.
    /// </summary>
    public static T? Copy<T>(T part) => Read<T>(JsonSerializer.SerializeToUtf8Bytes(part, Options));

    /// <summary>Where a file has null for a collection, the empty one of the constructor stays.</summary>
    private static void KeepCollections(JsonTypeInfo type)
    {
        foreach (var property in type.Properties.Where(property => IsCollection(property.PropertyType)))
            if (property.Set is { } set) property.Set = (owner, value) => SetUnlessNull(set, owner, value);
    }

    /// <summary>
    /// A string is itself an IEnumerable of characters, hence the exception.
    /// </summary>
    private static bool IsCollection(Type type) => type != typeof(string) && type.IsAssignableTo(typeof(IEnumerable));

    private static void SetUnlessNull(Action<object, object?> set, object owner, object? value)
    {
        if (value != null) set(owner, value);
    }
}
