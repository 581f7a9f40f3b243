using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>How the values of one type stand in a save file. Forms keep no state, so any thread may use them.</summary>
internal abstract class JsonForm(Type type)
{
    private static readonly ConcurrentDictionary<Type, JsonForm> Forms = new();

    private readonly bool canBeNull = !type.IsValueType;

    protected Type Type { get; } = type;

    public static JsonForm Of(Type type) => Forms.GetOrAdd(type, Create);

    /// <summary>The value that begins with the next token.</summary>
    public object? ReadNext(ref Utf8JsonReader reader)
    {
        reader.Read();
        return Read(ref reader);
    }

    /// <summary>The value that begins with the reader's token. The reader ends on its last one.</summary>
    public object? Read(ref Utf8JsonReader reader) => canBeNull && reader.TokenType == JsonTokenType.Null ? null : ReadValue(ref reader);

    public void Write(Utf8JsonWriter writer, object? value)
    {
        if (value == null) writer.WriteNullValue();
        else WriteValue(writer, value);
    }

    protected abstract object ReadValue(ref Utf8JsonReader reader);

    protected abstract void WriteValue(Utf8JsonWriter writer, object value);

    protected void Expect(ref Utf8JsonReader reader, JsonTokenType token)
    {
        if (reader.TokenType != token) throw new JsonException($"{Type.Name} cannot begin with {reader.TokenType}.");
    }

    /// <summary>Goes to the next name of an object; false at its end.</summary>
    protected static bool HasNextName(ref Utf8JsonReader reader) => reader.Read() && reader.TokenType == JsonTokenType.PropertyName;

    private static JsonForm Create(Type type)
    {
        if (type == typeof(LevelData)) return new LevelDataForm();
        if (Type.GetTypeCode(type) != TypeCode.Object) return new PlainForm(type);
        if (type.IsAssignableTo(typeof(IDictionary))) return new DictionaryForm(type);
        if (type.IsAssignableTo(typeof(IList))) return new ListForm(type);
        if (type.IsAssignableTo(typeof(IEnumerable))) throw new NotSupportedException($"A save cannot hold {type}.");
        if (!type.IsSealed && type.GetCustomAttribute<KnownSubtypesAttribute>(inherit: false) is { } known) return new SubtypeForm(type, known.Types);
        return new ObjectForm(type);
    }
}
