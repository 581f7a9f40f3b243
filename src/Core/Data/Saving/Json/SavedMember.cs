using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace MainGame;

/// <summary>A public field, or a property that anyone may set and that is not marked with <see cref="JsonIgnoreAttribute"/>.</summary>
internal sealed class SavedMember
{
    private const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance;

    private readonly byte[] name;
    private readonly JsonForm form;
    private readonly Func<object, object?> get;
    private readonly Action<object, object?> set;

    private SavedMember(string name, Type type, Func<object, object?> get, Action<object, object?> set) =>
        (this.name, form, this.get, this.set) = (Encoding.UTF8.GetBytes(name), JsonForm.Of(type), get, set);

    public static SavedMember[] AllOf(Type type) =>
        [.. type.GetProperties(Public).Where(IsSaved).Select(Of), .. type.GetFields(Public).Select(field => Of(field.Name, field))];

    public bool IsNamed(ref Utf8JsonReader reader) => reader.ValueTextEquals(name);

    /// <summary>Where a file has null for a collection, the empty one of the constructor stays.</summary>
    public void Read(ref Utf8JsonReader reader, object owner)
    {
        var value = form.ReadNext(ref reader);
        if (value != null || form is not (ListForm or DictionaryForm)) set(owner, value);
    }

    public void Write(Utf8JsonWriter writer, object owner)
    {
        writer.WritePropertyName(name);
        form.Write(writer, get(owner));
    }

    private static bool IsSaved(PropertyInfo property) =>
        property.SetMethod is { IsPublic: true } && !property.IsDefined(typeof(JsonIgnoreAttribute), inherit: false);

    /// <summary>By its field where the compiler made one: to call an accessor, the runtime first compiles a method of its own.</summary>
    private static SavedMember Of(PropertyInfo property) =>
        property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", BindingFlags.NonPublic | BindingFlags.Instance) is { } field
            ? Of(property.Name, field)
            : new(property.Name, property.PropertyType, property.GetValue, property.SetValue);

    private static SavedMember Of(string name, FieldInfo field) => new(name, field.FieldType, field.GetValue, field.SetValue);
}
