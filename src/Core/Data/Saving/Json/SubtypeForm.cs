using System.Text.Json;

namespace MainGame;

/// <summary>An object that may be of a derived class, which it then names in its first member. Only known classes can be named.</summary>
internal sealed class SubtypeForm(Type type, IReadOnlyList<Type> subtypes) : JsonForm(type)
{
    private const string TypeMember = "$type";

    private readonly Dictionary<string, ObjectForm> named = subtypes.Append(type).ToDictionary(known => known.FullName!, known => new ObjectForm(known));

    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        Expect(ref reader, JsonTokenType.StartObject);
        var ahead = reader;
        if (!HasNextName(ref ahead) || !ahead.ValueTextEquals(TypeMember)) return Find(NameOf(Type)).ReadMembers(ref reader);
        ahead.Read();
        return Find(ahead.GetString() ?? "").ReadMembers(ref reader);
    }

    protected override void WriteValue(Utf8JsonWriter writer, object value)
    {
        var name = NameOf(value.GetType());
        writer.WriteStartObject();
        if (value.GetType() != Type) writer.WriteString(TypeMember, name);
        Find(name).WriteMembers(writer, value);
        writer.WriteEndObject();
    }

    private static string NameOf(Type type) => $"{type.FullName}, {type.Assembly.GetName().Name}";

    /// <summary>The assembly behind the comma does not count: classes have moved since the first saves were written.</summary>
    private ObjectForm Find(string name) =>
        named.GetValueOrDefault(name.Split(',')[0]) ?? throw new JsonException($"\"{name}\" cannot stand for {Type.Name}.");
}
